/*
 * Keeps each locked card as JSON in the preferences, under one key per place. Only identifiers are
 * saved, not the config or rarity objects, so PerkTable looks those up again after reading.
 */
using System.Text.Json;

namespace Fenholt.Meta;

/// <summary>Saves the cards that the player has locked.</summary>
public sealed class PerkLockedStateContainer(Preferences preferences)
{
    const string SavedKey = "SAVE_PERCK_LOCKED_KEY";

    public void SetState(PerkCardInfo card) => preferences.SetString(KeyOf(card.index), JsonSerializer.Serialize(card));

    public void Unlocked(int id) => preferences.Delete(KeyOf(id));

    public IEnumerable<PerkCardInfo> GetAllLockedCards()
    {
        // Empty or unreadable entries are skipped. The place comes from the key, whatever index
        // the JSON contains.
        for (var id = 0; id < PerkTable.Places; id++)
            if (Read(preferences.GetString(KeyOf(id))) is { } card)
                yield return card with { index = id, locked = true };
    }

    static string KeyOf(int id) => $"{SavedKey}/{id}";

    static PerkCardInfo? Read(string json)
    {
        if (json.Length == 0) return null;
        try { return JsonSerializer.Deserialize<PerkCardInfo>(json); }
        catch (JsonException error)
        {
            Log.Warning($"A saved perk card cannot be read and is replaced by a new one: {error.Message}");
            return null;
        }
    }
}
