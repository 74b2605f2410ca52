namespace Fenholt.UI;

/// <summary>A button of the final screen. A click disables the other buttons.</summary>
public abstract class GameOverButton : UIButton
{
    public UIButton[] _dependentButtons = [];

    [Inject] UserDataAccessService _data = null!;

    public override void OnClick()
    {
        Disable();
        _dependentButtons.DisableButtons();
    }

    /// <summary>Leaves the undecided night. It starts again, and so does its offer to restore a wall.</summary>
    protected void LeaveNight(string scene)
    {
        _data.progress.CurrentTry!.barricade_revived = false;
        Object.Scene!.Find<ReturnToMetaModule>()!.Leave(scene);
    }
}

/// <summary>Starts the level again.</summary>
public sealed class GameOverReplayButton : GameOverButton
{
    /// <summary>Runs instead of the restart when the night is already won.</summary>
    public Action? Victory { get; set; }

    public override void OnClick()
    {
        base.OnClick();
        if (Victory is { } win)
        {
            win();
            return;
        }
        AnalyticsEvents.RestartGame();
        World.Scenes.Find<PlayTimeManager>()?.StartSession();
        LeaveNight(Object.Scene!.Name);
    }
}

public sealed class GameOverToMenuButton : GameOverButton
{
    public string menuSceneID = "MobileMainMenu";

    public override void OnClick()
    {
        base.OnClick();
        LeaveNight(menuSceneID);
    }
}
