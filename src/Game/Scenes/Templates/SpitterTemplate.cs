/*
 * Builds a spider that attacks from a distance with a lobbed projectile. EnemyBody supplies the
 * movement, animator, sounds and final assembly, and the code here adds the ranged attack, four
 * states and the additive animation layers. The shoot state has the attack and the animation, but
 * the projectile leaves on the clip's release event. That event must stay in the spit clip, or no
 * shot is fired from here.
 */
namespace Fenholt.Scenes;

/// <summary>The spider that spits from afar.</summary>
public static class SpitterTemplate
{
    /// <summary>
    /// Used both as the starting weight of the BubblesBob layer and as the value restored on
    /// release. Sharing it keeps the sac from settling at a different level after the first shot.
    /// </summary>
    const float CalmSac = 0.3f;

    /// <summary>
    /// Spit can turn into Walk only after 0.75 and only if Walk is set; otherwise it plays out and
    /// goes to Idle. HeadShake starts at weight 0, which agrees with the damage formula below: at
    /// full health it gives 1 - 1 = 0.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk", "Run", "TakeDamage"],
        Triggers = ["Shoot", "Wince", "Die"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", SpiderClips.Idle).To("Walk", "Walk").To("Spit", "Shoot"),
            new AnimatorState("Walk", SpiderClips.Crawl) { PaceBy = "Speed" }.To("Idle", "!Walk"),
            new AnimatorState("Spit", SpiderClips.Spit).To("Walk", "Walk", after: 0.75f).Then("Idle"),
            new AnimatorState("Die", SpiderClips.Die) { IsFinal = true },
        },
        Layers =
        [
            new AnimatorLayer("BodyBob", adds: true) { new AnimatorState("Bob", SpiderClips.BodyBob) },
            new AnimatorLayer("BubblesBob", CalmSac, adds: true) { new AnimatorState("Bob", SpiderClips.SacBob) },
            new AnimatorLayer("HeadShake", weight: 0, adds: true) { new AnimatorState("Shake", SpiderClips.HeadShake) },
            Pieces.Wince(SpiderClips.Hurt, "Wince"),
        ],
    };

    public static SceneObject Build()
    {
        var body = new EnemyBody("zombie_spider", "figures/zombie-spider", s_moves, size: new(2.6f, 2.2f))
        {
            Shadow = 3, Importance = 2, Winces = "Wince", Remains = Pieces.Burst("effects/pieces-spider/piece-2", count: 5, strength: 7),
            Sounds = new() { strike = Sounds.Spit, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.Spider },
        };
        var mouth = new SceneObject("Mouth") { Position = new(1.3f, 1.8f, 0) };
        var spit = new RangedAttack
        {
            projectile = Templates.Spit, initialPoint = mouth.Transform, shootForce = 14, scatterValue = 0.4f, angleType = AngleType.Low,
            targetOffset = new(0, 1.3f), autoAssignGroundValue = false,
        };
        // The automatic ground value is off, so it is set at the start of each shot. The lambda
        // reads YOffset at that moment, so a spider whose offset has changed still gets the
        // current height.
        spit.OnStartShoot += () => spit.SetGroundValue(body.Movement.YOffset);
        var (spot, anim) = (new LightWeightSpotRange(), new ZombieSpiderAnimationControllerNew());
        // Swell raises the sac to 1. Release has three handlers, added in this order: the sac
        // drops back to 0.3, the shot is tried, and the sound plays. The sound is bound to the
        // event and not to the result of TryShoot.
        foreach (var (moment, action) in new (string, Action)[]
        {
            ("swell", () => anim.BubblesBobValue(1)),
            ("release", () => anim.BubblesBobValue(CalmSac)),
            ("release", spit.TryShoot),
            ("release", body.Sounds.Strike),
        }) body.Animator.Events.Add(moment, action);

        var rest = new ZombieSpiderRestState { stateID = "rest" };
        var shoot = new ZombieSpiderShootState { stateID = "shoot", restState = rest, rangedAttack = spit, anim = anim };
        var walk = new ZombieSpiderWalkState { stateID = "walk", movement = body.Movement };
        var idle = new ZombieSpiderIdleState
        {
            stateID = "idle", shootState = shoot, walkState = walk, spot = spot, movement = body.Movement, rangedAttack = spit,
        };
        // Rest, shoot and walk all return to the one idle state, which could not be given to them
        // earlier because it is built from shoot and walk.
        rest.idleState = shoot.idleState = walk.idleState = idle;
        // Assemble needs the finished states, while rest needs the spider that Assemble returns.
        // The chained assignment gives rest that link afterwards, so rest must not be run before
        // this line.
        var spider = rest.spider = body.Assemble(
            new ZombieSpiderSpitter { enemyType = PooledObject.EnemyType.Spider_Spitter, spiderAnimator = anim }, spit, Pieces.Mind(idle, walk, shoot, rest),
            [anim], mouth, Pieces.EnemyRange("Spot", spot, width: 18, height: 3));
        spider.Object.Add(spit);
        // The worse it is hurt, the more it trembles.
        spider.onReceiveDamage.Bind(() => anim.HeadBobValue(1 - spider.Health / spider.MaxHealth));
        return spider.Object;
    }
}
