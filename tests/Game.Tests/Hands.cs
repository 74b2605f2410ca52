/*
 * Plays by pressing keys and moving the pointer, with a short run of the game after each action so
 * that frames can react to it.
 */
namespace Fenholt.Tests;

/// <summary>Keys and pointer of somebody who plays without a window.</summary>
static class Hands
{
    public static void Tap(this GameSession game, Key key)
    {
        game.World.Input.Press(key);
        game.Run(0.02f);
        game.World.Input.Release(key);
        game.Run(0.3f);
    }

    public static void Point(this GameSession game, Component target)
    {
        var screen = game.World.Drawing.ScreenSize;
        // Canvas positions count from the centre: a target at zero gets the middle of the screen.
        game.World.Input.MovePointer(screen / 2 + new System.Numerics.Vector2(target.Position.X, target.Position.Y) * screen.Y / Canvas.SharedHeight);
        game.Run(0.02f);
    }

    public static void Click(this GameSession game, Component target)
    {
        game.Point(target);
        game.Tap(Key.MouseLeft);
    }
}
