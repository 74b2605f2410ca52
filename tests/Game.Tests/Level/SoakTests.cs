using System.Reflection;

namespace Fenholt.Tests;

public sealed class SoakTests
{
    /// <summary>A day's share of the save changes by a few kilobytes; a level left behind has some megabytes.</summary>
    const int MostGrowth = 200_000;

    [Fact]
    public void Days_leave_nothing_behind()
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

    /// <returns>The level that is over.</returns>
    static WeakReference PlayDay(PlayedGame game)
    {
        var level = new WeakReference(game.Scene);
        Assert.True(game.PlayUntil(() => game.IsIn(SceneNames.Meta), limit: 700));
        // Until the last arrows would have been taken away.
        game.Run(6);
        game.World.Compose(new Frame());
        return level;
    }

    /// <summary>To what is heard everywhere. Other tests may have left some.</summary>
    static string[] Listeners() =>
    [
        .. from type in (Type[])[typeof(DayNightCycle), typeof(InputEvents)]
           from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic)
           from listener in (field.GetValue(null) as Delegate)?.GetInvocationList() ?? []
           select $"{field.Name}: {listener.Target?.GetType().Name}.{listener.Method.Name}",
    ];
}
