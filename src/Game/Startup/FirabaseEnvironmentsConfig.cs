namespace Fenholt.Startup;

public enum Environment { Development, Testing, Staging, Production }

/// <summary>Which project of the cloud an environment uses.</summary>
/// <param name="_envSettingsJson">The app options of the project, as the cloud gives them out.</param>
public sealed record FirabaseEnvironmentsConfig(Environment type, string? _envSettingsJson)
{
    public string tryGetSettingsString()
    {
        if (_envSettingsJson is { Length: > 0 } settings) return settings;
        Log.Error($"json data is not assigned in env config of \"{type}\"");
        return "";
    }
}
