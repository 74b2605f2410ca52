/*
 * Assembles an archer from a bow, two sensors, six states of mind, an animator and sounds, joined
 * by shared references. Idle is the hub: it holds the other five states, and each of them leads
 * back to it. The shooting state works with the bow and the enemy sensor, while the animator's
 * release event is bound to TryShoot, which ties the arrow to the movement of the figure.
 * UnitParts.Assemble puts the parts into one scene object.
 */
using Fenholt.Characters.Units.Ranged.Archers;
using Fenholt.Characters.Units.Ranged.Archers.States;
using Fenholt.Characters.Units.Ranged.States;
using Fenholt.Data;
using Fenholt.Effects;
using Fenholt.Level;
using Fenholt.Units;

namespace Fenholt.Scenes;

/// <summary>What a defence looks like: a green hat, and arrows over the wall.</summary>
public static class ArcherTemplate
{
    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/archer", []);
        var anim = new ArcherAnimationController();
        var hand = new SceneObject("Hand") { Position = new(0.6f, 1.4f, 0) };
        // The balance table counts the range to one side.
        var sight = new BoxCollider { IsTrigger = true, Size = new(14, 12, 1) };
        // The offset of 1.6 lifts the aim from the target's origin to its chest. BatTemplate hangs
        // the bat's body at the same height, so the two numbers have to change together.
        var bow = new RangedAttack
        {
            attackBox = sight, projectile = Templates.Arrow, initialPoint = hand.Transform, shootForce = 24, scatterValue = 0.6f,
            angleType = AngleType.Low, targetOffset = new(0, 1.6f), autoAssignGroundValue = false,
        };
        // Goes with autoAssignGroundValue = false above: the bow is told where the ground is
        // instead of finding it by itself.
        bow.SetGroundValue(Landscape.Ground);
        var wounds = new WoundSpriteHandler();
        var archer = new ArcherObject { movement = UnitParts.Legs(), attackType = bow, _animatorController = anim, _wounds = [wounds] };
        var shot = new CharacterSounds { strike = Sounds.ArrowShot };
        // The event "release" has two handlers, so the shot and its sound come at the same moment
        // of the clip.
        var animator = new Animator { Controller = s_moves, Events = { { "release", bow.TryShoot }, { "release", shot.Strike }, { "pastime", anim.StopIdleAnimation } } };
        Pieces.OnSteps(archer.movement, anim.Walk);

        // The first sensor is limited to the Enemy layer, the second keeps its default layers.
        // Fleeing, class change and idle all share the second, so a change to its range affects
        // all three.
        var (enemies, near) = (new LightWeightSpotRange { layers = [CollisionLayers.Enemy] }, new LightWeightSpotRange());
        var turn = new InFrontCheck { recruit = archer };
        var flee = new RecruitRangedFleeState { stateID = "flee", recruit = archer, animController = anim, _localSpot = near };
        var stroll = new RecruitRangedStrandState { stateID = "stroll", recruit = archer, maxWalkDistance = 4 };
        var shoot = new RecruitRangedShootState
        {
            stateID = "shoot", recruit = archer, animController = anim, spot = enemies, rangedAttack = bow, frontCheck = turn,
        };
        var pastime = new ArcherIdleAnimationState { stateID = "pastime", animationController = anim };
        var change = new ClassChangeState { stateID = "class-change", recruit = archer, closeSpot = near };
        // Made after the other states because it takes them ready-made. Their way back to idle can
        // only be set once it exists, which the next statement does.
        var idle = new ArcherIdleState
        {
            stateID = "idle", recruit = archer, spot = enemies, closeSpot = near, ranged = bow, animationController = anim,
            shootState = shoot, fleeState = flee, strandState = stroll, idleAnimState = pastime, classChangeState = change,
        };
        (flee.idleState, stroll.idleState, shoot.idleState, pastime.idleState, change.idleState) = (idle, idle, idle, idle, idle);
        var mind = idle.stateManager = Pieces.Mind(idle, flee, stroll, shoot, pastime, change);

        // The sight box is 14 wide and its object is scaled by 2 in x, which gives 28 in all, or
        // 14 to each side. The height of 12 is not scaled.
        return UnitParts.Assemble(
            DataStrings.Units.Archer, archer, rig, animator, anim, UnitParts.Wounds(wounds), mind,
            new SceneObject("Bow") { Components = { bow, turn }, Children = { hand, Pieces.Voice(shot) } },
            new SceneObject("Sight") { Position = new(0, 2, 0), Scale = new(2, 1, 1), Layer = CollisionLayers.UnitSense, Components = { sight, enemies } },
            Pieces.Range("Close", near, width: 3, height: 4, layer: CollisionLayers.UnitSense));
    }

    /// <summary>
    /// IdleNumber starts at -1, which matches none of the pastimes 0, 1 and 2, so Idle goes on
    /// until a number is set.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk"],
        Triggers = ["Shoot", "StopShoot", "Sit", "StandUp", "TakeDamage", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1", "ReloadSpeed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", "Walk").To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1").To("Stretch", "IdleNumber = 2"),
            new AnimatorState("Run", PigClips.Run) { PaceBy = "Speed", StartBy = "Beat", Drops = ["StandUp"] }.To("Idle", "!Walk"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walk").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walk", "Shoot"), UnitParts.Pastime(PigClips.Scratch, "Walk", "Shoot"), UnitParts.Pastime(PigClips.Stretch, "Walk", "Shoot"),
            UnitParts.Dead(PigClips.Die), UnitParts.Dead(PigClips.DieForward), UnitParts.Dead(PigClips.DieThrown),
        },
        Layers =
        [
            // He may walk while he shoots.
            new AnimatorLayer("Bow")
            {
                // The Shoot clip leaves out both legs, so Run in the base layer can go on moving
                // them. The way back to Rest is StopShoot, or Then if no such trigger comes.
                new AnimatorState("Rest") { Drops = ["StopShoot"] }.To("Shoot", "Shoot"),
                new AnimatorState("Shoot", PigClips.Shoot.Without("leg-front", "leg-back")) { SpeedBy = "ReloadSpeed", Drops = ["Shoot"] }
                    .To("Rest", "StopShoot", fade: 0.25f).Then("Rest"),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
