namespace Fenholt.UI;

/// <summary>Shows something on a control for as long as keys and gamepad work on it.</summary>
public sealed class ShownWhileSelected : Component
{
    public required SceneObject sign;

    Selectable _control = null!;

    protected override void OnCreated() => _control = Require<Selectable>();
    protected override void OnEnabled() => sign.SetActive(false);
    protected override void OnFrame() => sign.SetActive(_control.IsSelected);
}
