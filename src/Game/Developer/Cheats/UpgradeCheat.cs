/*
 * Upgrades each of the listed holders once per click, in list order, so repeated clicks upgrade
 * them repeatedly.
 */
namespace Fenholt.Developer;

public sealed class UpgradeCheat : CheatWithButton
{
    public required IReadOnlyList<UpgradeHolder> upgrades;

    public UpgradeCheat() => _fontScale = 0.4f;

    public override ButtonInfo ButtonInfo => Info("Get all upgrades");

    protected override void OnButtonClicked()
    {
        foreach (var upgrade in upgrades) upgrade.Upgrade();
    }
}
