namespace Fenholt.UI;

/// <summary>One action of a menu button, active from Init to Destruct.</summary>
public abstract class UIButton : Component
{
    public Button _thisButton { get; set; } = null!;

    public virtual void Init()
    {
        _thisButton = Require<Button>();
        _thisButton.onClick.AddListener(OnClick);
    }

    public virtual void Destruct() => _thisButton.onClick.RemoveListener(OnClick);

    public abstract void OnClick();

    public void Disable() => _thisButton.Interactable = false;
    public void Enable() => _thisButton.Interactable = true;
}
