namespace Fenholt.Level;

/// <summary>Switches its object off a while after each time it was switched on.</summary>
public sealed class ObjectDisabler : Component
{
    public float disableIn;

    protected override void OnEnabled() => Delay(disableIn, () => Object.SetActive(false));
}

/// <summary>Destroys its object a while after it first ran.</summary>
public sealed class DestroyInSeconds : Component
{
    public float destroyAfter;

    protected override void OnFirstRun() => Object.Destroy(destroyAfter);
}
