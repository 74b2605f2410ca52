namespace Fenholt.Scenes;

/// <param name="Icon">Name of a picture in content/art/icons, and part of the ids of its texts.</param>
sealed record GiftCard(UpgradeHolder Upgrade, string Icon)
{
    public Phrase Name => Phrase.Of($"gift.{Icon}.name");

    /// <summary>Describes the effect in one line.</summary>
    public Phrase Line => Phrase.Of($"gift.{Icon}.line");
}
