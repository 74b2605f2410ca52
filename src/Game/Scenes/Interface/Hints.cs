using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Lines at the lower edge of the screen that name a key while it is of use.</summary>
static class Hints
{
    static readonly Template s_call = Line("CallHint", Phrase.Of("prompt.call"), side: -1), s_send = Line("SendHint", Phrase.Of("prompt.send"), side: 1);

    public static HintBar Call() => new KeyHintBar { key = KnownKeys.Call, panel = [s_call] };
    public static HintBar Send() => new KeyHintBar { key = KnownKeys.Send, panel = [s_send], forSquad = true };

    /// <param name="side">Both may be of use at once.</param>
    static Template Line(string name, Phrase text, int side) => new(name, () =>
    {
        var words = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2), Size = new(-40, -10) }, text, Look.Small);
        words.Add(new TextDisappear());
        var plate = Plate(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(side * 170, 172), Size = new(320, 60) }, words);
        plate.Require<Image>().TakesPointer = false;
        plate.Components.Add([new ImageDisappear(), new BaseHint()]);
        return plate;
    });
}
