namespace Fenholt.UI;

/// <summary>A way on from the last screen. Whoever has chosen one cannot choose another.</summary>
public abstract class GameOverButton : UIButton
{
    public UIButton[] _dependentButtons = [];

    public override void OnClick()
    {
        Disable();
        _dependentButtons.DisableButtons();
    }
}

/// <summary>The night goes on where it was: nobody wants to fight half of it twice.</summary>
public sealed class GameOverReplayButton : GameOverButton
{
    public Action? PlayOn { get; set; }

    public override void OnClick()
    {
        base.OnClick();
        PlayOn?.Invoke();
    }
}

public sealed class GameOverToMenuButton : GameOverButton
{
    public string menuSceneID = "MobileMainMenu";

    public override void OnClick()
    {
        base.OnClick();
        Object.Scene!.Find<ReturnToMetaModule>()!.Leave(menuSceneID);
    }
}
