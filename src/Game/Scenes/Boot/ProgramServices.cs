/*
 * Creates the services and windows that outlive a scene, links them and gathers them under one
 * "Program" object. The constructor first builds the parts, then lists those to be started in a
 * BootstrapServicesInitializer, and finally places everything in Root. Many instances appear
 * several times, in the order, as a component and in an installer, and these must stay the same
 * object. BootScene adds Root to the first scene and gives RemoteScenes to its button.
 */
namespace Fenholt.Scenes;

/// <summary>Everything that exists as long as the program. The services start in the order in which they depend on each other.</summary>
public sealed class ProgramServices
{
    public ProgramServices()
    {
        // The windows come first because the services below receive them when they are created.
        // Each must also be listed among the children of Root, or it belongs to no scene.
        var (oldGame, oldSave) = (
            BootWindows.Info(Phrase.Of("start.game-too-old.title"), Phrase.Of("start.quit")),
            BootWindows.Info(Phrase.Of("start.save-too-old.title"), Phrase.Of("start.go-on")));
        var (chooseSave, saveTrouble, startFailed) = (
            BootWindows.ChooseSave(),
            BootWindows.Info(Phrase.Of("save.title"), Phrase.Of("start.go-on")),
            BootWindows.StartFailed());
        var (settings, counters) = (new SettingsWindow(), new ResourceCounters());
        // Hidden from the outset, since the counters are started near the end of the order and
        // have nothing to show before that.
        counters.Interface.userInterface.Active = false;

        var (player, cloud, signIn) = (new GooglePlayServiceModule(), Cloud(), new UserAuthorizationService { criticalService = true });
        var remoteConfig = new FirebaseRemoteConfigProvider();
        var versions = new ConfigsAndGameVersionsController
        {
            criticalService = true, gameVerIsNotActualModal = oldGame, localConfigVersionIsNotActualModal = oldSave,
        };
        // Takes the same versions object that stands earlier in the starting order, so the version
        // check has run before the save is read.
        var userData = new UserDataAccessService
        {
            criticalService = true,
            dataVerCheck = versions,
            saveTroubleWindow = saveTrouble,
            saving = { _databaseSyncModule = { syncChooseSaveWindow = chooseSave } },
        };
        var (bundles, downloader) = (new BundlesManager { gameRequiredBundles = Bundles.All }, new BundlesBackgroundDownloader());
        var configs = new LoadedConfigs
        {
            criticalService = true, Talents = TalentDesigns.All, Perks = PerkDesigns.All, Rarity = RarityDesigns.All,
        };
        // Apply is attached while the service is being created, so it is in place before the
        // starter reaches userSettings and does not miss the first values.
        var userSettings = new GlobalSettingsService { onSettingsDataInitialized = { settings.Settings.Apply } };
        var (logger, instruments) = (new DebugLogger(), DeveloperInstruments());
        counters.Interface.criticalService = true;

        var outside = new OutsideServices();
        // The privacy button in the settings leads to the stored usage data, by way of the consent
        // form.
        settings.Settings._privatePolicity.onClick.Add(outside.ShowNotes);

        // The list is the starting order, 17 entries with AfterNews as the fourth to eighth. The
        // network comes before signing in, the remote config before what needs its values, and the
        // versions before the save. Put a new service behind everything it reads, and also among
        // the components below if it is one.
        var starter = new BootstrapServicesInitializer
        {
            servicesInitFailedWindow = startFailed,
            servicesInitializationOrder =
            [
                outside.First, new(Phrase.Of("loading.signing-in"), signIn), new(Phrase.Of("loading.news"), remoteConfig), .. outside.AfterNews,
                new(Phrase.Of("loading.versions"), versions), new(Phrase.Of("loading.packs"), downloader), new(Phrase.Of("loading.packs"), RemoteScenes),
                new(Phrase.Of("loading.village"), userData), new(Phrase.Of("loading.village"), instruments),
                new(Phrase.Of("loading.books"), configs), new(Phrase.Of("loading.settings"), userSettings),
                new(Phrase.Of("loading.coins"), counters.Interface),
                new(Phrase.Of("loading.instruments"), settings.Settings),
            ],
        };
        // Shared with LockCursorOnButtonKeyPress below, so that both work on one pointer state.
        var pointer = new CursorVision();
        // Uses the same catalog as RemoteScenes, so a scene has to be entered only once to be
        // known to both.
        var loader = new SceneLoaderService { loadingSceneID = SceneNames.Loading, fallbackSceneID = SceneNames.Menu, sceneCatalog = SceneNames.Catalog };
        Root = new SceneObject("Program")
        {
            Components =
            {
                new Lasting(), logger,
                new DebugLoggerInstaller(logger),
                loader, player, cloud, signIn, remoteConfig, versions, userData, instruments, instruments.instruments, configs,
                userSettings, starter, new PlayTimeManager(), new CoroutineManager(), new SessionPersistantInfo(), new AdapterContext(),
                pointer, new FirstLevelWatch(),
                new LockCursorOnButtonKeyPress { _vision = pointer },
                new ServicesInstaller
                {
                    _googlePlayService = player, _firebaseService = cloud, _userAuthorizationService = signIn,
                    _personalDataAccessService = userData, _sceneLoader = loader, _bootstrapServicesInitializer = starter,
                },
                new RemoteConfigProviderInstaller { _remoteConfigProvider = remoteConfig }, new LoadedConfigsInstaller(configs),
                new BundlesManagerInstaller { BundlesManager = bundles }, downloader, RemoteScenes,
            },
            Children =
            {
                ProgramSound.Build(), SceneCurtain.Build(), settings.Root, counters.Root, outside.Root,
                oldGame.Object, oldSave.Object, chooseSave.Object, saveTrouble.Object, startFailed.Object,
            },
        };
    }

    public SceneObject Root { get; }
    /// <summary>
    /// Initialized before the constructor body runs, which is why the constructor can already put
    /// it in the order and on Root.
    /// </summary>
    public RemoteSceneLoader RemoteScenes { get; } = new() { sceneCatalog = SceneNames.Catalog };

    /// <summary>Disabled, so that players never get anything from them. Developers can enable them before the start.</summary>
    static DataInstrumentsController DeveloperInstruments() => new()
    {
        _enabled = false,
        instruments = [new RichBeachInstrument(), new FillInventoryWithAllItems()],
    };

    /// <summary>
    /// The chosen environment must have an entry in the list. Only Production has one, so choosing
    /// another means adding its settings too.
    /// </summary>
    static FirebaseServiceModule Cloud() => new()
    {
        choosedEnvironment = Startup.Environment.Production,
        firebaseEnvironments = [new(Startup.Environment.Production, """{ "project_id": "fenholt" }""")],
    };

    /// <summary>
    /// Sits on Root and keeps the whole tree below it when the scene changes. Without it the
    /// services would go away together with the first scene.
    /// </summary>
    sealed class Lasting : Component
    {
        protected override void OnCreated() => Object.KeepAcrossScenes();
    }
}
