using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Lines at the lower edge of the screen that name a key while it is of use.</summary>
static class Hints
{
    static readonly Template s_call = Line("CallHint", Phrase.Of("prompt.call"), x: -170, press: static () => new CallButton());

    static readonly Template s_send = Line("SendHint", Phrase.Of("prompt.send"), x: 170, press: static () => new SendButton());

    static readonly Template s_pray = Line("PrayHint", Phrase.Of("prompt.pray"), x: 0, width: 720, next: static (pig, hasChoice) =>
        // Whoever has been met underground belongs to the settlement only when he comes up.
        Array.Find(Trades.All, trade => trade.Id == pig.unitTypeID) is not { } trade ? Phrase.Of("prompt.pray")
        : Phrase.Of("prompt.pray-next", ("pig", trade.Name)) + (hasChoice ? Phrase.Of("prompt.pray-choose") : Phrase.Empty));
    static readonly Template s_build = Line("BuildHint", Phrase.Of("prompt.build"), x: 0, width: 400);

    public static HintBar Call() => new KeyHintBar { key = KnownKeys.Call, panel = [s_call] };
    public static HintBar Send() => new KeyHintBar { key = KnownKeys.Send, panel = [s_send], forSquad = true };

    /// <summary>Until somebody kneels there; then the key over the door says the rest.</summary>
    public static SwitchableHintBar Temple() => new() { panel = [s_pray], secondaryPanel = [null] };

    /// <summary>Whoever has paid for a building still needs builders.</summary>
    public static SwitchableHintBar Paid() => new() { panel = [null], secondaryPanel = [s_build] };

    /// <param name="x">From the middle of the screen: two may be of use at once.</param>
    /// <param name="press">Does what the key does, for whoever clicks on the line.</param>
    /// <param name="next">What it says while there is somebody who would obey.</param>
    public static Template Line(
        string name, Phrase text, float x, float width = 320, Func<PlayerInputButton>? press = null,
        Func<UnitObject, bool, Phrase>? next = null) => new(name, () =>
    {
        var words = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2), Size = new(-40, -10) }, text, Look.Small);
        words.Add(new TextDisappear());
        if (next is not null) words.Add(new NamesNext { words = next });
        var plate = Plate(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 184), Size = new(width, 60) }, words);
        plate.Require<Image>().TakesPointer = press is not null;
        plate.Components.Add([new ImageDisappear(), new BaseHint()]);
        if (press is not null) plate.Components.Add([new Button(), new Liveliness(), press()]);
        return plate;
    });
}
