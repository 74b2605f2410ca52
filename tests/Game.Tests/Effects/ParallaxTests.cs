/*
 * Moves a camera sideways and checks how far pictures follow it. Parallax handles a column of
 * layers, SpriteParallax a single picture; both put a picture that has fallen too far behind
 * forward by whole widths. MoveCamera adds to the camera's position, so its moves sum up from 0.5.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public sealed class ParallaxTests
{
    static readonly Sprite s_white = new Atlas { KeepsPixels = false }.White;

    readonly SceneObject _camera = new("Camera") { Position = new(0.5f, 0, -26), Components = { new Camera() } };

    [Fact]
    public void Each_further_layer_follows_the_camera_less_and_reappears_on_the_other_side()
    {
        var layers = Enumerable.Range(0, 4).Select(_ => Picture(width: 30)).ToArray();
        var parallax = new SceneObject("Land") { Components = { new Parallax() }, Children = { new SceneObject("Column") { Children = { layers } } } };
        using var world = TestLevel.With(_camera, parallax);
        MoveCamera(world, 10);
        Assert.Equal([10, 8, 6, 4], layers.Select(layer => MathF.Round(layer.Transform.Position.X, 3)));
        MoveCamera(world, 100);
        // The camera is at 110.5. The last layer follows at 0.4 and would lie at 44, far behind,
        // so three widths of 30 take it to 134.
        Assert.Equal([110, 88, 66, 44 + 3 * 30], layers.Select(layer => MathF.Round(layer.Transform.Position.X, 3)));
    }

    [Fact]
    public void One_picture_repeats_when_the_camera_has_passed_it()
    {
        var picture = Picture(width: 20);
        picture.Add(new SpriteParallax { camera = _camera.Transform, parallaxEffect = 0.5f });
        using var world = TestLevel.With(_camera, picture);
        MoveCamera(world, 35.5f);
        Assert.Equal(18, picture.Transform.Position.X, 0.01);
        MoveCamera(world, 6);
        // With the camera at 36 the picture lags by 18, less than its width of 20, and stays. At
        // 42 it would lag by 21, so it moves on by 20 to 41.
        Assert.Equal(21 + 20, picture.Transform.Position.X, 0.01);
    }

    static SceneObject Picture(float width)
    {
        var picture = new SpriteRenderer { Sprite = s_white, Size = new Vector2(width, 5) };
        return new SceneObject("Picture") { Components = { picture } };
    }

    void MoveCamera(World world, float way)
    {
        _camera.Transform.Position += new Vector3(way, 0, 0);
        world.Run(0.05f);
    }
}
