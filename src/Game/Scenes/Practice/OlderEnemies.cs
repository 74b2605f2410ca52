/*
 * Builds the zombie and the spider of the practice field, and rows of sleeping zombies. Bodies and
 * animator controllers come from the shared templates; what differs is the set of states, which
 * the two Think overloads create and link. The templates receive Think as a callback and call it
 * with the limbs or the spitter they have built, so the states can refer to those parts.
 */
using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>The enemies of the practice field. They look like those of the village, but their states are simpler.</summary>
static class OlderEnemies
{
    /// <summary>
    /// Each name goes both to Moves, which builds the controller, and to Build. The two must agree,
    /// hence the constants.
    /// </summary>
    const string Walking = "Walking", Crawling = "IsWalking";

    /// <summary>
    /// Has to stay above the controller of the zombies: static fields are initialized in the order
    /// of the text, and the controller would otherwise receive null.
    /// </summary>
    static readonly AnimatorLayer s_arms = new("Arms")
    {
        new AnimatorState("Down").To("Up", "HandsUp"),
        new AnimatorState("Up", ZombieClips.HandsUp).To("Down", "!HandsUp", fade: 0.25f),
    };

    static readonly AnimatorController s_zombiesMoves =
        ZombieTemplate.Moves(ZombieClips.Shamble, ZombieClips.Die, ZombieClips.DieThrown, Walking, s_arms);

    static readonly AnimatorController s_spidersMoves = SpitterTemplate.Moves(Crawling);

    /// <summary>By their ids in the balance table.</summary>
    public static readonly Dictionary<string, Template> All = new()
    {
        ["zombie"] = Templates.PracticeZombie, ["zombie_spider"] = Templates.PracticeSpider,
    };

    public static SceneObject Zombie() =>
        ZombieTemplate.Build(
            "zombie", PooledObject.EnemyType.Zombie, ZombieTemplate.SlowFigure(), s_zombiesMoves, mass: 30, new ZombieAnimatorController(),
            Think, Walking);

    public static SceneObject Spider() => SpitterTemplate.Build(s_spidersMoves, new ZombieSpiderAnimationController(), Think, Crawling);

    /// <summary>These zombies are on the field from the start. The alarm activates them one after another.</summary>
    public static (SceneObject[] Zombies, ZombieEnabler Alarm) Sleepers(float x, int count)
    {
        // With x = 10 and a count of 3, the zombies stand at 10, 7.5 and 5. The query ends in
        // ToArray because it creates objects: without it, each pass would make new zombies, and
        // the alarm would wake others than those on the field.
        var zombies = Enumerable.Range(0, count).Select(i =>
        {
            var zombie = Zombie();
            (zombie.Active, zombie.Transform.LocalPosition) = (false, new(x - 2.5f * i, Landscape.Ground, 0));
            // The zombie has just been made inactive, so the search must include inactive objects
            // to find its state manager.
            zombie.Add(new ZombieDieChecker { zombieStateManager = zombie.GetBelow<StateManager>(includeInactive: true)! });
            return zombie;
        }).ToArray();
        return (zombies, new() { zombiesToEnable = zombies });
    }

    static (State[], SceneObject[]) Think(ZombieTemplate.Limbs limbs)
    {
        // The cast holds because Zombie passes a ZombieAnimatorController to the template.
        var (anim, spot, jumpSensor) = ((ZombieAnimatorController)limbs.Anim, new ZombieSpotRange(), new LightWeightSpotRange());
        // The states form a ring: idle leads to walk, walk to spot, and spot to attack or back to
        // idle. Spot is built first, and its two links are filled in once the others exist.
        var look = new Practice.ZombieSpotState { stateID = "spot", zombieSpot = spot, animController = anim, zombieSwift = limbs.Swift };
        var walk = new Practice.ZombieWalkState
        {
            stateID = "walk", spotState = look, animController = anim, swift = limbs.Swift, zombieMovement = limbs.Movement,
            spotZombie = spot, jumpSensor = jumpSensor,
        };
        var strike = new Practice.ZombieAttackState { stateID = "attack", spotState = look, zombieAttack = limbs.Claws };
        var idle = new Practice.ZombieIdleState { stateID = "idle", walkState = walk };
        (look.attackState, look.idleState) = (strike, idle);
        // The sensor carries the same range object that the walk and spot states read.
        var sight = Pieces.Range("Spot", spot, width: 2.8f, height: 3, layer: CollisionLayers.EnemySense);
        return ([idle, walk, look, strike], [sight, ZombieTemplate.JumpSensor(jumpSensor)]);
    }

    static (State[], SpotRange) Think(ZombieSpiderSpitter spider, RangedAttack spit)
    {
        var spot = new SpotRange();
        var rest = new ZombieSpiderStandState { stateID = "rest" };
        var shoot = new Practice.ZombieSpiderShootState
        {
            stateID = "shoot", restState = rest, spiderAttack = spit, animController = (ZombieSpiderAnimationController)spider.spiderAnimator,
        };
        var idle = new Practice.ZombieSpiderIdleState
        {
            stateID = "idle", shootState = shoot, spot = spot, move = spider.Movement, spiderAttack = spit,
        };
        // Closes the ring: idle leads to shoot, shoot to rest, and both of these back to idle,
        // which could only be built after them.
        rest.idleState = shoot.idleState = idle;
        return ([idle, shoot, rest], spot);
    }
}
