/*
 * Draws a cheat's row as a button. Handlers belong to this view, so they survive when the row is
 * redrawn.
 */
namespace Fenholt.Developer;

public sealed class CheatButtonView(float componentHeight, string title, float fontSize) : CheatViewBase(componentHeight, title, fontSize)
{
    public event Action? OnClick;

    public override SceneObject OnComponentDraw(float containerWidth, Display display) =>
        Row(containerWidth, display, new Button { onClick = { () => OnClick?.Invoke() } }, Caption(display));
}
