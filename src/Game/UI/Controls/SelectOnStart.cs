namespace Fenholt.UI;

/// <summary>Selects its control for keys and gamepad when it appears.</summary>
public sealed class SelectOnStart : Component
{
    /// <summary>Real seconds in which key presses are ignored, because they were meant for what was shown before.</summary>
    public double rest;

    protected override void OnEnabled()
    {
        SetSelectedObject(Object);
        if (rest > 0) World.Interface.Selection.Rest(rest);
    }

    public void SetSelectedObject(SceneObject target)
    {
        World.Interface.Selection.Now = null;
        target.Get<Selectable>()?.Select();
    }
}
