namespace Fenholt.Scenes;

/// <summary>The picture of a key or a gamepad button, for signs that explain what it does.</summary>
static class KeyCap
{
    /// <param name="action">The part after "cap." in the id of its text.</param>
    public static SceneObject Build(UIRect place, string action) => new("Key")
    {
        Components = { place, new Image { Picture = "interface/key/normal", EdgeScale = 0.5f, TakesPointer = false } },
        Children =
        {
            Widgets.Text(new UIRect { Fills = true, AnchoredPosition = new(0, 3), Size = new(-12, 0) }, Letter(action), Look.Small, TextAlign.Center),
        },
    };

    /// <summary>Puts the key on the edge of a round button. Holding the key presses the button.</summary>
    public static void PutOn(SceneObject button, string action, Func<PlayerControls, Controlls> key)
    {
        var ring = new Image { Picture = "interface/ring/fill", Color = Look.Gold, Fill = FillKind.Round, FillAmount = 0, TakesPointer = false };
        button.Children.Add([
            new SceneObject("Ring") { Components = { new UIRect { Fills = true }, ring } },
            Build(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(-14, 6), Size = new(44, 42) }, action),
        ]);
        button.Add(new PressedByHolding { key = key, ring = ring });
    }

    /// <summary>Puts the confirm key on each button. It is visible while the button is selected.</summary>
    public static void PutOnSelected(params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons)
        {
            var key = Build(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(16, 22), Size = new(100, 44) }, "next");
            button.Children.Add(key);
            button.Add(new ShownWhileSelected { sign = key });
        }
    }

    /// <summary>The label of the key or gamepad button on the player's device.</summary>
    public static Phrase Letter(string action) => Phrase.Of($"cap.{action}");
}
