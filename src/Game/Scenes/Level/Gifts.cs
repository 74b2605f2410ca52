/*
 * Sets up the upgrades a level can offer and wires them to the manager that shows them. The
 * constructor does the work in one pass: Hold makes a holder object for an upgrade, a GiftCard
 * wraps the result, and Branch pairs two cards for the tree. The tree and the parent of the
 * holders then go to the upgrades manager, together with the quivers. Roots ends up with the chest
 * and the card screen, while Ground gives the strip around the chest without needing an instance.
 */
using static Fenholt.Scenes.GiftsValues;

namespace Fenholt.Scenes;

/// <summary>Upgrades for a level, the chest that offers them, and the cards from which the player chooses.</summary>
public sealed class Gifts
{
    /// <summary>
    /// Created before the constructor body runs, so Hold can add children to it from the first card
    /// on.
    /// </summary>
    readonly SceneObject _holders = new("AllUpgrades") { Components = { new AllUpgradesHolder() } };

    /// <param name="hiddenTowers">Building sites that one of the upgrades makes available.</param>
    public Gifts(UpgradesManager upgrades, Player player, params SceneObject[] hiddenTowers)
    {
        // A card variable may be used in two branches below, so both branches offer the same
        // upgrade instance and not a copy of it.
        var fireArrows = new GiftCard(Hold("FireArrows", new FireArrowUpgrade { arrowContainer = Quivers.Arrows }), "fire-arrow");
        var tar = new GiftCard(Hold("Tar", new TarUpgrade()), "tar");
        var tools = new GiftCard(Hold("UnitQuality", new UnitQualityUpgrade
        {
            arrows = [Quivers.Arrows, Quivers.Bolts], ArrowDamageModifier = StrongerArrows, MeleeDamageModifier = StrongerBlows,
            WorkerWorkSpeedModifier = FasterWork,
        }), "hammer");
        // Reads the endurance progress right here, so the player's endurance controller must
        // already exist when the gifts are built.
        var breath = new GiftCard(
            Hold("MoreStamina", new MoreStaminaUpgrade { _staminaProgress = player._enduranceController.EnduranceProgress, _upgradeValuePercent = LongerRun }),
            "boot");
        var warmth = new GiftCard(
            Hold("ChestAndBonfire", new ChestAndBonfireUpgrade { HealthUpgradeValue = HealthByFire, InitialTimes = CaravanTimes, AddedValue = MoreInChest }),
            "fire-heart");
        var courage = new GiftCard(Hold("BuffNearHero", new BuffNearMCUpgrade()), "aura");
        var towers = new GiftCard(Hold("MoreTowers", new MoreTowersUpgrade { _towersBuildPlaces = hiddenTowers }), "tower");
        var freed = new GiftCard(
            Hold("CaravanAndTent", new CaravanAndTentUpgrade { InitialTimes = CaravanTimes, AddedRecruitCount = 1 }), "chain");
        var alchemist = new GiftCard(Hold("Alchemist", new AlchemistUpgrade()), "flask");
        // From here on Hold is called only for its side effect. These upgrades get no card and are
        // in no branch, but they still become children of the holders object.
        Hold("Caravan", new CaravanUpgrade { InitialTimes = CaravanTimes });
        Hold("Chest", new ChestUpgrade { InitialTimes = CaravanTimes, AddedValue = MoreInChest });
        Hold("BonfireHealthBuff", new BonfireHealthBuffUpgrade());
        Hold("CrossbowmanProduction", new CrossbowmanProductionEnabler());
        Hold("GrenadeProduction", new GrenadeProductionEnabler());
        Hold("FasterProduction", new FasterProductionUpgrade());

        // Neighbouring branches have no upgrade in common, because some days offer two of them.
        var tree = new UpgradeTree
        {
            branches =
            [
                Branch(fireArrows, tar), Branch(tools, breath), Branch(courage, warmth), Branch(tar, tools), Branch(towers, freed),
                Branch(warmth, fireArrows), Branch(breath, courage), Branch(alchemist, towers),
            ],
        };
        // The tree sits on the same object as AllUpgradesHolder, and adding that object below the
        // manager brings the tree and the upgrades along.
        _holders.Add(tree);
        upgrades.Object.Children.Add(_holders);

        // The player's hierarchy must contain a PlayerInput, even an inactive one. Without it this
        // line throws.
        var mind = player.Object.GetBelow<PlayerInput>(includeInactive: true)!.stateManager;
        (upgrades.arrowContainer, upgrades.boltContainer, upgrades.upgradeTree) = (Quivers.Arrows, Quivers.Bolts, tree);
        // Showing the choice puts the player's input into the state for selecting.
        upgrades.onShow.Bind(() => mind.SwitchState("selection"));
        var chest = Templates.GiftChest.Build();
        chest.Transform.LocalPosition = new(ChestPlace, Landscape.Ground, 0);
        Roots = [chest, GiftCards.Screen(upgrades)];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>The area without bushes.</summary>
    public static (float From, float To) Ground => (ChestPlace - 2, ChestPlace + 2);

    /// <summary>
    /// The picture of the pair is passed as a function, so it is made from the two cards when the
    /// template is built. The order of left and right is the same for upgrades and cards.
    /// </summary>
    static UpgradeBranch Branch(GiftCard left, GiftCard right) => new(left.Upgrade, right.Upgrade, new Template("Gifts", () => GiftCards.Pair(left, right)));

    /// <summary>
    /// Puts the upgrade on its own named object and returns the same instance, so that a card can
    /// refer to what the holders object contains.
    /// </summary>
    UpgradeHolder Hold(string name, UpgradeHolder upgrade)
    {
        _holders.Children.Add(new SceneObject(name) { Components = { upgrade } });
        return upgrade;
    }
}
