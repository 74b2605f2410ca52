namespace Fenholt.Data;

/// <summary>The day that was won last, until its prize is collected.</summary>
public sealed class WonDayData : UpdatableData
{
    [DataObjectField] public int number; // from 1; 0: there is nothing to collect
    [DataObjectField] public bool is_repeated, is_explained;
    [DataObjectField] public bool is_dawn; // it was the morning that ended the night, not the last enemy
    [DataObjectField] public int paid_times; // how often he has had its coins
    [DataObjectField] public int ruins, fallen_pigs;
}
