using System.Numerics;
using Fenholt.Buildings;
using Fenholt.Engine;
using Fenholt.Scenes;

namespace Fenholt.Tests.Units;

public class GatheringTests
{
    [Theory]
    [InlineData("fermer", nameof(Templates.Trash), 6)]
    [InlineData("fermer", nameof(Templates.Sacks), 4)]
    [InlineData("woodcutter", nameof(Templates.Sacks), 4)]
    [InlineData("woodcutter", nameof(Templates.Trash), 0)]
    [InlineData("archer", nameof(Templates.Sacks), 0)]
    public void Heaps_give_coins_to_whom_they_are_made_for(string type, string heap, int coins)
    {
        using var field = new TroopField();
        var purse = field.Data.resources.tryGetResourceCount("coins");
        Send(field, type, heap);
        field.Run(60);
        for (var x = -62f; x < -48; x++) field.GoTo(x);
        field.Run(1);
        Assert.Equal(purse + coins, field.Data.resources.tryGetResourceCount("coins"));
    }

    [Fact]
    public void An_enemy_ends_the_work_and_leaves_the_heap_to_others()
    {
        using var field = new TroopField();
        var heap = Send(field, "fermer", nameof(Templates.Trash));
        var zone = heap.Require<InteractionZone>();
        Assert.True(field.RunUntil(() => heap.resources.Exists(static part => part.progress > 0), limit: 8));
        Assert.Equal(1, zone.currentRecruits);
        field.Send("zombie", -49);
        field.Run(0.2f);
        Assert.Equal((0, zone.stayPoints.Length), (zone.currentRecruits, zone.FreeStayPoints));
        Assert.DoesNotContain(heap.resources, static part => part.Occupied);
    }

    static FarmResources Send(TroopField field, string type, string heap)
    {
        var template = (Template)typeof(Templates).GetField(heap)!.GetValue(null)!;
        var place = field.World.Scenes.Active.Container.Create(template, new Vector3(-55, -4, 0));
        field.GoTo(-60);
        field.Spawn(type, -61);
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        return place.Require<FarmResources>();
    }
}
