/*
 * Enters the phases of DayNightCycle by hand and collects the names of the objects in the
 * Soundscape that are playing, sampled twice a second.
 */
namespace Fenholt.Tests;

public class TimedSoundTests
{
    [Fact]
    public void Birds_are_heard_by_day_and_crickets_owls_and_howls_at_night()
    {
        var day = new DayNightCycle();
        var land = Soundscape.Build();
        using var world = TestLevel.With(
            bindings => bindings.Bind(day), new SceneObject { Components = { day, new AudioListener() } }, land);

        Assert.Equal([], Heard(seconds: 100));
        day.Enter(DayPhase.Morning);
        Assert.Equal(["Birds"], Heard(seconds: 100));
        day.Enter(DayPhase.Sunset);
        Assert.Equal(["Bell", "Birds", "Crickets"], Heard(seconds: 3));
        day.Enter(DayPhase.Night);
        // A bell or birds left over from sunset may still be heard at first. Both sort before
        // Crickets, so the last three names are the night's own.
        Assert.Equal(["Crickets", "Howl", "Owl"], Heard(seconds: 100)[^3..]);

        string[] Heard(float seconds)
        {
            var heard = new SortedSet<string>();
            for (var i = 0; i < seconds * 2; i++)
            {
                world.Run(0.5f);
                heard.UnionWith(land.GetAllBelow<AudioSource>().Where(source => source.IsPlaying).Select(source => source.Object.Name));
            }
            return [.. heard];
        }
    }
}
