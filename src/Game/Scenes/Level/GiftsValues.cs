namespace Fenholt.Scenes;

/// <summary>Values for tuning the chest and its upgrades.</summary>
static class GiftsValues
{
    /// <summary>The chest is between the town hall and the archery, away from the buttons of both.</summary>
    public const float ChestPlace = 6;

    /// <summary>The number of choices for each day of a set.</summary>
    public static readonly int[] OpeningsByDay = [0, 1, 0, 1, 0, 1, 0, 2, 0, 2];

    public static readonly ConversationLine[] News = [new(Phrase.Of("gift.news"))], NewsOfReturn = [new(Phrase.Of("gift.news-of-return"))];

    public const float HealthByFire = 25;
    public const float LongerRun = 0.5f;
    public const float StrongerArrows = 1.3f, StrongerBlows = 1.3f, FasterWork = 1.5f;

    /// <summary>How many times the upgrades of the caravan work.</summary>
    public const float CaravanTimes = 2, MoreInChest = 5;
}
