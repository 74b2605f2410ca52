/*
 * Checks that a unit sent to a zone that changes its trade can be called back before the change
 * happens. Put builds a zone with room for one recruit, and its Changer records who was changed,
 * so no real building is needed.
 */
namespace Fenholt.Tests;

public class ClassChangeTests
{
    [Theory]
    [InlineData("woodcutter", false)]
    [InlineData("fermer", true)]
    [InlineData("archer", true)]
    public void A_unit_goes_where_its_trade_is_changed_unless_it_is_called_back(string type, bool gives)
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var pig = field.Spawn(type, -60);
        var (zone, changer) = Put(field, -55.5f, gives ? new RecyclerInteractionZone() : new ForgeInteractionZone());
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        // Stopping at the moment the pig is on the spot matters: the call below has to come before
        // the change is done.
        Assert.True(field.RunUntil(() => zone.RecruitsOnSpot == 1, limit: 2));
        field.Press(Key.W);
        field.Run(3);
        Assert.Equal((0, true, 0), (zone.RecruitsOnSpot, pig.Occupied, changer.Changed.Count));

        field.Press(Key.S);
        field.Run(3);
        Assert.Equal([pig], changer.Changed);
        // After the change both the zone and its stay point must be free for the next pig.
        Assert.Equal((0, false), (zone.RecruitsOnSpot, zone.stayPoints[0].Occupied));
    }

    static (InteractionZone, Changer) Put(Village field, float x, InteractionZone zone)
    {
        var changer = new Changer();
        zone.maxRecruits = 1;
        field.World.Scenes.Active.Add(new SceneObject("Forge")
        {
            Position = new(x, -4, 0),
            Layer = CollisionLayers.Zone,
            Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(2, 3, 1) }, zone, changer, new StayPoint() },
        });
        field.Run(0.1f);
        return (zone, changer);
    }

    sealed class Changer : Component, IRecruitChangeable
    {
        public List<UnitObject> Changed { get; } = [];
        public void RecruitChange(UnitObject recruit) => Changed.Add(recruit);
    }
}
