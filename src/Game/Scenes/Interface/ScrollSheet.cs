using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A window that looks like a scroll. It unrolls when its screen is shown.</summary>
sealed class ScrollSheet
{
    public const float Rolled = 180;

    /// <summary>Height of the scroll's ends, which hold no content.</summary>
    const float Rims = 70;

    /// <summary>The place of the closed scroll. Its height is <see cref="Rolled"/>.</summary>
    public required UIRect Place { get; init; }

    /// <summary>Additional height of the open scroll.</summary>
    public required float Length { get; init; }

    /// <summary>Opens downwards only, instead of up and down.</summary>
    public bool HangsDown { get; init; }

    /// <summary>The window is destroyed when it closes.</summary>
    public bool IsMadeAnew { get; init; }

    /// <summary>While it is open, keys and gamepad only work in this window. The key for leaving closes it.</summary>
    public bool TakesKeys { get; init; } = true;

    /// <summary>The control that is selected first. Null: the close button.</summary>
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
