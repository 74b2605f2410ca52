namespace Fenholt.UI;

/// <summary>Shows a sign on a control while keys or gamepad have selected it.</summary>
public sealed class ShownWhileSelected : Component
{
    public required SceneObject sign;

    Selectable _control = null!;

    protected override void OnCreated() => _control = Require<Selectable>();
    protected override void OnEnabled() => sign.SetActive(false);
    protected override void OnFrame() => sign.SetActive(_control.IsSelected);
}
