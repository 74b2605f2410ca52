namespace Fenholt.Tests;

/// <summary>The language in which tests compare texts.</summary>
static class English
{
    public static readonly Language Language = new LocalizationSettings(Path.Combine(GameSetup.ShippedContent, "texts")).English;

    public static string Words(this Phrase phrase) => phrase.In(Language);
}
