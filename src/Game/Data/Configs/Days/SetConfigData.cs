/*
 * Lists a set's days by key, each entry holding only the day's position.
 */
namespace Fenholt.Data;

public sealed class SetConfigData
{
    [DataObjectField] public OrderedDictionary<string, DayOrderDataConfig>? days;
    [DataObjectField] public int order;
}

public sealed class DayOrderDataConfig
{
    [DataObjectField] public int order; // from 0
}
