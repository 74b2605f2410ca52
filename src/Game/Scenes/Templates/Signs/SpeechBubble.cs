/*
 * Assembles a speech bubble from a text label, a world canvas, a background picture and the
 * components that place and reveal it. The constructor builds the text first, because the player
 * writes into it, then the box around it, and finally links the box to its speaker and its
 * appearer. The box starts inactive.
 */
namespace Fenholt.Scenes;

/// <summary>Text above a character. It stays readable when the character turns around.</summary>
sealed class SpeechBubble
{
    /// <summary>
    /// Tail is measured from the left edge. The pivot becomes 0.63 / 5.4, about 0.117, so the tail
    /// and not the middle sits at the box's position. The overlap guard uses the same split: 0.63
    /// to the left and 4.77 to the right.
    /// </summary>
    const float Letters = 0.42f, Tail = 0.63f, Width = 5.4f, Height = 1.9f;

    public SpeechBubble(Transform speaker, float height)
    {
        var text = new SceneObject("Text")
        {
            Components =
            {
                new UIRect { Fills = true, AnchoredPosition = new(0, 0.18f), Size = new(-0.6f, -0.7f) },
                new Label { FontSize = Letters, Color = Look.Brown, Wraps = true },
            },
        };
        Player = Writing.On(text, inWorld: true);
        var canvas = new Canvas { InWorld = true, Order = 4 };
        Box = new("Speech")
        {
            Active = false,
            Position = new(0, height, 0),
            Components =
            {
                new UIRect { Size = new(Width, Height), Pivot = new(Tail / Width, 0.5f) },
                canvas, new OverlapGuard { canvas = canvas, left = Tail, right = Width - Tail, above = Height / 2, below = Height / 2 },
                new Image { Picture = "interface/bubble", EdgeScale = 0.009f, TakesPointer = false },
                Place, Appearer,
            },
            Children = { text },
        };
        (Place.parentObject, Appearer._dialogueBox) = (speaker, Box);
    }

    public SceneObject Box { get; }
    /// <summary>
    /// Created before the constructor body runs, so it can already be listed among the components
    /// of the box.
    /// </summary>
    public IndependantMoveWith Place { get; } = new();
    public DialogueAppearer Appearer { get; } = new();
    public DialoguePlayer Player { get; }
}
