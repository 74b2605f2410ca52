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
    [DataObjectField] public bool revived_by_add;
    [DataObjectField] public int blood_moon_night; // from 0, which is never red and stands for the usual night
    [DataObjectField] public int hunt_step; // 0: nobody has spoken of it
    [DataObjectField] public bool end_armed;
    [DataObjectField] public bool temple_rebuilt;
    [DataObjectField] public int temple_fires; // since the last monk
    [DataObjectField] public bool temple_pig; // kneels there, and nobody has lit its fire
    [DataObjectField] public int fallen_pigs, fallen_today;
    [DataObjectField] public bool bonfire_lit;
    [DataObjectField] public List<string>? taken_today; // treasures, by name and place
    [DataObjectField] public int gathered_acorns, gathered_mushrooms; // on this day
    [DataObjectField] public List<float>? fallen_acorns, fallen_coins, coins_below; // where those lie that nobody has picked up
    public bool skip_day;

    /// <summary>Whoever leaves a day and comes back finds nothing twice.</summary>
    public bool IsTaken(string treasure) => TimesTaken(treasure) > 0;

    public int TimesTaken(string treasure) => taken_today?.Count(taken => taken == treasure) ?? 0;

    public void Take(string treasure) => (taken_today ??= []).Add(treasure);

    /// <summary>A day that nobody has played yet.</summary>
    public void BeginDay(int day)
    {
        day_num = day;
        day_time = day_clock = gathered_acorns = gathered_mushrooms = fallen_today = 0;
        taken_today = null;
        fallen_acorns = fallen_coins = coins_below = null;
        skip_day = woodcutter_spawned = barricade_revived = false;
    }
}
