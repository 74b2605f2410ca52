namespace Fenholt.Developer;

/// <summary>Writes a test message to the log.</summary>
public sealed class DebugCheat : CheatWithButton
{
    public string _debugText = "Debug TEXT!";

    public override ButtonInfo ButtonInfo => Info("Debug Log");

    protected override void OnButtonClicked() => Log.Info(_debugText);
}
