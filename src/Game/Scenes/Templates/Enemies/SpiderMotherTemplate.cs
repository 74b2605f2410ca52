/*
 * Builds the spider mother, which bites what comes close and gives birth to small spiders at a
 * nest behind her. Her behaviour states begin with idle, which links to both the spot state and
 * the birth state, and each of the others links back to it. The states work through the animator,
 * and events of the animation then carry out the bite and the birth. Build therefore binds those
 * events last, when the assembled mother exists.
 */
namespace Fenholt.Scenes;

/// <summary>A large, slow spider that keeps producing small ones.</summary>
public static class SpiderMotherTemplate
{
    /// <summary>
    /// Birth can start from Idle or Walk but does not cut off a Bite, and it drops any Attack that
    /// comes during it. At speed 0.75 a Bite lasts a third longer than its clip: 3 seconds of clip
    /// would take 4.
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
        var body = new EnemyBody("spider_mother", "figures/spider-mother", s_moves, size: new(3.4f, 3.6f))
        {
            Movement = { Acceleration = 12, deceleration = 30 }, Shadow = 4.4f, Lies = 1.9f, Importance = 3, Sees = 26,
            Guide = { destinationType = EnemyAIBehaviourModifier.DestinationType.Base, stopDistance = 2.6f },
            Remains = Pieces.Burst("effects/pieces-spider/piece-1", count: 6, strength: 8),
            Sounds = new() { strike = Sounds.BlowOnFlesh, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.SpiderMother },
        };
        var jaws = body.Weapon(reach: new(2, 2));
        // The nest is both the spawn point of the young and the parent of the slime effect, so
        // moving it moves both.
        var (close, anim, nest) = (new LightWeightSpotRange(), new SpiderMotherAnimationController(), new SceneObject("Nest") { Position = new(-2, 0, 0) });

        var bite = new SpiderMotherAttackState { stateID = "attack", anim = anim };
        var look = new SpiderMotherSpotState { stateID = "spot", attackState = bite, closeSpot = close };
        // The wait is read from the clip, so it follows when the clip gets longer. Setting a Speed
        // on the animator's Birth state would break that match.
        var birth = new SpiderMotherBirthState { stateID = "birth", _animator = anim, _waitForBirthSeconds = SpiderMotherClips.Birth.Length };
        var idle = new SpiderMotherIdleState
        {
            stateID = "idle", _spotState = look, _birthState = birth, _closeSpot = close, _aiMod = body.Guide, _timeToGiveBirth = 12,
            _attackCd = 2, _actionCd = 1.2f,
        };
        (bite.idleState, look.idleState, birth.idleState) = (idle, idle, idle);

        var slime = Pieces.Burst("effects/particles/drop", count: 16, strength: 7);
        slime.StartColor = Color.Hex("#c08aff");
        nest.Add(slime);
        // Needs idle and the slime to exist already, since idle.Forget is registered here to run
        // on return to the pool. The animator's reset is added to the same event below.
        var mother = body.Assemble(
            new SpiderMotherObject
            {
                _miniSpidersAmount = 3, _miniSpiderPrefab = Templates.MiniSpider, _spawnPoint = nest.Transform, _birthVFX = slime,
                _audioMag = body.Voice.Require<AudioManager>(), _burstAudio = Sounds.Brood, onReturnToPool = { idle.Forget },
            },
            jaws, Pieces.Mind(idle, birth, look, bite), [anim], nest, Pieces.EnemyRange("Close", close, width: 5.4f, height: 4));
        mother.onReturnToPool.Bind(anim.ResetAnimator);
        // The young appear at the clip's "birth" event and not when the behaviour state begins,
        // which keeps them in step with the movement.
        body.On(
            ("hit", jaws.AttackWithBoxCast),
            ("hit", body.Sounds.Strike),
            ("labour", () => mother._audioMag.PlayAudio(Sounds.SpiderMother)),
            ("birth", mother.GiveBirth));
        return mother.Object;
    }
}
