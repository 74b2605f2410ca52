namespace Fenholt.Actors;

/// <summary>Switches its object off a while after each time it was switched on.</summary>
public sealed class ObjectDisabler : Component
{
    public float disableIn;

    DelayedCall? _end;

    protected override void OnEnabled()
    {
        if (_end is null) _end = Delay(disableIn, () => Object.SetActive(false));
        else _end.Restart(disableIn);
    }
}

/// <summary>Destroys its object a while after it first ran.</summary>
public sealed class DestroyInSeconds : Component
{
    public float destroyAfter;

    protected override void OnFirstRun() => Object.Destroy(destroyAfter);
}

/// <summary>Destroys its object a while after it first ran, unless it is switched off before: then it has no time left.</summary>
public sealed class AutoDestroyer : Component
{
    public float timeToDestroy;
    public bool onStartMode;

    protected override void OnFirstRun()
    {
        if (onStartMode) new CoroutineTimer(this, timeToDestroy).StartWithAction(() => Object.Destroy());
    }
}

/// <summary>For what others switch on when it is needed.</summary>
public sealed class DisableOnStart : Component
{
    protected override void OnCreated() => Object.SetActive(false);
}
