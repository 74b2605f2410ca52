namespace Fenholt.UI;

/// <summary>Shows and hides the pointer, unless it is locked.</summary>
public sealed class CursorVision : Component
{
    public bool Locked { get; set; }

    protected override void OnCreated()
    {
        World.Input.PointerVisible = true;
        Locked = false;
    }

    public void ActivateCursor() => Show(true);
    public void HideCursor() => Show(false);

    void Show(bool isVisible)
    {
        if (!Locked) World.Input.PointerVisible = isVisible;
    }
}
