namespace Fenholt.Buildings;

/// <summary>One part of a heap. When enough work is done on it, it drops its contents and disappears.</summary>
public abstract class GatherRes : Component
{
    protected const float Full = 100;
    const float Glow = 2;

    public FarmResources gather = null!;
    public Template? dropResource;

    /// <summary>Null: it does not shake when it is hit.</summary>
    public Shake? shake;
    public ChangeColor? changeColor;
    public float effectsDuration = 0.15f;

    public float progress { get; protected set; }

    internal int PortionsTaken { get; set; }

    /// <summary>Whether a unit works on it.</summary>
    public virtual bool Occupied { get; set; }

    public virtual void AddProgress(float value)
    {
        progress += value;
        if (progress < Full) return;
        progress = 0;
        Delay(effectsDuration, DropResource);
    }

    public virtual void DropResource()
    {
        gather.DropResource(dropResource, Position);
        gather.Lessen(this);
    }

    /// <summary>Removes one of the part's portions.</summary>
    /// <returns>Whether it was the last one.</returns>
    internal virtual bool Lessen() => true;

    /// <summary>Whether its contents are falling out at the moment.</summary>
    internal virtual bool IsPouring => false;

    /// <summary>Drops the rest of its contents at once.</summary>
    internal virtual void Finish() { }

    /// <summary>The number of portions that are gone, and the progress on the next one.</summary>
    internal IEnumerable<float> Keep() => [PortionsTaken, progress];

    internal virtual void GoOnFrom(float progress) => this.progress = progress;

    public void ShakeSprite() => shake?.StartShake();
    public void SwitchColor()
    {
        if (changeColor is not { IsActiveAndEnabled: true }) return;
        changeColor.SwitchColor(Color.White, effectsDuration);
        changeColor.SwitchGlow(Glow, effectsDuration);
    }
}
