/*
 * Connects the buttons of the older wheel with its animation and keeps the prizes on show. Roll
 * empties _prizes and starts the reels; the spawner then raises SpawnSkillAction for each winner,
 * and AddPrizeSkill appends it. The position in _prizes is therefore the slot number, and
 * slotButtons must be in the same order as the reels. Pick reports the prize through
 * ButtonClickAction, and the roll events lock the buttons while the reels move.
 */
namespace Fenholt.Meta;

/// <summary>The older wheel. It shows prizes and reports the chosen one, but gives nothing itself.</summary>
public sealed class RouleteManagerOLD : Component
{
    static readonly Color s_off = new(0.5f, 0.5f, 0.5f);

    public required RouleteAnimation RouleteAnimation;
    public required SlotSkillSpawner SkillSpawner;
    public List<Button> slotButtons = [];
    public required Button rollForDiamond, rollForAds;

    readonly List<(AbilityData Skill, RarityConfigData Rarity)> _prizes = [];

    public event Action<AbilityData, RarityConfigData>? ButtonClickAction;

    public void RollDiamond() => Roll();
    public void RollAds() => Roll();

    public void DeactiveButtons() => SwitchButtons(false);
    public void ActiveButtons() => SwitchButtons(true);

    public void AddPrizeSkill(AbilityData skill, RarityConfigData config) => _prizes.Add((skill, config));
    public void ClearPrizeSkill() => _prizes.Clear();

    /// <summary>Adds listeners that report a prize without an animation.</summary>
    public void SelectSkill()
    {
        for (var i = 0; i < slotButtons.Count; i++)
        {
            var slot = i;
            slotButtons[i].onClick.AddListener(() => Tell(slot));
        }
    }

    protected override void OnCreated()
    {
        SkillSpawner.SpawnSkillAction += AddPrizeSkill;
        RouleteAnimation.RollStarted += DeactiveButtons;
        RouleteAnimation.RollEnded += ActiveButtons;
        rollForDiamond.onClick.AddListener(RollDiamond);
        rollForAds.onClick.AddListener(RollAds);
        for (var i = 0; i < slotButtons.Count; i++)
        {
            var slot = i;
            slotButtons[i].onClick.AddListener(() => Pick(slot));
        }
    }

    protected override void OnDestroyed()
    {
        SkillSpawner.SpawnSkillAction -= AddPrizeSkill;
        RouleteAnimation.RollStarted -= DeactiveButtons;
        RouleteAnimation.RollEnded -= ActiveButtons;
        rollForDiamond.onClick.RemoveListener(RollDiamond);
        rollForAds.onClick.RemoveListener(RollAds);
    }

    void Roll()
    {
        // AddPrizeSkill only appends, so old prizes would shift the new ones away from their
        // slots.
        ClearPrizeSkill();
        RouleteAnimation.MoveSlot();
    }

    void Pick(int slot)
    {
        // No prize is left after a first choice, so a second press during the pulse ends here.
        if (slot >= _prizes.Count) return;
        Tell(slot);
        RouleteAnimation.SelectSkill(slotButtons[slot]);
        // Must come after Tell, which reads the prize. The animation can roll again without
        // passing through Roll, so the list has to be emptied here too.
        ClearPrizeSkill();
    }

    void Tell(int slot)
    {
        if (slot < _prizes.Count) ButtonClickAction?.Invoke(_prizes[slot].Skill, _prizes[slot].Rarity);
    }

    void SwitchButtons(bool on)
    {
        foreach (var button in slotButtons) button.Interactable = on;
        foreach (var button in (Button[])[rollForDiamond, rollForAds])
        {
            button.Interactable = on;
            button.Object.Require<Image>().Color = on ? Color.White : s_off;
        }
    }
}
