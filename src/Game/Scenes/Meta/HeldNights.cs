/*
 * Build puts this component on a caption inside a plate, and the caption takes its text from the
 * saved count each time the component is enabled.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Shows below the moon how often the player has survived all ten nights.</summary>
public sealed class HeldNights : Component
{
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    public static SceneObject Build()
    {
        var line = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2), Size = new(-40, 0) }, "", Look.Small);
        line.Add(new HeldNights());
        var plate = Plate(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -186), Size = new(600, 52) }, line);
        // Keeps the plate from catching clicks meant for what lies beneath it.
        plate.Require<Image>().TakesPointer = false;
        plate.Add(new ShownWithText { text = line.Require<Label>(), frame = plate.Require<Image>() });
        return plate;
    }

    protected override void OnEnabled()
    {
        var times = _data.dataAccessor.all_sets_pass_count;
        // A count of 0 gives an empty phrase. ShownWithText holds this label and the plate's
        // image, so the frame can follow the text.
        Require<Label>().Phrase = times > 0 ? Phrase.Of("map.nights-held", ("times", times)) : Phrase.Empty;
    }
}
