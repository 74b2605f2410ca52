namespace Fenholt.UI;

/// <param name="Name">For example "English (en)".</param>
public sealed record Locale(Language Language, string Name);

/// <summary>The languages for which the game has texts.</summary>
public sealed class LocalizationSettings
{
    /// <summary>The preference with the last language, for texts that appear before the user has signed in.</summary>
    public const string DeviceKey = "Language";

    // Saves store the index of a language, so new ones are added at the end.
    static readonly Spoken[] s_languages = [new("en", "English (en)"), new("pl", "Polski (pl)")];

    /// <param name="folder">Contains a file for each language.</param>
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

    /// <summary>Returns English if the game has no texts in the language.</summary>
    public Language Find(string? code) => AvailableLocales.FirstOrDefault(locale => locale.Language.Code == code)?.Language ?? English;

    sealed record Spoken(string Code, string Name);
}
