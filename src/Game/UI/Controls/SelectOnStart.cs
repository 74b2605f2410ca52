namespace Fenholt.UI;

/// <summary>What keys and gamepad work on as soon as it appears.</summary>
public sealed class SelectOnStart : Component
{
    protected override void OnEnabled() => SetSelectedObject(Object);

    public void SetSelectedObject(SceneObject target)
    {
        World.Interface.Selection.Now = null;
        target.Get<Selectable>()?.Select();
    }
}
