/*
 * Starts the controller's event on entry and lets the first pig speak shortly afterwards. The
 * state lasts until the controller clears IsActive, then hands over to inactiveState.
 */
namespace Fenholt.Places;

/// <summary>The fight in the hole, until the last enemy is dead.</summary>
public sealed class HoleActiveState : State
{
    const float CatchesBreath = 0.5f, SpeechLasts = 4;

    public required HoleDungeonController controller;
    public required HoleInactiveState inactiveState;

    /// <summary>The first pig's lines.</summary>
    public ConversationLine[] _messages = [];

    public override void RunOnStart()
    {
        controller.StartEvent();
        StartRoutine(Speak());
    }

    public override State RunCurrentState() => controller.IsActive ? this : inactiveState;

    IEnumerator<Wait> Speak()
    {
        yield return Wait.Seconds(CatchesBreath);
        // StartEvent has set both by now. The pig may have been destroyed during the wait, and
        // then nothing is said.
        var (box, words) = (controller.UnitDialogueAppearer, controller.UnitDialoguePlayer);
        if (box.Alive() && words.Alive()) StartRoutine(PunchlineController.Say(box, words, _messages[0], SpeechLasts));
    }
}
