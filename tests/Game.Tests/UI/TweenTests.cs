/*
 * Checks the animations of interface elements by their result after a given time. Each case in the
 * table names an animation and the position and scale it should reach; the theory builds an
 * element, starts the animation, runs the world and compares. A separate test holds the game time
 * and checks which kind of animation goes on.
 */
namespace Fenholt.Tests;

public class TweenTests
{
    /// <summary>
    /// In one second a bob goes 20 up and back, so it is at 25 after 0.5 seconds. After 1.5 it
    /// rests at 5, or is at 25 again if it loops. The slide covers 10 to 110 at 100 per second, so
    /// after 1.5 seconds it is halfway through its second pass, at 60.
    /// </summary>
    public static TheoryData<string, Func<UIRect, Tween>, float, Vector2, float> Cases => new()
    {
        // The name, the animation, the seconds until the check, and then the expected position and scale.
        { "bobs once", rect => RectMove.DOMoveUpDown(rect, 1, 20, loop: false, Ease.Linear), 0.5f, new(10, 25), 2 },
        { "bobs once and rests", rect => RectMove.DOMoveUpDown(rect, 1, 20, loop: false, Ease.Linear), 1.5f, new(10, 5), 2 },
        { "bobs on", rect => RectMove.DOMoveUpDown(rect, 1, 20, loop: true, Ease.Linear), 1.5f, new(10, 25), 2 },
        { "goes left first", rect => RectMove.DOMoveOnSides(rect, 1, 20, MovementDirection.Left, loop: true, Ease.Linear), 0.5f, new(-10, 5), 2 },
        { "goes right for any other side", rect => RectMove.DOMoveOnSides(rect, 1, 20, MovementDirection.Stand, loop: true, Ease.Linear), 0.5f, new(30, 5), 2 },
        { "slides at a speed", rect => RectMove.DOMoveMoveXRepeatWithSpeed(rect, 100, 110, 10, Ease.Linear), 1.5f, new(60, 5), 2 },
        { "grows by a factor", rect => RectScale.DOUpScaleMultiply(rect, 1, 1.5f, Ease.Linear), 2, new(10, 5), 3 },
        { "pulses back to its own size", rect => RectScale.DOSinglePulsoSharp(rect, 1, new Vector2(4), null), 1.1f, new(10, 5), 2 },
        { "pulses to a given size", rect => RectScale.DOSinglePulsoSharp(rect, 1, Vector2.One, new Vector2(4), null), 1.1f, new(10, 5), 1 },
        { "breathes out to its natural size", rect => RectScale.DOUpDownScale(rect, 0.5f, 1.5f, loop: false), 1.1f, new(10, 5), 1 },
        { "breathes on", rect => RectScale.DOUpDownScale(rect, 0.5f, 1.5f, loop: true), 1.25f, new(10, 5), 2.5f },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Elements_move_as_described(string name, Func<UIRect, Tween> start, float seconds, Vector2 place, float scale)
    {
        // The element starts at (10, 5) with a scale of 2, not at zero and one, so an animation
        // that ignores where it started gives a different result.
        var rect = new UIRect { AnchoredPosition = new(10, 5) };
        var world = TestLevel.With(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children = { new SceneObject(name) { Scale = new(2), Components = { rect } } },
        });
        start(rect);
        world.Run(seconds);
        // The tolerances leave room for frames that do not end exactly at the given second.
        Assert.Equal(place.X, rect.AnchoredPosition.X, 0.7f);
        Assert.Equal(place.Y, rect.AnchoredPosition.Y, 0.7f);
        Assert.Equal(scale, rect.Transform.LocalScale.X, 0.05f);
    }

    [Fact]
    public void Only_growing_and_shrinking_continue_while_the_game_is_paused()
    {
        var (growing, pulsing) = (new UIRect(), new UIRect());
        var world = TestLevel.With(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children = { new SceneObject { Components = { growing } }, new SceneObject { Components = { pulsing } } },
        });
        // The test object itself is the holder of the pause, which lasts for the rest of the test.
        world.Time.Hold(this);
        world.Step(0);
        RectScale.DOUpScale(growing, 1, new Vector2(2), Ease.Linear);
        RectScale.DOPulsoSharp(pulsing, 1, 1, new Vector2(2), Ease.Linear);
        world.Run(0.5f);
        // Growing from 1 to 2 in one second is at 1.5 after half of it, so it ignores the pause,
        // while the pulse has not left 1.
        Assert.Equal((1.5f, 1), (growing.Transform.LocalScale.X, pulsing.Transform.LocalScale.X));
    }
}
