namespace Fenholt.Scenes;

/// <param name="Icon">One of content/art/icons; the texts have its name, too.</param>
sealed record GiftCard(UpgradeHolder Upgrade, string Icon)
{
    public Phrase Name => Phrase.Of($"gift.{Icon}.name");

    /// <summary>What it does, in one line.</summary>
    public Phrase Line => Phrase.Of($"gift.{Icon}.line");
}
