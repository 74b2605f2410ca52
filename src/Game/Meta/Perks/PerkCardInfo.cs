using System.Text.Json.Serialization;

namespace Fenholt.Meta;

/// <summary>A card on the table, as the device keeps it while it is locked.</summary>
public sealed record PerkCardInfo
{
    [JsonIgnore] public PerkDataConfig? config { get; init; }
    [JsonIgnore] public RarityConfigData? rarity { get; init; }
    [JsonIgnore] public Action? callback { get; init; }

    public int index { get; init; }
    public float positionX { get; init; }
    public bool locked { get; init; }
    public RarityType rarityType { get => rarity?.rarityType ?? field; init; }
    public string configID { get => config?.perkID ?? field; init; } = "";
}
