using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : UpdatableData
{
    [DataObjectField] public int day_num; // from 0
    [DataObjectField] public int day_time; // seconds
    [DataObjectField] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), DataObjectField("dif_multiplier")] public float difficultyMultiplier;
    [DataObjectField] public bool woodcutter_spawned;
    [DataObjectField] public bool revived_by_add;
    [DataObjectField] public int blood_moon_night; // from 0, which is never red and stands for the usual night
    [DataObjectField] public int hunt_step; // 0: nobody has spoken of it
    [DataObjectField] public bool end_armed;
    public bool skip_day;
}
