using System.Globalization;

namespace Fenholt.Developer;

/// <summary>Shows the frames per second, and whether the mouse button is pressed.</summary>
public sealed class VersionControl : Component
{
    Label text = null!;

    protected override void OnFirstRun() => text = Require<Label>();

    protected override void OnLateFrame()
    {
        if (World.Time.UnscaledDelta <= 0) return;
        var rate = (1 / World.Time.UnscaledDelta).ToString("0.0", CultureInfo.InvariantCulture);
        text.Phrase = World.Input.IsHeld(Key.MouseLeft) ? rate + "\n" + Phrase.Of("benchmark.touch") : rate;
    }
}
