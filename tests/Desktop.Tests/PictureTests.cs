/*
 * Each test builds a few scene objects, has Draw render them through a hidden window into a
 * bitmap, and reads single pixels with At. Square and Show make the objects, and positions are
 * given in world units along the horizontal middle line, so a test can name the same x for an
 * object and for its pixel. The window and the atlas are shared by the drawings of one test, while
 * each Draw builds its own world and renderer.
 */
using System.Numerics;
using Fenholt.Engine;
using SkiaSharp;

namespace Fenholt.Desktop.Tests;

/// <summary>Draws small scenes without a display and checks their pixels.</summary>
public sealed class PictureTests : IDisposable
{
    const int Width = 320, Height = 180;

    readonly Window _window = new("Test", Width, Height, visible: false);
    readonly Atlas _atlas = new();

    public void Dispose() => _window.Dispose();

    [Fact]
    public void Objects_that_the_tutorial_highlights_are_bright_at_night()
    {
        var lifted = Square(4, Color.White, SortingLayer.SpriteMask);
        // The half-transparent black square of size 40 is wider than the view and dims all that
        // lies below the UI layer. The lifted square is in the SpriteMask layer and must escape
        // both this sheet and the night.
        var picture = Draw(
            Night(),
            Square(-4, Color.White, SortingLayer.Units),
            Square(0, Color.Black.WithAlpha(0.5f), SortingLayer.UI, size: 40),
            lifted);
        Assert.Equal(SKColors.White, At(picture, 4));
        var dimmed = At(picture, -4);
        Assert.InRange(dimmed.Blue, 40, 120);
        // Night has more blue (0.74) than red (0.36). A pixel dimmed by the black sheet alone
        // would be grey, so this shows that the night's colour reached it as well.
        Assert.True(dimmed.Red < dimmed.Blue, $"{dimmed}");
    }

    [Fact]
    public void Lamps_light_the_play_plane_and_leave_the_far_layers_dark()
    {
        var lamp = new SceneObject("Lamp") { Components = { new PointLight { OuterRadius = 6, Color = new Color(1.2f, 0.9f, 0.6f) } } };
        var picture = Draw(Night(), lamp, Square(0, Color.White, SortingLayer.Units), Square(0, Color.White, SortingLayer.Far, size: 9));
        Assert.True(At(picture, 0).Red > 200, $"{At(picture, 0)}");
        // The far square spans -4.5 to 4.5 and the near one only -1 to 1, so x = 3 shows the far
        // layer alone. The lamp's radius of 6 reaches that point, which means that the layer and
        // not the distance keeps it dark.
        Assert.True(At(picture, 3).Red < 120, $"{At(picture, 3)}");
    }

    [Theory]
    [InlineData(false, true, false)]
    [InlineData(true, false, true)]
    public void A_mask_limits_the_renderers_that_use_it(bool inverted, bool showsInside, bool showsOutside)
    {
        var mask = new SpriteMask { Sprite = _atlas.White, Inverted = inverted };
        var maskObject = new SceneObject("Mask") { Components = { mask } };
        maskObject.Transform.LocalScale = new Vector3(4, 4, 1);
        // Spans -5 to 5 and so covers both sampled points, 0 and 4. A dark pixel there can only
        // come from the mask.
        var square = Square(0, Color.White, SortingLayer.UI, size: 10);
        square.Get<SpriteRenderer>()!.Mask = mask;
        var picture = Draw(maskObject, square);
        Assert.Equal((showsInside, showsOutside), (At(picture, 0).Red > 128, At(picture, 4).Red > 128));
    }

    /// <summary>Large pictures are drawn in pieces, and some of those before everything else. The result must look the same.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void Pictures_drawn_in_pieces_keep_their_drawing_order(float turned)
    {
        var disc = Disc();
        // Makes sure that the disc really has solid parts, in Pieces when upright and in Cores
        // when turned. Without them the test would pass without trying the early drawing.
        Assert.Contains(turned == 0 ? disc.Pieces : disc.Cores, piece => piece.IsSolid);
        // The objects are listed from front to back, so drawing them in the order of adding would
        // leave the white square on top. The discs have a radius of 3: red covers -3 to 3 and
        // green 2 to 8. Hence -5 is white, 1.5 only red, 4 green over white, and 0 red under the
        // dark square.
        var picture = Draw(
            Show(disc, 5, Color.Green, SortingLayer.Near, turned: turned),
            Square(0, Color.Black.WithAlpha(0.5f), SortingLayer.Units, size: 1),
            Show(disc, 0, Color.Red, SortingLayer.Ground, turned: turned),
            Square(0, Color.White, SortingLayer.Default, size: 14));
        Assert.Equal(("white", "red", "green", "dark"), (Name(-5), Name(1.5f), Name(4), Name(0)));

        // The order of the cases matters, as white also has a high red value. An unexpected colour
        // returns its own text, which then appears in the failure message.
        string Name(float x) => At(picture, x) switch
        {
            { Red: > 200, Green: > 200 } => "white",
            { Red: > 200, Green: 0 } => "red",
            { Red: 0, Green: > 200 } => "green",
            { Red: < 160, Green: 0 } => "dark",
            var other => other.ToString(),
        };
    }

    Sprite Disc()
    {
        var folder = Directory.CreateTempSubdirectory("fenholt-test-").FullName;
        try
        {
            File.WriteAllText(Path.Combine(folder, "disc.svg"),
                """<svg xmlns="http://www.w3.org/2000/svg" viewBox="-300 -300 600 600"><g id="disc"><circle r="300" fill="#fff"/></g></svg>""");
            // The sprite is requested before the folder is deleted, because the library reads the
            // drawing from there.
            return new ArtLibrary(new ArtOptions { Folder = folder }, _atlas).Sprite("disc");
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    SceneObject Night() => new("Night") { Components = { new DayLight { Color = new Color(0.36f, 0.44f, 0.74f) } } };

    SceneObject Square(float x, Color color, SortingLayer layer, float size = 2) => Show(_atlas.White, x, color, layer, size);

    static SceneObject Show(Sprite sprite, float x, Color color, SortingLayer layer, float size = 0, float turned = 0) => new("Picture")
    {
        Position = new Vector3(x, 0, 0),
        Angle = turned,
        Components = { new SpriteRenderer { Sprite = sprite, Color = color, Layer = layer, Size = new Vector2(size, size) } },
    };

    SKBitmap Draw(params SceneObject[] things)
    {
        var camera = new SceneObject("Camera") { Components = { new Camera() } };
        camera.Transform.LocalPosition = new Vector3(0, 0, -Camera.UsualDistance);
        var scene = new SceneDefinition("Test", scene =>
        {
            scene.Add(camera);
            foreach (var thing in things) scene.Add(thing);
        });
        using var world = new World(new WorldOptions { Scenes = [scene] });
        world.Drawing.ScreenSize = new Vector2(Width, Height);
        world.Scenes.Load("Test");
        // A step of zero length brings the loaded scene up to date without moving time on, so that
        // the frame composed next does not depend on a duration.
        world.Step(0);
        var frame = new Frame();
        world.Compose(frame);
        using var renderer = new FrameRenderer(_window.Gl, _atlas, GameFiles.Shaders);
        renderer.Draw(frame);
        return Screenshot.Take(_window.Gl, Width, Height);
    }

    /// <summary>The pixel at a position in the world, to the right of the centre of the picture.</summary>
    static SKColor At(SKBitmap picture, float x) => picture.GetPixel((int)(Width / 2 + x * Height / 18.93f), Height / 2);
}
