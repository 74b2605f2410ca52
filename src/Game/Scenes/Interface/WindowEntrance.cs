namespace Fenholt.Scenes;

/// <summary>A window springs up and offers its first control to keys and gamepad.</summary>
public sealed class WindowEntrance : Component
{
    const float Seconds = 0.2f, SmallerBy = 0.12f;

    /// <summary>None: the first one that does not just close the window.</summary>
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
