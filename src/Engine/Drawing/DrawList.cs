namespace Fenholt.Engine;

/// <summary>
/// Renderers in drawing order. The order of the previous frame is kept and corrected, because it hardly changes between
/// frames.
/// </summary>
sealed class DrawList
{
    const int ManyNewcomers = 64;

    Entry[] _entries = new Entry[16];
    int _count;
    int _newcomers;

    public void Add(Renderer renderer)
    {
        if (_count == _entries.Length) MakeRoom();
        _entries[_count++] = new Entry(0, 0, renderer, renderer.Stamp);
        _newcomers++;
    }

    /// <summary>Valid until a renderer joins or leaves.</summary>
    public ReadOnlySpan<Entry> Sort()
    {
        if (_newcomers > ManyNewcomers) SortAll();
        _newcomers = 0;
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            var entry = _entries[i];
            if (entry.IsStale) continue;
            entry = entry.Refreshed();
            var place = kept++;
            for (; place > 0 && entry.IsBefore(_entries[place - 1]); place--) _entries[place] = _entries[place - 1];
            _entries[place] = entry;
        }
        Array.Clear(_entries, kept, _count - kept);
        _count = kept;
        return _entries.AsSpan(0, kept);
    }

    /// <summary>Removes stale entries. Without drawing, <see cref="Sort"/> is never called and they would pile up.</summary>
    void MakeRoom()
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
            if (!_entries[i].IsStale)
                _entries[kept++] = _entries[i];
        Array.Clear(_entries, kept, _count - kept);
        _count = kept;
        if (_count > _entries.Length / 2) Array.Resize(ref _entries, _entries.Length * 2);
    }

    void SortAll()
    {
        for (var i = 0; i < _count; i++)
            if (!_entries[i].IsStale)
                _entries[i] = _entries[i].Refreshed();
        _entries.AsSpan(0, _count).Sort(static (a, b) => a.IsBefore(b) ? -1 : b.IsBefore(a) ? 1 : 0);
    }

    public readonly record struct Entry(ulong Major, ulong Minor, Renderer Renderer, int Stamp)
    {
        public bool IsStale => Stamp != Renderer.Stamp;
        public Entry Refreshed() => new(Renderer.Major, Renderer.Minor, Renderer, Stamp);
        public bool IsBefore(in Entry other) => Major < other.Major || Major == other.Major && Minor < other.Minor;
    }
}
