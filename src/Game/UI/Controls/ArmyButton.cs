namespace Fenholt.UI;

/// <summary>A button of a group in which one is selected.</summary>
public sealed class ArmyButton : Component
{
    public required Button button;
    public required Image background;

    public void RegisterButton(Action callback) => button.onClick.AddListener(callback);
    public void SetSprite(string sprite) => background.Picture = sprite;
    public void SetScale(Vector2 scale) => Transform.LocalScale = new Vector3(scale, 1);

    protected override void OnDestroyed() => button.onClick.RemoveAllListeners();
}
