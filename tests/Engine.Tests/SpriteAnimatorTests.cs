/*
 * Tests that SpriteAnimator shows pictures and raises their events on time whatever the frame
 * rate, and how its lock and its completion callback behave. The constructor puts one animator
 * with two animations into a running world, and its events write to a list that the tests compare.
 * A test starts an animation with Play, may lock it with PlayToEnd, and then steps the world.
 */
namespace Fenholt.Engine.Tests;

public class SpriteAnimatorTests
{
    /// <summary>
    /// The array entries stay null, because just their number matters here. At speed 0.5 twelve
    /// pictures take 0.4 s, which is 30 a second; the loop, at the default speed, shows 60.
    /// </summary>
    static readonly SpriteAnimation s_start = new() { Name = "Start", Speed = 0.5f, ImageSequence = new string[12] };
    static readonly SpriteAnimation s_loop = new() { Name = "Loop", Looping = true, ImageSequence = new string[6] };

    readonly List<string> _heard = [];
    readonly SpriteAnimator _animator;
    readonly World _world;

    public SpriteAnimatorTests()
    {
        _animator = new SpriteAnimator
        {
            animations = [s_start, s_loop],
            events =
            [
                new(s_start, 1) { animationEvent = { () => _heard.Add("first") } },
                new(s_start, 12) { animationEvent = { () => _heard.Add("last") } },
                new(s_loop, 6) { animationEvent = { () => _heard.Add("round") } },
            ],
        };
        _world = TestWorld.With(new SceneObject { Components = { _animator } });
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.1f)]
    public void Pictures_and_their_events_are_on_time_at_any_frame_rate(float frame)
    {
        _animator.Play("Start")!.PlayToEnd().OnComplete(() => _heard.Add("done"));
        // PlayToEnd has locked "Start", so this request is ignored and the active animation stays
        // the same.
        Assert.Equal(s_start, _animator.Play("Loop")!.ActiveAnimation);
        var frames = 0;
        for (; _animator.ActiveAnimation is not null; frames++) _world.Step(frame);
        Assert.Equal(["first", "last", "done"], _heard);
        Assert.Equal(0.4f, frames * frame, 1e-4f);

        _heard.Clear();
        _animator.Play("Loop");
        for (var i = 0; i < (int)MathF.Round(1 / frame); i++) _world.Step(frame);
        // Six pictures at 60 a second make a round of 0.1 s, hence ten rounds in one second. With
        // steps of 0.1 s a whole round passes in each step and its event must still be raised.
        Assert.Equal(10, _heard.Count);
    }

    [Fact]
    public void Deactivating_the_object_unlocks_its_animation()
    {
        _animator.Play("Start")!.PlayToEnd();
        _world.Run(0.1f);
        _animator.Object.SetActive(false);
        _animator.Object.SetActive(true);
        _animator.Play("Start");
        _world.Run(0.6f);
        // The second "first" shows that the animation began anew, which a lock left over from
        // before would have prevented.
        Assert.Equal(["first", "first", "last"], _heard);
    }

    [Fact]
    public void An_animation_started_at_the_end_of_another_one_continues()
    {
        // The callback starts the loop while "Start" is ending, and that ending must not clear the
        // new animation.
        _animator.Play("Start")!.OnComplete(() => _animator.Play("Loop"));
        _world.Run(0.6f);
        Assert.Equal(s_loop, _animator.ActiveAnimation);
    }
}
