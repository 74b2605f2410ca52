namespace Fenholt.Scenes;

/// <summary>The picture of a key, or of a gamepad's button, beside what it does.</summary>
static class KeyCap
{
    /// <param name="action">As the texts below "cap." call it.</param>
    public static SceneObject Build(UIRect place, string action) => new("Key")
    {
        Components = { place, new Image { Picture = "interface/key/normal", EdgeScale = 0.5f, TakesPointer = false } },
        Children =
        {
            Widgets.Text(new UIRect { Fills = true, AnchoredPosition = new(0, 3), Size = new(-12, 0) }, Letter(action), Look.Small, TextAlign.Center),
        },
    };

    /// <summary>On the rim of a round button, which the key presses when it is held.</summary>
    public static void PutOn(SceneObject button, string action, Func<PlayerControls, Controlls> key)
    {
        var ring = new Image { Picture = "interface/ring/fill", Color = Look.Gold, Fill = FillKind.Round, FillAmount = 0, TakesPointer = false };
        button.Children.Add([
            new SceneObject("Ring") { Components = { new UIRect { Fills = true }, ring } },
            Build(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(-14, 6), Size = new(44, 42) }, action),
        ]);
        button.Add(new PressedByHolding { key = key, ring = ring });
    }

    /// <summary>On the corner of each of a window's buttons, while the key would press that one.</summary>
    public static void PutOnSelected(params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons)
        {
            var key = Build(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(16, 22), Size = new(100, 44) }, "next");
            button.Children.Add(key);
            button.Add(new ShownWhileSelected { sign = key });
        }
    }

    /// <summary>What is printed on it, on the device that the player uses.</summary>
    public static Phrase Letter(string action) => Phrase.Of($"cap.{action}");
}
