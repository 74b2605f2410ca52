/*
 * Builds the tar pit that belongs to a wall, with its sprite, flames, light and sound. Before
 * makes the parts first, gives them to a TarPit component that can light them for ten seconds, and
 * wraps the pit in an outer object whose WallTar connects it to the wall. The pit and the fire
 * inside it both start inactive.
 */
namespace Fenholt.Scenes;

/// <summary>A tar pit in front of a wall, where enemies stand while they attack it.</summary>
static class TarTemplate
{
    /// <summary>
    /// The trigger is as wide as the tar and centred on the pit, so it reaches from 1.3 to 5.9
    /// units in front of the wall: 3.6 minus and plus half of 4.6.
    /// </summary>
    const float FromWall = 3.6f, Width = 4.6f, BurnsFor = 10;

    static readonly AnimatorController s_burning = new() { States = { new AnimatorState("Burn", FireClips.Burn) } };

    public static SceneObject Before(Building wall)
    {
        var flames = Pieces.Flames(Width);
        flames.Rate = 30;
        var tar = new SceneObject("Tar")
        {
            Position = new(0, -0.3f, 0),
            Components = { new SpriteRenderer { Picture = "props/tar-pit/whole", Layer = SortingLayer.Ground, Order = 12, HasRim = true } },
        };
        var fire = new SceneObject("Fire")
        {
            Active = false,
            Components = { Rig(), new Animator { Controller = s_burning } },
            Children =
            {
                new SceneObject("Light")
                {
                    Position = new(0, 1, 0),
                    Components = { new PointLight { OuterRadius = 8 }, new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker } },
                },
            },
        };
        var source = new AudioSource { Clip = Sounds.Fire, Loop = true, MaxDistance = 20, Group = SoundGroups.Sounds };
        var pit = new TarPit
        {
            tarBurn = Templates.Burn, burnTime = BurnsFor, tarSpriteHolder = tar, burnLight = fire, FireParticles = flames,
            _audioSource = source, _fireClip = Sounds.Fire,
        };
        // The outer object stays active while the pit below it is not, so WallTar can run and
        // switch the pit on. On the pit itself it would be inactive together with it.
        return new SceneObject("WallTar")
        {
            Position = new(FromWall, 0, 0),
            Components = { new WallTar { wall = wall, tarPit = pit } },
            Children =
            {
                new SceneObject("TarPit")
                {
                    Active = false,
                    Layer = CollisionLayers.Prop,
                    Components = { new BoxCollider { IsTrigger = true, Center = new(0, 0.5f, 0), Size = new(Width, 1, 1) }, source, pit },
                    Children = { tar, fire, new SceneObject("Flames") { Position = new(0, 0.3f, 0), Components = { flames } } },
                },
            },
        };

        // The rig draws from the same figure folder as the tar sprite. Its "whole" part is hidden
        // because the tar object already shows that picture, which would otherwise appear twice
        // while burning.
        static Rig Rig() => new() { Figure = "props/tar-pit", Layer = SortingLayer.Units, Order = 1, ["whole"] = { Visible = false } };
    }
}
