/*
 * Holds the data and the card of one kind of unit. Init must come first, because it loads the
 * balance values and sets the service that the preferences and the subclass read. The owner then
 * passes counts through SetUnitsCount, decides between Lock and Unlock, and calls Click when the
 * card is chosen. Click fills the labels and leaves another text in TotalStats for the details
 * window.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>A kind of unit that can be bought, and its card. It is locked until its building has been built.</summary>
public class ArmyVariant
{
    /// <summary>For kinds that need no building.</summary>
    public const string NoBuilding = "none";

    const string IsPreviouslyUnlockKey = "IS_PREVIOUSLY_UNLOCK_KEY";
    const int MillisecondsToUnlock = 1700;

    public required Button button;
    public required Phrase unitName;

    /// <summary>The id of its type in the balance table.</summary>
    public required string unitID;

    /// <summary>Shown while the card is chosen.</summary>
    public required SceneObject unitObject;
    public required Label countText;
    public required Image unitImage;
    public Image? lockIcon;
    public LockerUI? lockerUI;
    public Image[] colorChangable = [];
    public Color lockedColor = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Kept for Lock, which reads it to decide whether the count stays visible, so the count must
    /// be set before locking.
    /// </summary>
    bool _unitsCountIsMoreThanZero;

    /// <summary>The type of the building that must stand on the map.</summary>
    public string requireBuildingTypeId { get; init; } = NoBuilding;
    public IReadOnlyList<UnitInstrPrice> priceInInstrumnets { get; init; } = [];

    /// <summary>The name of that building.</summary>
    public Phrase workplace { get; init; } = Phrase.Empty;
    public UnitDataAccessor UnitData { get; private set; } = null!;

    /// <summary>The price of one unit, in coins and in gems.</summary>
    public Phrase Price => Phrase.Of("army.price", ("coins", PriceIn(DataStrings.Resources.coins)), ("gems", PriceIn(DataStrings.Resources.gems)));
    public Phrase TotalStats { get; private set; } = Phrase.Empty;
    public bool locked { get; private set; }

    /// <summary>Whether the player has already seen the unlocking animation.</summary>
    public bool IsPreviouslyUnlock
    {
        // Stored separately for each unitID. Only a number above zero means seen; false is written
        // as -1.
        get => DataAcessService.preferences.GetInt(IsPreviouslyUnlockKey + unitID) > 0;
        private set => DataAcessService.preferences.SetInt(IsPreviouslyUnlockKey + unitID, value ? 1 : -1);
    }

    protected UserDataAccessService DataAcessService { get; private set; } = null!;

    public void Init(UserDataAccessService dataAcessService, int unitsCount)
    {
        DataAcessService = dataAcessService;
        // Both properties are set before SetUnitsCount, since the override in
        // WoodcutterArmyVariant reads DataAcessService. A unitID without a config throws here
        // instead of failing later, when a price is read.
        UnitData = dataAcessService.configs.GetUnitConfig(unitID) ?? throw new InvalidOperationException($"There is no unit \"{unitID}\" to buy");
        SetUnitsCount(unitsCount);
    }

    public virtual void SetUnitsCount(int unitsCount)
    {
        countText.Text = unitsCount.ToString(CultureInfo.InvariantCulture);
        _unitsCountIsMoreThanZero = unitsCount > 0;
    }

    public void Unlock()
    {
        // Once the lock is hidden, further calls skip the animation and only repeat the two
        // assignments below.
        if (lockerUI is not null && lockIcon is { Enabled: true })
        {
            // Needs the old value, so it must come before the next line, which marks the animation
            // as seen.
            lockerUI.Unlock(IsPreviouslyUnlock);
            IsPreviouslyUnlock = true;
            lockIcon.World.Tasks.Forget(HideLock(lockIcon));
        }
        countText.Enabled = true;
        locked = false;
    }

    public void Lock()
    {
        if (lockIcon is not null) lockIcon.Enabled = true;
        lockerUI?.Lock();
        // A locked kind still shows its count if the player owns some: 3 stays visible, 0 is
        // hidden.
        countText.Enabled = _unitsCountIsMoreThanZero;
        foreach (var image in colorChangable) image.Color = lockedColor;
        locked = true;
        // The next unlocking counts as new again.
        IsPreviouslyUnlock = false;
    }

    /// <summary>Shows the name and the values of the chosen kind.</summary>
    public void Click(Label name, Label stats, Button buyButton)
    {
        name.Phrase = unitName;
        var (armor, combat) = (UnitData.armor, UnitData.combat_params);
        var armorValue = Line("<sprite name=armor>", Phrase.Of("army.armor", ("value", armor.value)));
        var armorType = Line($"<sprite name=armor_{armor.type}_bonus>", Phrase.Of("army.armor-type", ("value", Phrase.Of($"armor-type.{armor.type}"))));
        var damage = Line("<sprite name=damage_bonus>", Phrase.Of("army.damage", ("value", combat.damage)));
        var criticalDamage = Line("<sprite name=crit_dmg>", Phrase.Of("army.critical-damage", ("value", combat.crit_dmg)));
        var attackType = Line($"<sprite name={combat.type}DMG>", Phrase.Of("army.attack-type", ("value", Phrase.Of($"damage-type.{combat.type}"))));
        var attackSpeed = Line("<sprite name=attack_speed>", Phrase.Of("army.attack-speed", ("value", Decimals.Write(combat.attack_speed))));
        buyButton.Object.SetActive(!locked);
        // Critical damage is only in the short text below; the two types and the attack speed are
        // only in TotalStats, which stays empty until the first click.
        TotalStats = armorValue + armorType + damage + attackType + attackSpeed;
        stats.Phrase = armorValue + damage + criticalDamage;
    }

    /// <summary>
    /// Gives 0 for a currency without a price, where ArmyBuyView.PriceOf gives null.
    /// </summary>
    int PriceIn(string currency) => UnitData.cost.Find(cost => cost.type == currency)?.value ?? 0;

    static Phrase Line(string icon, Phrase text) => icon + " " + text + "\r\n";

    async Task HideLock(Image icon)
    {
        await icon.World.Tasks.Delay(MillisecondsToUnlock, icon);
        // Lock may have been called during the 1.7 seconds of waiting; its icon must then stay.
        if (!locked) icon.Enabled = false;
    }
}
