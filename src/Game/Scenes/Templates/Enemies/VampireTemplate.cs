/*
 * Builds the vampire with its lying and headless figures, the zone in which it can be staked, and
 * the parts for its end: ashes and a loose head. The private Build serves both kinds: hasCrypt
 * selects the walking state, and without a crypt a bat and its swarm are added. The behaviour
 * states find each other, the vampire and the range through one shared VampireStateLinks, which is
 * filled in step by step. The animator's states switch between the figures, and events of the
 * clips throw the head, release the ashes and give movement back after it rises.
 */
namespace Fenholt.Scenes;

/// <summary>A beaten vampire lies on the ground until the hero or a monk drives a stake into it, or until it recovers.</summary>
public static class VampireTemplate
{
    /// <summary>Indexes of its figures in the animation controller.</summary>
    const int Standing = 0, Lying = 1, Headless = 2;

    /// <summary>
    /// The width of the area in which the stake can be used. It is as wide as that of a price sign, so that near a vampire the use key does not pay
    /// for a building beside it.
    /// </summary>
    const float StakeReaches = 6;

    /// <summary>
    /// Shared by the lying and the headless figure, which differ just by the part lying-head. A
    /// part added here appears in both.
    /// </summary>
    static readonly string[] s_lying = ["lying-cape", "lying-body", "lying-arm-front"];

    /// <summary>
    /// Fall keeps the standing figure until its clip ends; Lie then swaps in the lying one with no
    /// fade, so that the two are not blended. GetUp leads through Rise, which shows the standing
    /// figure again. From Fall to Rise both attack triggers are dropped, or an old one would set
    /// off a blow as soon as it stands in Idle.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run"],
        Triggers = ["Attack", "Attack2", "TakeDamage", "Die", "Die_V2", "DieOfMonk", "DieOfPlayer", "GetUp"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Staked", "DieOfPlayer").To("Banished", "DieOfMonk").To("Fall", "Die"),
            new AnimatorState("Idle", VampireClips.Idle).With(Look(Standing)).To("Slash", "Attack").To("Bite", "Attack2").To("Walk", "Walk"),
            new AnimatorState("Walk", VampireClips.Stalk) { PaceBy = "Speed" }.To("Slash", "Attack").To("Bite", "Attack2").To("Idle", "!Walk"),
            new AnimatorState("Slash", VampireClips.Slash).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Bite", VampireClips.Bite).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Fall", VampireClips.Fall) { Drops = ["Attack", "Attack2"] }.Then("Lie", fade: 0),
            new AnimatorState("Lie", VampireClips.Lie) { Drops = ["Attack", "Attack2"] }
                .With(Look(Lying))
                .To("Rise", "GetUp", fade: 0),
            new AnimatorState("Rise", VampireClips.Rise) { Drops = ["Attack", "Attack2"] }.With(Look(Standing)).Then("Idle"),
            new AnimatorState("Staked", VampireClips.Staked) { IsFinal = true }.With(Look(Lying)),
            new AnimatorState("Banished", VampireClips.Banished) { IsFinal = true }.With(Look(Lying)),
        },
        Layers =
        [
            new AnimatorLayer("Calm", adds: true) { new AnimatorState("Calm", VampireClips.Calm) },
            new AnimatorLayer("Angry", weight: 0, adds: true) { new AnimatorState("Angry", VampireClips.Angry) },
            Pieces.Wince(VampireClips.Hurt, "TakeDamage"),
        ],
    };

    /// <summary>
    /// Drives just the bat, which has its own Rig and Animator. One flying state is enough, with
    /// the swaying added on top as a layer.
    /// </summary>
    static readonly AnimatorController s_flight = new()
    {
        States = { new AnimatorState("Fly", BatClips.Fly) },
        Layers = [new AnimatorLayer("Air", adds: true) { new AnimatorState("Sway", BatClips.Sway) }],
    };

    public static SceneObject Build() => Build(hasCrypt: false);

    /// <summary>Sleeps in a coffin and can speak.</summary>
    public static SceneObject OfRoom()
    {
        // The bubble is made from the finished vampire's transform, so it comes after the build.
        // Its appearer and player are exposed as a component, and its box must be a child to
        // belong to the scene object.
        var vampire = Pieces.OfRoom(Build(hasCrypt: true), DepthsValues.VampiresDamage);
        var bubble = new SpeechBubble(vampire.Transform, height: 5);
        vampire.Add(new VampireExposedComponents { DialogueApearer = bubble.Appearer, DialoguePlayer = bubble.Player });
        vampire.Children.Add(bubble.Box);
        return vampire;
    }

    static SceneObject Build(bool hasCrypt)
    {
        // Lies is the length of the Staked clip plus one, so a clip of 3 gives 4 and the body
        // remains until the clip has played out. A longer clip needs no change here.
        var body = new EnemyBody("vampire", "figures/vampire", s_moves, size: new(1.2f, 3.6f), "figures/vampire-lying")
        {
            Shadow = 1.8f, Importance = 3, Lies = VampireClips.Staked.Length + 1, OutlivesBlows = true,
            Sounds = new()
            {
                steps = Sounds.StepOnSand, strike = Sounds.VampireHiss, hurt = Sounds.BlowOnFlesh, death = Sounds.VampireDeath,
                idle = Sounds.VampireLaugh, idlePause = new(9, 24),
            },
        };
        var claws = body.Weapon(reach: new(1.8f, 2));
        // The names of the emotions are the names of the two additive layers in s_moves; rename
        // them together.
        var (spot, anim, emotions) = (new LightWeightSpotRange(), Controller(), new EmotionController { emotions = ["Calm", "Angry"], anim = body.Animator });

        // Each state gets this one object, so the states need no links set among themselves. Its
        // field vampire stays empty until Assemble returns below, so nothing may rely on it before
        // then.
        var links = new VampireStateLinks { spot = spot, anim = anim, meleeAttack = claws };
        links.idleState = new() { stateID = "idle", stateLinks = links, emotions = emotions };
        // The two types share the members set on the next line, so the links and the movement are
        // assigned once for either kind.
        links.walkState = hasCrypt ? new VampireWalkDungeonState { stateID = "walk" } : new VampireWalkState { stateID = "walk" };
        (links.walkState.stateLinks, links.walkState.movement) = (links, body.Movement);
        links.attackState = new() { stateID = "attack", stateLinks = links, emotions = emotions };
        links.restState = new() { stateID = "rest", stateLinks = links };
        links.layState = new() { stateID = "lay", stateLinks = links, layTime = 15 };

        // Made before the vampire, whose initializer needs it. The link in the other direction,
        // zone.Vampire, is set from the result of Assemble.
        var zone = Zone(anim);
        var (ashes, head) = (Ashes(), Head());
        // Assemble returns the vampire, and the chained assignment completes both the state links
        // and the zone. Mind gets the idle state first, as the initial one. The head's Body is
        // taken here so that the vampire can throw it.
        var vampire = links.vampire = zone.Vampire = body.Assemble(
            new Vampire
            {
                enemyType = PooledObject.EnemyType.Vampire, life = body.Life, vampireAnimator = anim, physicsHead = head.Require<Body>(),
                hasCrypt = hasCrypt, InteractionZone = zone,
            },
            claws, Pieces.Mind(links.idleState, links.walkState, links.attackState, links.restState, links.layState), [anim, emotions],
            Pieces.EnemyRange("Spot", spot, width: 3.2f, height: 3), zone.Object, ashes, head, new SceneObject("Links") { Components = { links } });
        // The figures hang below the object that carries anim, so this has to wait until Assemble
        // has given anim its object.
        anim.Object.Children.Add(anim._animationModels);

        // At "head" the loose head is shot off and the figure becomes the headless one, so that
        // the head is not seen twice. The death sound is tied to "ashes", and thus comes with the
        // soot and not with the fall. "risen" enables movement again.
        body.On(
            ("hit", claws.AttackWithBoxCast), ("hiss", body.Sounds.Strike), ("risen", () => body.Movement.Enabled = true), ("stab", body.Sounds.Hurt),
            ("head", vampire.ShootHead), ("head", () => anim.ChangeModel(Headless)),
            ("ashes", () => ashes.Require<ParticleSystem>().Play()),
            ("ashes", body.Sounds.Die));
        // In a crypt, "risen" must also enable the guide again; outside, the vampire gets the bat
        // instead.
        if (hasCrypt) body.Animator.Events.Add("risen", () => body.Guide.Enabled = true);
        else AddBat(vampire.Object, anim.Object, body.Animator);
        return vampire.Object;
    }

    /// <summary>
    /// The order of the figures must match the constants Standing, Lying and Headless, which are
    /// used as indexes into this list. The two attack clips correspond to the triggers Attack and
    /// Attack2.
    /// </summary>
    static VampireAnimationController Controller() => new()
    {
        attackClips = 2,
        _animationModels =
        [
            Model("cape", "arm-back", "leg-back", "leg-front", "body", "head", "arm-front", "glow-eyes"),
            Model([.. s_lying, "lying-head"]),
            Model(s_lying),
        ],
    };

    /// <summary>
    /// The soot is wrapped in an object of its own, which places it slightly above the ground. The
    /// "ashes" event finds the particle system through that object.
    /// </summary>
    static SceneObject Ashes()
    {
        var ashes = Pieces.Burst("effects/particles/soot", count: 34, strength: 2.4f);
        (ashes.Area, ashes.Size, ashes.Life, ashes.Pull) = (new(3.4f, 0.6f), (0.12f, 0.36f), (0.8f, 2), new(0, 1.5f));
        return new("Ashes") { Position = new(0, 0.4f, 0), Components = { ashes } };
    }

    /// <summary>
    /// Inactive at first, because until the "head" event the lying figure draws its own head. It is
    /// placed on the side where the monk stands, at negative x.
    /// </summary>
    static SceneObject Head() => new("Head")
    {
        Active = false,
        Layer = CollisionLayers.Loose,
        Position = new(-1.2f, 0.7f, 0),
        Components =
        {
            new Body { Mass = 2.4f }, new BoxCollider { Size = new(0.9f, 0.9f, 1) },
            new SpriteRenderer { Picture = "figures/vampire/head", Layer = SortingLayer.Units, Order = 3, HasRim = true },
        },
    };

    /// <summary>
    /// Returns a factory, so that s_moves can be shared while each use creates its own behaviour.
    /// </summary>
    static Func<AnimatorBehaviour> Look(int model) => () => new ChangeAnimateModel(model, onEnter: true);

    /// <summary>
    /// Names the object after its first part, so at least one part is needed. Both lying figures
    /// get the same name, which does no harm to a lookup by index.
    /// </summary>
    static SceneObject Model(params string[] parts) => new(parts[0]) { Components = { new ShownParts { parts = parts } } };

    /// <summary>The hero stands at its feet, a monk behind its head.</summary>
    static KillVampireInteractionZone Zone(VampireAnimationController anim)
    {
        var (ofHero, ofMonk) = (new StayPoint(), new StayPoint());
        // Shown only while the key would use the stake.
        var key = new KeyboardInteractable { hint = ActionsPanelTemplate.KeyHint(height: 2.6f, Phrase.Of("use.stake")) };
        // As wide as the zone's ground, and limited to the player's layer, so a monk does not
        // bring up the key hint.
        var near = Pieces.Range("Key", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, StakeReaches, height: 3);
        near.Add(key);
        near.Children.Add(key.hint);
        var zone = new KillVampireInteractionZone
        {
            maxRecruits = 1, stayPoints = [ofMonk], vampireAnimator = anim, DeadVampireInteractable = key, PlayerStayPoint = ofHero,
        };
        // The whole zone starts inactive, so a standing vampire offers no stake. Require hands
        // back the zone component that was just placed, and callers reach this scene object
        // through zone.Object.
        return new SceneObject("Stake")
        {
            Active = false,
            Layer = CollisionLayers.Zone,
            Components = { Pieces.Ground(StakeReaches), zone },
            Children =
            {
                new SceneObject("Hero") { Position = new(1.6f, 0, 0), Components = { ofHero } },
                new SceneObject("Monk") { Position = new(-1.6f, 0, 0), Components = { ofMonk } },
                near,
            },
        }.Require<KillVampireInteractionZone>();
    }

    /// <summary>Outside a crypt, a beaten vampire turns into a bat and flies home before sunrise.</summary>
    static void AddBat(SceneObject vampire, SceneObject figure, Animator animator)
    {
        // Both hang on the vampire and not on its figure, since the figure is what the
        // transformation receives in _vampireObjects. The bat itself starts inactive.
        var (bat, swarm) = (Bat(), Swarm());
        vampire.Children.Add([bat, swarm]);
        vampire.Add(new VampireTransformationToBat
        {
            _flySpeed = 12, _cryptYOffset = 3, _batsVFX = swarm.Require<ParticleSystem>(), _bat = bat, _batFlyAudioManager = swarm.Require<AudioManager>(),
            _batFlyPool = Sounds.BatDive, _vampireObjects = [figure], _vampireAnim = animator,
        });
    }

    static SceneObject Bat() => new("Bat")
    {
        Active = false,
        Components = { new Rig { Figure = "figures/bat", Layer = SortingLayer.Units, Order = 3, HasRim = true }, new Animator { Controller = s_flight } },
    };

    /// <summary>
    /// Holds the smoke and the sound of the flight in one object; AddBat fetches both from it with
    /// Require, so neither may be removed alone.
    /// </summary>
    static SceneObject Swarm()
    {
        var smoke = Pieces.Burst("effects/particles/smoke", count: 12, strength: 3);
        (smoke.Area, smoke.Size, smoke.StartColor, smoke.Pull) = (new(3, 0.6f), (0.6f, 1.3f), Color.Hex("#3f3660"), new(0, 2));
        return new("Swarm") { Components = { smoke, Pieces.Heard(new AudioManager()) } };
    }
}
