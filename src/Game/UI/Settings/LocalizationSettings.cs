namespace Fenholt.UI;

/// <param name="Name">As in "English (en)".</param>
public sealed record Locale(string Code, string Name);

/// <summary>The languages that the game's texts exist in, and the one in use.</summary>
public sealed class LocalizationSettings
{
    public IReadOnlyList<Locale> AvailableLocales { get; init; } = [new("en", "English (en)")];

    public Locale SelectedLocale { get => field ?? AvailableLocales[0]; set; }
}
