namespace Fenholt.Scenes;

/// <summary>Finds the pictures that texts contain: stats, currencies and tools by their ids, all others by the names of their icons.</summary>
static class TextPictures
{
    static readonly Dictionary<string, string> s_byId = new(
    [
        .. TalentDesigns.All.Select(static talent => KeyValuePair.Create(talent.skillID, talent.skillSprite)),
        .. Trades.Learned.Select(static trade => KeyValuePair.Create($"{trade.Tool}", Trades.Picture(trade.Tool))),
        new(DataStrings.Resources.coins, "icons/coin"), new(DataStrings.Resources.gems, "icons/gem"),
    ]);

    public static string Find(string name) => s_byId.GetValueOrDefault(name, $"icons/{name}");
}
