namespace Fenholt.Tests;

/// <summary>
/// A place in the balance data. Reading a missing value or one of the wrong type throws an error
/// that names the place.
/// </summary>
readonly record struct Entry(string Path, string Key, object? Value)
{
    public Entry this[string key] => TryGet(key, out var entry) ? entry : throw Below(key, null).Fault("is missing");

    public IEnumerable<Entry> Entries => Map.Select(Below);

    public string Text => Value as string ?? throw Fault("must be a text");

    public long Whole => Value as long? ?? throw Fault("must be a whole number");

    public double Number => Value as double? ?? Value as long? ?? throw Fault("must be a number");

    FieldMap Map => Value switch
    {
        FieldMap map => map,
        List<object?> list => new(list.Select((value, index) => KeyValuePair.Create($"{index}", value))),
        _ => throw Fault("must be a map or a list"),
    };

    public bool TryGet(string key, out Entry entry)
    {
        var found = Map.TryGetValue(key, out var value);
        entry = Below(key, value);
        return found;
    }

    /// <returns>The entries under the prefix and a number, which must count up without a gap.</returns>
    public List<Entry> Numbered(string prefix, int first)
    {
        var map = this;
        var entries = Enumerable.Range(first, Map.Count).Select(number => map[$"{prefix}{number}"]).ToList();
        return entries.Count > 0 ? entries : throw Fault("is empty");
    }

    public void MustBe(string text) => MustBeOneOf([text]);

    public void MustBeOneOf(IEnumerable<string> texts)
    {
        if (!texts.Contains(Text)) throw Fault($"is \"{Text}\" but must be one of: {string.Join(", ", texts)}");
    }

    public void MustBeAboveZero()
    {
        if (Number <= 0) throw Fault("must be above 0");
    }

    /// <summary>The entry has one key for each of the ids and no other.</summary>
    public void MustHoldJust(IReadOnlyCollection<string> ids)
    {
        foreach (var id in ids) _ = this[id];
        foreach (var entry in Entries)
            if (!ids.Contains(entry.Key)) throw entry.Fault("is unknown to the game");
    }

    public InvalidDataException Fault(string problem) => new($"{Path} {problem}");

    Entry Below(KeyValuePair<string, object?> pair) => Below(pair.Key, pair.Value);

    Entry Below(string key, object? value) => new($"{Path}/{key}", key, value);
}
