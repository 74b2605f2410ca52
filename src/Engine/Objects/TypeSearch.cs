namespace Fenholt.Engine;

/// <summary>
/// Finds components of one type by their kind. A level has thousands of objects and is searched in nearly every frame. A type
/// check for each component would take several times as long.
/// </summary>
sealed class TypeSearch
{
    readonly Type _type;
    readonly Lock _learning = new();

    /// <summary>Indexed by <see cref="ComponentKind.Number"/>.</summary>
    volatile bool[] _fits = [];

    TypeSearch(Type type) => _type = type;

    /// <summary>The marks of all kinds that match.</summary>
    public ulong Marks { get; private set; }

    public static TypeSearch For<T>()
    {
        var search = Of<T>.Search;
        if (search._fits.Length < ComponentKind.All.Length) search.Learn();
        return search;
    }

    public bool Fits(Component component) => _fits[component.Kind.Number];

    /// <summary>Scenes are built on several threads, so new kinds can appear at any time.</summary>
    void Learn()
    {
        lock (_learning)
        {
            var (kinds, known) = (ComponentKind.All, _fits.Length);
            if (known >= kinds.Length) return;
            var fits = new bool[kinds.Length];
            _fits.CopyTo(fits, 0);
            for (var i = known; i < fits.Length; i++)
                if (fits[i] = _type.IsAssignableFrom(kinds[i].Type))
                    Marks |= kinds[i].Mark;
            _fits = fits;
        }
    }

    static class Of<T>
    {
        public static readonly TypeSearch Search = new(typeof(T));
    }
}
