namespace Fenholt.Tests;

/// <summary>What the game's texts are compared with.</summary>
static class English
{
    public static readonly Language Language = new LocalizationSettings(Path.Combine(GameSetup.ShippedContent, "texts")).English;

    public static string Words(this Phrase phrase) => phrase.In(Language);
}
