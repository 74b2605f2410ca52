/*
 * Destroys its object on the first run, with removeIn as the delay.
 */
namespace Fenholt.Actors;

public sealed class ArrowRemover : Component
{
    public float removeIn;

    protected override void OnFirstRun() => Object.Destroy(removeIn);
}
