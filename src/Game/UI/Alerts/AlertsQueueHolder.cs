namespace Fenholt.UI;

/// <summary>Shows short messages one after another, each for a while or until the player has paged through it.</summary>
public sealed class AlertsQueueHolder : Component
{
    public float _disappearTime = 4;
    public AlertsDialogueBox _alertDialogueBox = null!;

    /// <summary>Somebody else speaks to the player: what is new can wait.</summary>
    public Func<bool> hasToWait = static () => false;

    readonly Queue<ConversationLine[]> _customAlerts = [];
    ConversationLine[]? _shown;
    DialogueInputSubscriber? _inputSubscriber;
    Routine? _alertCoroutine;

    public int QueueCount => _customAlerts.Count;

    /// <summary>An alert is on the screen.</summary>
    public bool IsShowing => _alertCoroutine is not null;

    /// <summary>What is on the screen or waits already is not said again: in a busy night the news would come too late.</summary>
    public void QueueAlert(ConversationLine[] lines)
    {
        if (lines != _shown && !_customAlerts.Contains(lines)) _customAlerts.Enqueue(lines);
    }

    public void SkipAlert()
    {
        _alertCoroutine?.Stop();
        Close();
    }

    protected override void OnFrame()
    {
        if (!IsShowing && !hasToWait() && _customAlerts.TryDequeue(out _shown)) _alertCoroutine = StartRoutine(Show(_shown));
    }

    protected override void OnDisabled()
    {
        if (IsShowing) SkipAlert();
        _inputSubscriber?.ClearInputSubscriptions();
    }

    IEnumerator<Wait> Show(ConversationLine[] lines)
    {
        var controller = _alertDialogueBox.DialogueController;
        _inputSubscriber ??= new DialogueInputSubscriber(controller);
        _inputSubscriber.SubscribeInput();
        controller.SetConversationLines(lines);
        _alertDialogueBox.DialogueAppearer.TextBoxApear();
        controller.StartDialogue();
        controller.AddCallBackOnConversationEnd(SkipAlert);
        yield return Wait.Seconds(_disappearTime);
        Close();
    }

    void Close()
    {
        _alertCoroutine = null;
        _shown = null;
        _alertDialogueBox.DialogueController.RemoveCallBackOnConversationEnd(SkipAlert);
        _inputSubscriber?.UnSubscribeInput();
        _alertDialogueBox.DialogueAppearer.TextBoxDisapear();
    }
}
