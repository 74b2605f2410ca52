namespace Fenholt.Buildings;

/// <summary>How a building looks, from untouched to fallen.</summary>
public enum BuildingLook { Whole, Damaged, VeryDamaged, Ruined }

public static class BuildingArt
{
    static readonly string[] s_looks = ["whole", "damaged", "very-damaged", "ruined"];

    /// <summary>
    /// The parts that show at a look. Damage is painted over what stood before, and a part that
    /// no longer fits the picture is named by the one that takes its place.
    /// </summary>
    public static IEnumerable<ArtPart> Showing(this ArtFile building, BuildingLook look)
    {
        var shown = building.Parts.Where(part => part.Name != "plot" && Array.IndexOf(s_looks, part.Name) <= (int)look).ToArray();
        var hidden = shown.SelectMany(part => part.Hides).ToHashSet();
        return shown.Where(part => !hidden.Contains(part.Name));
    }
}
