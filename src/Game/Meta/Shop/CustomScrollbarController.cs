/*
 * Moving the bar scrolls the list, and each frame copies the list's place back, so the bar also
 * follows scrolling by wheel. Both use the normalized position.
 */
namespace Fenholt.Meta;

/// <summary>Connects a scroll bar with a scrolled list.</summary>
public sealed class CustomScrollbarController : Component, IPointerScroll
{
    public required ScrollView _scrollRect;
    public required Slider _scrollbar;

    public void OnPointerScroll(PointerEvent pointer) => _scrollRect.OnPointerScroll(pointer);

    protected override void OnFirstRun() => _scrollbar.onValueChanged.AddListener(place => _scrollRect.NormalizedPosition = place);
    protected override void OnFrame() => _scrollbar.Value = _scrollRect.NormalizedPosition;
}
