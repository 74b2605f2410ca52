/*
 * Turns an element's distance from the top of the content into a normalized scroll position, where
 * 1 is the top. Enabling the component moves the content back to Y 0.
 */
namespace Fenholt.UI;

/// <summary>Scrolls an element of a list into view.</summary>
public sealed class ScrollToElement : Component
{
    public required ScrollView _scrollRect;
    public required UIRect _content;
    public float offset = 0.05f;

    public void ScrollToTarget(UIRect targetElement)
    {
        var (view, hidden) = (_scrollRect.Object.Require<UIRect>(), _scrollRect.Hidden);
        // Content that fits needs no scrolling, and the division below needs a positive number.
        if (hidden <= 0) return;
        var below = HeightOf(_content) - HeightOf(targetElement);
        // With 100 below, 400 hidden, heights 40 and 200 and offset 0.05, this gives 1 - 0.25 +
        // 0.05 + 0.1 = 0.9.
        _scrollRect.NormalizedPosition = Math.Clamp(1 - below / hidden + offset + targetElement.Height / view.Height * 0.5f, 0, 1);

        float HeightOf(UIRect element) => view.Transform.PointToLocal(element.Transform.Position).Y;
    }

    protected override void OnEnabled() => _content.AnchoredPosition = _content.AnchoredPosition with { Y = 0 };
}
