namespace Fenholt.Meta;

/// <summary>Opens and closes the list of sets.</summary>
public sealed class SetsListView : Component, IPointerClick
{
    public required ScrollModal scroll;

    public void OnPointerClick(PointerEvent eventData)
    {
        if (scroll.Object.ActiveInHierarchy) scroll.CloseScroll(false);
        else scroll.Object.SetActive(true);
    }
}
