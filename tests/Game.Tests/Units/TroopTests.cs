using Fenholt.Engine;
using Fenholt.Scenes;

namespace Fenholt.Tests.Units;

public class TroopTests
{
    [Theory]
    [InlineData(12)]
    [InlineData(20)]
    public async Task Following_and_holding_walls_allocate_next_to_nothing(int hour)
    {
        await Sounds.Load();
        using var field = new TroopField();
        field.GoTo(-150);
        for (var i = 0; i < 12; i++) field.Spawn(i % 2 == 0 ? "woodcutter" : "archer", i < 6 ? i - 152 : 2 * i);
        field.Press(Key.W);
        field.GoToHour(hour);
        field.World.Input.Press(Key.D);
        field.Run(8);
        var before = GC.GetAllocatedBytesForCurrentThread();
        field.Run(2);
        field.World.Input.ReleaseAll();
        field.Run(1);
        // Now and then one of them grunts.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 600);
    }
}
