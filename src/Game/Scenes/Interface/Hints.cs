using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Hints at the lower edge of the screen. Each names a key while the player can use it.</summary>
static class Hints
{
    static readonly Template s_call = Line("CallHint", Phrase.Of("prompt.call"), x: -170, press: static () => new CallButton());

    static readonly Template s_send = Line("SendHint", Phrase.Of("prompt.send"), x: 170, press: static () => new SendButton());

    static readonly Template s_pray = Line("PrayHint", Phrase.Of("prompt.pray"), x: 0, width: 720, next: static (pig, hasChoice) =>
        // Pigs from underground have no type until they come up.
        Array.Find(Trades.All, trade => trade.Id == pig.unitTypeID) is not { } trade ? Phrase.Of("prompt.pray")
        : Phrase.Of("prompt.pray-next", ("pig", trade.Name)) + (hasChoice ? Phrase.Of("prompt.pray-choose") : Phrase.Empty));
    static readonly Template s_build = Line("BuildHint", Phrase.Of("prompt.build"), x: 0, width: 400);

    public static HintBar Call() => new KeyHintBar { key = KnownKeys.Call, panel = [s_call] };
    public static HintBar Send() => new KeyHintBar { key = KnownKeys.Send, panel = [s_send], forSquad = true };

    /// <summary>Hidden when a pig kneels at the temple. The sign above the door is shown instead.</summary>
    public static SwitchableHintBar Temple() => new() { panel = [s_pray], secondaryPanel = [null] };

    /// <summary>After the payment, reminds the player to send builders.</summary>
    public static SwitchableHintBar Paid() => new() { panel = [null], secondaryPanel = [s_build] };

    /// <param name="x">Relative to the middle of the screen. Two hints can be visible at the same time.</param>
    /// <param name="press">A button that does the same as the key when the player clicks on the hint.</param>
    /// <param name="next">Text while there is a pig that would follow the order.</param>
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
