namespace Fenholt.Data;

/// <summary>The last won day, until the player has collected its prize.</summary>
public sealed class WonDayData : UpdatableData
{
    [DataObjectField] public int number; // counted from 1. 0: there is no prize to collect
    [DataObjectField] public bool is_repeated, is_explained;
    [DataObjectField] public bool is_dawn; // the night ended by time, not with the last enemy
    [DataObjectField] public int paid_times; // how many times the prize was paid out
    [DataObjectField] public int ruins, fallen_pigs;
}
