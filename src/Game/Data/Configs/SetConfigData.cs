namespace Fenholt.Data;

public class SetConfigData
{
    [CloudKey] public OrderedDictionary<string, DayOrderDataConfig>? days;
    [CloudKey] public int order;
}

public class DayOrderDataConfig
{
    [CloudKey] public int order; // from 0
}
