namespace Fenholt.Meta;

/// <summary>What one slot of the roulette has won.</summary>
public sealed record SpawnedTalent(int SlotID, AbilityData Talent, RarityConfigData Rarity);
