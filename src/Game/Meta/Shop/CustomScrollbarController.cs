namespace Fenholt.Meta;

/// <summary>Lets a bar beside a scrolled list show and set where the list stands.</summary>
public sealed class CustomScrollbarController : Component, IPointerScroll
{
    public required ScrollView _scrollRect;
    public required Slider _scrollbar;

    public void OnPointerScroll(PointerEvent pointer) => _scrollRect.OnPointerScroll(pointer);

    protected override void OnFirstRun() => _scrollbar.onValueChanged.AddListener(place => _scrollRect.NormalizedPosition = place);
    protected override void OnFrame() => _scrollbar.Value = _scrollRect.NormalizedPosition;
}
