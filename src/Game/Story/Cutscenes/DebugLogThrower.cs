namespace Fenholt.Story;

/// <summary>Logs how far a cutscene has come, for developers.</summary>
public sealed class DebugLogThrower : Component
{
    public string _throwText = "";

    public void ThrowDebugLogText() => Log.Info(_throwText);
}
