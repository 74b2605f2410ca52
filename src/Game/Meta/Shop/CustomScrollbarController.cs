namespace Fenholt.Meta;

/// <summary>Lets a bar beside a scrolled list show and set where the list stands.</summary>
public sealed class CustomScrollbarController : Component
{
    public required ScrollView _scrollRect;
    public required Slider _scrollbar;

    bool isUserScrolling;

    protected override void OnFirstRun()
    {
        _scrollbar.onValueChanged.AddListener(On_scrollbarValueChanged);
        _scrollRect.onValueChanged.AddListener(On_scrollRectValueChanged);
    }

    protected override void OnFrame()
    {
        if (!isUserScrolling) _scrollbar.Value = _scrollRect.NormalizedPosition;
    }

    void On_scrollbarValueChanged(float value)
    {
        isUserScrolling = true;
        _scrollRect.NormalizedPosition = value;
    }

    void On_scrollRectValueChanged(float value) => isUserScrolling = false;
}
