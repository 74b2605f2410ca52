namespace Fenholt.UI;

/// <summary>Turns what happens to the button on its object into operations.</summary>
public abstract class UserButton : Component, IPointerDown, IPointerUp
{
    protected Button _button = null!;

    public Button Button => _button;

    protected override void OnCreated() => _button = Object.Require<Button>();
    protected override void OnEnabled() => _button.onClick.AddListener(OnButtonClick);
    protected override void OnDisabled() => _button.onClick.RemoveListener(OnButtonClick);

    protected virtual void OnButtonClick() { }
    protected virtual void OnButtonDown(PointerEvent pointer) { }
    protected virtual void OnButtonUp(PointerEvent pointer) { }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => OnButtonDown(pointer);
    void IPointerUp.OnPointerUp(PointerEvent pointer) => OnButtonUp(pointer);
}
