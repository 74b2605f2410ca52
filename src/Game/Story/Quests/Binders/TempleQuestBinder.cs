/*
 * Completes the quest when the purchase is reported.
 */
namespace Fenholt.Story;

/// <summary>The quest to pay for the temple.</summary>
public sealed class TempleQuestBinder : QuestBinder
{
    public required BuyFunc _buyFunc;

    /// <summary>
    /// A purchase component that is switched off also counts as done, even if nothing was bought.
    /// </summary>
    public override bool IsDone => _buyFunc is { bought: true } or { IsActiveAndEnabled: false };

    protected override void OnEnabled() => _buyFunc.onBought.AddListener(CompleteBindedQuest);
    protected override void OnDisabled() => _buyFunc.onBought.RemoveListener(CompleteBindedQuest);
}
