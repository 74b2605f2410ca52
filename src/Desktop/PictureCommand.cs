/*
 * Runs a game in a hidden window for the wanted time, then composes and draws a single frame,
 * which Screenshot reads back and saves. The window comes first because it provides the GL
 * context.
 */
using System.Numerics;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Saves a picture of a scene. It needs no display and does not touch the player's saves.</summary>
static class PictureCommand
{
    public static void Run(Options options, string file)
    {
        var (width, height) = options.Size;
        // A new, empty folder takes the place of the player's data. It is deleted even after a
        // failure, once the game and window are disposed.
        var data = Directory.CreateTempSubdirectory("fenholt-").FullName;
        try
        {
            using var window = new Window("Fenholt", width, height, visible: false);
            var art = GameFiles.OpenArt(height);
            // Without a seed, 1 is used, so that random events do not differ between runs.
            using (var game = GameFiles.OpenGame(options with { Seed = options.Seed ?? 1 }, art, data))
            {
                game.World.Drawing.ScreenSize = new Vector2(width, height);
                BackgroundStart.GoWhereWanted(game, options);
                game.Run(options.Seconds);

                using var renderer = new FrameRenderer(window.Gl, art.Atlas, GameFiles.Shaders);
                var frame = new Frame();
                game.World.Compose(frame);
                renderer.Draw(frame);
                Screenshot.Save(window.Gl, width, height, file);
            }
        }
        finally { Directory.Delete(data, recursive: true); }
    }
}
