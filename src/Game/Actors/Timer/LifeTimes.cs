namespace Fenholt.Actors;

/// <summary>Disables its object some time after each activation.</summary>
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

/// <summary>Destroys its object some time after its first frame.</summary>
public sealed class DestroyInSeconds : Component
{
    public float destroyAfter;

    protected override void OnFirstRun() => Object.Destroy(destroyAfter);
}

/// <summary>Destroys its object some time after its first frame. If the object is disabled before, it is never destroyed.</summary>
public sealed class AutoDestroyer : Component
{
    public float timeToDestroy;
    public bool onStartMode;

    protected override void OnFirstRun()
    {
        if (onStartMode) new CoroutineTimer(this, timeToDestroy).StartWithAction(() => Object.Destroy());
    }
}

/// <summary>For objects that other components enable when they are needed.</summary>
public sealed class DisableOnStart : Component
{
    protected override void OnCreated() => Object.SetActive(false);
}
