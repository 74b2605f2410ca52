namespace Fenholt.Meta;

/// <summary>The result of one slot of the talent wheel.</summary>
public sealed record SpawnedTalent(int SlotID, AbilityData Talent, RarityConfigData Rarity);
