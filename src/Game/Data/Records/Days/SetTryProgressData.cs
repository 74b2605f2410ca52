using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : DayBeforeMemoryData
{
    [DataObjectField] public int day_num; // from 0
    [DataObjectField] public int day_time; // seconds played of a day that was left
    [DataObjectField] public int day_clock; // seconds after midnight, the hour at which it was left
    [DataObjectField] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), DataObjectField("dif_multiplier")] public float difficultyMultiplier;
    [DataObjectField] public bool woodcutter_spawned;
    [DataObjectField] public bool revived_by_add;
    [DataObjectField] public int blood_moon_night; // from 0, which is never red and stands for the usual night
    [DataObjectField] public int hunt_step; // 0: nobody has spoken of it
    [DataObjectField] public bool end_armed;
    [DataObjectField] public bool temple_rebuilt;
    [DataObjectField] public int temple_fires; // since the last monk
    [DataObjectField] public bool temple_pig; // kneels there, and nobody has lit its fire
    [DataObjectField] public bool crypt_open;
    [DataObjectField] public bool has_stake;
    [DataObjectField] public OrderedDictionary<string, int>? errands; // how far each of them is, by name
    [DataObjectField] public int acorns; // of this day, and of those before it that count for the errand
    [DataObjectField] public int fallen_pigs, fallen_today;
    [DataObjectField] public bool bonfire_lit;
    [DataObjectField] public OrderedDictionary<string, List<float>>? day_memory; // numbers that the things of this day keep, by name and place
    [DataObjectField] public int evening_steps; // still due from the day that was won last: 2 its talent and the perks, 1 the perks
    [DataObjectField] public WonDayData? won_day;
    public bool skip_day;

    internal OrderedDictionary<string, List<float>> Memory
    {
        get
        {
            day_memory ??= [];
            // The cloud gives every document the older fields, empty: only a left day without any memory has something to carry over.
            if (day_clock > 0 && day_memory.Count == 0) CarryOver(day_memory);
            return day_memory;
        }
    }

    /// <summary>A day that nobody has played yet.</summary>
    public void BeginDay(int day)
    {
        day_num = day;
        day_time = day_clock = fallen_today = evening_steps = 0;
        (day_memory, won_day) = (null, null);
        Forget();
        skip_day = woodcutter_spawned = barricade_revived = false;
    }
}
