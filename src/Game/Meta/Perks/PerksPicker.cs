/*
 * Gives one configured perk to the hero in the current map and set: Init wires the buttons, and a
 * press runs through ApplyPerk to Apply, which looks the perk up and hands it to the progress
 * module.
 */
namespace Fenholt.Meta;

/// <summary>Lets ordinary buttons give a perk to the hero.</summary>
public sealed class PerksPicker
{
    public Button[] pickButtons = [];

    public void Init(PerkDataConfig cardData, UserDataAccessService accessService, Action click)
    {
        foreach (var button in pickButtons)
        {
            button.onClick.AddListener(() => ApplyPerk(cardData, accessService));
            // ApplyPerk drops the result of Apply, so click is called even if the hero has
            // received nothing.
            button.onClick.AddListener(click);
        }
    }

    public void ApplyPerk(PerkDataConfig cardData, UserDataAccessService accessService) => Apply(cardData, accessService);

    /// <returns>False if the hero has received nothing.</returns>
    internal static bool Apply(PerkDataConfig cardData, UserDataAccessService accessService)
    {
        if (accessService.configs.getPerk(cardData.perkID ?? "") is not { } perk)
        {
            Log.Error("Perk id is incorrect. Perk not found");
            return false;
        }
        var progress = accessService.progress;
        return progress.getSetProgressStateModule(progress.current_active_map, progress.current_active_set)
            ?.ApplyPerk(perk, DataStrings.PerkTargetType.Hero, DataStrings.Hero.Warrior) == true;
    }
}
