namespace Fenholt.Startup;

/// <summary>Values that the operators can change after the release.</summary>
public abstract class RemoteConfigProvider : Component
{
    public abstract bool ShowAgeFormValue { get; }
    public abstract bool ShowPrivacyPolicyFormValue { get; }
    public abstract bool ShowGDPRFormValue { get; }
    public abstract double UKRevenuThreshold { get; }

    /// <summary>The newest game version that is no longer supported.</summary>
    public abstract string AppVersion { get; }

    public abstract bool IsConfigLoaded { get; private protected set; }

    /// <summary>True once loading has succeeded or failed.</summary>
    public abstract bool HasFinishedLoading { get; private protected set; }

    public abstract bool DrawHistoryEnabled { get; }

    /// <summary>The newest config version whose saves are no longer valid.</summary>
    public abstract string ConfigVersion { get; }
}
