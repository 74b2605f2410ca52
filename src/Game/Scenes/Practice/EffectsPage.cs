/*
 * Defines the test pages and fills those seen by day. All lists the scenes, and Page turns a name,
 * a background colour and some fill methods into one of them. When a scene is built, a new gallery
 * goes through the fill methods, each of which adds stands, and then the stands are put into the
 * scene. A stand is an object with the components to be tried, a caption, and often an action that
 * runs them. The small helpers at the end build the pigs, things and rows that nearly all stands
 * are made of.
 */
using System.Globalization;
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>Test pages for effects that the normal game does not use: `./play --scene effects`, `effects-2`, `effects-3` and `parallax`.</summary>
static partial class EffectsPage
{
    /// <summary>
    /// Handed to each page's gallery.
    /// </summary>
    const int Columns = 7;

    /// <summary>
    /// Must stay above All. Static fields are set from top to bottom, and All reads these colours
    /// while it is being set.
    /// </summary>
    static readonly Color s_day = Color.Hex("#9dbb8f"), s_dusk = Color.Hex("#46586a");

    /// <summary>
    /// Shared by all pigs on these pages. The stands refer to it by text: Sad, Cheer, Beat, Lean
    /// and Call are used as names in Clips, so renaming one here means changing it there too. The
    /// state Idle plays the walking clip.
    /// </summary>
    static readonly AnimatorController s_moods = new()
    {
        Bools = ["Sad"],
        Triggers = ["Cheer"],
        Floats = ["Beat", "PlaySpeed=1"],
        States =
        {
            new AnimatorState("Idle", PigClips.Walk) { StartBy = "Beat", SpeedBy = "PlaySpeed" }.To("Droop", "Sad", fade: 0.3f).To("Call", "Cheer"),
            new AnimatorState("Droop", PigClips.Droop).To("Idle", "!Sad", fade: 0.3f),
            new AnimatorState("Call", PigClips.Call).Then("Idle"),
        },
        Layers = [new AnimatorLayer("Lean", adds: true) { new AnimatorState("Lean", PigClips.Lean(-14)) }],
    };

    /// <summary>
    /// The fill methods are only passed on here and run when a scene is built. The fields they use
    /// therefore don't need to be set yet, even those in the other half of the class.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("effects", s_day, Colors, Appearing, Growing, Moving),
        Page("effects-2", s_day, Clips, Followers, States, Switches, Layers, Gate),
        Page("effects-3", s_dusk, Lamps, Skies, Airs, Skins, Speech, Scripted, Screens, Signs),
        ParallaxPage.Scene,
    ];

    /// <summary>
    /// The body runs when the scene is built, so each building gets new stands and new captured
    /// state.
    /// </summary>
    static SceneDefinition Page(string name, Color wall, params Action<Gallery>[] parts) => new(name, scene =>
    {
        var gallery = new Gallery(Columns);
        // Has to come before the loop over the stands, which would otherwise find none.
        foreach (var fill in parts) fill(gallery);
        scene.Add(new PageUser().Root);
        scene.Add(
            new("Camera")
            {
                Position = new(0, 0, -Camera.UsualDistance), Components = { new Camera { Background = wall }, new AudioListener() },
            });
        foreach (var stand in gallery.Stands) scene.Add(stand);
    });

    static void Colors(Gallery gallery)
    {
        var (chest, barrels, bench) = (Thing("props/chest/whole"), Thing("props/barrels/whole"), Thing("props/bench/whole"));
        var color = new ChangeColor();
        // Blinks from the start, so it needs no action.
        gallery.Show("SpriteBlinkWithCustomColor", chest.With(color, new SpriteBlinkWithCustomColor
        {
            _changeColor = color, _blinkColor = Look.Gold, SpriteToBlink = [PictureOf(chest)], blinkingFromStart = true,
        }));
        var (log, blink) = (Thing("props/seat/whole"), new SpriteToBlink { _maximumRoutineBlinks = 2 });
        // The list of pictures is set before the stand can be used.
        blink.CreateNewList(PicturesOf(log));
        gallery.Show("SpriteToBlink", log.With(blink), blink.StartBlinking);
        var red = new ChangeSpriteColor { spriteRenderers = [PictureOf(barrels)], duration = 0.6f };
        gallery.Show("ChangeSpriteColor", barrels.With(red), red.FlashRedOnDamage);
        var fade = new SpriteFade();
        gallery.Show("SpriteFade", bench.With(fade), () =>
        {
            // Looks at the real opacity instead of keeping a flag. A bench at 0.4 counts as hidden
            // and appears again, even when a fade is still under way.
            var isSeen = PictureOf(bench).Color.A > 0.5f;
            fade.SetEase(isSeen ? Ease.InSine : Ease.OutSine);
            if (isSeen) fade.Fade(1);
            else fade.Appear(1);
        });
        // The row fades away, so a builder is passed that can make a new one.
        gallery.ShowAgain("SpriteArray", static () =>
        {
            var row = Row("props/sacks/whole", 3);
            var array = new SpriteArray { sprites = PicturesOf(row), timeFade = 2 };
            row.Add(array);
            row.Add(new StartAction { act = array.FadeSprites });
            return row;
        });
    }

    static void Appearing(Gallery gallery)
    {
        gallery.ShowAgain("DropFromSkyOnStart", static () =>
        {
            var row = Row("props/pickup-acorn/whole", 4);
            return row.With(new DropFromSkyOnStart { spritesToDrop = PicturesOf(row) });
        });
        gallery.ShowAgain("AppearFromNothing\nAppearOnDeactivation", static () =>
        {
            var (row, lid) = (Row("props/pickup-coin/whole", 4), Thing("props/chest/whole"));
            // Runs before the chest is added, so only the coins are switched off.
            foreach (var coin in PicturesOf(row)) coin.Enabled = false;
            row.Children.Add(lid);
            // The chest goes away after 0.7 seconds, and the other component watches it for that.
            lid.Add(new ObjectDisabler { disableIn = 0.7f });
            // The row now has five pictures, four coins and the chest, which was added last. The
            // range keeps the coins and leaves the chest out.
            return row.With(
                new AppearFromNothing { spritesWithMovement = PicturesOf(row)[..4], _duration = 0.8f },
                new AppearOnDeactivation { _objectToCheck = lid });
        });
        var posts = Row("props/stake/whole", 5);
        var fence = new Fence { spritesToAppear = PicturesOf(posts), _duration = 1, _underGroundOffset = -2, _shakeStrength = 0.05f };
        var isUp = false;
        gallery.Show("Fence", posts.With(fence), () =>
        {
            // Assigns and tests in one step: the first use raises the fence, the second lowers it.
            if (isUp = !isUp) fence.Enable();
            else fence.Disable();
        });
    }

    static void Growing(Gallery gallery)
    {
        gallery.ShowAgain("OnActivateScaler", static () => Thing("nature/mushrooms/whole").With(new OnActivateScaler()));
        var coins = Row("icons/coin", 4, size: 0.8f);
        gallery.Show("TransformPulsing", coins.With(new TransformPulsing { _objectsToPulse = [.. coins.Transform.Children] }));
        var shrink = new Shrink();
        gallery.Show("Shrink", Thing("props/hay/whole").With(shrink), shrink.StartShrink);
        var (post, resize) = (Thing("props/lamp-post/whole"), new ResizeY());
        // Decides by the present height. The post starts at 0.8, which is not above 0.8, so the
        // first use grows it to 1 and the next shrinks it to 0.6.
        gallery.Show("ResizeY", post.With(resize), () => resize.SetSize(post.Transform.LocalScale.Y > 0.8f ? 0.6f : 1, 1));
        var row = Row("props/barrels/whole", 2);
        // Each barrel gets its own Shake, and the one ShakersShaker starts them together.
        Shake[] shakes = [.. row.Children.Select(static barrel => barrel.Add(new Shake()))];
        var shaker = new ShakersShaker { _shakers = [.. shakes] };
        gallery.Show("ShakersShaker", row.With(shaker), shaker.StartShake);
        var sacks = Row("props/sacks/whole", 3);
        // Collected once and used again at each shake. The sacks themselves need no component for
        // it.
        List<PictureRenderer> pictures = [.. PicturesOf(sacks)];
        gallery.Show("ShakeGroupSprites", sacks, () => ShakeGroupSprites.ShakeObjects(pictures, 0.2f, 0.4f, 0.15f, 10));
    }

    static void Moving(Gallery gallery)
    {
        var patch = Thing("effects/shadow", 1.4f).With(
            new SpriteDecorator { sprites = [new("Mushrooms", static () => Thing("nature/mushrooms/whole", 0.5f))] });
        var decorator = patch.Require<SpriteDecorator>();
        // The old mushrooms are cleared first, or they would pile up with each use.
        gallery.Show("SpriteDecorator", patch, () => { decorator.ClearSprites(); decorator.PopulateSprites(); });
        gallery.ShowAgain("ExplodeObject\nExplosionSpawner", static () =>
        {
            var crate = Row("props/stake/whole", 5);
            // Disabled at first. The spawner below sets it off through its caller.
            var burst = new ExplodeObject
            {
                explodeParts = [.. crate.Transform.Children], expansionAngle = 40, explodeForce = 7, angularVelocity = 200, Enabled = false,
                customGravity = 12,
            };
            return crate.With(burst, new ExplosionSpawner { spawnInterval = 9, caller = { burst.Explode } });
        });
        // The points count from the line's own object, so the line moves with its stand.
        var line = new LineRenderer { InWorld = false, EndWidth = 0.1f };
        line.SetPoints([new(-1.5f, 0.4f, 0), new(1.5f, 1.6f, 0)]);
        // The colour runs from gold at the start to crimson at the end.
        var hue = new LineColorController { lineColor = new() { (0, Look.Gold), (1, Look.Crimson) } };
        gallery.Show(
            "LineColorController\nLineWidthController",
            new SceneObject("Line") { Scale = new(0.2f, 1, 1) }.With(line, hue, new LineWidthController(), Endless.Breathe(0.7f, 2)));
        var (mover, one, other) = (
            Thing("props/sacks/whole"), new SceneObject("One") { Position = new(-1, 0, 0) }, new SceneObject("Other") { Position = new(1, 0, 0) });
        // The sacks begin in the middle with the left place as target. The action changes the
        // target before it moves them, so the first use goes to the right, x 1, and the second to
        // the left, x -1.
        var place = new ChangePosition { targetPosition = one.Transform };
        gallery.Show("ChangePosition", new SceneObject("Places") { Children = { one, other, mover.With(place) } }, () =>
        {
            place.targetPosition = place.targetPosition == one.Transform ? other.Transform : one.Transform;
            place.SetPosition();
        });
        gallery.Show(
            "RotatePerpendicularToCamera",
            new SceneObject("Sign") { Children = { Thing("props/signpost/whole").With(new RotatePerpendicularToCamera()) } });
        var clouds = Row("effects/mist", 2, size: 0.6f);
        var (tint, isGreen) = (new EnvironmentController { fogsOverlay = [.. clouds.GetAllBelow<SpriteRenderer>()] }, false);
        gallery.Show("EnvironmentController", clouds.With(tint), () =>
        {
            isGreen = !isGreen;
            tint.changeOverlayFogColor(isGreen ? Color.Hex("#78c05a") : Color.White, 1);
        });
        // The acorn is destroyed after 2.6 seconds, so it has to be built anew for the next
        // showing.
        gallery.ShowAgain("CustomFallToGround\nAutoDestroyer", static () => Thing("props/pickup-acorn/whole").With(
            new Body(), new CustomFallToGround { upForce = 5, fallOnTransform = true }, new AutoDestroyer
            {
                onStartMode = true, timeToDestroy = 2.6f,
            }));
    }

    static void Clips(Gallery gallery)
    {
        var (glad, sad) = (Pig(), Pig());
        // Works on the pig's own Animator through the parameter Sad, which makes the shared
        // controller change from Idle to Droop and back.
        var mood = new Emotion { anim = sad.Require<Animator>(), parameterName = "Sad" };
        var isSad = false;
        gallery.Show("Emotion", sad.With(mood), () =>
        {
            isSad = !isSad;
            if (isSad) mood.StartEmotion();
            else mood.FinishEmotion();
        });
        gallery.Show(
            "SetLayerWeight\nAnimationSpeedSetter",
            glad.With(new SetLayerWeight { layerName = "Lean" }, new AnimationSpeedSetter { _animationSpeed = 0.4f }));
        var pair = new SceneObject("Pair") { Children = { Pig(-0.9f), Pig(0.9f) } };
        // The animators are gathered from the pair, so their numbers follow the pigs.
        var hand = new MultiAnimatorController { animators = [.. pair.GetAllBelow<Animator>()] };
        var turn = 0;
        // The number alternates between 0 and 1, so the pigs call in turn.
        gallery.Show("MultiAnimatorController\nCycleOffset", pair.With(hand), () => hand.PlayAnimation(turn++ % 2, "Call"));
        // Beat sets where the walk starts, so each pig can have its own offset in the cycle.
        foreach (var pig in pair.Children.Take(2)) pig.Add(new CycleOffset { parametrName = "Beat" });
        gallery.ShowAgain("AnimationPreviewAnimator", static () => Pig().With(new AnimationPreviewAnimator { animationParameter = "Cheer" }));
        var hurry = new AnimationSpeedVariator { coefficient = 3 };
        gallery.Show("AnimationSpeedVariator", Pig().With(hurry), () =>
        {
            // The changed speed lasts 2 seconds, then the delayed call goes back to the default.
            hurry.VariateSpeed(1);
            hurry.Delay(2, hurry.DefaultSpeed);
        });
        gallery.Show("AnimationSpeed", Pig().With(new AnimationSpeed { speed = 0.3f }));
    }

    static void Followers(Gallery gallery)
    {
        var mark = new SceneObject("Mark")
        {
            Position = new(0, 3, 0), Scale = new(0.5f, 0.5f, 1),
            Components =
            {
                new Rig { Figure = "icons/speech", Layer = SortingLayer.UI }, new Animator { Controller = HeroMoves.Mark },
                new QuestionMarkAnimatorController(),
            },
        };
        gallery.Show(
            "QuestionMarkAnimatorController", new SceneObject("Puzzled") { Children = { Pig(), mark } },
            mark.Require<QuestionMarkAnimatorController>().Appear);
        var (left, right) = (Pig(-0.9f), Pig(0.9f));
        // The text hangs under the left pig and would be mirrored along with it, which is what
        // KeepLocalScale is tried on.
        left.Children.Add(
            new SceneObject("Words")
            {
                Position = new(0, 3, 0),
                Components = { new WorldText { Text = "KeepLocalScale", Style = new() { Size = 0.3f } }, new KeepLocalScale() },
            });
        // Only the left pig is turned by the action. The right one refers to its transform.
        var dance = new SceneObject("Dance") { Children = { left, right.With(new CharSpriteSwap { playerTransform = left.Transform }) } };
        gallery.Show("CharSpriteSwap\nKeepLocalScale", dance,
            () => left.Transform.LocalScale = left.Transform.LocalScale with { X = -left.Transform.LocalScale.X });
        // The pig hangs under the bone and the bone under the walker, so moving the bone moves the
        // pig away from the walker.
        var (bone, walker) = (new SceneObject("Bone") { Children = { Pig() } }, new SceneObject("Walker") { Position = new(-1.5f, 0, 0) });
        var steps = new RootPositionApplier { _root = walker.Transform, _rootBone = bone.Transform };
        walker.Children.Add(bone);
        gallery.Show("RootPositionApplier", walker.With(steps), () =>
        {
            // First the way of the last step is taken over, then a walker past 1 is set back, and
            // then the next step begins. With 1 taken over each time, x goes -1.5, -0.5, 0.5, and
            // 1.5 leads back to -1.5.
            steps.ApplyRootBonePositionToRoot();
            if (walker.Transform.LocalPosition.X > 1) walker.Transform.LocalPosition = new(-1.5f, 0, 0);
            bone.Transform.MoveLocalXTo(1, 2);
        });
    }

    static void States(Gallery gallery)
    {
        // The states have to be added to the object as components, together with the mind that
        // holds them.
        var charging = Pieces.Mind(new JuggChargingState());
        gallery.Show("JuggChargingState", new SceneObject("Giant")
        {
            Scale = new(0.6f, 0.6f, 1),
            Components =
            {
                new Rig { Figure = "figures/juggernaut", Layer = SortingLayer.Units }, new Animator { Controller = Stage.Still(JuggernautClips.Idle) },
                charging, charging.allPossibleStates,
            },
        });
        gallery.ShowAgain("CocoonRaisedState", static () =>
        {
            // The same particle system is given to the state and added to the object.
            var blow = DustTemplates.Cloud(20, (0.8f, 1.6f), new(2, 2));
            var raised = Pieces.Mind(new CocoonRaisedState { _blowParticles = blow });
            return Thing("props/cocoon/whole").With([blow, raised, .. raised.allPossibleStates]);
        });
    }

    static void Layers(Gallery gallery)
    {
        // The pigs stand only 0.8 apart, so they overlap and a change of order can be seen.
        var (front, back) = (Grouped(-0.4f), Grouped(0.4f));
        var apply = new SortingGroupController { _sortingGroup = front.Require<SortingGroup>(), _sortingOrder = 1 };
        gallery.Show("SortingGroupController\nSortingGroupManipulation", new SceneObject("Queue") { Children = { front, back } }.With(apply), () =>
        {
            apply.ApplySortingOrder();
            back.Require<SortingGroupManipulation>().BringForwardAndBack(1.5f);
            back.Require<SortingGroupManipulation>().OneForward();
            Action[] forAll = [SortingGroupManipulation.BringAllForward, SortingGroupManipulation.SendAllBack, SortingGroupManipulation.ResetAll];
            // The three calls come after 1.6, 2 and 2.4 seconds, the first just past the 1.5 given
            // above.
            for (var i = 0; i < forAll.Length; i++) apply.Delay(1.6f + 0.4f * i, forAll[i]);
        });
    }

    /// <summary>A lamp that is switched on and off, with components that copy its state.</summary>
    static void Switches(Gallery gallery)
    {
        // Makes a new particle system at each call, with the same look and only the start left
        // open.
        static ParticleSystem Sparks(bool atOnce) => new()
        {
            Picture = "effects/particles/spark", PlaysAtOnce = atOnce, Rate = 8, Life = (0.6f, 1.2f), Size = 0.2f, Speed = (1, 2),
            Direction = (60, 120), Lit = 0,
        };
        var (lamp, twin, pale) = (Thing("props/lamp-post/whole", 0.6f), Thing("props/sconce/whole"), Thing("props/seat/whole", 0.7f));
        lamp.Transform.LocalPosition = new(-1.3f, 0, 0);
        twin.Transform.LocalPosition = new(0.3f, 1, 0);
        pale.Transform.LocalPosition = new(1.5f, 0, 0);
        // The components sit on an object apart from the lamps they refer to, and this object is
        // handed over as the one to switch.
        var switched = new SceneObject("Switch").With(
            new RendererActiveImitator { _renderer = PictureOf(lamp) }, new SpriteRendererOpacityImitator { _renderer = PictureOf(pale) },
            new RenderersEnableStateBinder { _targetRenderer = PictureOf(lamp), _bindableRenderer = PictureOf(twin) });
        gallery.ShowInTurns(
            "RendererActiveImitator\nSpriteRendererOpacityImitator", new SceneObject("Lamps") { Children = { lamp, twin, pale } }, switched);

        // Neither starts by itself. Both lie outside the switched object and are driven by
        // components on it.
        var (lasting, begun) = (
            new SceneObject("Lasting").With(Sparks(atOnce: false)),
            new SceneObject("Begun") { Position = new(1.4f, 0, 0) }.With(Sparks(atOnce: false)));
        var voice = new AudioManager();
        var sparks = new SceneObject("Switch") { Position = new(-1.4f, 0, 0) }.With(
            Sparks(atOnce: false), new ParticlesOnActivatePlayer(),
            new ParticleSystemEmissionOnActiveController { _particleSystem = lasting.Require<ParticleSystem>() },
            new TimedParticleStart { _particleSystem = begun.Require<ParticleSystem>(), _startTime = 1 },
            new AudioSource { Group = SoundGroups.Sounds }, voice, new OnActivateAudioPlayer { _manager = voice, _pool = Sounds.Kindle });
        gallery.ShowInTurns(
            "ParticlesOnActivatePlayer\nTimedParticleStart\nOnActivateAudioPlayer", new SceneObject("Sparks") { Children = { lasting, begun } },
            sparks);
    }

    /// <summary>A pig walks to and fro through a trigger that counts it.</summary>
    static void Gate(Gallery gallery)
    {
        var (count, seen) = (new WorldText { Text = "", Style = new() { Size = 0.5f } }, Thing("props/lamp-post/whole", 0.6f));
        // The cast only looks for the layer that the walking pig is given below.
        var (trigger, cast) = (new ReliableTrigger { IsDebugMode = false }, new CastSpotRange { layers = [CollisionLayers.Unit] });
        var circle = new SmoothRadius();
        var walker = Pig(-2);
        walker.Layer = CollisionLayers.Unit;
        // The pig needs a collider, or neither the trigger nor the cast would meet it.
        walker.Components.Add([new BoxCollider { Center = new(0, 1, 0), Size = new(1, 2, 1) }, Endless.Sway(new(4, 0, 0), 4)]);
        var isWide = false;
        gallery.Show("ReliableTrigger\nCastSpotRange, SmoothRadius", new SceneObject("Gate")
        {
            Children =
            {
                walker, new SceneObject("Count") { Position = new(0, 3.2f, 0) }.With(count),
                new SceneObject("Circle") { Layer = CollisionLayers.Sense }.With(
                    new CircleCollider { IsTrigger = true, Radius = 0.5f }, trigger, circle),
                new SceneObject("Cast").With(new BoxCollider { IsTrigger = true, Size = new(0.5f, 1, 1) }, cast), seen,
            },
        }.With(new Counting { trigger = trigger, cast = cast, count = count, lamp = PictureOf(seen) }), () =>
        {
            // The circle starts at 0.5, so the first use widens it to 1.4 and the second brings it
            // back.
            isWide = !isWide;
            circle.ChangeRadius(isWide ? 1.4f : 0.5f, 1);
        });
    }

    /// <summary>
    /// All pigs share the controller, but each has its own Animator, so parameters set on one leave
    /// the others alone.
    /// </summary>
    static SceneObject Pig(float x = 0) => new("Pig")
    {
        Position = new(x, 0, 0),
        Scale = new(0.7f, 0.7f, 1),
        Components = { new Rig { Figure = "figures/pig+figures/woodcutter", Layer = SortingLayer.Units }, new Animator { Controller = s_moods } },
    };

    /// <summary>
    /// The sorting group is on the parent, so the pig's parts are sorted as one.
    /// </summary>
    static SceneObject Grouped(float x) => new SceneObject("Grouped") { Position = new(x, 0, 0), Children = { Pig() } }
        .With(new SortingGroup { Layer = SortingLayer.Units }, new SortingGroupManipulation());

    /// <summary>
    /// Shows a single picture, not a Rig as Stage.Thing does, so the name goes down to the part,
    /// such as props/chest/whole.
    /// </summary>
    static SceneObject Thing(string picture, float size = 0.8f) => new(picture)
    {
        Scale = new(size, size, 1), Components = { new SpriteRenderer { Picture = picture, Layer = SortingLayer.Ground } },
    };

    static SceneObject Row(string picture, int count, float size = 0.6f)
    {
        var row = new SceneObject("Row");
        for (var i = 0; i < count; i++)
        {
            var thing = Thing(picture, size);
            // Spreads the things evenly around the middle. Four of them stand at -1.2, -0.4, 0.4
            // and 1.2, two at -0.8 and 0.8, and a single one at 0. Dividing by 2f keeps the half
            // steps that whole numbers would lose.
            thing.Transform.LocalPosition = new((i - (count - 1) / 2f) * 3.2f / count, 0, 0);
            row.Children.Add(thing);
        }
        return row;
    }

    /// <summary>
    /// Needs the renderer on the object itself, so it suits a Thing but not a Row.
    /// </summary>
    static SpriteRenderer PictureOf(SceneObject thing) => thing.Require<SpriteRenderer>();
    /// <summary>
    /// A new array of what is there now. Things added to the row later are not in it.
    /// </summary>
    static SpriteRenderer[] PicturesOf(SceneObject row) => [.. row.GetAllBelow<SpriteRenderer>()];

    /// <summary>
    /// Copies what the trigger and the cast report to a number and a lamp, so that both can be
    /// watched.
    /// </summary>
    sealed class Counting : Component
    {
        public required ReliableTrigger trigger;
        public required CastSpotRange cast;
        public required WorldText count;
        public required SpriteRenderer lamp;

        /// <summary>
        /// Reads both at each frame, so no events have to be bound or released. The lamp is pale at
        /// 0.4 while the cast meets nothing.
        /// </summary>
        protected override void OnFrame()
        {
            count.Text = trigger.TriggerEnteredCount.ToString(CultureInfo.InvariantCulture);
            lamp.Color = cast.CollidedWithObstacle ? Color.White : Color.White.WithAlpha(0.4f);
        }
    }
}
