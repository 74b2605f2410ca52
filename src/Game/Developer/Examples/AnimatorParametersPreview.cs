namespace Fenholt.Developer;

/// <summary>Tells what a figure's animator listens to.</summary>
public sealed class AnimatorParametersPreview : Component
{
    Animator _thisAnimator = null!;

    protected override void OnCreated() => _thisAnimator = Require<Animator>();

    protected override void OnFirstRun()
    {
        foreach (var parameter in _thisAnimator.Parameters) Log.Info($"{Object.Name}: {parameter.Name} ({parameter.Kind})");
    }
}
