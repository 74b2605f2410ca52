namespace Fenholt.Scenes;

/// <summary>Opens a window with an animation and selects its first control for keys and gamepad.</summary>
public sealed class WindowEntrance : Component
{
    const float Seconds = 0.2f, SmallerBy = 0.12f;

    /// <summary>Null: the first control that does more than close the window.</summary>
    public Selectable? first;
    public bool springs = true;

    readonly List<Selectable> _controls = [];

    protected override void OnEnabled()
    {
        if (springs) Transform.ScaleTo(1, Seconds).From(new Vector3(1 - SmallerBy)).Eased(Ease.OutBack).Unscaled();
        (first ?? Find())?.Select();
    }

    protected override void OnDisabled() => Transform.CompleteTweens();

    Selectable? Find()
    {
        _controls.Clear();
        Object.CollectBelow(_controls);
        return _controls.Find(static control => control is { IsUsable: true } and not Button { Leaves: true }) ?? _controls.FirstOrDefault();
    }
}
