/*
 * Runs the game or single services against replacements for the network, the web, the clock and
 * the advertising platform. Most tests start a whole Computer, bring it to a scene and look at
 * windows, files or recorded events. The others build one service around a small fake from this
 * class: SamePage gives every request the same text, and Crier raises advertising events when the
 * test says so.
 */
using System.Text.Json;

namespace Fenholt.Tests;

/// <summary>Tests the game's connections to the outside with replacements for the real services.</summary>
public class OutsideTests
{
    [Theory]
    [InlineData("off")]
    [InlineData("fails")]
    [InlineData("slow")]
    public void The_menu_opens_with_any_network_problem(string kind)
    {
        using var computer = new Computer();
        // The first start has a working network, since a first start without one would wait. The
        // problem is set afterwards and meets the second start.
        computer.StartToMenu();
        computer.Network = network => (network.IsOnline, network.FailNext, network.Latency) =
            (kind != "off", kind == "fails" ? CloudCalls.All : CloudCalls.None, TimeSpan.FromMilliseconds(kind == "slow" ? 100 : 0));
        computer.StartToMenu();
    }

    [Fact]
    public void The_first_start_waits_for_a_network()
    {
        using var computer = new Computer { Network = static network => network.HasNetwork = network.IsOnline = false };
        computer.Start();
        var window = computer.WaitFor<SimpleInfoWindow>();
        // Thirty seconds without a network must not lead past the window.
        computer.Game.Run(30);
        Assert.NotEqual(SceneNames.Menu, computer.Scene);
        Assert.Contains("Time to check connectivity", window.infoText.Text);

        (computer.Game.Cloud.Connection.HasNetwork, computer.Game.Cloud.Connection.IsOnline) = (true, true);
        computer.RunUntil(() => computer.Scene == SceneNames.Menu);
        // Waiting for the network must not leave the game paused in the menu.
        Assert.False(computer.World.Time.IsPaused);
    }

    /// <summary>The forms for age and consent wait for the player's country.</summary>
    [Theory]
    [InlineData("<html>Welcome to our hotel</html>")]
    [InlineData("{ \"origin\": 5, \"countryCode\": [] }")]
    [InlineData("null")]
    public async Task An_unreadable_answer_does_not_block_the_start(string page)
    {
        // The same page serves as the answer for the address and for the country. The cases are no
        // JSON at all, JSON with wrong types and a JSON null.
        var web = new SamePage(page);
        var network = new UserNetworkInfoProvider(new PublicIpProvider(web), new GeoIpCountryCodeProvider(web), web);
        Assert.Equal(OperationEndStatus.Success, await network.Initialize());
        // Failing to learn the country counts as finished, with an empty code, so whatever waits
        // for the request can go on.
        Assert.Equal(("", true), (network.GetLastUserNetworkInfoResultSafe().CountryCode, network.IsRequestDone));
    }

    /// <summary>
    /// Reports success for every address, so the content is the one thing that can go wrong. Limits
    /// and posted data are ignored.
    /// </summary>
    sealed class SamePage(string text) : IWebClient
    {
        public bool ReachesNetwork => true;
        public Task<WebAnswer> Get(string address, TimeSpan? limit = null) => Task.FromResult(new WebAnswer(WebResult.Success, text));
        public Task<WebAnswer> Post(string address, string json) => Get(address);
    }

    [Fact]
    public void Events_are_recorded_until_the_player_refuses()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        var notes = computer.World.Container.Resolve<LocalAnalytics>();
        computer.World.Scenes.Find<MainMenuVeiw>()!.PlayButtonClicked();
        computer.RunUntil(() => computer.Scene == SceneNames.Level);
        computer.Game.Run(1);
        // Each note is one line of JSON with the event's name in "name".
        string[] names = [.. notes.Read(100).Select(static line => JsonDocument.Parse(line).RootElement.GetProperty("name").GetString()!)];
        Assert.Contains("NewGame", names);
        Assert.Contains("activated", names);

        notes.IsRefused = true;
        AnalyticsEvents.TutorialSkip(true);
        // An event after the refusal must not add a line, while the earlier ones stay.
        Assert.Equal(names.Length, notes.Read(100).Count);
    }

    [Fact]
    public void The_first_error_of_a_scene_creates_one_report_without_the_users_name()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        // The folder lies beside the one that holds the save: for data/saves/file it is
        // data/reports.
        var reports = Path.Combine(Path.GetDirectoryName(Path.GetDirectoryName(computer.SavePath))!, "reports");
        // Counts earlier reports, so that the check below looks at new ones. The folder need not
        // exist yet.
        var before = Directory.Exists(reports) ? Directory.GetFiles(reports).Length : 0;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Log.Error($"A \"quoted\" thing fell over in {home}/saves");
        // A second error in the same scene, which must not create a second report.
        Log.Error("And another one");
        computer.Game.Run(1);
        computer.Game.StepPatiently();
        var report = Assert.Single(Directory.GetFiles(reports).Skip(before));
        var sent = JsonDocument.Parse(File.ReadAllText(report)).RootElement;
        Assert.Equal("Error", sent.GetProperty("eventName").GetString());
        var trace = sent.GetProperty("eventParams").GetProperty("stackTrace").GetString()!;
        // The home folder is shortened to "~", which removes the user's name, and the quotation
        // marks survive the way through JSON.
        Assert.StartsWith("A \"quoted\" thing fell over in ~/saves", trace);
    }

    [Fact]
    public void A_returning_player_gets_a_reminder_that_opens_his_gifts()
    {
        using var folder = new TempFolder();
        var clock = new WallClock();
        // The first session is closed before the next one opens the same folder, so that the
        // second finds what the first has saved.
        using (var first = Open())
        {
            first.GoTo(SceneNames.Meta);
            first.Run(1);
        }
        // Both sessions share this clock, so the player has been away for 5 * 24 = 120 hours.
        clock.Turn(hours: 5 * 24);
        using var later = Open();
        later.GoTo(SceneNames.Menu);
        later.Run(1);
        var cards = later.World.Scenes.Find<ReminderCards>()!._cards;
        // Finds the visible cards by the text of their first child, which is then used to click
        // the right one.
        var texts = cards.Where(static card => card.Object.Active).ToDictionary(static card => card.Transform.Children[0].Object.Require<Label>().Text);
        Assert.Equal(["Back to game!", "Reward Available"], texts.Keys.Order());
        // The click happens in the menu, but its effect shows after the change to the other scene,
        // where the rewards must open by themselves.
        texts["Reward Available"].onClick.Invoke();
        later.GoTo(SceneNames.Meta);
        later.Run(1);
        Assert.True(later.World.Scenes.Find<RewardsWindowOpener>(includeInactive: true)!._scrollModal.Object.Active);

        GameSession Open() => new(new GameSetup { DataFolder = folder.Path, Seed = 1, Clock = clock });
    }

    [Fact]
    public void Rewards_are_matched_to_their_videos_in_any_order_of_events()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        var (platform, told) = (new Crier(), new List<string>());
        var resolve = computer.World.Container;
        var adverts = new IronSourceAdsController(
            resolve.Resolve<GDPRForm>(), resolve.Resolve<AgeForm>(), resolve.Resolve<NoInternetFormProvider>(), platform, resolve.Resolve<Preferences>());
        // Without force the reward is given at once and no event of the platform is needed, so
        // "unforced" comes first.
        adverts.ShowRewardedVideo(() => told.Add("unforced"), null, null, forceShow: false);
        for (var show = 1; show <= 2; show++)
        {
            // Callbacks would otherwise share the loop's variable and both see its last value, 3.
            var name = show;
            adverts.ShowRewardedVideo(() => told.Add($"reward {name}"), () => told.Add($"close {name}"), null, forceShow: true);
        }
        // Closing comes before the reward here, and both events of auction "a" must reach show 1.
        // Auction "b" is rewarded without being closed, so "close 2" is missing from the result.
        platform.Close("a");
        platform.Reward("a");
        platform.Reward("b");
        // With no video ready, the error callback runs during the call itself.
        platform.IsThere = false;
        adverts.ShowRewardedVideo(null, null, () => told.Add("error 3"), forceShow: true);
        Assert.Equal(["unforced", "close 1", "reward 1", "reward 2", "error 3"], told);
    }

    /// <summary>
    /// Stands in for the platform and does nothing on its own. Showing a video raises no event, so
    /// the test decides when and in which order they come.
    /// </summary>
    sealed class Crier : IAdsPlatform
    {
        public bool IsThere { get; set; } = true;

        /// <summary>
        /// Empty accessors satisfy the interface and drop the subscribers, as these events are not
        /// raised here.
        /// </summary>
        public event Action? InitializationCompleted { add { } remove { } }
        public event Action? InterstitialClosed { add { } remove { } }
        public event Action? BannerLoaded { add { } remove { } }
        public event Action<string>? BannerLoadFailed { add { } remove { } }
        public event Action<AdInfo?>? RewardedVideoRewarded;
        public event Action<AdInfo?>? RewardedVideoClosed;
        public event Action<string, AdInfo?>? RewardedVideoShowFailed { add { } remove { } }
        public event Action<AdInfo>? ImpressionReady { add { } remove { } }

        public void Close(string auction) => RewardedVideoClosed?.Invoke(new(auction, 0));
        public void Reward(string auction) => RewardedVideoRewarded?.Invoke(new(auction, 0));
        public bool IsReady(AdUnit unit) => IsThere;
        public void SetMetaData(string key, string value) { }
        public void SetConsent(bool isGiven) { }
        public void SetAdapterDebugging(bool isOn) { }
        public void TrackNetworkState(bool isOn) { }
        public void ValidateIntegration() { }
        public void Initialize(string applicationKey, params ReadOnlySpan<AdUnit> units) { }
        public void Load(AdUnit unit) { }
        public void Show(AdUnit unit) { }
        public void HideBanner() { }
        public void DestroyBanner() { }
    }
}
