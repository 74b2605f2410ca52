namespace Fenholt.UI;

/// <summary>A frame that is there only while there is something to read in it.</summary>
public sealed class ShownWithText : Component
{
    public required Label text;
    public required Image frame;

    protected override void OnLateFrame() => frame.Enabled = text.Text.Length > 0;
}
