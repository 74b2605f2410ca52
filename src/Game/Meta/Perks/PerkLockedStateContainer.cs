using System.Text.Json;

namespace Fenholt.Meta;

/// <summary>Knows the cards on the table. The locked ones outlive the roulette and the program.</summary>
public sealed class PerkLockedStateContainer(Preferences preferences)
{
    const string SavedKey = "SAVE_PERCK_LOCKED_KEY";

    public PerkCardInfo[] PerkInfo { get; } = [new() { index = 0 }, new() { index = 1 }, new() { index = 2 }];

    public bool GetState(int id) => PerkInfo[id].locked;

    public void SetState(int id, bool value)
    {
        PerkInfo[id] = PerkInfo[id] with { locked = value };
        if (value) preferences.SetString(KeyOf(id), ToJson(PerkInfo[id]));
        else preferences.Delete(KeyOf(id));
    }

    public void Unlocked(int id) => SetState(id, false);

    public PerkCardInfo SetPerkInfo(int index, PerkCardInfo info) => PerkInfo[index] = info;

    /// <summary>Reads back what the device has kept.</summary>
    public bool CheckIfLocked()
    {
        var isAny = false;
        for (var id = 0; id < PerkInfo.Length; id++)
        {
            if (ToDeserialized<PerkCardInfo>(preferences.GetString(KeyOf(id))) is not { } kept) continue;
            PerkInfo[id] = kept with { index = id };
            isAny = true;
        }
        return isAny;
    }

    public PerkCardInfo[] GetAllLockedCards() => Array.FindAll(PerkInfo, static info => info.locked);

    static string KeyOf(int id) => $"{SavedKey}/{id}";

    static string ToJson(object obj) => JsonSerializer.Serialize(obj);

    static T? ToDeserialized<T>(string json)
    {
        if (json.Length == 0) return default;
        try { return JsonSerializer.Deserialize<T>(json); }
        catch (JsonException error)
        {
            Log.Warning($"A locked card cannot be read and is dealt anew: {error.Message}");
            return default;
        }
    }
}
