/*
 * Holds a label and a picture that its creator fills in, and takes the camera for its canvas each
 * time it is enabled.
 */
namespace Fenholt.Meta;

/// <summary>Thanks the player and shows the bought item.</summary>
public sealed class ModalBuyShopItem : Component
{
    public required Canvas _canvas;
    public required Image _icon;
    public required Label _label;

    public void SetLabel(Phrase text) => _label.Phrase = text;
    public void SetIcon(string icon) => _icon.Picture = icon;

    protected override void OnEnabled() => _canvas.WorldCamera = World.Drawing.Camera;
}
