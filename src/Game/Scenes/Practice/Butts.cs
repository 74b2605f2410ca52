/*
 * Builds a bow stand that shoots at a straw target when somebody steps up to it. Build links the
 * arrow path, the shooter and the aim first and then hangs them on the root object. The Near zone
 * sets and clears the target, while the smaller Step zone fires after a delay. Arrow and Mark
 * build the flying arrow and the dots of its path.
 */
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>A bow on a stand and a target of straw. Whoever steps up to it sees where the arrow will go, and it flies.</summary>
static class Butts
{
    /// <summary>
    /// Distance is used for the aim point and for the target, so both move together.
    /// </summary>
    const float Distance = 9, Height = 1.7f;

    public static SceneObject Build(float x)
    {
        // Three empty objects that only serve as transforms: where the arrow starts, where it is
        // aimed, and the parent of the dots.
        var (hand, heart, marks) = (
            new SceneObject("Hand") { Position = new(0.4f, Height, 0) },
            new SceneObject("Heart") { Position = new(Distance, 1.4f, 0) },
            new SceneObject("Marks"));
        var path = new PredictionTrajectory
        {
            pointTemplate = Templates.AimMark, trajectoryParent = marks.Transform, numberOfPoints = 12, timeMagnifier = 0.05f,
            scaleMagnifier = 0.05f,
        };
        var shot = new ShootArrow { arrowTemplate = Templates.PracticeArrow };
        // Shares shot and path with the root object, where both are also added as components.
        var aim = new ArcherAim { initialPoint = hand.Transform, shootArrow = shot, trajectory = path };
        // Only the player's layer counts, so other figures don't set the aim.
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        near.OnEnter += () => aim.SetTarget(heart.Transform);
        near.OnExit += aim.ClearTarget;
        var voice = new AudioSource { Group = SoundGroups.Sounds };
        // The arrow leaves 0.2 seconds after the rotation time has passed, so the bow has finished
        // turning. The sound is played in the same step as the shot.
        var step = new AutoAttacker
        {
            AttackerMethod =
            {
                () => aim.Delay(aim.rotationTime + 0.2f, () => { shot.Shoot(hand.Transform); voice.PlayOneShot(Sounds.ArrowShot.RandomClip); }),
            },
        };
        // Places below count from (x, Ground). The target's collider spans 8.9 to 9.7 across, with
        // the aim point at 9 inside it.
        return new("Butts")
        {
            Position = new(x, Landscape.Ground, 0),
            Components = { shot, path, aim, voice },
            Children =
            {
                Stage.Thing("props/crates", 0, 0, order: -8), hand, heart, marks, Pieces.Range("Near", near, width: 5, height: 3),
                new SceneObject("Step")
                {
                    Layer = CollisionLayers.Sense,
                    Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(1, 2, 1) }, step },
                },
                new SceneObject("Target")
                {
                    Position = new(Distance, 0, 0),
                    Layer = CollisionLayers.Prop,
                    Components =
                    {
                        new BoxCollider { Center = new(0.3f, 1.3f, 0), Size = new(0.8f, 2.6f, 1) },
                        new SpriteRenderer { Picture = "props/target", Layer = SortingLayer.Ground, Order = -6, HasRim = true },
                    },
                },
            },
        };
    }

    /// <summary>It breaks at whatever it meets.</summary>
    public static SceneObject Arrow()
    {
        var arrow = new ArrowHolder();
        // Runs at the hit and reads the arrow's position then. The scene must be set at that
        // moment, so the arrow can't be used outside of one.
        arrow.onArrowCollide.Bind(() => arrow.Object.Scene!.Create(Templates.Splinters, arrow.Position));
        return new("PracticeArrow")
        {
            Layer = CollisionLayers.AllyHit,
            Components =
            {
                new Body(), new BoxCollider { IsTrigger = true, Size = new(0.4f, 0.2f, 1) }, arrow,
                new ProjectileCheckForGround { hitParticles = Templates.Splinters }, new ArrowRemover { removeIn = 4 },
            },
            Children = { new SceneObject("Look") { Components = { new SpriteRenderer { Picture = "effects/arrow", Layer = SortingLayer.Units, Order = 3 } } } },
        };
    }

    /// <summary>
    /// Order 4 draws the dots over the arrow, which has order 3.
    /// </summary>
    public static SceneObject Mark() => new("AimMark")
    {
        Scale = new(0.3f, 0.3f, 1),
        Components = { new SpriteRenderer { Picture = "effects/glow", Layer = SortingLayer.Units, Order = 4, Glows = true } },
    };
}
