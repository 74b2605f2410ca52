using System.Collections;

namespace Fenholt.Engine;

/// <summary>
/// What each label of a category changes on a figure, as a list of parts: <c>"burst-head -head -eyes"</c>
/// shows the first part and hides the others, <c>"tool=figures/worker/tool"</c> shows another picture.
/// </summary>
public sealed class RigLooks : IEnumerable
{
    readonly Dictionary<(string Category, string Label), Change[]> _looks = [];

    public void Add(string category, string label, string parts) =>
        _looks[(category, label)] = [.. parts.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Change.Read)];

    IEnumerator IEnumerable.GetEnumerator() => _looks.GetEnumerator();

    internal IReadOnlyList<Change> Find(string category, string label)
    {
        if (_looks.TryGetValue((category, label), out var look)) return look;
        Log.Warning($"No look \"{label}\" in \"{category}\"");
        return [];
    }

    internal IEnumerable<ArtPart> PicturesIn(ArtLibrary art) =>
        _looks.Values.SelectMany(look => look).Select(change => change.PictureIn(art)).OfType<ArtPart>();

    internal sealed record Change(string Part, bool Shows, string Picture)
    {
        public static Change Read(string text)
        {
            if (text[0] == '-') return new Change(text[1..], Shows: false, "");
            var picture = text.IndexOf('=');
            return picture < 0 ? new Change(text, Shows: true, "") : new Change(text[..picture], Shows: true, text[(picture + 1)..]);
        }

        /// <summary>The other picture, under the name of the part that it replaces.</summary>
        public ArtPart? PictureIn(ArtLibrary art)
        {
            if (Picture.Length == 0) return null;
            var end = Picture.LastIndexOf('/');
            return art.File(Picture[..end])[Picture[(end + 1)..]] with { Name = Part };
        }
    }
}
