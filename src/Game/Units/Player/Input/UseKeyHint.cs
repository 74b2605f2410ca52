namespace Fenholt.Units;

/// <summary>The picture of the use key over something that waits for it. Only the nearest one shows, and a click on it is a press of the key.</summary>
public sealed class UseKeyHint : Component, IPointerEnter, IPointerExit, IPointerClick
{
    public required Canvas canvas;
    public required Image cap;
    public Color underPointer = Color.White;

    /// <summary>For what the key does only where nothing else waits for it.</summary>
    public bool isSpare;

    protected override void OnEnabled()
    {
        UseKey.Add(this);
        // Below a wall that faces left, the letter still reads from left to right.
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
