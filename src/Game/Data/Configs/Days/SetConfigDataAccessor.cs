/*
 * Reads a set's order and days straight from its record.
 */
namespace Fenholt.Data;

public sealed class SetConfigDataAccessor(SetConfigData data) : DataAccessorSimple
{
    public SetConfigData data { get; } = data;
    public int order => data.order;
    /// <summary>
    /// A null dictionary is replaced in the record itself, so later reads return the same instance.
    /// </summary>
    public OrderedDictionary<string, DayOrderDataConfig> days => data.days ??= [];
}
