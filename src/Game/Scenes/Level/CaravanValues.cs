namespace Fenholt.Scenes;

/// <summary>The caravan's position and offers.</summary>
static class CaravanValues
{
    /// <summary>The caravan stops in front of the right gate.</summary>
    public const float RestingPlace = 79.5f, HalfLength = 8;

    /// <summary>Positions relative to the middle of the caravan.</summary>
    public const float DonkeyStands = -6.6f, ChestStands = -3.3f, MerchantStands = 0, SlaveStands = 3.1f, GuardStands = 6.3f;

    public const float Pace = 4.5f, OutOfSight = 10;
    public const int SlavesInDay = 2, CoinsInChest = 4;

    public static readonly ConversationLine AboutSlaves = new(Phrase.Of("caravan.about-slaves"));
    public static readonly ConversationLine[] Arrived = [new(Phrase.Of("caravan.arrived"))];
    public static readonly ConversationLine[] ArrivedWithLast = [new(Phrase.Of("caravan.arrived-with-last"))];
    public static readonly ConversationLine[] NoBed = [new(Phrase.Of("caravan.no-bed"))];
}
