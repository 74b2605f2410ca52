namespace Fenholt.Engine;

/// <summary>Colours, fades or disables everything below its object.</summary>
public sealed class CanvasGroup : Component, IColored
{
    bool _interactable = true;

    /// <summary>Multiplies everything below.</summary>
    public Color Color { get; set; } = Color.White;

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>If false, the controls below do not react, but they still block the pointer.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            if (Object?.Scene is null) return;
            foreach (var selectable in Object.GetAllBelow<Selectable>()) selectable.ShowState();
        }
    }

    /// <summary>If false, the pointer passes through. It always does when the group is fully transparent.</summary>
    public bool TakesPointer { get => field && Color.A > 0; set; } = true;

    internal static Color TintAbove(Transform transform)
    {
        var tint = Color.White;
        for (var at = transform.Parent; at is not null; at = at.Parent)
            if (at.Object.Get<CanvasGroup>() is { IsActiveAndEnabled: true } group)
                tint *= group.Color;
        return tint;
    }

    internal static bool LetsPointerReach(Transform transform)
    {
        for (var at = transform.Parent; at is not null; at = at.Parent)
            if (at.Object.Get<CanvasGroup>() is { IsActiveAndEnabled: true, TakesPointer: false })
                return false;
        return true;
    }

    internal static bool AllowsUse(Transform transform)
    {
        for (var at = transform; at is not null; at = at.Parent)
            if (at.Object.Get<CanvasGroup>() is { IsActiveAndEnabled: true, Interactable: false })
                return false;
        return true;
    }
}
