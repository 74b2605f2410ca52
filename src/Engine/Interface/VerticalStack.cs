using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Arranges the active elements below it in a column, from its upper side down.</summary>
public sealed class VerticalStack : Component
{
    public float Spacing { get; init; }
    public float Padding { get; init; }

    /// <summary>Makes its element as high as its content.</summary>
    public bool FitsHeight { get; init; } = true;

    /// <summary>For code that cannot wait for the end of the frame.</summary>
    public void Arrange()
    {
        var height = Padding;
        foreach (var child in Transform.Children)
        {
            if (!child.Object.Active || child.Object.Get<UIRect>() is not { } element) continue;
            if (height > Padding) height += Spacing;
            element.AnchorMin = element.AnchorMin with { Y = 1 };
            element.AnchorMax = element.AnchorMax with { Y = 1 };
            var place = element.AnchoredPosition with { Y = -height - element.Height * (1 - element.Pivot.Y) };
            if (element.AnchoredPosition != place) element.AnchoredPosition = place;
            height += element.Height;
        }
        if (FitsHeight && Object.Get<UIRect>() is { } own) own.Size = own.Size with { Y = height + Padding };
    }

    protected override void OnEnabled() => Arrange();
    protected override void OnLateFrame() => Arrange();
}
