/*
 * Draws a cheat's row with a check box on its right. The state is kept here and not in the drawn
 * objects, so a row that is destroyed and drawn again shows the last value.
 */
namespace Fenholt.Developer;

public sealed class CheatToggleView(
    float componentHeight, string title, float fontSize, bool initialToggleValue) : CheatViewBase(componentHeight, title, fontSize)
{
    bool _toggleValue = initialToggleValue;

    public event Action<bool>? Toggled;

    public override SceneObject OnComponentDraw(float containerWidth, Display display)
    {
        var size = display.CmToPixels(FontSize);
        // The negative size is relative to the box, so the mark is half as wide: 20 pixels in a
        // box of 40.
        var mark = new SceneObject("Mark")
        {
            Components = { new UIRect { Fills = true, Size = new(-size / 2f) }, new Image { Color = Color.White, TakesPointer = false } },
        };
        var box = new SceneObject("Box")
        {
            Components =
            {
                new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-Edge, 0), Size = new(size) },
                new Image { Color = new(0, 0, 0, 0.6f), TakesPointer = false },
            },
            Children = { mark },
        };
        var toggle = new Toggle { Mark = mark };
        toggle.Show(_toggleValue);
        // Added after the stored value is shown, so that drawing a row cannot count as a change by
        // the player.
        toggle.onValueChanged.Add(Change);
        return Row(containerWidth, display, toggle, Caption(display, room: size + Edge), box);
    }

    void Change(bool isOn)
    {
        Toggled?.Invoke(isOn);
        _toggleValue = isOn;
    }
}
