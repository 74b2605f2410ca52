namespace Fenholt.UI;

/// <param name="Name">As in "English (en)".</param>
public sealed record Locale(Language Language, string Name);

/// <summary>The languages that the game's texts exist in.</summary>
public sealed class LocalizationSettings
{
    /// <param name="folder">Holds a file for each language.</param>
    public LocalizationSettings(string folder)
    {
        English = Read("en");
        // Saves remember a language by its place, so new ones go to the end.
        AvailableLocales = [new(English, "English (en)")];

        Language Read(string code) => new(code, Path.Combine(folder, $"{code}.json"), English);
    }

    public Language English { get; }
    public IReadOnlyList<Locale> AvailableLocales { get; }
}
