namespace Fenholt.Buildings;

/// <summary>The entry of one kind of building in the information window.</summary>
public sealed class BuildingIconConfig
{
    public string building_id { get; set; } = "";
    public int _level = 1;

    public Template? backSprite { get; set; }

    public Phrase name = Phrase.Empty;

    /// <summary>What the building is used for.</summary>
    public Phrase description = Phrase.Empty;

    /// <summary>Null: this layer is left out.</summary>
    public Template? frontSprite { get; set; }
    public float scaleCoef { get; } = 1;
}
