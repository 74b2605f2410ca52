using System.Text.Json.Serialization;

namespace Fenholt.Meta;

/// <summary>A perk in one of the places where perks are sold. The device saves it while it is locked.</summary>
public sealed record PerkCardInfo
{
    const float FirstCard = -380, NextCard = 380;

    [JsonIgnore] public PerkDataConfig? config { get; init; }
    [JsonIgnore] public RarityConfigData? rarity { get; init; }

    public int index { get; init; }
    public float positionX => FirstCard + index * NextCard;
    public bool locked { get; init; }
    public RarityType rarityType { get => rarity?.rarityType ?? field; init; }
    public string configID { get => config?.perkID ?? field; init; } = "";
}
