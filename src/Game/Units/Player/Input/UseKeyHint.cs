namespace Fenholt.Units;

/// <summary>The picture of the use key above an object. Only the nearest one is shown, and a click on it counts as a press.</summary>
public sealed class UseKeyHint : Component, IPointerEnter, IPointerExit, IPointerClick
{
    public required Canvas canvas;
    public required Image cap;
    public Color underPointer = Color.White;

    /// <summary>For an action that the key triggers only if no other object needs it.</summary>
    public bool isSpare;

    protected override void OnEnabled()
    {
        UseKey.Add(this);
        // Mirrored back below a wall that faces left, so that the letter stays readable.
        if (Transform.Scale.X < 0) Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    protected override void OnDisabled()
    {
        UseKey.Remove(this);
        cap.Color = Color.White;
    }

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => cap.Color = underPointer;
    void IPointerExit.OnPointerExit(PointerEvent pointer) => cap.Color = Color.White;
    void IPointerClick.OnPointerClick(PointerEvent pointer) => UseKey.Click();
}
