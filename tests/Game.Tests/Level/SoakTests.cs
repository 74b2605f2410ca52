using System.Reflection;

namespace Fenholt.Tests;

public sealed class SoakTests
{
    /// <summary>The save changes by a few kilobytes a day, but a level that stays in memory has some megabytes.</summary>
    const int MostGrowth = 200_000;

    [Fact]
    public void Finished_days_are_removed_from_memory()
    {
        var before = Listeners();
        using var game = new PlayedGame(day: 0);
        var levels = new List<WeakReference>();
        var (lasting, memory) = (new List<int>(), new List<long>());
        for (var days = TestRun.IsLong ? 100 : 3; days > 0; days--)
        {
            levels.Add(PlayDay(game));
            Assert.Equal(before, Listeners());
            lasting.Add(game.World.Scenes.Lasting.FindAll<Component>(includeInactive: true).Count);
            memory.Add(GC.GetTotalMemory(forceFullCollection: true));
            Assert.True(game.PlayUntil(() => game.IsIn(SceneNames.Level), limit: 60));
        }
        Assert.DoesNotContain(levels, static level => level.IsAlive);
        Assert.Equal(lasting[0], lasting[^1]);
        Assert.InRange(memory[^1] - memory[1 + memory.Count / 10], long.MinValue, MostGrowth);
    }

    /// <returns>The finished level.</returns>
    static WeakReference PlayDay(PlayedGame game)
    {
        var level = new WeakReference(game.Scene);
        Assert.True(game.PlayUntil(() => game.IsIn(SceneNames.Meta), limit: 700));
        // Waits until the last arrows would have disappeared.
        game.Run(6);
        game.World.Compose(new Frame());
        return level;
    }

    /// <summary>The listeners of all static events. Other tests may have left some.</summary>
    static string[] Listeners() =>
    [
        .. from type in (Type[])[typeof(DayNightCycle), typeof(InputEvents)]
           from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic)
           from listener in (field.GetValue(null) as Delegate)?.GetInvocationList() ?? []
           select $"{field.Name}: {listener.Target?.GetType().Name}.{listener.Method.Name}",
    ];
}
