namespace Fenholt.Developer;

/// <summary>Shows whether the log is being written.</summary>
public sealed class DebugCheat : CheatWithButton
{
    public string _debugText = "Debug TEXT!";

    public override ButtonInfo ButtonInfo => Info("Debug Log");

    protected override void OnButtonClicked() => Log.Info(_debugText);
}
