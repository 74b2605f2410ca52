namespace Fenholt.UI;

/// <summary>What keys and gamepad work on as soon as it appears.</summary>
public sealed class SelectOnStart : Component
{
    /// <summary>Real seconds in which a press was meant for what was there before.</summary>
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
