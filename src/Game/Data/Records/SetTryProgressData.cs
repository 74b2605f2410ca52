using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : UpdatableData
{
    [DataObjectField] public int day_num; // from 0
    [DataObjectField] public int day_time; // seconds
    [DataObjectField] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), DataObjectField("dif_multiplier")] public float difficultyMultiplier;
    [DataObjectField] public bool woodcutter_spawned;
    [DataObjectField] public bool newcomer_came;
    [DataObjectField] public bool revived_by_add;
    public bool skip_day;
}
