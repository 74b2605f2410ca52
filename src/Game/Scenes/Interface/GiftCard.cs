namespace Fenholt.Scenes;

/// <param name="Icon">One of content/art/icons.</param>
/// <param name="Line">What it does, in one line.</param>
sealed record GiftCard(UpgradeHolder Upgrade, string Icon, Phrase Name, Phrase Line);
