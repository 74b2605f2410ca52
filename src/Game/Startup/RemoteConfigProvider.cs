namespace Fenholt.Startup;

/// <summary>What the operators of the game decide while it is out with its players.</summary>
public abstract class RemoteConfigProvider : Component
{
    public abstract bool ShowAgeFormValue { get; }
    public abstract bool ShowPrivacyPolicyFormValue { get; }
    public abstract bool ShowGDPRFormValue { get; }
    public abstract double UKRevenuThreshold { get; }

    /// <summary>The newest version of the game that may no longer be played.</summary>
    public abstract string AppVersion { get; }

    public abstract bool IsConfigLoaded { get; private protected set; }

    /// <summary>Loaded or given up: whoever waits for the values goes on with those that hold now.</summary>
    public abstract bool HasFinishedLoading { get; private protected set; }

    public abstract bool DrawHistoryEnabled { get; }

    /// <summary>The newest config version whose saves no longer count.</summary>
    public abstract string ConfigVersion { get; }
}
