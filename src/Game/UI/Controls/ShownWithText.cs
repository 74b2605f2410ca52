namespace Fenholt.UI;

/// <summary>Shows a frame only while its text is not empty.</summary>
public sealed class ShownWithText : Component
{
    public required Label text;
    public required Image frame;

    protected override void OnLateFrame() => frame.Enabled = text.Text.Length > 0;
}
