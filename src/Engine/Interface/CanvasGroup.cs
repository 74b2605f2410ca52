namespace Fenholt.Engine;

/// <summary>Colours, fades and switches off everything below its object together.</summary>
public sealed class CanvasGroup : Component, IColored
{
    bool _interactable = true;

    /// <summary>Multiplies all below.</summary>
    public Color Color { get; set; } = Color.White;

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>Off: buttons and the like below do not react, but still keep the pointer from what is behind them.</summary>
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

    /// <summary>Off: the pointer passes through, as it does when the group is fully clear.</summary>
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
