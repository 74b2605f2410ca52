namespace Fenholt.Buildings;

/// <summary>How damaged a building looks.</summary>
public enum BuildingLook { Whole, Damaged, VeryDamaged, Ruined }

public static class BuildingArt
{
    static readonly string[] s_looks = ["whole", "damaged", "very-damaged", "ruined"];

    /// <summary>
    /// The parts that are visible at a look. Damage is drawn over the earlier looks. A part that no longer fits is listed in "Hides" of the part that
    /// replaces it.
    /// </summary>
    public static IEnumerable<ArtPart> Showing(this ArtFile building, BuildingLook look)
    {
        var shown = building.Parts.Where(part => part.Name != "plot" && Array.IndexOf(s_looks, part.Name) <= (int)look).ToArray();
        var hidden = shown.SelectMany(part => part.Hides).ToHashSet();
        return shown.Where(part => !hidden.Contains(part.Name));
    }
}
