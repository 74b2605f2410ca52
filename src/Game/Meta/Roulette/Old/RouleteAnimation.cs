/*
 * Runs a roll from the first spin to the prize texts. MoveSlot clears the last roll, has
 * SpawnSkills fill each reel and slides the masks to zero, where Land shows the result.
 * _spawnedWinnerSkills holds one winner per slot in the order of slots, so the same index serves
 * both lists. RollStarted and RollEnded enclose the time in which the reels move, and SelectSkill
 * leads to another roll or closes the object.
 */
namespace Fenholt.Meta;

/// <summary>Fills and spins the reels of the older wheel.</summary>
public sealed class RouleteAnimation : Component
{
    const float SecondsBetweenClicks = 0.08f;

    static readonly Vector2 s_landed = new(1.04f), s_chosen = new(1.15f);

    public List<RouleteSlotOld> slots = [];
    public required SlotSkillSpawner skillSpawner;

    /// <summary>Whether it rolls again after a choice instead of closing.</summary>
    public bool rollAfterSelect;
    public required SoundProvider rollSound, prizeSound, skillSelect;

    readonly List<UIRect> _spawnedBg = [];
    readonly List<(AbilityData Skill, RarityConfigData Rarity)> _spawnedWinnerSkills = [];
    SoundsPlayer _soundsPlayer = null!;

    public event Action? RollStarted;
    public event Action? RollEnded;

    [Inject]
    public void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void MoveSlot()
    {
        RollStarted?.Invoke();
        ClearObjects();
        SpawnSkills();
        for (var i = 0; i < slots.Count; i++)
        {
            var slot = i;
            slots[i].Mask.AnchoredYTo(0, slots[i].Duration).OnComplete(() => Land(slot));
        }
    }

    public void SelectSkill(Button button)
    {
        _soundsPlayer.PlayOneTime(skillSelect);
        RectScale.DOSinglePulsoSharp(button.Object.Require<UIRect>(), 0.2f, 0.2f, s_chosen, ReRollOrDeactive);
    }

    protected override void OnDisabled() => ClearObjects();

    void ReRollOrDeactive()
    {
        if (rollAfterSelect) MoveSlot();
        else Object.SetActive(false);
    }

    void ClearObjects()
    {
        foreach (var icon in _spawnedBg) icon.Object.Destroy();
        _spawnedBg.Clear();
        _spawnedWinnerSkills.Clear();
        foreach (var slot in slots) slot.ShowTexts(false);
    }

    void SpawnSkills()
    {
        foreach (var slot in slots)
        {
            StartRoutine(PlaySound(slot.Count));
            var winner = skillSpawner.CreateWinnerSkill(out var rarity);
            _spawnedWinnerSkills.Add((winner, rarity));
            // The winner must be stored and drawn before the loop, because the loop reuses rarity
            // for the other icons.
            Spawn(slot, 0, winner, rarity);
            for (var i = 1; i < slot.Count; i++) Spawn(slot, i, skillSpawner.CreateSkill(checkLevel: false, out rarity)!, rarity);
            // Starts with the last icon in view and ends at the winner, which lies at 0. With 10
            // icons of height 180 the mask starts at 1619.5, and icon 9 lies at -1620, so it shows
            // at -0.5.
            slot.Mask.AnchoredPosition = new(0, skillSpawner.SkillHeight * (slot.Count - 1) - 0.5f);
        }
    }

    void Spawn(RouleteSlotOld slot, int place, AbilityData skill, RarityConfigData rarity)
    {
        var background = skill.CreateBackgroundImage(rarity.background, slot.Mask.Object);
        background.AnchoredPosition = new(0, -place * skillSpawner.SkillHeight);
        skill.CreateSkillImage(background.Object);
        _spawnedBg.Add(background);
    }

    void Land(int i)
    {
        // The object may have been disabled while the reel moved; ClearObjects has then emptied
        // the list and there is nothing to show.
        if (i >= _spawnedWinnerSkills.Count) return;
        var (slot, (skill, rarity)) = (slots[i], _spawnedWinnerSkills[i]);
        _soundsPlayer.PlayOneTime(prizeSound);
        RectScale.DOSinglePulsoSharp(slot.Slot, 0.075f, 0.075f, s_landed, null);
        (slot.Type.Phrase, slot.Changes.Phrase) = (skill.name, $"0 >> {rarity.bonusValue}");
        slot.AdditiveStat.Phrase = skill.bonusDescription + $" + {rarity.bonusValue}";
        slot.ShowTexts(true);
        if (rarity.rarityType == RarityType.Mystic) skill.CreateParticles(slot.Slot.Object)?.Play();
        // The end depends on the last slot in the list, not on the slowest, so its Duration must
        // be the longest.
        if (i == slots.Count - 1) RollEnded?.Invoke();
    }

    IEnumerator<Wait> PlaySound(int count)
    {
        for (; count > 0; count--)
        {
            _soundsPlayer.PlayOneTime(rollSound);
            yield return Wait.Seconds(SecondsBetweenClicks);
        }
    }
}
