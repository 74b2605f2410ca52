/*
 * Assembles one test scene in code, with all its objects created inside the delegate that receives
 * the scene. The camera object comes first, because the clouds and the mountains are given its
 * Transform. Picture is the common base of the backdrop: it makes an object with one sprite, and
 * its callers add an effect to it or group several under a parent. Fog and Sounding build groups
 * whose parts refer to one another through instances made beforehand.
 */
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>A test page for the older parallax effects, with a camera that moves to and fro, and for fog that keeps away from two pigs.</summary>
static class ParallaxPage
{
    /// <summary>
    /// Way and Seconds describe the camera's sway, and Mountain is the step between neighbouring
    /// mountain pictures. Five pictures centred on 0 stand at -36, -18, 0, 18 and 36.
    /// </summary>
    const float Way = 24, Seconds = 30, Mountain = 18;

    public static SceneDefinition Scene { get; } = new("parallax", static scene =>
    {
        // The start lies at -12, half of the 24 units given to Sway. The listener sits on the same
        // object, so its distance to the sound sources changes as the view moves.
        var eye = new SceneObject("Camera")
        {
            Position = new(-Way / 2, 0, -Camera.UsualDistance),
            Components = { new Camera { Background = Color.Hex("#a9d3e8") }, new AudioListener(), Endless.Sway(new(Way, 0, 0), Seconds) },
        };
        scene.Add(new PageUser().Root);
        scene.Add(eye);
        var clouds = Picture("backdrop/cloud-1", 0, 6);
        clouds.Add(new SpriteParallax { camera = eye.Transform, parallaxEffect = 0.8f });
        scene.Add(clouds);
        // The effect is on the parent, so the five pictures below it form a single layer. The
        // remainder picks the pictures 1, 2, 3, 1 and 2 in turn.
        var mountains = new SceneObject("Mountains")
        {
            Components = { new SingleLayerParallax { follow = eye.Transform } },
            Children =
            {
                Enumerable.Range(0, 5).Select(static i => Picture($"backdrop/mountains-{i % 3 + 1}", (i - 2) * Mountain, -9.4f, order: -3)).ToArray(),
            },
        };
        scene.Add(mountains);
        // Columns are 12 apart and the pictures within a column 4 apart, so the nine pictures
        // stand at even steps from -12 to 20.
        scene.Add(
            new SceneObject("Trees")
            {
                Components = { new Parallax { closestLayerSpeed = 0.5f, speedDecrement = 0.2f } }, Children = { Column(-12), Column(0), Column(12) },
            });
        scene.Add(Signs(eye));
        scene.Add(Fog());
        scene.Add(Sounding(eye));
    });

    /// <summary>Objects at three distances, starting with the furthest.</summary>
    static SceneObject Column(float x) => new("Column")
    {
        Children =
        {
            Picture("props/lamp-post/whole", x, -8, order: 2), Picture("props/hay/whole", x + 4, -8, order: 1),
            Picture("props/well/whole", x + 8, -8),
        },
    };

    /// <summary>Pictures from files with several parts. They are not drawn far outside the screen.</summary>
    static SceneObject Signs(SceneObject eye) => new("Signs")
    {
        Children =
        {
            Enumerable.Range(-3, 7).Select(static i =>
            {
                var sign = Picture("props/barrels/whole", i * 8, -8.6f, order: 5);
                // In C# the remainder of -3 by 2 is -1, so the comparison with 0 also sorts
                // negative numbers: -2, 0 and 2 take the barrels, and -3, -1, 1 and 3 the
                // signpost.
                sign.Add(new SpriteFromAtlas { atlas = i % 2 == 0 ? "props/barrels" : "props/signpost", spriteName = "whole" });
                return sign;
            }).ToArray(),
        },
    };

    static SceneObject Fog()
    {
        // Both walkers have to exist before the fog, because the controller takes their Transforms
        // and the fog object takes them as children. Their periods of 5 and 8 seconds differ, so
        // the gap between them keeps changing.
        var (one, other) = (Walker(-6, 5), Walker(4, 8));
        return new("Fog")
        {
            Position = new(0, -4, 0),
            Components = { new FogController { sphereCenter = one.Transform, sphereCenterSecond = other.Transform } },
            Children =
            {
                new SceneObject("Bank") { Components = { new FogBank { SphereRadius = 2.5f, SphereCenterSecond = Vector3.Zero, FogXSize = 26 } } },
                one, other,
            },
        };

        static SceneObject Walker(float x, float seconds) => new("Walker")
        {
            Position = new(x, -4.4f, 0),
            Components =
            {
                new Rig { Figure = "figures/pig+figures/woodcutter", Layer = SortingLayer.Units },
                new Animator { Controller = Stage.Still(PigClips.Walk) },
                Endless.Sway(new(5, 0, 0), seconds),
            },
        };
    }

    /// <summary>Three sound sources that depend on whether the listener can hear them.</summary>
    static SceneObject Sounding(SceneObject eye)
    {
        // The cricket and the fire have equal settings and stand at -10 and 10. They differ in the
        // components beside them, which makes the two ways of limiting a sound comparable.
        var cricket = new AudioSource { Group = SoundGroups.Sounds, Clip = Sounds.Torch, Loop = true, PlayWhenEnabled = true, MaxDistance = 27 };
        var fire = new AudioSource { Group = SoundGroups.Sounds, Clip = Sounds.Torch, Loop = true, PlayWhenEnabled = true, MaxDistance = 27 };
        // RandomClip is read once, while the scene is built. The source does not loop, and
        // ClearSound receives this same instance.
        var bell = new AudioSource { Group = SoundGroups.Sounds, Clip = Sounds.Kindle.RandomClip, PlayWhenEnabled = true };
        return new("Sounds")
        {
            Children =
            {
                new SceneObject("Cricket") { Position = new(-10, 0, 0), Components = { cricket, new CheckIsAudible(), new AudioSetting() } },
                new SceneObject("Fire") { Position = new(10, 0, 0), Components = { fire, new AudioDistanceLimiter() } },
                new SceneObject("Bell") { Components = { bell, new ClearSound { audioSource = bell } } },
            },
        };
    }

    static SceneObject Picture(string picture, float x, float y, int order = 0) => new(picture)
    {
        Position = new(x, y, 0), Components = { new SpriteRenderer { Picture = picture, Layer = SortingLayer.Ground, Order = order } },
    };
}
