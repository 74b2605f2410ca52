using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A window like a scroll: it unrolls when the screen on which it lies is shown.</summary>
sealed class ScrollSheet
{
    public const float Rolled = 180;

    /// <summary>Above and below what is written on it.</summary>
    const float Rims = 70;

    /// <summary>Of the closed scroll, which is as high as <see cref="Rolled"/>.</summary>
    public required UIRect Place { get; init; }

    /// <summary>How much higher the open scroll is.</summary>
    public required float Length { get; init; }

    /// <summary>It unrolls downwards and not to both sides.</summary>
    public bool HangsDown { get; init; }

    /// <summary>It is gone for good once it is closed.</summary>
    public bool IsMadeAnew { get; init; }

    /// <summary>It has keys and gamepad to itself while it is open, and the key for leaving closes it.</summary>
    public bool TakesKeys { get; init; } = true;

    /// <summary>What they work on at first; none: the cross in the corner.</summary>
    public Selectable? First { get; init; }

    public ScrollModal LayOn(SceneObject screen, params SceneObject[] content)
    {
        var close = RoundButton(
            new UIRect { AnchorMin = Anchors.TopRight, AnchorMax = Anchors.TopRight, AnchoredPosition = new(-12, -34), Size = new(92, 92) },
            "close",
            leaves: TakesKeys);
        var modal = new ScrollModal
        {
            scroll = Place, closeButton = close.Require<Button>(), ClosedScroll = "interface/scroll/closed", OpenedScroll = "interface/scroll/open",
            height = Length, scrollDown = HangsDown, destroyScrollAfterClose = IsMadeAnew, sounds = Sounds.Paper,
        };
        var sheet = new SceneObject("Scroll")
        {
            Components = { Place, new Image { Picture = modal.ClosedScroll } },
            Children =
            {
                new SceneObject("Content") { Components = { new UIRect { Fills = true, Size = new(0, -Rims) }, new ClipArea() }, Children = { content } },
                close,
            },
        };
        if (TakesKeys) sheet.Add(new WindowEntrance { first = First ?? modal.closeButton, springs = false });
        screen.Children.Add(sheet);
        screen.Add(modal);
        return modal;
    }
}
