/*
 * Defines scenes that each bring a level up and then open one window or state in it. Page pairs a
 * scene name with an action, and an OpenPage builds hero, rules, interface and town for it. Once
 * the page runs, it initializes counters and settings, waits a moment and calls the action with
 * itself. The actions reach the window through the page's properties, with helpers for the win
 * windows and perks, which need prepared user data.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages that open the windows directly.</summary>
public static class WindowPages
{
    /// <summary>
    /// Names must differ for a page to be found by name. The actions are static lambdas, so they
    /// can't capture anything and get their state from the page alone. The two "fallen" pages
    /// differ in the last handler, which is null in the second.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("window-settings", static page => page.Settings.Settings.ActiveSettings()),
        Page("window-play", static page =>
        {
            // One zombie from the left without delay, so that the interface is seen during a wave.
            page.Rules.Waves.StartWave(new WaveConfig { direction = WaveDirection.Left, enemyList = { new("zombie", 1, 0, 0) } }, delay: 0, aiMod: false);
            page.Hero.ReceiveDamage(page.Hero.MaxHealth / 3, IDamageable.DamageType.Default);
            // Shows a damage number in addition to the real damage above; the 14 is independent of
            // the third of the health that was taken.
            page.Hero.ViewDamage(14, isCritical: false);
        }),
        Page("window-pause", static page => page.Object.Scene!.Find<PauseMenu>()!.SwitchMenu()),
        Page("window-inventory", static page => page.Hero.Object.GetBelow<PlayerInput>()!.OpenInventory()),
        Page("window-win", static page => ShowWin(page)),
        Page("window-win-dawn", static page => ShowWin(page, isDawn: true)),
        Page("window-win-set", static page => ShowWin(page, day: 10)),
        Page("window-talents", static page => GoOn(page, UI.WinWindows.Steps)),
        Page("window-perks", static page => GoOn(page, steps: 1)),
        Page("window-perks-own", static page => ShowOwnPerks(page)),
        Page("window-perk", static page =>
        {
            // The slots are read after the evening has moved on to the perks. The click waits one
            // second more, so that the window is open by then.
            var slots = ShowOwnPerks(page);
            page.Delay(1, () => slots[0].Require<Button>().onClick.Invoke());
        }),
        Page("window-fallen", static page => page.Hud.Windows.ShowLooseForm(LooseType.PlayerDied, static () => { }, static () => { })),
        Page("window-fallen-again", static page => page.Hud.Windows.ShowLooseForm(LooseType.PlayerDied, static () => { }, null)),
        Page("window-lost", static page => page.Hud.Windows.ShowLooseForm(LooseType.TownHallDestroyed, static () => { }, null)),
        Page("window-question", static page =>
        {
            // The modal is opened first and its text set afterwards.
            page.Hud.Question.OpenModal(new());
            page.Hud.Question.DisplayText(Phrase.Of("wall-down.question.left"));
        }),
        Page("window-question-2", static page => page.Rules.SkipNight.question!.OpenModal(new())),
        Page("window-gifts", static page => page.OfferGifts(0)),
        Page("window-gifts-2", static page => page.OfferGifts(1)),
        Page("window-gifts-3", static page => page.OfferGifts(2)),
        Page("window-give-perks", static page => page.Object.Scene!.Add(PerkStep.AllForNothing(page.User.Data))),
        Page("window-stars", static page =>
        {
            var review = page.Object.Scene!.Container.Create(Templates.Review).Require<Services.ReviewProcessingInApp>();
            review.Initialize();
            review.Delay(1, () => review.World.Tasks.Forget(review.Require<Services.ThanksForReview>().LaunchReviewFlow()));
        }),
        Page("window-advert", static page => page.Adverts.ShowRewardedVideo(null, null, null, forceShow: true)),
    ];

    static void ShowWin(OpenPage page, int day = 1, bool isDawn = false)
    {
        // The day is stored in the current try and also handed to the prize, so the saved progress
        // and the win form speak of the same day.
        var won = page.User.Data.progress.CurrentTry!.won_day = new() { number = day, is_dawn = isDawn };
        // The same entry for whichever day is shown: day 10 changes the number in the progress but
        // not the reward. A missing entry would fail at config.reward.
        var config = page.User.Data.configs.getDayConfigData("map-1", "set-1", 0)!;
        page.Hud.Windows.ShowWinForm(new DayPrize(page.User.Data, config, won).Pay, config.reward, 1, 12.5f);
    }

    /// <param name="steps">The number of steps that are left in the evening.</param>
    static void GoOn(OpenPage page, int steps)
    {
        // Must be set before WinWindows.GoOn below, which continues the evening from the user
        // data. The play canvas is hidden by hand because these pages skip the win form.
        page.User.Data.progress.CurrentTry!.evening_steps = steps;
        page.Hud.Windows.gameplayCanvas.SetActive(false);
        page.Hud.Windows.WinWindows.GoOn();
    }

    static PerkSlot[] ShowOwnPerks(OpenPage page)
    {
        // Applies the last ten designs, beginning with the very last, or all of them if there are
        // fewer. They go into the user data before the perk window opens, so that it can show them
        // as owned.
        foreach (var perk in PerkDesigns.All.AsEnumerable().Reverse().Take(10)) new PerksPicker().ApplyPerk(perk, page.User.Data);
        GoOn(page, steps: 1);
        return page.Hud.Windows.WinWindows.perkRoulette!.roulette.panel.perkSlots;
    }

    /// <summary>
    /// The page is created inside the function, so a scene gets its own hero, rules and user data
    /// each time it is built. The page itself is among the roots; without that its OnFirstRun would
    /// not run.
    /// </summary>
    static SceneDefinition Page(string name, Action<OpenPage> open) => new(name, scene =>
    {
        var page = new OpenPage { open = open };
        foreach (var root in page.Roots) scene.Add(root);
    });

    /// <summary>A level without a town, in which the windows open.</summary>
    sealed class OpenPage : Component
    {
        /// <summary>
        /// Set by the object initializer, after the constructor has finished, so the constructor
        /// must not use it.
        /// </summary>
        public required Action<OpenPage> open;

        readonly UpgradesManager _upgrades = new();

        /// <summary>
        /// The order follows the dependencies: the rules need the hero and the hall, the interface
        /// needs the rules, and ShowIn then gives the rules the windows of that interface. User,
        /// Counters and Settings already exist, because property initializers run before this body.
        /// </summary>
        public OpenPage()
        {
            var hero = Templates.Hero.Build();
            var hall = new DefenceLine { defenceLineID = "hall" };
            Hero = hero.Require<Player>();
            Rules = new LevelRules(Hero, hall);
            Hud = new LevelHud(Rules.Waves, Rules.BigWaves, Rules.SkipNight, Rules.ReturnToMeta);
            Rules.ShowIn(Hud.Windows, Hud.Question);
            var adverts = AdvertWindow.Build();
            Adverts = adverts.Require<Services.AdvertPlayer>();
            // The hall must be the same DefenceLine that the rules received, or they would watch a
            // line that is not in the scene. The same holds for the upgrades, which the gifts use
            // as well.
            var town = new SceneObject("Town")
            {
                Components = { new TownHallModule(), _upgrades, new UpgradeInstaller(_upgrades), new PlayerInstaller(Hero) },
                Children = { new SceneObject("Hall") { Position = new(0, Landscape.Ground, 0), Components = { hall } } },
            };
            var gifts = new Gifts(_upgrades, Hero);
            Hud.MakeRoomFor(_upgrades.upgradeWindow.Object);
            // Gathered last, since it takes roots from everything made above. Anything missing
            // here is never added to the scene by Page.
            Roots =
            [
                User.Root, Counters.Root, Settings.Root, adverts, .. Rules.Roots, .. Hud.Roots, new LevelInventory(Hud.Windows).Root,
                .. new Surroundings(Rules, -60, 60).Roots,
                town, .. gifts.Roots, hero, NightQuestion.Build(Rules.SkipNight, Hud.Story), new SceneObject("Page") { Components = { this } },
            ];
        }

        public PageUser User { get; } = new();
        public ResourceCounters Counters { get; } = new();
        public SettingsWindow Settings { get; } = new();
        public Services.AdvertPlayer Adverts { get; }
        public Player Hero { get; }
        public LevelRules Rules { get; }
        public LevelHud Hud { get; }
        public SceneObject[] Roots { get; }

        /// <summary>
        /// The series has to be started first, so that the tooltips have its gifts to show.
        /// </summary>
        public void OfferGifts(int number)
        {
            _upgrades.StartSeries(number);
            _upgrades.ShowTooltips();
        }

        protected override void OnFirstRun()
        {
            Counters.Interface.Initialize();
            Settings.Settings.Initialize();
            // The short delay lets the other objects of the scene start before the action uses
            // them. Both Initialize calls come before it, so the action finds counters and
            // settings ready.
            Delay(0.1f, () => open(this));
        }
    }
}
