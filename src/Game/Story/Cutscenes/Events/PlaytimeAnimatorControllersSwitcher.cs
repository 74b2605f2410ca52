namespace Fenholt.Story;

/// <summary>Restarts animators at the start and at the end of a cutscene.</summary>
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

    // An animator restarts whenever its controller is set. At the end of a level, some animators are already destroyed.
    void BeginAnew()
    {
        foreach (var pair in _animatorPairs!)
            if (pair.Target.Alive())
                pair.Target.Controller = pair.CashedTargetRuntimeController;
    }
}
