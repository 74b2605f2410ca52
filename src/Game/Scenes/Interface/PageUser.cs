/*
 * Supplies test pages with user data, configs, sounds and a scene loader. Root puts the services
 * into the scene, and InstallBindings fills them and binds the same instances in the container.
 * MakeNewcomer can also be called alone to fill a data service.
 */
namespace Fenholt.Scenes;

/// <summary>Services for test pages, which open without the game's start-up: a new player's document, and sounds.</summary>
sealed class PageUser : Installer
{
    public UserDataAccessService Data { get; } = new();

    /// <summary>
    /// The factory and its donor are nested here and listed again in Root, so that they become
    /// components of the scene too.
    /// </summary>
    readonly SoundsPlayer _sounds = new() { _audioSourceFactory = new() { _donor = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds } } };

    readonly LoadedConfigs _configs = new() { Talents = TalentDesigns.All, Perks = PerkDesigns.All, Rarity = RarityDesigns.All };

    /// <summary>Accepts requests for other scenes without opening them.</summary>
    readonly SceneLoaderService _loader = new()
    {
        loadingSceneID = "",
        sceneCatalog = { scenes = { new(SceneNames.Menu, ""), new(SceneNames.Meta, ""), new(SceneNames.Level, "") } },
    };

    /// <summary>
    /// Each read builds a new object around the same service instances, so read it once and keep
    /// the result.
    /// </summary>
    public SceneObject Root => new("Page user")
    {
        Components =
        {
            this, Data, _configs, _sounds, _sounds._audioSourceFactory, _sounds._audioSourceFactory._donor, _loader,
            new PlayTimeManager(), new SessionPersistantInfo(), new AdapterContext(),
        },
        Children = { ProgramSound.Music() },
    };

    public override void InstallBindings()
    {
        // The user data is filled before the configs receive it, and they receive it before they
        // fill perks and talents. The container must already be able to resolve Preferences.
        MakeNewcomer(Data, World.Container.Resolve<Preferences>());
        Bindings.Bind(new FirebaseServiceModule());
        Bindings.Bind(Data);
        _configs.Construct(Data);
        _configs.FillPerkDatas();
        _configs.FillTalentsData();
        Bindings.Bind(_configs);
        Bindings.Bind(_sounds);
        Bindings.Bind(_loader);
        Bindings.Bind<PlayerControls>().Eagerly();
    }

    /// <summary>Creates the document of a new player. It is never saved.</summary>
    public static void MakeNewcomer(UserDataAccessService data, Preferences? device = null)
    {
        var shipped = new ShippedData(Path.Combine(GameSetup.ShippedContent, "data"));
        var document = shipped.FirstDocument("newcomer");
        // The configs come from a separate call and must join the document before it is converted
        // into one UserFullData.
        document["configs"] = shipped.Configs();
        // Without a given device, new Preferences are used. Construct runs before InitUserData, so
        // that the service has its dependencies when the data arrives.
        data.Construct(new(), new("", ""), device ?? new());
        data.InitUserData((UserFullData)DataObjectsConvertor.CreateObjectFromFirestoreData(
            document, typeof(UserFullData), UserDataAccessService.generateParceSettings(), "UserData")!);
    }
}
