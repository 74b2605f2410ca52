namespace Fenholt.Buildings;

/// <summary>What the information window shows of one kind of building.</summary>
public sealed class BuildingIconConfig
{
    public string _building_id = "";
    public int _level = 1;

    /// <summary>None: that layer is left out.</summary>
    public Template? _front;
    public Template? _back;
    public float _scaleCoef = 1;

    public Phrase name = Phrase.Empty;

    /// <summary>What the building is good for.</summary>
    public Phrase description = Phrase.Empty;

    public string building_id => _building_id;
    public Template? frontSprite => _front;
    public Template? backSprite => _back;
    public float scaleCoef => _scaleCoef;
}
