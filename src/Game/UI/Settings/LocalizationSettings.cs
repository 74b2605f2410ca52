namespace Fenholt.UI;

/// <param name="Name">As in "English (en)".</param>
public sealed record Locale(Language Language, string Name);

/// <summary>The languages that the game's texts exist in.</summary>
public sealed class LocalizationSettings
{
    /// <summary>Under which the device remembers the last one spoken, for what is said before anybody has signed in.</summary>
    public const string DeviceKey = "Language";

    // Saves remember a language by its place, so new ones go to the end.
    static readonly Spoken[] s_languages = [new("en", "English (en)"), new("pl", "Polski (pl)")];

    /// <param name="folder">Holds a file for each language.</param>
    public LocalizationSettings(string folder)
    {
        English = new("en", FileOf("en"));
        AvailableLocales =
        [
            .. from language in s_languages
               where File.Exists(FileOf(language.Code))
               select new Locale(language.Code == "en" ? English : new(language.Code, FileOf(language.Code), English), language.Name),
        ];

        string FileOf(string code) => Path.Combine(folder, $"{code}.json");
    }

    public Language English { get; }
    public IReadOnlyList<Locale> AvailableLocales { get; }

    /// <summary>English for a language that the game does not speak.</summary>
    public Language Find(string? code) => AvailableLocales.FirstOrDefault(locale => locale.Language.Code == code)?.Language ?? English;

    sealed record Spoken(string Code, string Name);
}
