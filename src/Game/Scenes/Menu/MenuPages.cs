/*
 * Opens the menu, the map and the map's tabs directly, with a test user in place of a started
 * program. Page adds the user, counters, settings and advert window, then Services, then the
 * scene's own roots. At its first run, Services sets the day and the preferences, initialises
 * counters and settings, and 0.1 seconds later runs the page's own step. View builds on Page: it
 * opens a tab and waits another 0.3 seconds, so its step comes after about 0.4 seconds.
 */
using System.Globalization;

namespace Fenholt.Scenes;

/// <summary>Test pages for the menu and the map. They open without the start of the program.</summary>
public static class MenuPages
{
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("menu", MenuScene.Build),
        Page("menu-settings", MenuScene.Build, then: static page => page.World.Scenes.Find<MainMenuVeiw>()!.settings.onClick.Invoke()),
        Page("map", MetaScene.Build),
        Page("map-later", MetaScene.Build, day: 6),
        Page("map-start", MetaScene.Build, day: 3, static page => page.World.Scenes.Find<LevelManager>()!.OpenStartModal(isNight: true)),
        Page("map-days", MetaScene.Build, day: 4, static page => page.World.Scenes.Find<SetsListView>()!.OnPointerClick(default)),
        Page("map-moon", MetaScene.Build, then: static page =>
        {
            var place = new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -230), Size = new(300, 84) };
            var next = Widgets.Button(place, "Next day", page.World.Scenes.Find<MetaRedMoon>()!.SetNextDay);
            page.Object.Scene!.Add(Widgets.Screen("Next", ScreenOrder.Level, next));
        }),
        Page("map-rewards", MetaScene.Build, day: 2, static page => page.World.Scenes.Find<RewardsWindowOpener>()!.OpenCloseWindow(), first: static device =>
        {
            // Sets a running streak whose last claim is long past, before the counters and
            // settings initialise. The date is written in the current culture, so it has to be
            // read back in the same one.
            device.SetInt("currentStreak", 3);
            device.SetString("lastClaimedTime", new DateTime(2020, 1, 1).ToString(CultureInfo.CurrentCulture));
        }),
        Page("map-review", MetaScene.Build, day: 4, static page =>
        {
            // The window is initialised at once, but the rating follows two seconds later, so both
            // states can be seen.
            var review = page.Object.Scene!.Create(Templates.Review).Require<ReviewProcessingInApp>();
            review.Initialize();
            page.Delay(2, () => review.selectRating.ChooseRating(5));
        }),
        View("hero", "Hero view", static page =>
        {
            var data = page.World.Scenes.Find<UserDataAccessService>()!;
            // Level 1 of the first upgrade configuration serves for both stats below. The tab is
            // already open when the values change, so the view has to be updated at the end.
            var (hero, level) = (data.progress.getCurrentChoosedHero()!, data.configs.getStatUpgradeConfigs()[0].getLevelConfig(1));
            foreach (var (stat, percent) in (new[] { ("damage_bonus", 15), ("xp_gain_bonus", 30) })) hero.tempTalents.setStatValueByName(stat, percent);
            foreach (var stat in (string[])["damage_bonus", "armor"]) hero.hero_stats_upgrades.setTalentLevel(stat, 1, level);
            page.World.Scenes.Find<MetaHeroTalentsManager>()!.UpdateTalentView();
        }),
        View("hero-numbers", "Hero view", static page => page.World.Scenes.Find<MetaHeroChoise>()!.buttonList[1].onClick.Invoke()),
        View("bag", "Inventory"),
        View("bag-place", "Inventory", static page =>
        {
            // The slot is selected before the move mode starts. The test user must own a fuel
            // refill, or the index 0 fails.
            var slots = page.World.Scenes.Find<SlotManager>()!;
            slots.SelectThisSlot(slots.inventorySlotsPanel.findSlotsWithItem("fuel_refill")[0]);
            slots.tryGoToItemMoveMode(InventoryItems.FuelRefill);
        }),
        View("shop", "Shop"),
        View("shop-below", "Shop", static page => page.World.Scenes.Find<ShopController>()!.Object.GetBelow<ScrollView>()!.NormalizedPosition = 0),
        View("shop-sold", "Shop", static page =>
        {
            // Buys each trade but the first, which stays for sale for comparison. The windows of
            // thanks are then removed, so that they do not cover the shop.
            foreach (var trade in page.World.Scenes.Find<TradeContainer>()!._tradeItemsView[1..]) trade.BuyItem();
            foreach (var thanks in page.World.Scenes.Active.FindAll<ModalBuyShopItem>()) thanks.Object.Destroy();
        }),
        View("shop-box", "Shop", static page => page.World.Scenes.Find<ShopBoxItem>()!.BuyBoxForGems()),
        CanvasHeightPage.Scene,
        View("army", "Army"),
        View("army-buy", "Army", static page => page.World.Scenes.Find<MetaArmyView>()!.buyButton.onClick.Invoke()),
        View("army-teach", "Army", static page =>
        {
            // Adds a workplace of level 1 for the first learned trade to the map's data. The army
            // view is already open by then, so it is switched off and on to be enabled again with
            // the new building. Only then is the first variant chosen and bought.
            var (army, trade) = (page.World.Scenes.Find<MetaArmyView>()!, Trades.Learned.First());
            page.World.Scenes.Find<UserDataAccessService>()!.CurrentMap!.structures
                .initNewSructureData(null, $"{trade.Workplace}-1", trade.Workplace, 40, StructureType.ProdBuilding).level = 1;
            army.Object.SetActive(false);
            army.Object.SetActive(true);
            army.variants[0].button.onClick.Invoke();
            army.buyButton.onClick.Invoke();
        }),
    ];

    /// <summary>A page that opens one of the map's tabs.</summary>
    static SceneDefinition View(string name, string view, Action<Component>? then = null) => Page(name, MetaScene.Build, day: 2, page =>
    {
        // The button is found by the index of its view, so buttons and interfaces must have the
        // same order, and the name must match exactly.
        var tabs = page.World.Scenes.Find<MetaInterfaceView>()!;
        var tab = tabs.buttons[tabs.interfaces.FindIndex(shown => shown.Name == view)];
        tab.Select();
        tab.onClick.Invoke();
        if (then is not null) page.Delay(0.3f, () => then(page));
    });

    static SceneDefinition Page(
        string name, Func<IEnumerable<SceneObject>> build, int day = 1, Action<Component>? then = null, Action<Preferences>? first = null) => new(name, scene =>
    {
        var (user, services) = (new PageUser(), new Services { first = first, then = then });
        // Day 6 is stored as 5, because day_num counts from 0. The action is only prepared here
        // and runs in Services, when the user's data is needed.
        services.user = () => user.Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try = new() { day_num = day - 1 };
        // Delegates of the same static method are equal, so this hides the counters on pages of
        // the menu and shows them on pages of the map.
        services.Counters.Interface.userInterface.Active = build != MenuScene.Build;
        scene.Add(user.Root);
        scene.Add(services.Counters.Root);
        scene.Add(services.Settings.Root);
        scene.Add(AdvertWindow.Build());
        // Has to be added ahead of the roots from build, so that the services start first.
        scene.Add(new SceneObject("Services") { Components = { services } });
        foreach (var root in build()) scene.Add(root);
    });

    /// <summary>Starts the services before the scene's own components run.</summary>
    sealed class Services : Component
    {
        public Action user = null!;
        public Action<Preferences>? first;
        public Action<Component>? then;

        public ResourceCounters Counters { get; } = new();
        public SettingsWindow Settings { get; } = new();

        protected override void OnFirstRun()
        {
            // The user's progress and preferences come before the counters and settings, which may
            // then start from them. The page's step waits a moment, until the scene's own
            // components have run.
            user();
            first?.Invoke(World.Scenes.Find<PageUser>()!.Data.preferences);
            Counters.Interface.Initialize();
            Settings.Settings.Initialize();
            if (then is not null) Delay(0.1f, () => then(this));
        }
    }
}
