/*
 * Builds a place where the hero shoots a fixed bow at a target by walking up to it. Two zones
 * drive it: the wide one, Near, sets and clears the aim, and the narrow one, Step, starts a shot
 * after the bow has had time to turn. Build creates the components first and links them to each
 * other, then hangs them on the objects of one tree, so each of them must be both linked and
 * added. Arrow and Mark build the arrow and the dot of the aiming line.
 */
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>A bow on a stand and a straw target. The arrow's path is shown while the hero stands there.</summary>
static class ArcheryRange
{
    /// <summary>
    /// Distance places both the aim point and the target, so they stay together. Height is that of
    /// the bow.
    /// </summary>
    const float Distance = 9, Height = 1.7f;
    /// <summary>
    /// The time between the two calls of SetIsFired in Shoot.
    /// </summary>
    const float SecondsToDraw = 1;
    /// <summary>
    /// The number of inactive arrows that are laid ready under the pool.
    /// </summary>
    const int Sheaf = 5;
    const string Bow = "figures/archer/tool-back";

    static readonly Template s_hint = Hints.Line("ArcheryRangeHint", Phrase.Of("practice.archery-range"), x: 0, width: 560);

    /// <summary>
    /// The children count from (x, Ground): with x at 20 the target stands at 29.
    /// </summary>
    public static SceneObject Build(float x)
    {
        var hand = new SceneObject("Hand") { Position = new(0.4f, Height, 0) };
        // An empty object that only gives the aim a transform. At height 1.4 it lies within the
        // target's collider, which reaches from 0 to 2.6.
        var heart = new SceneObject("Heart") { Position = new(Distance, 1.4f, 0) };
        var marks = new SceneObject("Marks");
        var path = new PredictionTrajectory
        {
            pointTemplate = Templates.AimMark, trajectoryParent = marks.Transform,
            numberOfPoints = 12, timeMagnifier = 0.05f, scaleMagnifier = 0.05f,
        };
        // The arrow on the string. Order 3 draws it over the bow, which has order 2.
        var nocked = new SceneObject("Nocked")
        {
            Scale = new(0.9f, 0.9f, 1),
            Components = { new SpriteRenderer { Picture = "effects/arrow", Layer = SortingLayer.Units, Order = 3 }, new ArrowHolderAnim() },
        };
        // Require looks the component up at once, so nocked has to be complete before this line.
        var manager = new ArcherManager { arrowAnim = nocked.Require<ArrowHolderAnim>() };
        var shot = new ShootArrow { arrowTemplate = Templates.PracticeArrow, sheaf = new ArrowPool { archerManager = manager } };
        // Bow and arrow hang under the hand, whose transform is also the aim's starting point, so
        // they follow when it turns.
        hand.Children.Add([nocked, new("Bow") { Components = { new SpriteRenderer { Picture = Bow, Layer = SortingLayer.Units, Order = 2, HasRim = true } } }]);
        var aim = new ArcherAim { InitialPoint = hand.Transform, shootArrow = shot, trajectory = path };
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        // The target is set before the turn starts, and on leaving it is cleared before the bow
        // turns back.
        near.OnEnter += () =>
        {
            aim.SetTarget(heart.Transform);
            aim.SmoothRotate();
        };
        near.OnExit += () =>
        {
            aim.ClearEnemy();
            aim.SmoothRotateToZero();
        };
        var voice = new AudioSource { Group = SoundGroups.Sounds };
        // The shot waits for the turn and 0.2 seconds more. The rotation time is read at each
        // step, so a later change to it counts.
        var step = new AutoAttacker { AttackerMethod = { () => aim.Delay(aim.rotationTime + 0.2f, Shoot) } };
        return new("Archery range")
        {
            Position = new(x, Landscape.Ground, 0),
            Components = { shot, path, aim, voice, manager },
            Children =
            {
                new SceneObject("Sheaf")
                {
                    // The pool is a component of the object whose children are the spare arrows.
                    Components = { shot.sheaf },
                    Children = { Enumerable.Range(0, Sheaf).Select(static _ => Spare()).ToArray() },
                },
                Teacher(),
                Stage.Thing("props/crates", 0, 0, order: -8), hand, heart, marks, Pieces.Range("Near", near, width: 5, height: 3),
                Step(step), Target(),
            },
        };

        // Runs after the delay above. SetIsFired is called at the shot and once more after
        // SecondsToDraw.
        void Shoot()
        {
            shot.Shoot(hand.Transform);
            manager.SetIsFired();
            manager.Delay(SecondsToDraw, manager.SetIsFired);
            voice.PlayOneShot(Sounds.ArrowShot.RandomClip);
        }
    }

    /// <summary>The hero shoots an arrow by stepping here.</summary>
    static SceneObject Step(AutoAttacker step) => new("Step")
    {
        Layer = CollisionLayers.Sense,
        Components =
        {
            new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(1, 2, 1) }, step, new InteractHintBar { _panel = s_hint },
        },
    };

    /// <summary>
    /// The collider reaches from 8.9 to 9.7 across, counted from the stand.
    /// </summary>
    static SceneObject Target() => new("Target")
    {
        Position = new(Distance, 0, 0),
        Layer = CollisionLayers.Prop,
        Components =
        {
            new BoxCollider { Center = new(0.3f, 1.3f, 0), Size = new(0.8f, 2.6f, 1) },
            new SpriteRenderer { Picture = "props/target", Layer = SortingLayer.Ground, Order = -6, HasRim = true },
        },
    };

    static SceneObject Spare()
    {
        // The same arrow as the one that flies, but inactive until something switches it on.
        var arrow = Arrow();
        arrow.Active = false;
        return arrow;
    }

    /// <summary>An archer who stands beside the bow and watches.</summary>
    static SceneObject Teacher()
    {
        // The y is 0 because the parent already stands at Ground. The default would add Ground a
        // second time.
        var teacher = Stage.Actor("figures/pig+figures/archer", PigClips.Idle, x: -2.6f, y: 0, bare: true);
        var mind = Pieces.Mind(new ArcherFriendState());
        // The states are components too and have to be on the same object as the mind.
        teacher.Components.Add([mind, .. mind.allPossibleStates]);
        return teacher;
    }

    /// <summary>Breaks at the first hit.</summary>
    public static SceneObject Arrow()
    {
        var arrow = new ArrowHolder();
        // The position is read at the hit, so the splinters appear where the arrow is then. The
        // arrow must be in a scene at that moment.
        arrow.onArrowCollide.Bind(() => arrow.Object.Scene!.Create(Templates.Splinters, arrow.Position));
        return new("PracticeArrow")
        {
            Layer = CollisionLayers.AllyHit,
            Components =
            {
                new Body(), new BoxCollider { IsTrigger = true, Size = new(0.4f, 0.2f, 1) }, arrow,
                new ProjectileCheckForGround { hitParticles = Templates.Splinters }, new ArrowRemover { removeIn = 4 },
            },
            Children =
            {
                new SceneObject("Look")
                {
                    Components = { new SpriteRenderer { Picture = "effects/arrow", Layer = SortingLayer.Units, Order = 3 } },
                },
            },
        };
    }

    /// <summary>
    /// Order 4 keeps the dots in front of the bow and the arrows.
    /// </summary>
    public static SceneObject Mark() => new("AimMark")
    {
        Scale = new(0.3f, 0.3f, 1),
        Components = { new SpriteRenderer { Picture = "effects/glow", Layer = SortingLayer.Units, Order = 4, Glows = true } },
    };
}
