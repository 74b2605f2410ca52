namespace Fenholt.Scenes;

/// <summary>Where the caravan rests, and what it has to offer.</summary>
static class CaravanValues
{
    /// <summary>Before the right gate.</summary>
    public const float RestingPlace = 76.5f;

    /// <summary>From the middle of it.</summary>
    public const float DonkeyStands = -3.6f, ChestStands = -1.6f, MerchantStands = 0, SlaveStands = 1.9f, GuardStands = 4.1f;

    public const float Pace = 4.5f, OutOfSight = 10;
    public const int SlavesInDay = 2, CoinsInChest = 4;

    public static readonly ConversationLine AboutSlaves = new("The caravan has pigs in chains. Pay for one, and he is a free woodcutter of Fenholt.");
    public static readonly ConversationLine[] Arrived = [new("A caravan rests before our right gate.")];
    public static readonly ConversationLine[] ArrivedWithLast = [new("A caravan rests before our right gate. They say that nobody else will come in chains today.")];
    public static readonly ConversationLine[] NoBed = [new("We have no bed for him. Build another tent first!")];
}
