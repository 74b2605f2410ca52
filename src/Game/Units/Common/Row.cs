using System.Collections;

namespace Fenholt.Units;

/// <summary>A row of pigs, the nearest first. Places are empty only while a saved row is restored.</summary>
/// <param name="side">The sign of the places in records: 1, 2, 3 in front, and -1, -2, -3 behind.</param>
public sealed class Row(int side) : IReadOnlyList<UnitObject?>
{
    readonly List<UnitObject?> _pigs = [];

    public int places = int.MaxValue;

    public int Count => _pigs.Count;
    public bool IsFull => Count >= places;
    public UnitObject? this[int index] => _pigs[index];

    public List<UnitObject?>.Enumerator GetEnumerator() => _pigs.GetEnumerator();
    IEnumerator<UnitObject?> IEnumerable<UnitObject?>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public bool Contains(UnitObject pig) => _pigs.Contains(pig);
    public void Add(UnitObject? pig, bool nearest) => _pigs.Insert(nearest ? 0 : Count, pig);
    public bool Remove(UnitObject? pig) => _pigs.Remove(pig);
    public void Clear() => _pigs.Clear();
    public void CloseGaps() => _pigs.RemoveAll(static pig => !pig.Alive());

    /// <summary>Adds a pig at the place in its record, or at the end if that place is taken.</summary>
    public void PutBack(UnitObject pig, int number)
    {
        var index = Math.Abs(number) - 1;
        while (Count <= index) _pigs.Add(null);
        if (_pigs[index] is null) _pigs[index] = pig;
        else _pigs.Add(pig);
    }

    /// <param name="away">Members without a place in the row. They are saved at its end.</param>
    public void Save(string group, string target, IEnumerable<UnitObject>? away = null)
    {
        foreach (var (i, pig) in _pigs.Concat(away ?? []).Index())
            if (pig?.stateData?.group_attachment is { } place)
                (place.attachment_type, place.position, place.attach_target_id) = (group, side * (i + 1), target);
    }
}
