namespace Fenholt.Buildings;

/// <summary>
/// A building drawn as far as one layer of it goes, so that units can stand between its back and its front.
/// </summary>
public sealed class BuildingLayer : Component
{
    public required Rig rig;

    /// <summary>The parts that belong to this layer.</summary>
    public required Predicate<string> owns;

    /// <summary>What stood on the ground while nothing was built; it never shows again.</summary>
    public bool isPlot;

    public void Show(BuildingLook look)
    {
        if (World.Drawing.Art?.File(rig.Figure) is not { } art) return;
        foreach (var part in art.Parts) rig[part.Name].Visible = false;
        foreach (var part in art.Showing(look))
            if (owns(part.Name))
                rig[part.Name].Visible = true;
    }
}
