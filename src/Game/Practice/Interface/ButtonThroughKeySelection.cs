namespace Fenholt.Practice;

/// <summary>A key that selects the control on this object.</summary>
public sealed class ButtonThroughKeySelection : Component
{
    public Key buttonKey;

    protected override void OnFrame()
    {
        if (World.Input.IsPressed(buttonKey)) Require<Selectable>().Select();
    }
}
