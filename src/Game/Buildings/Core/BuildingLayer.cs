namespace Fenholt.Buildings;

/// <summary>Draws one layer of a building, so that units can stand between its back and its front. Glowing parts are left to the lamps.</summary>
public sealed class BuildingLayer : Component
{
    public required Rig rig;

    /// <summary>Whether a part belongs to this layer.</summary>
    public Predicate<string> owns = static _ => true;

    public void Show(BuildingLook look)
    {
        if (World.Drawing.Art?.File(rig.Figure) is not { } art) return;
        foreach (var part in art.Parts)
        {
            if (part.Glows) rig[part.Name].Visible ??= false;
            else rig[part.Name].Visible = false;
        }
        foreach (var part in art.Showing(look))
            if (!part.Glows && owns(part.Name))
                rig[part.Name].Visible = true;
    }
}
