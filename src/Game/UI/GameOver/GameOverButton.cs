namespace Fenholt.UI;

/// <summary>A way on from the last screen. Whoever has chosen one cannot choose another.</summary>
public abstract class GameOverButton : Component
{
    public Button _thisButton = null!;
    public GameOverButton[] _dependentButtons = [];

    protected ReturnToMetaModule Way { get; private set; } = null!;

    protected override void OnCreated()
    {
        Way = Object.Scene!.Find<ReturnToMetaModule>()!;
        _thisButton.onClick.AddListener(() =>
        {
            _thisButton.Interactable = false;
            foreach (var button in _dependentButtons) button._thisButton.Interactable = false;
            OnClick();
        });
    }

    protected abstract void OnClick();
}

/// <summary>The evening is played once more, or its victory celebrated.</summary>
public sealed class GameOverReplayButton : GameOverButton
{
    /// <summary>None: there is still an evening to play.</summary>
    public Action? Victory { get; set; }

    protected override void OnClick()
    {
        if (Victory is not null)
        {
            Victory();
            return;
        }
        LevelingManager.CountRestart(World);
        Way.Leave(World.Scenes.Active.Name);
    }
}

public sealed class GameOverToMenuButton : GameOverButton
{
    public string menuSceneID = "MobileMainMenu";

    protected override void OnClick() => Way.Leave(menuSceneID);
}
