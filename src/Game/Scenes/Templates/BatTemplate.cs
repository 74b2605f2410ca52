/*
 * Assembles a flying enemy whose root hangs in the air, with figure, body collider and fire raised
 * by Chest above it. Its states form a ring: idle leads to flying or evading, evading to flying,
 * flying to the dive, and the dive back to idle. Events of the animator set off the blow, the
 * fading and some of the sounds. A bat goes back to a pool after death, so what onDie switches
 * off, onReturnToPool has to switch on again.
 */
namespace Fenholt.Scenes;

/// <summary>What no wall keeps out.</summary>
public static class BatTemplate
{
    /// <summary>Arrows aim at the chest of whoever stands on the ground: there the bat hangs.</summary>
    const float Chest = 1.6f;
    /// <summary>
    /// Heights of the root above the ground. Build spreads bats over four steps of 0.4, which are
    /// 3.2, 3.6, 4 and 4.4; the middle of the body is 1.6 higher still, from 4.8 to 6.
    /// </summary>
    const float LeastHeight = 3.2f, MostHeight = 4.4f;

    /// <summary>
    /// Pike takes the bat from Fly into Dive and holds it there, and Attack turns the dive into a
    /// bite. After the bite it goes back to Dive while Pike is set, and otherwise on to Fly. Die
    /// can be reached from any state and is final.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Attack", "Pike"],
        Triggers = ["TakeDamage", "Die"],
        Floats = ["Beat"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Fly", BatClips.Fly) { StartBy = "Beat" }.To("Dive", "Pike", fade: 0.25f),
            new AnimatorState("Dive", BatClips.Dive).To("Bite", "Attack", fade: 0.05f).To("Fly", "!Pike"),
            new AnimatorState("Bite", BatClips.Bite).To("Dive", "Pike").Then("Fly", fade: 0.2f),
            new AnimatorState("Die", BatClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("Air", adds: true) { new AnimatorState("Sway", BatClips.Sway) { StartBy = "Beat" } },
            Pieces.Wince(BatClips.Hurt, "TakeDamage"),
        ],
    };

    /// <summary>
    /// Counts bats across levels, as it is static and not reset here. Only the remainder by 4
    /// matters, so the fifth bat flies as high as the first.
    /// </summary>
    static int s_built;

    public static SceneObject Build()
    {
        // No two of a swarm fly at the same height.
        var height = LeastHeight + (MostHeight - LeastHeight) * (s_built++ % 4) / 3;
        var movement = new Movement { acceleration = 14, deceleration = 14, yOffset = Landscape.Ground + height };
        var body = new BoxCollider { Center = new(0, Chest, 0), Size = new(1.6f, 1.4f, 1) };
        // Disabled as a collider; MeleeAttack takes it as the box for its cast. Unlike the body it
        // names no Center, so it is not raised by Chest.
        var reach = new BoxCollider { Size = new(1.5f, 2, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = [CollisionLayers.Player, CollisionLayers.Unit] };
        var spot = new LightWeightSpotRange();

        var anim = new BatAnimationController();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds
        {
            steps = Sounds.WingBeat, strike = Sounds.BatDive, hurt = Sounds.BlowOnFlesh, death = Sounds.BatDeath, idle = Sounds.Bat, idlePause = new(1.5f, 5),
        };
        // The fade has to exist before this, because its Die is bound to an event here; it gets
        // the animator afterwards, since each of the two needs the other.
        var animator = new Animator
        {
            Controller = s_moves,
            Events = { { "hit", attack.AttackWithBoxCast }, { "dive", sounds.Strike }, { "flap", sounds.Step }, { "dead", fade.Die } },
        };
        var rig = new Rig { Figure = "figures/bat", Layer = SortingLayer.Units, Order = 3, HasRim = true };
        (fade.animator, fade.mainSprites) = (animator, [rig]);

        // Evade and dive are made first because idle and fly take them ready-made. The two links
        // that close the ring, evade to fly and dive to idle, are set once all four exist.
        var evade = new BatEvadeState { stateID = "evade", waitTime = 3 };
        var dive = new BatAttackState { stateID = "attack", spot = spot };
        var fly = new BatFlyState { stateID = "fly", attackState = dive, movement = movement, spot = spot, roam = 22 };
        var idle = new BatIdleState { stateID = "idle", flyState = fly, evadeState = evade, animController = anim, timeToRest = 1.5f };
        (evade.flyState, dive.idleState) = (fly, idle);
        var mind = Pieces.Mind(idle, fly, dive, evade);

        var fire = Pieces.Flames(width: 0.8f);
        var pieces = Pieces.Burst("effects/pieces-spider/piece-2", count: 3, strength: 5);
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        // Idle, dive and evade share this one object, while fly gets only the movement. Die is a
        // final state of the animator, so a bat taken from the pool again would stay dead without
        // the Rebind in onReturnToPool.
        var bat = idle.bat = dive.bat = evade.bat = new BatObject
        {
            configID = "bat",
            movement = movement,
            attackType = attack,
            poolReturnDelay = 1.6f,
            shootingPriority = new TargetShootingPriority(1),
            FireParticles = fire,
            evadeChance = 30,
            attackTime = 2,
            attack_Return = 45,
            groundHeight = Landscape.Ground,
            onReceiveDamage = { () => animator.SetTrigger("TakeDamage"), sounds.Hurt },
            onDie = { life.SwitchOff, () => animator.SetTrigger("Die"), sounds.Die, () => pieces.Play() },
            onReturnToPool = { life.SwitchOn, animator.Rebind },
        };

        // Movement sets the height of the root, so the children follow the bat up and down. The
        // shadow is the exception: ShadowBelow gets the height of the ground to keep it there.
        return new SceneObject("Bat")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, bat, body, reach, attack, life, new ChangeColor() },
            Children =
            {
                new SceneObject("Figure") { Position = new(0, Chest, 0), Components = { rig, animator, anim, fade, new OwnRhythm(), new HitFlash { picture = rig } } },
                new SceneObject("Shadow")
                {
                    Scale = new(0.7f, 1, 1),
                    Components =
                    {
                        new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -1 }, new ShadowBelow { ground = Landscape.Ground },
                    },
                },
                Pieces.Voice(sounds),
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Spot(spot),
                new SceneObject("Fire") { Position = new(0, Chest, 0), Components = { fire, pieces } },
            },
        };
    }

    /// <summary>What lies below and a little ahead.</summary>
    static SceneObject Spot(LightWeightSpotRange spot)
    {
        var range = Pieces.EnemyRange("Spot", spot, width: 5, height: MostHeight + 1, ahead: 2);
        // Lowered by MostHeight, so the origin of the range is level with the ground under the
        // highest bat and 1.2 below it under the lowest.
        range.Transform.LocalPosition = new(0, -MostHeight, 0);
        return range;
    }
}
