using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : UpdatableData
{
    [CloudKey] public int day_num; // from 0
    [CloudKey] public int day_time; // seconds
    [CloudKey] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), CloudKey("dif_multiplier")] public float difficultyMultiplier;
    [CloudKey] public bool woodcutter_spawned;
    [CloudKey] public bool revived_by_add;
    public bool skip_day;
}
