using Fenholt.Level;
using Fenholt.Reusable.DialogueSystem.TextSystem;
using Fenholt.UI;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A strip of parchment with a message, which the player may page through.</summary>
static class AlertBox
{
    public static (SceneObject Box, AlertsQueueHolder Queue) Build(UIRect place)
    {
        var player = new DialoguePlayer();
        var text = Text(new UIRect { Fills = true, Size = new(-190, -50) }, "", Look.Body, TextAlign.Center);
        text.Add(player);
        var controller = new DialogueController { _dialoguePlayer = player };
        var left = Arrow(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(22, 0), Size = new(64, 64) }, "◂", controller.ToPreviousLine);
        var right = Arrow(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-22, 0), Size = new(64, 64) }, "▸", controller.ToNextLine);
        (controller._leftButton, controller._rightButton) = (left, right);

        var box = new SceneObject("Alert")
        {
            Components = { place, new Image { Picture = "interface/panel", EdgeScale = 0.45f } },
            Children = { text, left, right },
        };
        box.Active = false;
        var appearer = new DialogueAppearer { _dialogueBox = box };
        var queue = new AlertsQueueHolder
        {
            _alertDialogueBox = new AlertsDialogueBox { DialogueAppearer = appearer, DialoguePlayer = player, DialogueController = controller },
        };
        // The queue goes on while its box is hidden.
        return (new SceneObject("Alerts")
        {
            Components = { new UIRect { Fills = true }, queue, queue._alertDialogueBox, appearer, controller, new AlertsQueueInstaller { alertsQueue = queue } },
            Children = { box },
        }, queue);
    }

    static SceneObject Arrow(UIRect place, string sign, Action onClick) => new("Arrow")
    {
        Components = { place, new HitArea(), new Label { Text = sign, FontSize = Look.Title, Color = Look.Brown }, new Button { onClick = { onClick } }, new Liveliness { growth = 1.2f } },
    };
}
