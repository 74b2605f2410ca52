/*
 * Lists a set's days by key, each with only its position.
 */
namespace Fenholt.Data;

public sealed class SetConfigData
{
    [CloudKey] public OrderedDictionary<string, DayOrderDataConfig>? days;
    [CloudKey] public int order;
}

public sealed class DayOrderDataConfig
{
    [CloudKey] public int order; // from 0
}
