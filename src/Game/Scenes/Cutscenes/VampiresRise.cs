/*
 * Builds the object that starts the cutscene and, through its template, the scene that is played.
 * In that scene a path moves an empty "Gaze" from coffin to coffin; the wisp, which carries the
 * pentagram's light, and the camera both follow it with a delay. Each vampire has a "String",
 * which the timeline moves, and a "Puppet", which copies the real vampire and follows the string.
 * Objects outside the scene are reached by labels, which the constructor installs and Cast looks
 * up. The index of a coffin is also the number of its vampire, so both lists need the same order.
 */
using static Fenholt.Scenes.VampiresRiseValues;

namespace Fenholt.Scenes;

/// <summary>
/// The cutscene in which the vampires rise. The light of the pentagram moves from coffin to coffin, and a vampire rises from each. Copies of
/// the vampires play these parts, while the real ones wait.
/// </summary>
sealed class VampiresRise
{
    /// <summary>
    /// Needs at least two entries, because the camera's last view is set beside the second coffin.
    /// </summary>
    readonly float[] _coffins;
    readonly Transform _sign;

    /// <param name="prisoner">Says nothing during the cutscene.</param>
    /// <param name="light">The light of the pentagram.</param>
    /// <param name="coffins">The positions of the coffins in the crypt.</param>
    public VampiresRise(CutsceneScreen screen, VampireDungeonContext context, Component prisoner, SceneObject light, float[] coffins)
    {
        (_coffins, _sign) = (coffins, context.TriggerZone.Transform);
        Controller = new() { _cutsceneTemplate = new("VampiresRise", BuildScene) };
        var provider = new CutsceneControllerEventsProvider();
        var (glow, sign) = (To(light.Transform), To(_sign));
        // Moves the light back, because the player may skip the cutscene at any time.
        var lightOnSign = new TransformSetter { _moveableTransform = glow, _targetTransform = sign };
        provider.Stopped.Bind(_ => lightOnSign.UpdatePosition());
        // Beside disables the prisoner while the cutscene plays. The providers must be components
        // here too, since the setter works through them.
        Root = new("Vampires rise") { Components = { screen.Beside(Controller, provider, prisoner), glow, sign, lightOnSign } };
        // These labels are the only link between the played scene and the crypt. Cast asks for the
        // light, the floor and each Vampire(i) by the same names, so a label changed here must
        // change there.
        Root.Add(new LabeledTransformsInstaller
        {
            labeledTransforms =
            [
                new(light.Transform, Light), new(Root.Transform, Floor),
                .. context.VampiresGO.Select(static (vampire, i) => new LabeledTransform(vampire.Transform, Vampire(i))),
            ],
        });
        Root.Add(new DungeonVampiresInstaller { context = context });
    }

    public CutsceneController Controller { get; }
    public SceneObject Root { get; }

    SceneObject BuildScene()
    {
        var (gaze, wisp) = (new SceneObject("Gaze"), new SceneObject("Wisp") { Position = new(SignX, 0.4f, 0) });
        // Select passes the index as the second argument, so Actor gets the coffin's position and
        // the vampire's number.
        var actors = _coffins.Select(Actor).ToArray();
        // Strings and puppets have separate parents, because Cast gives each group as a whole to
        // the puppeteer and the destroyer.
        var strings = new SceneObject("Strings") { Children = { actors.Select(static actor => actor.String) } };
        var puppets = new SceneObject("Puppets") { Children = { actors.Select(static actor => actor.Puppet) } };
        var (eye, mist, log) = (Eye(gaze), Mist(), new DebugLogThrower { _throwText = "The vampires rise" });

        // Two equal keys hold the gaze on the pentagram until Begins. The next key, added in the
        // loop, starts its way to the first coffin.
        var path = new PathTrack(gaze.Transform) { { 0, new(SignX, 0, 0) }, { Begins, new(SignX, 0, 0) } };
        var timeline = new Timeline(Lasts) { new ActivationTrack(eye, 0, Lasts), path, new SignalTrack(Begins, log.ThrowDebugLogText) };
        for (var i = 0; i < actors.Length; i++)
        {
            // The moment when the gaze reaches coffin i. The first comes Glide after Begins and
            // the others follow Each apart, so the third is at Begins + Glide + 2 * Each.
            var at = Begins + Glide + i * Each;
            var voice = actors[i].String.Require<AudioSource>();
            path.Add(at, new(_coffins[i], 0, 0));
            // The string lies 1.6 to the left and 0.7 up from 0.3 seconds before the gaze arrives,
            // then moves to the coffin's position while it rises. The puppet gets this motion
            // through the puppeteer.
            timeline.Add(
                new PathTrack(actors[i].String.Transform) { { at - 0.3f, new(_coffins[i] - 1.6f, 0.7f, 0), Lying }, { at + Rising, new(_coffins[i], 0, 0) } });
            timeline.Add(new SignalTrack(at, voice.Play));
            // The track has only a name here. The binder in Cast connects it to the figure of the
            // copy with the same number.
            timeline.Add(new AnimatorTrack(Vampire(i)) { { Lasts - Threat, "Bite" } });
        }
        // Added after the loop, so that the keys stay in order of time. The gaze moves to the
        // right of the second coffin at the moment when all vampires play "Bite".
        path.Add(Lasts - Threat, new(_coffins[1] + 2, 0, 0));

        // Reports the events of this scene's own director. It isn't the provider from the
        // constructor, which serves the screen and the light.
        var events = new PlayableDirectorEventsProvider();
        var root = new SceneObject
        {
            Components =
            {
                new ContainerScope(),
                new PlayableDirectorEventsProviderInstaller(events),
                new PlayableDirector { Timeline = timeline },
                events,
                log,
            },
            Children = { gaze, wisp, strings, puppets, eye, mist },
        };
        // These children are added afterwards, because Cast needs the finished root to find its
        // PlayableDirector.
        root.Children.Add([Cast(root, actors, gaze, wisp, strings, puppets, mist), Hero(), UsualCamera(events, eye)]);
        return root;
    }

    /// <summary>Puts the hero on the pentagram, facing the coffins.</summary>
    SceneObject Hero()
    {
        var hero = new PlayerTransformProvider();
        // Applied as soon as the scene is created. The negative x scale mirrors the hero.
        var mark = new LocalTransformValuesApplier
        {
            _targetTransformProvider = hero,
            _position = new(_sign.Position.X, DepthsValues.Floor, 0),
            _scale = new(-1, 1, 1),
            _applyActivationStateOnCreation = true,
        };
        return new("Hero") { Components = { hero, mark } };
    }

    /// <summary>Stops the main camera. After the cutscene, it continues from the position of the cutscene's camera.</summary>
    static SceneObject UsualCamera(PlayableDirectorEventsProvider events, SceneObject eye)
    {
        var camera = new MainCameraTransformProvider();
        // Disabled, and applied on creation, so the usual pursuit stops when the scene appears and
        // can't pull the main camera away.
        var pursuit = new CameraPursuitBehaviourActiveController { _cameraTransformProvider = camera, _applyActivationStateOnCreation = true, Enabled = false };
        events.Stopped.Bind(_ =>
        {
            // The position is set before the pursuit starts again, otherwise the pursuit would go
            // on from the old place. Without a main camera only the pursuit is switched on.
            if (camera.GetTransform() is { } usual) usual.Position = eye.Transform.Position;
            pursuit.SetControlsActiveState(true);
        });
        return new("Usual camera") { Components = { camera, pursuit } };
    }

    /// <summary>Connects the light, the copies and the real vampires.</summary>
    static SceneObject Cast(
        SceneObject root,
        (SceneObject String, SceneObject Puppet)[] actors,
        SceneObject gaze,
        SceneObject wisp,
        SceneObject strings,
        SceneObject puppets,
        SceneObject mist)
    {
        var cast = new SceneObject("Cast");
        var (light, crypt) = (Labeled(Light), Labeled(Floor));
        // The light becomes a child of the wisp, so it moves wherever the wisp does.
        cast.Add(new PlaytimeParentSwitcher { _childrenProviders = [light], _parentProvider = Direct(wisp) });
        // The wisp floats 2.4 above the gaze and trails behind it. The camera follows the same
        // gaze with a lower smooth speed, so the light runs ahead of the view.
        cast.Add(new TargetSmoothFollower
        {
            _targetTransformProvider = Direct(gaze), _followerTransformProvider = Direct(wisp), _offset = new(0, 2.4f, 0), _smoothSpeed = 3.5f,
        });
        // Finds its pairs by node name: Actor gives the string and the puppet of one vampire the
        // same name.
        cast.Add(new UnitPuppeteer { _puppetProvider = Direct(puppets), _puppeteerProvider = Direct(strings) });
        cast.Add(
            new VampiresCutsceneBootstrap { _vampiresRoot = puppets.Transform, _vampirePuppets = [.. actors.Select(static actor => actor.Puppet.Transform)] });
        // The armature is looked up below the puppet by its marker, because it is only there once
        // the duplicator has made the copy.
        var figures = actors.Select(actor => Figure(Direct(actor.Puppet))).ToArray();
        for (var i = 0; i < figures.Length; i++)
            cast.Add(new PlayableTracksReferencesBinder
            {
                _playableDirector = root.Require<PlayableDirector>(),
                _transformProvider = figures[i],
                _trackNames = [Vampire(i)],
            });
        // Comes first, because it needs the vampires that the copies replace.
        cast.Add(new PlaytimeAnimatorControllersSwitcher
        {
            _order = 1,
            _animatorProviders = [.. figures.Select((figure, i) => new AnimatorProviders(figure, Labeled(Vampire(i))))],
        });
        // The mist stays for a moment when the copies have been removed.
        cast.Add(new ParentSetter { _parentProvider = crypt, _children = [Direct(mist)], _setParentOnStop = true });
        // Removes the copies and what moves them shortly after the end. The mist isn't among them,
        // since it is handed to the crypt.
        cast.Add(new OnDirectorEventObjectsDestroyer { _objects = [puppets, strings], _destroyDelay = 0.1f });
        return cast;

        // These three helpers add the provider to the cast and return it, so that none is used
        // without belonging to an object. Direct is for objects built here, Labeled for those of
        // the crypt.
        TransformProvider Direct(SceneObject target) => cast.Add(To(target.Transform));
        TransformProvider Labeled(string label) => cast.Add(new LabeledTransformProvider { _injectedTransformLabel = label });
        TransformProvider Figure(TransformProvider actor) =>
            cast.Add(new ChildWithComponentTransformProvider { _parentProvider = actor, _markerComponents = new(new ArmatureMarker()) });
    }

    /// <summary>
    /// Only fills the provider. The caller has to add it to an object.
    /// </summary>
    static DirectTransformProvider To(Transform target)
    {
        var provider = new DirectTransformProvider();
        provider.Initialize(target);
        return provider;
    }

    /// <summary>Starts at the position of the crypt's camera and follows the light.</summary>
    static SceneObject Eye(SceneObject gaze)
    {
        // Inactive until the timeline's track turns it on for the whole length.
        var eye = new SceneObject("Eye") { Active = false };
        var (self, target) = (To(eye.Transform), To(gaze.Transform));
        var usual = new MainCameraTransformProvider();
        // The setter places the eye where the main camera is, and the follower leads it from there
        // to the gaze, so the view begins without a cut.
        eye.Components.Add([
            self, usual, target, new TransformSetter { _moveableTransform = self, _targetTransform = usual },
            new Camera { FieldOfView = Chamber.View }, new CameraHighestPrioritySetter(),
            new TargetSmoothFollower
            {
                _targetTransformProvider = target, _followerTransformProvider = self,
                _transformFollowSettings = new(true, true, true, false), _offset = new(0, EyeHeight, -Near), _smoothSpeed = 2,
            },
        ]);
        return eye;
    }

    /// <summary>
    /// Makes the pair for one coffin. Both parts start at the same x and carry the vampire's label
    /// as node name, which is also the label of the real vampire that is copied.
    /// </summary>
    static (SceneObject String, SceneObject Puppet) Actor(float x, int number)
    {
        var lead = new SceneObject("String")
        {
            Position = new(x, 0, 0),
            Components = { new AudioSource { Clip = Sounds.VampireHiss.RandomClip, Group = SoundGroups.Sounds } },
        };
        lead.Add(new PuppetNode { NodeName = Vampire(number), NodeTransforms = [lead.Transform] });
        var puppet = new SceneObject("Puppet") { Position = new(x, 0, 0) };
        var donor = new LabeledTransformProvider { _injectedTransformLabel = Vampire(number) };
        // Only the copy is meant to have this light, so it is given to the duplicator as an
        // additional component.
        var eyes = new PointLight { Color = new(0.9f, 0.3f, 0.36f), OuterRadius = 4, Air = 0.06f };
        // With the mask as a white list, only components of the listed types are copied from the
        // real vampire. The instances in the list just name their types. A new component that the
        // copy needs must be added here.
        puppet.Components.Add([
            new PuppetNode { NodeName = Vampire(number), NodeTransforms = [puppet.Transform] }, donor,
            new TransformDuplicator
            {
                _donorProvider = donor, _copiesParent = puppet.Transform, _maskAsWhiteList = true, _aditionalComponents = [new(eyes, true)],
                _maskTypesProvider = new(
                    new Rig { Figure = "" },
                    new Animator(),
                    new ShownParts { parts = [] },
                    new VampireAnimationController(),
                    new ArmatureMarker()),
            },
        ]);
        // Holds the light as a pattern for the duplicator. The box is inactive, so the pattern
        // itself doesn't shine.
        puppet.Children.Add(new SceneObject("Prop box") { Active = false, Components = { eyes } });
        return (lead, puppet);
    }

    static SceneObject Mist()
    {
        // A burst of 0 gives no particles at once. The rate set below makes about 8 in a second
        // for the length of the cutscene.
        var mist = Pieces.Burst("effects/mist", count: 0, strength: 0.6f);
        (mist.PlaysAtOnce, mist.RemovesItself, mist.Rate, mist.Duration) = (true, true, 8, Lasts);
        (mist.Area, mist.Size, mist.Life, mist.Pull, mist.Spin) = (new(16, 0.6f), (3, 5), (2, 3.5f), new(0, 0.1f), 0);
        mist.StartColor = Color.Hex("#8a5a78").WithAlpha(0.5f);
        (mist.Angle, mist.Colors) = (0, new() { (0, Color.White.WithAlpha(0)), (0.3, Color.White), (0.7, Color.White), (1, Color.White.WithAlpha(0)) });
        // Relative to the scene's root, like the coffins. Cast moves the mist to the crypt on
        // stop, and RemovesItself then clears it away.
        return new("Mist") { Position = new(-6.5f, 0.4f, 0), Components = { mist } };
    }
}
