namespace Fenholt.UI;

/// <summary>A way on from the last screen. Whoever has chosen one cannot choose another.</summary>
public abstract class GameOverButton : Component
{
    public Button _thisButton = null!;
    public GameOverButton[] _dependentButtons = [];

    protected override void OnCreated() => _thisButton.onClick.AddListener(() =>
    {
        _thisButton.Interactable = false;
        foreach (var button in _dependentButtons) button._thisButton.Interactable = false;
        OnClick();
    });

    protected abstract void OnClick();
}

/// <summary>The night goes on where it was: nobody wants to fight half of it twice.</summary>
public sealed class GameOverReplayButton : GameOverButton
{
    public Action? PlayOn { get; set; }

    protected override void OnClick() => PlayOn?.Invoke();
}

public sealed class GameOverToMenuButton : GameOverButton
{
    public string menuSceneID = "MobileMainMenu";

    protected override void OnClick() => Object.Scene!.Find<ReturnToMetaModule>()!.Leave(menuSceneID);
}
