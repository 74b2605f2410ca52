/*
 * Builds a spider that shoots from its mouth, and lets other callers reuse the same body with
 * their own animator controller, animation component and states. The public Build takes a think
 * function, which it calls once the spider and its RangedAttack exist and which returns the states
 * and the sense range for Assemble. The parameterless Build passes the private Think and the
 * shared s_moves. Events of the spitting clip swell the sac, fire the projectile and calm the sac
 * again, and damage sets the strength of the head's shaking.
 */
namespace Fenholt.Scenes;

/// <summary>A spider that spits from a distance.</summary>
public static class SpitterTemplate
{
    /// <summary>
    /// The resting weight of the layer BubblesBob. Moves starts the layer with it and the event
    /// "release" returns to it, so a different number in either place would make the sac rest
    /// differently after the first shot.
    /// </summary>
    const float CalmSac = 0.3f;

    /// <summary>
    /// Moves builds a whole controller on each call, so the plain spitter keeps one here and shares
    /// it. HeadShake starts at weight 0, the same value that the damage handler gives at full
    /// health.
    /// </summary>
    static readonly AnimatorController s_moves = Moves("Walk");

    /// <param name="walks">The animator's parameter that is true while it walks.</param>
    public static AnimatorController Moves(string walks) => new()
    {
        Bools = [walks, "Run", "TakeDamage"],
        Triggers = ["Shoot", "Wince", "Die"],
        Floats = ["Speed=1"],
        States =
        {
            AnimatorState.Any.To("Die", "Die"),
            new AnimatorState("Idle", SpiderClips.Idle).To("Walk", walks).To("Spit", "Shoot"),
            new AnimatorState("Walk", SpiderClips.Crawl) { PaceBy = "Speed" }.To("Idle", $"!{walks}"),
            new AnimatorState("Spit", SpiderClips.Spit).To("Walk", walks, after: 0.75f).Then("Idle"),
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

    /// <summary>
    /// The animation component is new for each spider, because it belongs to one body, while
    /// s_moves is shared.
    /// </summary>
    public static SceneObject Build() => Build(s_moves, new(), Think);

    /// <param name="think">Creates its states, starting with the initial one, and the range in which it looks for targets.</param>
    public static SceneObject Build(
        AnimatorController moves, ZombieSpiderAnimationControllerNew anim,
        Func<ZombieSpiderSpitter, RangedAttack, (State[] States, SpotRange Range)> think, string walks = "Walk")
    {
        // The name in walks must be the one with which moves was made; otherwise the body would
        // set a parameter that the controller's transitions do not read.
        var body = new EnemyBody("zombie_spider", "figures/zombie-spider", moves, size: new(2.6f, 2.2f))
        {
            Shadow = 3, Walks = walks, Importance = 2, Winces = "Wince",
            Remains = Pieces.Burst("effects/pieces-spider/piece-2", count: 5, strength: 7),
            Sounds = new() { strike = Sounds.Spit, hurt = Sounds.BlowOnFlesh, death = Sounds.SpiderDeath, idle = Sounds.Spider },
        };
        var mouth = new SceneObject("Mouth") { Position = new(1.3f, 1.8f, 0) };
        var spit = new RangedAttack
        {
            projectile = Templates.Spit, initialPoint = mouth.Transform, shootForce = 14, scatterValue = 0.4f, angleType = AngleType.Low,
            targetOffset = new(0, 1.3f), autoAssignGroundValue = false,
        };
        // Since autoAssignGroundValue is off, the ground height is supplied here, read anew from
        // the movement whenever a shot starts.
        spit.OnStartShoot += () => spit.SetGroundValue(body.Movement.YOffset);
        // The sac goes to full weight 1 on "swell" and back to 0.3 on "release", the same event
        // that shoots and plays the sound.
        body.On(
            ("swell", () => anim.BubblesBobValue(1)),
            ("release", () => anim.BubblesBobValue(CalmSac)),
            ("release", spit.TryShoot),
            ("release", body.Sounds.Strike));

        var spider = new ZombieSpiderSpitter
        {
            enemyType = PooledObject.EnemyType.Spider_Spitter, spiderAnimator = anim, Movement = body.Movement,
        };
        // Think reads spiderAnimator and Movement from the spider, so both must be set before this
        // call.
        var (states, range) = think(spider, spit);
        body.Assemble(
            spider, spit, Pieces.Mind(states), [anim], mouth,
            Pieces.Range("Spot", range, width: 18, height: 3, layer: CollisionLayers.EnemySense));
        spider.Object.Add(spit);
        // It trembles more as it loses health.
        spider.onReceiveDamage.Bind(() => anim.HeadBobValue(1 - spider.Health / spider.MaxHealth));
        return spider.Object;
    }

    /// <summary>
    /// Only idle holds the range and looks for prey; the other three states link back to it. Idle
    /// itself needs shoot and walk, so it is created last and then assigned to all three. It must
    /// come first in the returned array, because the first state is the initial one.
    /// </summary>
    static (State[], SpotRange) Think(ZombieSpiderSpitter spider, RangedAttack spit)
    {
        var spot = new LightWeightSpotRange { layers = Pieces.Prey };
        var rest = new ZombieSpiderRestState { stateID = "rest", spider = spider };
        var shoot = new ZombieSpiderShootState { stateID = "shoot", restState = rest, rangedAttack = spit, anim = spider.spiderAnimator };
        var walk = new ZombieSpiderWalkState { stateID = "walk", movement = spider.Movement };
        var idle = new ZombieSpiderIdleState
        {
            stateID = "idle", shootState = shoot, walkState = walk, spot = spot, movement = spider.Movement, rangedAttack = spit,
        };
        rest.idleState = shoot.idleState = walk.idleState = idle;
        return ([idle, walk, shoot, rest], spot);
    }
}
