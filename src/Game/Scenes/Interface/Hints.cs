using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Lines at the lower edge of the screen that name a key while it is of use.</summary>
static class Hints
{
    static readonly Template s_call = Line("CallHint", Phrase.Of("prompt.call"), side: -1), s_send = Line("SendHint", Phrase.Of("prompt.send"), side: 1);
    static readonly Template s_pay = Line("PayHint", Phrase.Of("prompt.pay"), row: 1);
    static readonly Template s_pray = Line("PrayHint", Phrase.Of("prompt.pray"), row: 1), s_fire = Line("FireHint", Phrase.Of("prompt.fire"), row: 1);

    public static HintBar Call() => new KeyHintBar { key = KnownKeys.Call, panel = [s_call] };
    public static HintBar Send() => new KeyHintBar { key = KnownKeys.Send, panel = [s_send], forSquad = true };


    /// <summary>Until it is paid.</summary>
    public static SwitchableHintBar Pay() => new() { panel = [s_pay], secondaryPanel = [null] };

    /// <summary>Before somebody kneels there, and then.</summary>
    public static SwitchableHintBar Temple() => new() { panel = [s_pray], secondaryPanel = [s_fire] };

    /// <param name="side">Two in a row may be of use at once.</param>
    static Template Line(string name, Phrase text, int side = 0, int row = 0) => new(name, () =>
    {
        var words = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2), Size = new(-40, -10) }, text, Look.Small);
        words.Add(new TextDisappear());
        var plate = Plate(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(side * 170, 172 + row * 66), Size = new(320, 60) }, words);
        plate.Require<Image>().TakesPointer = false;
        plate.Components.Add([new ImageDisappear(), new BaseHint()]);
        return plate;
    });
}
