namespace Fenholt.Buildings;

/// <summary>One part of a heap. Work on it adds up until it gives what it hides, and is gone.</summary>
public abstract class GatherRes : Component
{
    protected const float Full = 100;
    const float Glow = 2;

    public FarmResources gather = null!;
    public Template? dropResource;

    /// <summary>None: it takes blows without moving.</summary>
    public Shake? shake;
    public ChangeColor? changeColor;
    public float effectsDuration = 0.15f;

    public float progress { get; protected set; }

    internal int SharesTaken { get; set; }

    /// <summary>Somebody works on it.</summary>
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

    /// <summary>One of its shares is gone.</summary>
    /// <returns>Whether it was the last.</returns>
    internal virtual bool Lessen() => true;

    /// <summary>Something comes out of it.</summary>
    internal virtual bool IsPouring => false;

    /// <summary>What comes out of it is out at once.</summary>
    internal virtual void Finish() { }

    /// <summary>Its shares that are gone, and the work on the next one.</summary>
    internal IEnumerable<float> Keep() => [SharesTaken, progress];

    internal virtual void GoOnFrom(float progress) => this.progress = progress;

    public void ShakeSprite() => shake?.StartShake();
    public void SwitchColor()
    {
        if (changeColor is not { IsActiveAndEnabled: true }) return;
        changeColor.SwitchColor(Color.White, effectsDuration);
        changeColor.SwitchGlow(Glow, effectsDuration);
    }
}
