namespace Fenholt.Startup;

public enum Environment { Development, Testing, Staging, Production }

/// <summary>The cloud project of one environment.</summary>
/// <param name="_envSettingsJson">The app options of the project, as JSON.</param>
public sealed record FirabaseEnvironmentsConfig(Environment type, string? _envSettingsJson)
{
    public string tryGetSettingsString()
    {
        if (_envSettingsJson is { Length: > 0 } settings) return settings;
        Log.Error($"json data is not assigned in env config of \"{type}\"");
        return "";
    }
}
