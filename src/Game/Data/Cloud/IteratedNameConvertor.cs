/*
 * Joins a fixed prefix and a number into a name, and removes the prefix again to get the number
 * back.
 */
using System.Globalization;

namespace Fenholt.Data;

/// <summary>Converts between names such as "wave-3" and their numbers.</summary>
public sealed class IteratedNameConvertor(string prefix = "")
{
    public string ConvertIdToName(int id) => string.Create(CultureInfo.InvariantCulture, $"{prefix}{id}");

    /// <summary>
    /// The empty prefix is handled apart because Replace throws on an empty search text. The sign
    /// is allowed so that negative ids also survive the way back.
    /// </summary>
    public bool TryConvertNameToId(string name, out int id) =>
        int.TryParse(prefix.Length == 0 ? name : name.Replace(prefix, ""), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out id);

    public int ConvertNameToId(string name) =>
        TryConvertNameToId(name, out var id) ? id : throw new ArgumentException($"Can't convert name: \"{name}\" to id!");
}
