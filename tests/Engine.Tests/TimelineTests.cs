/*
 * Tests PlayableDirector, which moves through a Timeline and lets its tracks switch objects on for
 * a span or call code at a moment. One test follows a full run with a pause and compares the order
 * of signals and director events. The other checks that stopping from inside a track leaves
 * nothing switched on.
 */
namespace Fenholt.Engine.Tests;

public class TimelineTests
{
    [Fact]
    public void A_director_plays_its_tracks_from_the_start_and_raises_its_events()
    {
        var (lamp, heard) = (new SceneObject("Lamp") { Active = false }, new List<string>());
        var director = new PlayableDirector
        {
            Timeline = new(2)
            {
                new ActivationTrack(lamp, 0.5f, 1.5f), new SignalTrack(0, () => heard.Add("first")),
                new SignalTrack(1, () => heard.Add("bang")),
            },
        };
        director.Played += () => heard.Add("played");
        director.Paused += () => heard.Add("paused");
        director.Stopped += () => heard.Add("stopped");
        using var world = new World(
            new WorldOptions { Scenes = [new("Test", scene => scene.Add(new SceneObject("Stage") { Components = { director }, Children = { lamp } }))] });
        world.Scenes.Load("Test");
        Run(1);
        // Loading the scene does not start the director; it waits for Play.
        Assert.Empty(heard);

        director.Play();
        Run(0.25f);
        Assert.False(lamp.Active);
        Run(0.5f);
        Assert.True(lamp.Active);
        director.Pause();
        Run(5);
        Assert.True(lamp.Active);
        // Play goes on from 0.75 s, where the pause began, so the signal at 0 is not heard a
        // second time.
        director.Play();
        Run(1);
        Assert.False(lamp.Active);
        Run(0.5f);
        // "first" precedes "played" because Play handles the tracks at time 0 before it raises its
        // event.
        Assert.Equal(["first", "played", "paused", "played", "bang", "stopped"], heard);

        void Run(float seconds)
        {
            // Twenty frames a second, rounded so that float errors cannot lose a frame.
            for (var frames = (int)MathF.Round(seconds * 20); frames > 0; frames--) world.Step(0.05f);
        }
    }

    [Fact]
    public void All_tracks_end_when_one_of_them_stops_the_timeline()
    {
        var lamp = new SceneObject("Lamp") { Active = false };
        // The lambda of the signal captures this variable, so it has to be declared before the
        // director is built.
        PlayableDirector director = null!;
        director = new PlayableDirector { Timeline = new(2) { new SignalTrack(0.5f, () => director.Stop()), new ActivationTrack(lamp, 0, 2) } };
        using var world = TestWorld.With(lamp, new SceneObject { Components = { director } });
        director.Play();
        // No step has passed: Play itself applies the state at time 0.
        Assert.True(lamp.Active);
        world.Run(1);
        // The lamp's span would last until 2 s, so at 1 s it can only be off because Stop ended
        // its track.
        Assert.False(lamp.Active);
    }
}
