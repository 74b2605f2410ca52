/*
 * Creates the services and windows for the outside world, places them under one "Outside" object
 * and hands the services to the starter in two groups. The constructor links services to their
 * windows and fills Root. First and AfterNews wrap the same instances with a loading phrase each,
 * and ProgramServices puts First at the head of its order and AfterNews behind the remote config.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The services that reach outside the program: network, consent, adverts, analytics and notifications.</summary>
sealed class OutsideServices
{
    /// <summary>
    /// Set in the constructor, unlike the other services, because its window has to be built first.
    /// </summary>
    readonly InternetConnectivetyCheckService _connection;
    /// <summary>
    /// Kept in fields because the same instances go into Root and into the starting order; a second
    /// instance would be started without belonging to the scene.
    /// </summary>
    readonly UserNetworkInfoProviderInitializer _network = new();
    readonly PrivacyPolicyInitializer _privacy = new();
    readonly AgeFormInitializer _age = new();
    readonly GDPRFormInitializer _consent = new();
    readonly AdsInitializer _adverts = new();
    /// <summary>
    /// Used three times: bound by its installer, placed on Root, and called by ShowNotes.
    /// </summary>
    readonly GDPRForm _form = new();

    public OutsideServices()
    {
        var (noInternet, ageForm, nothing) = (
            BootWindows.Info(Phrase.Of("no-internet.title"), Phrase.Of("no-internet.wait")),
            AgeWindows.WithButtons(),
            Nothing());
        _connection = new() { _noInternetModal = noInternet };
        var noAdvert = new NoInternetFormProvider { _noInternetFormView = nothing };
        // Bound through ConsentInstaller and also placed on Root, since it opens its windows under
        // its own object.
        var windows = new ConsentWindows();
        Root = new SceneObject("Outside")
        {
            Components =
            {
                new ConsentInstaller { windows = windows }, new PoliciesDataInstaller(),
                new AgeFormInstaller { _ageForm = ageForm },
                new GDPRFormInstaller(_form),
                new NoInternetFormProviderInstaller(noAdvert),
                new UserNetworkInfoProviderInstaller(), new IronSourceAdsControllerInstaller(),
                new AppRevenuStatsInstaller(), new RoutineRunnerInstaller(), new NotificationInstaller(),
                windows, _form, noAdvert, new Services.RoutineRunner(), new InitAnalyticsWithDefault(), new FacebookInitializer(),
                new ExceptionTracker(), new AdsDisableAnalytics(),
                _connection, _network, _privacy, _age, _consent, _adverts,
            },
            Children = { noInternet.Object, ageForm.Object, nothing, AdvertWindow.Build(servesPage: false) },
        };
    }

    /// <summary>
    /// The owner must add this to its own tree, as ProgramServices does. The hidden windows come
    /// along as children.
    /// </summary>
    public SceneObject Root { get; }

    /// <summary>Shows the stored usage data to the player.</summary>
    public void ShowNotes() => _form.AnalyticsPrivacyButtonClicked();

    /// <summary>Starts before all other services, because the player is only asked for consent if there is a network.</summary>
    public BootstrapServicesInitializer.ServiceToInithandler First => new(Phrase.Of("loading.network"), _connection);

    /// <summary>These services need the remote values, so they start after them.</summary>
    public IEnumerable<BootstrapServicesInitializer.ServiceToInithandler> AfterNews =>
    [
        new(Phrase.Of("loading.map"), _network), new(Phrase.Of("loading.small-print"), _privacy), new(Phrase.Of("loading.age"), _age),
        new(Phrase.Of("loading.consent"), _consent), new(Phrase.Of("loading.crier"), _adverts),
    ];

    /// <summary>Shown when no video is available.</summary>
    static SceneObject Nothing()
    {
        // The result serves as the view of NoInternetFormProvider and must also become a child of
        // Root, so the constructor keeps it in a variable.
        var note = Screen("No advert", ScreenOrder.Question, Framed("Note", "interface/plate", new UIRect { Size = new(760, 130) },
            Caption(new UIRect { Fills = true }, Phrase.Of("advert.none"), Look.Large)));
        // The same layer and screen order as the consent windows, above ordinary screens.
        note.Require<Canvas>().Layer = SortingLayer.Top;
        note.Active = false;
        return note;
    }
}
