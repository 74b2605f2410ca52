/*
 * Builds the picture bubble over the temple's door from two rigs, one for the box and one for the
 * five pictures, each with its own animator. When the reader's onTurn reports open, the overlap
 * guard goes on and the dialogue plays, so that the pictures pop up one by one; on close the guard
 * goes off and the pictures fall silent. Apart from that, the temple's onStage sets how solid each
 * fire looks.
 */
namespace Fenholt.Scenes;

/// <summary>Pictures above the temple's door that explain it: three fires, and the monk who comes out of them.</summary>
static class TempleGuide
{
    const float Appears = 0.3f;

    /// <summary>Opacity of fires that have not been lit yet.</summary>
    const float ToCome = 0.35f;

    const float HalfWidth = 2.4f, Height = 1.9f;

    /// <summary>
    /// Must stay above s_pictures: static fields are initialised in the order of the text, and
    /// Pictures reads this array while s_pictures is being built. Further down, it would still be
    /// null at that moment.
    /// </summary>
    static readonly string[] s_fires = ["fire-1", "fire-2", "fire-3"];

    /// <summary>
    /// Opening overshoots to 1.1 at 70% of the clip and settles at 1, which makes the box pop.
    /// </summary>
    static readonly AnimatorController s_box = new()
    {
        Triggers = ["OpenDialogueBox", "CloseDialogueBox"],
        States =
        {
            new AnimatorState("Hidden", new Clip("Hidden", 1) { { "box", (0, 0, 0, 0, 0), (1, 0, 0, 0, 0) } })
                .To("Open", "OpenDialogueBox", fade: 0),
            new AnimatorState("Open", new Clip("Open", Appears, loops: false) { { "box", (0, 0, 0, 0, 0), (0.7, 0, 0, 0, 1.1), (1, 0, 0, 0, 1) } })
                .To("Close", "CloseDialogueBox", fade: 0),
            new AnimatorState("Close", new Clip("Close", Appears, loops: false) { { "box", (0, 0, 0, 0, 1), (1, 0, 0, 0, 0) } })
                .To("Open", "OpenDialogueBox", fade: 0),
        },
    };

    /// <summary>
    /// Silent passes 2, which lies past the end of the clip, so Pictures keeps all parts at zero.
    /// Speak starts the five parts at 0.1, 0.26, 0.42, 0.58 and 0.74 of the clip.
    /// </summary>
    static readonly AnimatorController s_pictures = new()
    {
        Triggers = ["StartDialogue", "Silence"],
        States =
        {
            new AnimatorState("Silent", Pictures(static _ => 2)).To("Speak", "StartDialogue", fade: 0),
            new AnimatorState("Speak", Pictures(static place => 0.1 + place * 0.16)).To("Silent", "Silence", fade: 0),
        },
    };

    public static SceneObject Build(Temple temple)
    {
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var place = Pieces.Range("Temple guide", near, width: 9, height: 4);
        var (box, pictures) = (Rig("props/temple-guide-box", 6), Rig("props/temple-guide", 7));
        var speech = new DialogueBox
        {
            _dialogueBox = box,
            _dialogueBoxAnimator = new() { Controller = s_box },
            _dialogueAnimator = new() { Controller = s_pictures },
            _dialogueSpritesHolder = new("Pictures"),
        };
        speech._dialogueSpritesHolder.Components.Add([pictures, speech._dialogueAnimator]);
        // With fires = 1 the first fire is opaque and the other two stay at ToCome; 0 leaves all
        // three faint. Only the colour changes here, the clips decide what is shown.
        temple.onStage.Bind(fires =>
        {
            for (var i = 0; i < s_fires.Length; i++) pictures[s_fires[i]].Color = Color.White.WithAlpha(i < fires ? 1 : ToCome);
        });
        var room = new OverlapGuard { Enabled = false, left = HalfWidth, right = HalfWidth, above = Height, below = 0 };
        var reader = new DialogueSystemBinder { _spotRange = near };
        reader.onTurn.Bind(isOpen =>
        {
            room.Enabled = isOpen;
            if (isOpen) speech.PlayDialogue();
            else speech._dialogueAnimator.SetTrigger("Silence");
        });
        place.Components.Add([speech, reader]);
        place.Children.Add(
            new SceneObject("Box")
            {
                Position = new(0, 6.6f, 0),
                Components = { box, speech._dialogueBoxAnimator, room },
                Children = { speech._dialogueSpritesHolder },
            });
        return place;
    }

    static Rig Rig(string figure, int order) => new() { Figure = figure, Layer = SortingLayer.UI, Order = order };

    /// <param name="when">The time at which each picture appears, as a fraction of the clip.</param>
    static Clip Pictures(Func<int, double> when)
    {
        string[] parts = [.. s_fires, "arrow", "monk"];
        var clip = new Clip("Pictures", 2.5, loops: false);
        for (var i = 0; i < parts.Length; i++)
        {
            var at = when(i);
            // A part needs 0.1 of the clip after its start, so the monk is settled at 0.84. A
            // sixth part would start at 0.9, and its last step would fall on the closing key at 1.
            if (at > 1) clip.Add(parts[i], (0, 0, 0, 0, 0), (1, 0, 0, 0, 0));
            else clip.Add(parts[i], (0, 0, 0, 0, 0), (at, 0, 0, 0, 0), (at + 0.06, 0, 0, 0, 1.25), (at + 0.1, 0, 0, 0, 1), (1, 0, 0, 0, 1));
        }
        return clip;
    }
}
