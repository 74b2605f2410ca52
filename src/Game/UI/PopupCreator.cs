namespace Fenholt.UI;

/// <summary>Shows short texts that float up from where something happened.</summary>
public sealed class PopupCreator : Component
{
    public int StartOrder { get; private set; }

    public void ShowPopup(Vector3 point, string text, float size, int order, bool bold, Color color)
    {
    }
}
