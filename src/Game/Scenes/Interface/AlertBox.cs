namespace Fenholt.Scenes;

/// <summary>Short messages, shown one after another.</summary>
static class AlertBox
{
    public static (SceneObject Box, AlertsQueueHolder Queue) Build(UIRect place)
    {
        var box = new SpeechStrip(place);
        var queue = new AlertsQueueHolder
        {
            _alertDialogueBox = new AlertsDialogueBox { DialogueAppearer = box.Appearer, DialoguePlayer = box.Player, DialogueController = box.Controller },
        };
        var voice = new AudioManager { changePitch = false };
        (box.Appearer._appearAudioManager, box.Appearer._appearAudioPool) = (voice, Sounds.News);
        // The queue is on its own object, so that it continues while the box is hidden.
        return (new SceneObject("Alerts")
        {
            Components =
            {
                new UIRect { Fills = true },
                queue,
                queue._alertDialogueBox,
                box.Appearer,
                box.Controller,
                Pieces.Heard(voice, everywhere: true),
                new AlertsQueueInstaller(queue),
            },
            Children = { box.Box },
        }, queue);
    }
}
