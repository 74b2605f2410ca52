/*
 * Counts a map's tools in the dictionary it is given, so changes land directly in the map's
 * record. Callers pass the enum, whose number picks both the key from s_names and the listener
 * slot from _onChange. Adding and removing report the new count to the listeners of that tool.
 */
namespace Fenholt.Data;

/// <summary>The tools for recruits that a map has in stock.</summary>
public sealed class InstrumentsForUnitsAccessor(OrderedDictionary<string, int> instrument_for_units) : DataAccessorSimple
{
    const int maxInstrumentAmount = 5;

    /// <summary>
    /// Indexed by enum value, which works only while the members are numbered from 0 without gaps.
    /// </summary>
    static readonly string[] s_names = Enum.GetNames<InstrumentForUnit>();

    readonly Action<int>?[] _onChange = new Action<int>?[s_names.Length];

    public int getMaxAmountOf(InstrumentForUnit instrumentType) => maxInstrumentAmount;

    /// <returns>False if the stock is full after the call. The tool that fills it is still added.</returns>
    public bool AddInstrument(InstrumentForUnit instrumentType)
    {
        // A missing key counts as 0 and is created below, unlike in the methods that log an error
        // for it.
        var count = instrument_for_units.GetValueOrDefault(s_names[(int)instrumentType]);
        if (count >= maxInstrumentAmount) return false;
        instrument_for_units[s_names[(int)instrumentType]] = ++count;
        _onChange[(int)instrumentType]?.Invoke(count);
        // With a limit of 5, going from 3 to 4 returns true and from 4 to 5 returns false.
        return count < maxInstrumentAmount;
    }

    public bool RemoveInstrumentAmount(InstrumentForUnit instrumentType, int amount)
    {
        if (!instrument_for_units.TryGetValue(s_names[(int)instrumentType], out var count))
        {
            Log.Error($"Trying to decrease amount of instruments \"{instrumentType}\". But this type does not exist in instruments storage");
            return false;
        }
        // All or nothing: asking for 3 with 2 in stock removes none.
        if (count < amount) return false;
        instrument_for_units[s_names[(int)instrumentType]] = count - amount;
        _onChange[(int)instrumentType]?.Invoke(count - amount);
        return true;
    }

    public int GetResourceAmount(InstrumentForUnit instrumentType)
    {
        if (instrument_for_units.TryGetValue(s_names[(int)instrumentType], out var count)) return count;
        Log.Error($"Trying to get instruments \"{instrumentType}\" amount. But this type does not exist in instruments storage");
        return 0;
    }

    /// <summary>
    /// The listener is not called with the current count, only on later changes.
    /// </summary>
    public void AddOnChangeListener(Action<int> listener, InstrumentForUnit type) => _onChange[(int)type] += listener;
    public void RemoveOnChangeListener(Action<int> listener, InstrumentForUnit type) => _onChange[(int)type] -= listener;
}
