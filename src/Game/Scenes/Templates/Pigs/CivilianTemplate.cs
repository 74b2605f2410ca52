/*
 * Builds the civilian, an unarmed pig whose behaviour is a set of seven states around one idle
 * state. Idle refers to the other six and each of them refers back to it, so idle is created first
 * and its links are filled in afterwards. Two ranges, one near and one far, are shared between the
 * states and the scene parts that carry them. The animator only has to show standing, walking,
 * greeting, sitting, pastimes and death, with wincing on a separate layer.
 */
namespace Fenholt.Scenes;

/// <summary>A pig without a trade. Wears a kerchief.</summary>
public static class CivilianTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/villager", []);
        var anim = new CivilianAnimationController();
        var civilian = new Civilian { Movement = UnitParts.Legs(), anim = anim };
        // The states and the two range parts at the end of Build must use the same instances, or
        // the states would ask a range that is not in the scene. Only idle gets the far one; near
        // also goes to the three states in the loop below.
        var (near, sight) = (new SpotRange(), new SpotRange());
        var idle = new CivilianIdleState { stateID = "idle", recruit = civilian, spot = sight, closeSpot = near };
        var work = new CivilianWorkInBaseState { stateID = "work-in-base" };
        idle.workState = work;
        idle.fleeState = new CivilianFleeState { stateID = "flee", idleState = idle, recruit = civilian, minDistanceToShelter = 2 };
        idle.strollState = new RecruitRangedStrandState { stateID = "stroll", idleState = idle, recruit = civilian, maxWalkDistance = 4 };
        idle.idleAnimState = new CivilianIdleAnimationState { stateID = "pastime", idleState = idle, animationController = anim };
        idle.classChangeState = new ClassChangeState { stateID = "class-change" };
        idle.templeState = new SacrificeState { stateID = "sacrifice" };
        // These three share the base LastWayState, so one loop fills the members they have in
        // common. A further state of this kind must join the array, or its way back to idle stays
        // unset.
        foreach (var way in (LastWayState[])[work, idle.classChangeState, idle.templeState])
            (way.idleState, way.recruit, way.closeSpot) = (idle, civilian, near);
        var animator = new Animator { Controller = s_moves, Events = { { "pastime", anim.StopIdleAnimation } } };
        Pieces.OnSteps(civilian.Movement, anim.Walk);
        return UnitParts.Assemble(
            DataStrings.Units.Villager, civilian, rig, animator, anim, UnitParts.Wounds(new()),
            Pieces.Mind(idle, work, idle.fleeState, idle.strollState, idle.idleAnimState, idle.classChangeState, idle.templeState),
            Pieces.Range("Close", near, width: 8, height: 4, layer: CollisionLayers.UnitSense),
            Pieces.Range("Sight", sight, width: 24, height: 6, layer: CollisionLayers.UnitSense));
    }

    /// <summary>
    /// IdleNumber starts at -1, which matches no transition, so he stays in Idle until it changes:
    /// 0 leads to LookAround and 1 to Scratch.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk"],
        Triggers = ["Sit", "StandUp", "Spawn", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", "Walk").To("Greet", "Spawn").To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1"),
            new AnimatorState("Greet", PigClips.Call).To("Run", "Walk").Then("Idle"),
            UnitParts.Runs("Walk"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk"), UnitParts.Pastime(PigClips.Scratch, "Walk"),
            UnitParts.Fallen(),
        },
        Layers = [Pieces.Wince(PigClips.Hurt, "TakeDamage")],
    };
}
