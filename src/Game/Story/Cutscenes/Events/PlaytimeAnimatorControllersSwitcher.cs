namespace Fenholt.Story;

/// <summary>Whatever somebody was doing, he begins anew with a scripted scene, and again after it.</summary>
public sealed class PlaytimeAnimatorControllersSwitcher : PlayableDirectorEventsUser
{
    public AnimatorProviders[] _animatorProviders = [];

    AnimatorsPair[]? _animatorPairs;

    public override void OnPlayableDirectorStarted()
    {
        _animatorPairs ??= Array.ConvertAll(_animatorProviders, static providers => providers.GetAnimators());
        if (!Array.TrueForAll(_animatorPairs, static pair => pair.Target.Alive()))
            throw new InvalidOperationException("Can't set runtimeAnimatorController in Target because its reference is null");
        BeginAnew();
    }

    public override void OnPlayableDirectorStopped() => BeginAnew();

    // An animator starts over whenever it is given a controller. At the end of a level, some are gone already.
    void BeginAnew()
    {
        foreach (var pair in _animatorPairs!)
            if (pair.Target.Alive())
                pair.Target.Controller = pair.CashedTargetRuntimeController;
    }
}
