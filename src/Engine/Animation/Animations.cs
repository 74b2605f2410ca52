/*
 * Joined animators wait in one call list per time base; each frame advances the game and unscaled
 * lists, then poses the rigs, while physics animators advance in the physics step.
 */
namespace Fenholt.Engine;

/// <summary>Advances all animators by their own clocks, then moves linked objects to the parts that they follow.</summary>
sealed class Animations(GameTime time)
{
    /// <summary>
    /// Indexed by the number of a TimeBase, which must be 0 to 2.
    /// </summary>
    readonly CallList[] _animators = [NewList(), NewList(), NewList()];
    readonly Action<Component> _advanceByGame = component => ((Animator)component).Advance(time.Delta);
    readonly Action<Component> _advanceUnscaled = component => ((Animator)component).Advance(time.UnscaledDelta);
    readonly CallList _rigs = new(static component => ref ((Rig)component).PlaceInList);

    public void Join(Animator animator) => _animators[(int)animator.TimeBase].Add(animator);
    /// <summary>
    /// Searches the list of the current TimeBase, so an animator must leave before that changes.
    /// </summary>
    public void Leave(Animator animator) => _animators[(int)animator.TimeBase].Remove(animator);
    public void Join(Rig rig) => _rigs.Add(rig);
    public void Leave(Rig rig) => _rigs.Remove(rig);

    public void RunFrame()
    {
        // At a game delta of 0, these animators keep their states and triggers untouched.
        if (time.Delta > 0) _animators[(int)TimeBase.Game].Call(_advanceByGame);
        _animators[(int)TimeBase.Unscaled].Call(_advanceUnscaled);
        // Runs last because Advance makes a rig forget its pose.
        _rigs.Call(static component => ((Rig)component).PoseForLinks());
    }

    public void RunPhysicsStep() =>
        _animators[(int)TimeBase.Physics].Call(static component => ((Animator)component).Advance(GameTime.PhysicsStep));

    static CallList NewList() => new(static component => ref ((Animator)component).PlaceInList);
}
