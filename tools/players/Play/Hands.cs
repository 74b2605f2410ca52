namespace Fenholt.Players;

/// <summary>Presses keys and clicks in a game without a window.</summary>
public static class Hands
{
    public static void Tap(this GameSession game, Key key)
    {
        game.World.Input.Press(key);
        game.Wait(0.02f);
        game.World.Input.Release(key);
        game.Wait(0.3f);
    }

    public static void Point(this GameSession game, Component target)
    {
        var screen = game.World.Drawing.ScreenSize;
        var middle = MiddleOf(target);
        game.World.Input.MovePointer(screen / 2 + new Vector2(middle.X, middle.Y) * screen.Y / Canvas.SharedHeight);
        game.Wait(0.02f);
    }

    /// <summary>The position of an interface element is its pivot, which may be at an edge.</summary>
    public static Vector3 MiddleOf(Component target) =>
        target.Object.Get<UIRect>() is { } area ? target.Transform.PointToWorld(new Vector3(area.Rect.Center, 0)) : target.Position;

    public static void Click(this GameSession game, Component target)
    {
        game.Point(target);
        game.Tap(Key.MouseLeft);
    }

    static void Wait(this GameSession game, float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / PlayedGame.Frame); frames > 0; frames--) game.StepPatiently();
    }
}
