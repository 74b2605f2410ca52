namespace Fenholt.Startup;

/// <summary>A start-up service that takes long enough to say how far it is.</summary>
public interface IInitWithProgress : IInitializable
{
    event Action<InitProgress>? onProgressChanged;
}

public abstract class InitProgress
{
    /// <summary>Of the service's own work, 0 to 1.</summary>
    public virtual float percent { get; }

    /// <summary>For the player.</summary>
    public virtual Phrase message => Phrase.Empty;
}
