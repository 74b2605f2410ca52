/*
 * Chooses a typeface for each letter. Main is settled in the constructor, from the given folder or
 * else from the closest serif on the system. For answers with Main where it can, and otherwise
 * searches the system once per letter and remembers the result. Both searches share one list of
 * font files, which is built only when first needed.
 */
using System.Text;
using SkiaSharp;

namespace Fenholt.Engine;

/// <summary>The game's font, and system fonts for letters that it lacks.</summary>
sealed class Typefaces
{
    static readonly string[] s_serifs = ["AveriaSerif", "DejaVuSerif", "LiberationSerif", "NotoSerif", "FreeSerif", "Georgia", "Times"];

    /// <summary>
    /// Stays empty except on Linux, where building it walks whole folder trees.
    /// </summary>
    readonly Lazy<string[]> _systemFiles = new(FindSystemFiles);
    readonly Dictionary<Rune, SKTypeface> _others = [];

    /// <param name="folder">Contains the game's own font, if it is installed.</param>
    public Typefaces(string? folder) => Main = OwnIn(folder) ?? NearestSerif();

    public SKTypeface Main { get; }

    public SKTypeface For(Rune letter)
    {
        // Letters that AccentedLetters knows stay with Main even if it has no glyph for them.
        if (Has(Main, letter) || AccentedLetters.Has(letter)) return Main;
        if (_others.TryGetValue(letter, out var known)) return known;
        // Main is remembered as well when no font has the letter, so the search through all files
        // is not repeated.
        return _others[letter] = FindWith(letter) ?? Main;
    }

    static SKTypeface? OwnIn(string? folder) =>
        Directory.Exists(folder) && Directory.EnumerateFiles(folder, "*.ttf").FirstOrDefault() is { } file
            ? SKTypeface.FromFile(file)
            : null;

    SKTypeface NearestSerif()
    {
        // The order of names is the order of preference. For each one, a bold file from the list
        // goes before a match by the font manager.
        foreach (var name in s_serifs)
        {
            if (_systemFiles.Value.FirstOrDefault(file => IsBoldOf(file, name)) is { } file && SKTypeface.FromFile(file) is { } found)
                return found;
            if (SKFontManager.Default.MatchFamily(name, SKFontStyle.Bold) is { } matched) return matched;
        }
        return _systemFiles.Value.Select(SKTypeface.FromFile).FirstOrDefault(face => face is not null) ?? SKTypeface.Default;
    }

    SKTypeface? FindWith(Rune letter)
    {
        if (SKFontManager.Default.MatchCharacter(letter.Value) is { } matched) return matched;
        foreach (var file in _systemFiles.Value)
        {
            if (SKTypeface.FromFile(file) is not { } face) continue;
            if (Has(face, letter)) return face;
            // Only faces without the letter are disposed. The one that is returned lives on in
            // _others.
            face.Dispose();
        }
        return null;
    }

    static bool Has(SKTypeface face, Rune letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter.Value);
    }

    static bool IsBoldOf(string file, string name)
    {
        var own = Path.GetFileNameWithoutExtension(file);
        // "DejaVuSerif-Bold" passes and "DejaVuSerif-BoldItalic" does not.
        return own.StartsWith(name, StringComparison.OrdinalIgnoreCase) && own.EndsWith("-Bold", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>The drawing library finds no system fonts on Linux, so this looks for them. Bold ones come first.</summary>
    static string[] FindSystemFiles()
    {
        if (!OperatingSystem.IsLinux()) return [];
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        // Sorting by path as well makes the choice independent of the order in which the file
        // system lists files.
        return new[] { "/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".fonts"), Path.Combine(home, ".local/share/fonts") }
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.*", options))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf")
            .OrderByDescending(file => file.EndsWith("-Bold.ttf", StringComparison.OrdinalIgnoreCase))
            .ThenBy(file => file, StringComparer.Ordinal)
            .ToArray();
    }
}
