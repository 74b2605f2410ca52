namespace Fenholt.Scenes;

/// <summary>The pictures that texts name: stats, currencies and tools by their ids, everything else by its icon.</summary>
static class TextPictures
{
    static readonly Dictionary<string, string> s_byId = new(TalentDesigns.All.Select(static talent => KeyValuePair.Create(talent.skillID, talent.skillSprite)))
    {
        [DataStrings.Resources.coins] = "icons/coin",
        [DataStrings.Resources.gems] = "icons/gem",
        [nameof(InstrumentForUnit.PitchFork)] = "icons/pitchfork",
        [nameof(InstrumentForUnit.Shield)] = "icons/shield",
        [nameof(InstrumentForUnit.Bow)] = "icons/bow",
        [nameof(InstrumentForUnit.CrossBow)] = "icons/crossbow",
        [nameof(InstrumentForUnit.Flamethrower)] = "icons/flamethrower",
    };

    public static string Find(string name) => s_byId.GetValueOrDefault(name, $"icons/{name}");
}
