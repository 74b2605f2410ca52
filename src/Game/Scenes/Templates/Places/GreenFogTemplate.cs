/*
 * Builds a stretch of fog on top of a range that senses the player. Components for the zombie wave
 * and the camera zoom are added to that same object, and its children hold the torch trigger, two
 * low banks of mist and the large cloud. The cloud's controller follows the hero's transform to
 * keep a clear sphere around him.
 */
using static Fenholt.Scenes.WildsValues;

namespace Fenholt.Scenes;

/// <summary>Fog over a part of the road, with a clear area around the hero. Entering it starts a wave of zombies.</summary>
static class GreenFogTemplate
{
    const float Height = 3, ClearAir = 4.5f, Middle = 2.2f;

    static readonly Color s_green = Color.Hex("#8fd06a");

    /// <summary>
    /// Both arguments are stored in components for use during play, so the wave master and the hero
    /// must exist before the fog is built.
    /// </summary>
    public static SceneObject Build(WaveMaster waves, Transform hero)
    {
        var fog = Pieces.Range("GreenFog", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, FogWidth, Height);
        fog.Add(new GreenFogZombiesTrigger { fogWave = InFog, waveMaster = waves });
        // A stronger zoom would hide the hero's feet behind the quick bar.
        fog.Add(new FogZone { zoomSize = 1.1f });
        // The cloud is drawn 8 wider than the range, so when centred it reaches 4 beyond each end
        // and the hero is among its edges before he sets off the wave.
        fog.Children.Add([
            new SceneObject("Gloom")
            {
                // A collider of its own, as large as the range, lets the torches be triggered on
                // the Zone layer.
                Layer = CollisionLayers.Zone,
                Components =
                {
                    new BoxCollider { IsTrigger = true, Center = new(0, Height / 2, 0), Size = new(FogWidth, Height, 1) },
                    new TorchInTriggerActivator(),
                },
            },
            Bank(SortingLayer.Ground, 6), Bank(SortingLayer.Units, 6),
            new SceneObject("Cloud")
            {
                Position = new(0, Middle, 0),
                Components = { new GreenFogController { sphereCenter = hero, sphereRadius = ClearAir } },
                Children =
                {
                    new SceneObject("Fog") { Components = { new FogBank { FogXSize = FogWidth + 8, Height = 7, Color = s_green.WithAlpha(0.75f) } } },
                },
            },
        ]);
        return fog;
    }

    /// <summary>
    /// Built once for the ground and once for the units' layer, which puts mist at two depths of
    /// the picture.
    /// </summary>
    static SceneObject Bank(SortingLayer layer, int order) => new("Bank")
    {
        Position = new(0, 1, 0),
        Components =
        {
            new ParticleSystem
            {
                // With a rate of 1.6 and a life of 6 to 9, about 12 patches drift at once. They
                // fade in until 0.3 and out from 0.7, which hides their coming and going.
                Picture = "effects/mist", Layer = layer, Order = order, Rate = 1.6f, Area = new(FogWidth, 1.2f), Life = (6, 9),
                Size = (5, 8), Speed = (0.1f, 0.4f), Direction = (-10, 10), Lit = 0.6f, StartColor = s_green,
                Colors = new()
                {
                    (0, Color.White.WithAlpha(0)), (0.3, Color.White.WithAlpha(0.5f)), (0.7, Color.White.WithAlpha(0.5f)),
                    (1, Color.White.WithAlpha(0)),
                },
            },
        },
    };
}
