namespace Fenholt.Buildings;

/// <summary>What the information window shows of one kind of building.</summary>
public sealed class BuildingIconConfig
{
    public string _building_id = "";

    /// <summary>Pictures of the art library; none: that layer is left out.</summary>
    public string? _front;
    public string? _back;
    public float _scaleCoef = 1;

    public Phrase name = Phrase.Empty;

    /// <summary>What the building is good for.</summary>
    public Phrase description = Phrase.Empty;

    public string building_id => _building_id;
    public string? frontSprite => _front;
    public string? backSprite => _back;
    public float scaleCoef => _scaleCoef;
}
