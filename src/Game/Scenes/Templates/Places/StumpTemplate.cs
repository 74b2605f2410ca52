/*
 * Builds the scene tree of a stump with a pig in it, a pay point, and a controller shared by four
 * behaviour states. Build creates the parts first, then the controller that refers to them, then
 * the states, and last the tree that holds them. One sprite mask, one spot range and one pay point
 * are handed to several of these objects, so they must stay single instances. ShyPig builds the
 * pig separately and ties its animation to its movement.
 */
namespace Fenholt.Scenes;

/// <summary>A hollow stump with a shy pig that can be recruited.</summary>
public static class StumpTemplate
{
    /// <summary>
    /// Size scales only the figure. Objects placed beside it under the root are not scaled, so Rim
    /// carries the factor itself: 1.95 * 1.45 is about 2.83.
    /// </summary>
    const float Size = 1.45f;
    const float Rim = 1.95f * Size;

    /// <summary>
    /// The way back from Run waits for its own flag, Idle, and not for the absence of Walk. Both
    /// flags must therefore be driven, which ShyPig does with two step callbacks.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Idle"],
        States =
        {
            new AnimatorState("Idle", PigClips.Idle).To("Run", "Walk"),
            new AnimatorState("Run", PigClips.Run) { Speed = 0.8f }.To("Idle", "Idle"),
        },
    };

    public static SceneObject Build()
    {
        // Starts disabled. The pig's sorting group, the controller and the outside state all hold
        // this same mask, and it enters the scene through the Rim object below.
        var mask = new SpriteMask { Picture = "effects/surface", Enabled = false };
        var pig = ShyPig(mask);
        // The eyes part starts hidden, in line with the linked Eyes object, which starts inactive
        // and is handed to the controller.
        var rig = new Rig { Figure = "props/hollow-stump", Layer = SortingLayer.Ground, Order = -8, HasRim = true, ["eyes"] = { Visible = false } };
        var (eyes, figure) = (
            new SceneObject("Eyes") { Active = false, Components = { new PartLink { Part = "eyes", ShowsPart = true } } },
            new SceneObject("Figure"));
        figure.Transform.LocalScale = new(Size, Size, 1);
        figure.Add(rig);
        figure.Children.Add(eyes);

        // The two bounds lie at equal distances on either side of the stump. They are children of
        // the root, so the distance is not multiplied by Size.
        var (left, right, entrance) = (Place("Left", -WildsValues.StumpPigWanders), Place("Right", WildsValues.StumpPigWanders), Place("Entrance", 2));
        var spot = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var voice = new AudioManager();
        var crumbs = Pieces.Burst("effects/particles/chip", 24, 6);
        // The sign hangs 2.2 above the rim, at about 5.03, so it moves along when Size changes.
        var pay = PayPoint.Build("stump", Phrase.Of("pay.stump"), height: Rim + 2.2f);
        var controller = new PigStumpEventController
        {
            leftBoundPoint = left.Transform, rightBoundPoint = right.Transform, stumpEntrance = entrance.Transform, pig = pig,
            spriteMask = mask, eyes = eyes, eatVFX = crumbs,
            shaker = new Shake { objectToShake = figure, shakeDuration = 2, shakeMagnifier = 0.1f },
            eatingSound = Sounds.PigGrunt, finishSound = Sounds.PigCheer,
            audioMag = voice, buyFunc = pay, playerSpot = spot, woodCutterPrefab = Trades.Of(DataStrings.Units.woodcutter).Pig,
        };
        var inside = new PigInsideState { stateID = "inside", pig = pig, playerSpot = spot, buyFunc = pay, controller = controller };
        var outside = new PigOutsideState
        {
            stateID = "outside", pig = pig, playerSpot = spot, pigInsideState = inside, controller = controller, spriteMask = mask,
            pigChangeDestinationTime = WildsValues.StumpPigChangesItsMind,
        };
        var asleep = new PigSleepState { stateID = "asleep", pigOutsideState = outside, controller = controller };
        // Here playerSpot is the scene object that Pieces.Range makes around the spot, not the
        // bare range the other states get. That object must also be a child of the stump, as it is
        // below.
        var over = new InactiveState { stateID = "over", controller = controller, playerSpot = Pieces.Range("Spot", spot, width: 18, height: 4) };
        (inside.pigOutsideState, inside.pigSleepState, inside.inactiveState) = (outside, asleep, over);
        // The links back from inside are set just above, since those states did not exist when it
        // was created. The first state passed here is inside.
        var mind = Pieces.Mind(inside, outside, asleep, over);
        return new SceneObject("Stump")
        {
            Components = { controller, controller.shaker, Pieces.Heard(voice) },
            Children =
            {
                figure, Pieces.Beckons(width: 3, rig), left, right, entrance, over.playerSpot, pay.Object,
                new SceneObject("Rim") { Position = new(0, Rim, 0), Components = { mask, crumbs } },
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                pig.Object,
            },
        };
    }

    static SceneObject Place(string name, float x) => new(name) { Position = new(x, 0, 0) };

    static RecruitPig ShyPig(SpriteMask mask)
    {
        var movement = new Movement { MaxSpeed = 5, Acceleration = 40, deceleration = 50, YOffset = Landscape.Ground };
        var pig = new RecruitPig { Movement = movement, Health = 60, blockRecruitCountChange = true };
        var anim = new RecruitPigAnimationController();
        // Walk and Idle receive opposite values from the same movement signal, so exactly one of
        // the two flags is requested at a time.
        Pieces.OnSteps(movement, anim.Walk);
        Pieces.OnSteps(movement, walks => anim.Idle(!walks));
        var figure = Pieces.Figure(
            new Rig { Figure = "figures/pig" }, new Animator { Controller = s_moves }, movement, shadowWidth: 1.7f, anim,
            new SortingGroup { Layer = SortingLayer.Units, Mask = mask });
        var model = new SceneObject("Model") { Children = { figure } };
        pig._modelTransform = model.Transform;
        // The pig starts inactive. Require returns the component instead of the object, so Build
        // can wire it up and then place pig.Object in the tree.
        return new SceneObject("ShyPig") { Active = false, Components = { movement, pig }, Children = { model } }.Require<RecruitPig>();
    }
}
