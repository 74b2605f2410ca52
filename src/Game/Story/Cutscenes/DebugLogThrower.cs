namespace Fenholt.Story;

/// <summary>Tells a developer how far a scripted scene has come.</summary>
public sealed class DebugLogThrower : Component
{
    public string _throwText = "";

    public void ThrowDebugLogText() => Log.Info(_throwText);
}
