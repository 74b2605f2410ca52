namespace Fenholt.Startup;

/// <summary>A start-up service that reports its progress because it may take long.</summary>
public interface IInitWithProgress : IInitializable
{
    event Action<InitProgress>? onProgressChanged;
}

public abstract class InitProgress
{
    /// <summary>The progress of this service alone, from 0 to 1.</summary>
    public virtual float percent { get; }

    /// <summary>Shown to the player.</summary>
    public virtual Phrase message => Phrase.Empty;
}
