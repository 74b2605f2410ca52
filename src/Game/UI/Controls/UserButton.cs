/*
 * Forwards clicks and pointer events to empty hooks, of which a subclass overrides those it needs.
 * Clicks arrive only between OnEnabled and OnDisabled.
 */
namespace Fenholt.UI;

/// <summary>Base class of components that react to the button on their object.</summary>
public abstract class UserButton : Component, IPointerDown, IPointerUp
{
    public Button Button { get; private set; } = null!;

    /// <summary>
    /// A subclass that overrides this must call the base, or OnEnabled finds no button.
    /// </summary>
    protected override void OnCreated() => Button = Object.Require<Button>();
    protected override void OnEnabled() => Button.onClick.AddListener(OnButtonClick);
    protected override void OnDisabled() => Button.onClick.RemoveListener(OnButtonClick);

    protected virtual void OnButtonClick() { }
    protected virtual void OnButtonDown(PointerEvent pointer) { }
    protected virtual void OnButtonUp(PointerEvent pointer) { }

    /// <summary>
    /// Forwarded without asking whether the button is usable; the hook has to check that.
    /// </summary>
    void IPointerDown.OnPointerDown(PointerEvent pointer) => OnButtonDown(pointer);
    void IPointerUp.OnPointerUp(PointerEvent pointer) => OnButtonUp(pointer);
}
