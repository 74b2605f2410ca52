/*
 * Tests the drummer, who fades after death, heals a hero close by and stays where he is when
 * called.
 */
namespace Fenholt.Tests;

public class DrummerTests
{
    [Fact]
    public void Fades_out_after_its_death()
    {
        using var field = Village.InPeace();
        var drummer = field.World.Scenes.Active.Find<DrummerObject>()!;
        drummer.ReceiveDamage(1e6f, DamageType.Default);
        Assert.True(field.RunUntil(() => drummer.Object.GetBelow<Rig>()!.Color.A < 0.5f, limit: 8));
    }

    [Fact]
    public void Heals_the_hero_while_he_is_near_and_never_follows_him()
    {
        using var field = Village.InPeace();
        var (hero, drummer) = (field.Troop.Player, field.World.Scenes.Active.Find<DrummerObject>()!);
        var place = drummer.Position.X;
        // GainAt gives health per second, so the difference between near and far leaves out
        // whatever the hero recovers anywhere.
        Assert.Equal(2.5f, GainAt(place + 3) - GainAt(place + 40), tolerance: 1);
        field.GoTo(place);
        // Starting with a value other than null proves that the call really ended without a
        // hearer; otherwise Assert.Null would pass even if the event never fired.
        UnitObject? hearer = drummer;
        field.Squad.OnCallEnded += heard => hearer = heard;
        field.Press(Key.W);
        Assert.Null(hearer);
        field.GoTo(place + 40);
        field.Run(2);
        Assert.Equal((place, 0), (drummer.Position.X, field.Squad.BackRecruits.Count));

        float GainAt(float x)
        {
            field.GoTo(x);
            hero.Health = 50;
            field.Run(7);
            return (hero.Health - 50) / 7;
        }
    }
}
