using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetTryProgressData : DayBeforeMemoryData
{
    [DataObjectField] public int day_num; // counted from 0
    [DataObjectField] public int day_time; // play time in seconds, for a day that was left
    [DataObjectField] public int day_clock; // the hour at which the day was left, in seconds after midnight
    [DataObjectField] public bool barricade_revived;
    [JsonPropertyName("dif_multiplier"), DataObjectField("dif_multiplier")] public float difficultyMultiplier;
    [DataObjectField] public bool woodcutter_spawned;
    [DataObjectField] public bool revived_by_add;
    [DataObjectField] public int blood_moon_night; // the night of an early red moon, counted from 0. 0: none
    [DataObjectField] public int hunt_step; // 0: the elder has not mentioned the hunt yet
    [DataObjectField] public bool end_armed;
    [DataObjectField] public bool temple_rebuilt;
    [DataObjectField] public int temple_fires; // fires lit since the last monk
    [DataObjectField] public bool temple_pig; // a pig kneels in the temple, but the fire is not lit yet
    [DataObjectField] public bool crypt_open;
    [DataObjectField] public bool has_stake;
    [DataObjectField] public OrderedDictionary<string, int>? errands; // progress by the name of the errand
    [DataObjectField] public int acorns; // collected today, plus those of earlier days that count for the errand
    [DataObjectField] public int fallen_pigs, fallen_today;
    [DataObjectField] public bool bonfire_lit;
    [DataObjectField] public OrderedDictionary<string, List<float>>? day_memory; // the state of objects in a day that was left, by name and place
    [DataObjectField] public int evening_steps; // rewards left to choose after a won day. 2: talent and perks, 1: perks
    [DataObjectField] public WonDayData? won_day;
    public bool skip_day;

    internal OrderedDictionary<string, List<float>> Memory
    {
        get
        {
            day_memory ??= [];
            // The cloud adds the older fields to every document, but empty. So only convert them if the new memory is empty.
            if (day_clock > 0 && day_memory.Count == 0) CarryOver(day_memory);
            return day_memory;
        }
    }

    /// <summary>Resets everything that belongs to a single day.</summary>
    public void BeginDay(int day)
    {
        day_num = day;
        day_time = day_clock = fallen_today = evening_steps = 0;
        (day_memory, won_day) = (null, null);
        Forget();
        skip_day = woodcutter_spawned = barricade_revived = false;
    }
}
