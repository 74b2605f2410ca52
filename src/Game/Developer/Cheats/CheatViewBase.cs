/*
 * Holds the measurements of a cheat's row and builds its common parts. A subclass draws itself by
 * passing its control and its children to Row, usually with a Caption among them. Heights and font
 * sizes are in centimetres and become pixels at each drawing.
 */
namespace Fenholt.Developer;

public abstract class CheatViewBase(float componentHeight, string title, float fontSize) : ICheatView
{
    /// <summary>
    /// In pixels, unlike the other sizes. A caption with a room of 48 is 64 narrower and moves 24
    /// to the left, which leaves 8 free on the left and 56 on the right.
    /// </summary>
    protected const float Edge = 8;

    static readonly Color s_usual = new(1, 1, 1, 0.14f), s_lit = new(1, 0.8f, 0.3f, 0.5f);

    public float ComponentHeight { get; } = componentHeight;
    public string Title { get; } = title;
    public float FontSize { get; } = fontSize;

    public abstract SceneObject OnComponentDraw(float containerWidth, Display display);

    protected SceneObject Row(float width, Display display, Selectable control, params SceneObject[] children)
    {
        var plate = new Image { Color = s_usual };
        control.onHighlight.Add(isLit => plate.Color = isLit ? s_lit : s_usual);
        return new(Title)
        {
            Components = { new UIRect { Size = new(width - Edge, display.CmToPixels(ComponentHeight)) }, plate, control },
            Children = { children },
        };
    }

    /// <param name="room">The free space on its right.</param>
    protected SceneObject Caption(Display display, float room = 0) => new("Title")
    {
        Components =
        {
            new UIRect { Fills = true, AnchoredPosition = new(-room / 2, 0), Size = new(-room - 2 * Edge, 0) },
            new Label { Text = Title, FontSize = display.CmToPixels(FontSize), Color = Color.White, Wraps = true },
        },
    };
}
