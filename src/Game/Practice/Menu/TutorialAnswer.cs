/*
 * Records an answer in the session and, for each day, in the player's preferences, and then lets
 * the start button load the game. The two buttons differ in the flag they pass: true marks lessons
 * as complete, false clears the marks.
 */
namespace Fenholt.Practice;

/// <summary>Stores whether the player wants lessons, on the field and on the days of the map, and starts the game.</summary>
public abstract class TutorialAnswer(bool skips) : UIButton
{
    UserDataAccessService _player = null!;
    StartGameButton _startGameButton = null!;

    [Inject]
    void Construct(UserDataAccessService player) => _player = player;

    /// <summary>
    /// Needed before the first click, which ends with a call on this button.
    /// </summary>
    public void ConnectStartGameButton(StartGameButton button) => _startGameButton = button;

    public override void OnClick()
    {
        if (World.Scenes.Find<SessionPersistantInfo>() is { } session)
        {
            session.SetTutorialCompleted(skips);
            // From now on StartGameButton skips the question.
            session.SetDecisionMade(true);
        }
        var lessons = new TutorialSaveManager(_player.preferences);
        for (var day = 0; day < SetData.DayCount; day++)
            if (skips) lessons.SaveCompleteStateByDay(day);
            else lessons.ClearStateByDay(day);
        AnalyticsEvents.TutorialSkip(skips);
        _startGameButton.StartGame();
    }
}

public sealed class PlayTutorialButton() : TutorialAnswer(skips: false);

public sealed class SkipTutorialButton() : TutorialAnswer(skips: true);
