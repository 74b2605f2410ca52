/*
 * Stores a set with its days, reward, progress and summary. The summary's key is "attempts", and
 * SetDataAccessor has to use the same text for its position.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class SetData : UpdatableData
{
    public const int DayCount = 10;

    [DataObjectField] public OrderedDictionary<string, DayDataProgress>? days;
    [DataObjectField] public int order;
    [DataObjectField] public GameCurrencyData? reward;
    [DataObjectField] public SetProgress? user_set_progress;
    [JsonPropertyName("attempts"), DataObjectField("attempts")] public SetAttribution? attribution;
}
