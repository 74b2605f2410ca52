/*
 * Builds a spider that bites at close range and gives birth to smaller spiders. Four states decide
 * what she does and set off animations; events in those animations then trigger the blow, the
 * sounds, the birth and the final fade. Damage, death and return to the pool are handled by
 * callback lists on the SpiderMotherObject. Since she is pooled, whatever death switches off must
 * be restored in onReturnToPool.
 */
namespace Fenholt.Scenes;

/// <summary>Slow, and never alone for long.</summary>
public static class SpiderMotherTemplate
{
    /// <summary>
    /// Birth is listed before Bite in both Idle and Walk. Bite and Birth return to Idle by
    /// themselves, while Die can be entered from any state and is final, so a reused spider needs
    /// ResetAnimator. Bite plays at 0.75 speed and so takes a third longer than its clip.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run"],
        Triggers = ["Attack", "Birth", "TakeDamage", "Die", "Die_V2"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", SpiderMotherClips.Idle).To("Birth", "Birth", fade: 0.3f).To("Bite", "Attack").To("Walk", "Walk"),
            new AnimatorState("Walk", SpiderMotherClips.Crawl) { PaceBy = "Speed" }.To("Birth", "Birth", fade: 0.3f).To("Bite", "Attack").To("Idle", "!Walk"),
            new AnimatorState("Bite", SpiderMotherClips.Bite) { Speed = 0.75f }.Then("Idle"),
            new AnimatorState("Birth", SpiderMotherClips.Birth) { Drops = ["Attack"] }.Then("Idle"),
            new AnimatorState("Die", SpiderMotherClips.Die) { IsFinal = true },
        },
        Layers = [Pieces.Wince(SpiderMotherClips.Hurt, "TakeDamage")],
    };

    public static SceneObject Build()
    {
        var movement = new Movement { acceleration = 12, deceleration = 30, yOffset = Landscape.Ground };
        var body = new BoxCollider { Center = new(0, 1.9f, 0), Size = new(3.4f, 3.6f, 1) };
        // Disabled as a collider; it is handed to the attack as the box that describes its reach.
        var reach = new BoxCollider { Size = new(2, 2, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = reach, targetLayers = Pieces.Prey };
        var (close, nest) = (new LightWeightSpotRange(), new SceneObject("Nest") { Position = new(-2, 0, 0) });

        var anim = new SpiderMotherAnimationController();
        var fade = new DisappearAnimation();
        var sounds = new CharacterSounds { strike = Sounds.BlowOnFlesh, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.SpiderMother };
        var voice = Pieces.Voice(sounds);
        // The hit event has two handlers, one for the blow and one for its sound, so both fall on
        // the same frame of the clip. The dead event starts the fade, which makes the end of the
        // spider depend on the death clip reaching it.
        var animator = new Animator { Controller = s_moves, Events = { { "hit", attack.AttackWithBoxCast }, { "hit", sounds.Strike }, { "dead", fade.Die } } };
        var rig = new Rig { Figure = "figures/spider-mother" };
        (fade.animator, fade.mainSprites) = (animator, [rig]);
        Pieces.OnSteps(movement, anim.Walk);

        // The range is created inline, so guide fetches it back from the finished object with
        // Require. The guide starts disabled and is handed to the idle state as _aiMod.
        var sight = Pieces.EnemyRange("Sight", new LightWeightSpotRange(), width: 26, height: 4);
        var guide = new EnemyAIBehaviourModifier
        {
            destinationType = EnemyAIBehaviourModifier.DestinationType.Base, spot = sight.Require<LightWeightSpotRange>(), stopDistance = 2.6f, Enabled = false,
        };
        var bite = new SpiderMotherAttackState { stateID = "attack", anim = anim };
        var look = new SpiderMotherSpotState { stateID = "spot", attackState = bite, closeSpot = close };
        // The wait is taken from the clip's length, so a longer or shorter birth animation needs
        // no change here.
        var birth = new SpiderMotherBirthState { stateID = "birth", _animator = anim, _waitForBirthSeconds = SpiderMotherClips.Birth.Length };
        var idle = new SpiderMotherIdleState
        {
            stateID = "idle", _spotState = look, _birthState = birth, _closeSpot = close, _aiMod = guide, _timeToGiveBirth = 12, _attackCd = 2, _actionCd = 1.2f,
        };
        (bite.idleState, look.idleState, birth.idleState) = (idle, idle, idle);
        // Attack, spot and birth all lead back to idle, which is created last because it needs two
        // of them; their idleState is therefore filled in just above. Idle comes first in the
        // list.
        var mind = Pieces.Mind(idle, birth, look, bite);

        var fire = Pieces.Flames(width: 2.2f);
        var pieces = Pieces.Burst("effects/pieces-spider/piece-1", count: 6, strength: 8);
        var slime = Pieces.Burst("effects/particles/drop", count: 16, strength: 7);
        slime.StartColor = Color.Hex("#c08aff");
        // Groups what must stop at death: the state machine, the movement and the body collider.
        // SwitchOff and SwitchOn are a pair, so a part added here is covered in both directions.
        var life = new LifeSwitch { machine = mind, movement = movement, collider = body };
        // On death the switch comes first, then animation, sound and pieces. The return to the
        // pool waits 1.9, so a longer death animation or fade may need a longer delay. On return,
        // idle forgets its state, the parts are switched on again and the animator is reset;
        // leaving one out would carry it into the next life.
        var mother = new SpiderMotherObject
        {
            configID = "spider_mother",
            movement = movement,
            attackType = attack,
            poolReturnDelay = 1.9f,
            shootingPriority = new TargetShootingPriority(3),
            FireParticles = fire,
            _miniSpidersAmount = 3,
            _miniSpiderPrefab = Templates.MiniSpider,
            _spawnPoint = nest.Transform,
            _birthVFX = slime,
            _audioMag = voice.Require<AudioManager>(),
            _burstAudio = Sounds.Brood,
            onReceiveDamage = { anim.TakeDamage, sounds.Hurt },
            onDie = { life.SwitchOff, anim.Die, sounds.Die, () => pieces.Play() },
            onReturnToPool = { idle.Forget, life.SwitchOn, anim.ResetAnimator },
        };
        // These events need mother, which is created after the animator, so they cannot be in its
        // initializer. The young appear when the clip reaches birth, not when the birth state
        // begins.
        animator.Events.Add("labour", () => mother._audioMag.PlayAudio(Sounds.SpiderMother));
        animator.Events.Add("birth", mother.GiveBirth);

        // The slime belongs to the nest, which is also the spawn point, so it bursts where the
        // small spiders appear.
        nest.Add(slime);
        return new SceneObject("SpiderMother")
        {
            Layer = CollisionLayers.Enemy,
            Components = { movement, mother, body, reach, attack, life, new SyncAnimationSpeed { targetAnimator = animator }, guide },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 4.4f, anim, fade),
                voice, nest, sight,
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Close", close, width: 5.4f, height: 4),
                new SceneObject("Fire") { Position = new(0, 1.8f, 0), Components = { fire, pieces } },
            },
        };
    }
}
