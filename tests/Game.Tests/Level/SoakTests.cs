using System.Reflection;
using Fenholt.Engine;
using Fenholt.Level;
using Fenholt.Units;
using Game.Tests;

namespace Fenholt.Tests.Level;

public sealed class SoakTests
{
    [Fact]
    public void Days_leave_nothing_behind()
    {
        using var level = new PlayedLevel();
        var scenes = new List<WeakReference>();
        var memory = new List<long>();
        for (var days = TestRun.IsLong ? 100 : 3; days > 0; days--)
        {
            scenes.Add(new WeakReference(level.World.Scenes.Active));
            PlayDay(level);
            Assert.Empty(Listeners(typeof(DayNightCycle)).Concat(Listeners(typeof(InputEvents))));
            Assert.Equal((0, 0), (level.World.Routines.RunningCount, level.World.Tweens.RunningCount));
            memory.Add(GC.GetTotalMemory(forceFullCollection: true));
            level.Load();
        }
        // The test itself still holds the last one.
        Assert.InRange(scenes.Count(static scene => scene.IsAlive), 0, 1);
        if (TestRun.IsLong) Assert.InRange(memory[^1] - memory[9], long.MinValue, 3_000_000);
    }

    static void PlayDay(PlayedLevel level)
    {
        Assert.True(level.RunUntil(() => level.Shown.Collect is not null || level.Shown.Accept is not null, limit: 700));
        level.Shown.Collect?.Invoke(1);
        level.Shown.Accept?.Invoke();
        level.Rules.ReturnToMeta.ReturnToMeta();
        Assert.True(level.RunUntil(() => level.World.Scenes.Open is [{ Name: "MetaScene" }], limit: 2));
        level.Run(1);
        level.World.Compose(new Frame());
    }

    static IEnumerable<string> Listeners(Type type) =>
        from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic)
        where field.GetValue(null) is Delegate
        select field.Name;
}
