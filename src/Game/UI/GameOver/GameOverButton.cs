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

    /// <summary>
    /// Leaves the undecided night. It begins again as it was at nightfall, without the end of the story. If the save of nightfall is missing,
    /// the village stays as it is, and only the offer to restore a wall returns.
    /// </summary>
    protected void LeaveNight(string next)
    {
        var level = Object.Scene!;
        var isRestored = level.Find<LevelProgressStateHandler>() is { SavesOnExit: false } && _data.TryRestartNight();
        if (isRestored)
        {
            level.Find<DemoEndSequenceEnabler>()!.NoteEnd();
            World.Scenes.Find<UserInterface>()?.GetAndSetResourses();
        }
        else _data.progress.CurrentTry!.barricade_revived = false;
        level.Find<ReturnToMetaModule>()!.Leave(next, byUserIntent: !isRestored);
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
