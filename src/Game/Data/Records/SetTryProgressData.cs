using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : UpdatableData
{
    [DataObjectField] public int day_num; // from 0
    [DataObjectField] public int day_time; // seconds played of a day that was left
    [DataObjectField] public int day_clock; // seconds after midnight, the hour at which it was left
    [DataObjectField] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), DataObjectField("dif_multiplier")] public float difficultyMultiplier;
    [DataObjectField] public bool woodcutter_spawned;
    [DataObjectField] public bool newcomer_came;
    [DataObjectField] public bool revived_by_add;
    [DataObjectField] public bool bonfire_lit;
    public bool skip_day;

    /// <summary>A day that nobody has played yet.</summary>
    public void BeginDay(int day)
    {
        day_num = day;
        day_time = day_clock = 0;
        skip_day = woodcutter_spawned = newcomer_came = barricade_revived = false;
    }
}
