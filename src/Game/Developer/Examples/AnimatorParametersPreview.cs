/*
 * Requires an animator on creation and logs one line for each of its parameters on the first run,
 * with the object's name.
 */
namespace Fenholt.Developer;

/// <summary>Logs the parameters of a figure's animator.</summary>
public sealed class AnimatorParametersPreview : Component
{
    Animator _thisAnimator = null!;

    protected override void OnCreated() => _thisAnimator = Require<Animator>();

    protected override void OnFirstRun()
    {
        foreach (var parameter in _thisAnimator.Parameters) Log.Info($"{Object.Name}: {parameter.Name} ({parameter.Kind})");
    }
}
