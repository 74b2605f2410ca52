/*
 * Groups the days, order, reward and user progress of a set; its attribution is stored under the
 * key attempts.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetData : UpdatableData
{
    [CloudKey] public OrderedDictionary<string, DayDataProgress>? days;
    [CloudKey] public int order;
    [CloudKey] public GameCurrencyData? reward;
    [CloudKey] public SetProgress? user_set_progress;
    [JsonPropertyName("attempts"), CloudKey("attempts")] public SetAttribution? attribution;
}
