namespace Fenholt.Buildings;

/// <summary>What the information window shows of one kind of building.</summary>
public sealed class BuildingIconConfig
{
    public string building_id { get; set; } = "";
    public int _level = 1;

    public Template? backSprite { get; set; }

    public Phrase name = Phrase.Empty;

    /// <summary>What the building is good for.</summary>
    public Phrase description = Phrase.Empty;

    /// <summary>None: that layer is left out.</summary>
    public Template? frontSprite { get; set; }
    public float scaleCoef { get; } = 1;
}
