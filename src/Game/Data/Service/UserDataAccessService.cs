namespace Fenholt.Data;

/// <summary>Loads and saves the user's document, and gives access to it and to the balance configs.</summary>
public sealed partial class UserDataAccessService : Component, IInitializable
{
    /// <summary>The longest wait for the last upload when the game is closed.</summary>
    static readonly TimeSpan s_longestFarewell = TimeSpan.FromSeconds(5);

    public Savings saving = new();
    public EngagementDataReciever engagement = new();
    public ConfigsAndGameVersionsController dataVerCheck = null!;
    public bool recieveFreshConfigsEveryStart = true;
    public string localSaveDestination = "/UserData.txt";

    /// <summary>Shows problems with the save in any scene. Null on test pages.</summary>
    public SimpleInfoWindow? saveTroubleWindow;

    FirebaseServiceModule _firebaseServiceModule = null!;
    DevicePlayers _players = null!;
    UserDataLocalSaverAndLoader _localSave = null!;
    FirestoreRequestsService _requests = null!;

    public bool criticalService { get; init; }

    /// <summary>A document is loaded and may be saved.</summary>
    public bool initialized { get; private set; }

    /// <summary>For example because the disk is full or another program holds the file.</summary>
    public bool LastSaveFailed { get; private set; }

    internal ICloudApp? Cloud => _firebaseServiceModule.App;
    internal AppHost Host { get; private set; } = null!;

    public UserFullData? userData { get; private set; }
    public UserFullDataAccessor dataAccessor { get; private set; } = null!;
    public UserProgressAccessService progress { get; private set; } = null!;
    public ConfigsAcess configs { get; private set; } = null!;
    public ResourceDataAccess resources { get; private set; } = null!;

    /// <summary>Values that this device stores for the current player. Each player has his own.</summary>
    public Preferences preferences { get; private set; } = null!;

    public string choosedHeroId
    {
        get => dataAccessor.user_progress.choosed_hero_id;
        set => dataAccessor.user_progress.choosed_hero_id = value;
    }

    [Inject]
    public void Construct(FirebaseServiceModule firebaseService, AppHost host, Preferences device) =>
        (_firebaseServiceModule, Host, _players) = (firebaseService, host, new(device));

    public async Task<OperationEndStatus> Initialize()
    {
        _requests = new(_firebaseServiceModule);
        _localSave = new(Host.DataFolder, localSaveDestination);
        if (!await TryUseLocalDocument() && await LoadUserData() != OperationEndStatus.Success) return OperationEndStatus.Failed;
        await saving.Init(this);
        initialized = true;
        return OperationEndStatus.Success;
    }

    /// <summary>Replaces the current document by the one from the cloud. The old one is kept in a file beside the save.</summary>
    public async Task<OperationEndStatus> LoadUserData()
    {
        var answer = await _requests.GetUserData(dataVerCheck.localConfigVersion);
        if (answer is not null) Log.Info("User data received successfully");
        var document = ReadCloudSave(answer, Log.Error);
        if (answer is not null && document is null && userData is null)
        {
            // Without another save, a damaged document in the cloud would lock the player out.
            if (await SetCloudSaveAside() is { } name) TellPlayer(Phrase.Of("save.cloud-damaged", ("name", name)));
            document = ReadCloudSave(await _requests.GetUserData(dataVerCheck.localConfigVersion), Log.Error);
        }
        if (document is null || userData is not null && !TryKeepBesideSave(userData)) return OperationEndStatus.Failed;
        Log.Info("User data parsed successfully");
        InitUserData(document);
        _localSave.setUserData(document);
        SaveLocally();
        return OperationEndStatus.Success;
    }

    /// <summary>The owner of the save that was played last on this computer, or null. Works before the player is signed in.</summary>
    public async Task<string?> FindOwnerOfSave() => (await ReadSave())?.uid;

    /// <summary>A copy of the document as it was last saved on this device, or null if the file is unusable.</summary>
    public UserFullData? ReadLastSave()
    {
        try { return ReadSave().Result; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The last save cannot be read: {error.Message}");
            return null;
        }
    }

    public bool isUserDataValid(string? userID) => _localSave.userData is { uid: { } owner } && owner == userID;

    public GameMapDataAccessor? CurrentMap => GetMapData(progress.current_active_map);
    public GameMapDataAccessor? GetMapData(string mapID) => dataAccessor.user_progress.maps.GetValueOrDefault(mapID);
    public SetDataAccessor? tryGetSetData(string mapID, string setID) => GetMapData(mapID)?.sets.GetValueOrDefault(setID);

    /// <param name="dayID">Counted from 0.</param>
    public DayDataProgressAccessor? getDayData(string mapID, string setID, int dayID) => tryGetSetData(mapID, setID)?.getDay(dayID);

    public SettingsDataAccessor getUserSettings() => dataAccessor.user_settings;

    protected override void OnCreated() => engagement.Clock = World.Clock;

    protected override void OnLateFrame() => saving.SaveWhatIsDue();

    protected override void OnFocusChanged(bool focused)
    {
        engagement.OnApplicationFocus(focused);
        if (!focused) saving.SaveData(sendSaveToServer: false);
    }

    protected override void OnQuitting()
    {
        engagement.PerformOnQuitEngagementRecord();
        saving.AutomaticSave();
        Cloud?.Database.WaitForPendingWrites(s_longestFarewell);
    }

    /// <summary>Makes the next start begin a new village. The old saves are renamed, here and in the cloud.</summary>
    public async Task SetSavesAside()
    {
        saving._makeSaves = false;
        if (!initialized) return;
        _localSave.DeleteData();
        await SetCloudSaveAside();
    }

    internal DateTime? LastSaveTime => _localSave.LastSaveTime;

    /// <returns>Null if the data is damaged or belongs to another player.</returns>
    internal UserFullData? ReadCloudSave(object? data, Action<string> complain)
    {
        if (Parse(data, complain) is not { } document) return null;
        if (document.uid == _firebaseServiceModule.userID && SaveCheck.HasRequiredParts(document)) return document;
        complain("The save in the cloud belongs to another player, or a part of the progress is missing.");
        return null;
    }

    /// <returns>The new name of the document in the cloud.</returns>
    internal async Task<string?> SetCloudSaveAside() =>
        await _requests.SetUserAside(dataVerCheck.localConfigVersion) is string path ? Path.GetFileName(path) : null;

    /// <summary>Keeps a document from the cloud in a file. Such a document has no configs, so it gets the current ones.</summary>
    internal void KeepBesideSave(UserFullData document)
    {
        document.configs = userData!.configs;
        _localSave.KeepBeside(document);
    }

    /// <summary>Replaces the current document. Accessors of the old one must not be used any more.</summary>
    internal void InitUserData(UserFullData document)
    {
        userData = document;
        SaveCheck.BringIntoRange(document);
        document.app_version = Host.Version;
        dataAccessor = new(document, document.uid ?? "", new([], false));
        progress = new(this);
        configs = new(this);
        resources = new(this);
        foreach (var hero in dataAccessor.user_progress.user_heroes.Values) hero.InitManagmentModules(this);
        preferences = _players.PreferencesOf(dataAccessor.uid);
        engagement.AppEngagementStarted(document);
    }

    Task<UserFullData?> ReadSave() => new UserDataLocalSaverAndLoader(Host.DataFolder, localSaveDestination).LoadLocalData();

    /// <summary>Never throws, because a full disk must not end the game. Only the first of several failures is shown to the player.</summary>
    internal void SaveLocally()
    {
        var failedBefore = LastSaveFailed;
        try
        {
            _localSave.SaveDataLocally();
            LastSaveFailed = false;
        }
        catch (Exception error)
        {
            Log.Error($"The game was not saved: {error.Message}");
            LastSaveFailed = true;
            if (!failedBefore) TellPlayer(Phrase.Of("save.not-written"));
        }
    }

    internal void TellPlayer(Phrase trouble)
    {
        if (saveTroubleWindow is not { } window) return;
        window.OpenWindow(trouble, window.CloseWindow);
        World.Time.Hold(window);
    }

    bool TryKeepBesideSave(UserFullData document)
    {
        try
        {
            _localSave.KeepBeside(document);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The save on this computer could not be kept, and so it stays: {error.Message}");
            return false;
        }
    }

    async Task<bool> TryUseLocalDocument()
    {
        if (await (_firebaseServiceModule.userID is { } player ? LoadSaveOf(player) : LoadLastSave()) is not { } document) return false;
        if (BundleInstruments.IsLater(document.app_version, Host.Version)) _localSave.KeepCopy();
        if (recieveFreshConfigsEveryStart) await Refresh(document);
        InitUserData(document);
        return true;
    }

    /// <summary>Without a signed-in player, the last save is used, unless it belongs to another player of this device.</summary>
    async Task<UserFullData?> LoadLastSave() =>
        await _localSave.LoadLocalData() is { uid: { } owner } save && !_firebaseServiceModule.auth.BelongsToOtherPlayer(owner) ? save : null;

    /// <summary>Loads the player's own save. The save of another player is put away first.</summary>
    async Task<UserFullData?> LoadSaveOf(string player)
    {
        var save = await _localSave.LoadLocalData();
        _players.Meet(save?.uid ?? player);
        if (save is null)
        {
            if (_localSave.DeleteData() is { } name) TellPlayer(Phrase.Of("save.damaged", ("name", name)));
        }
        else if (isUserDataValid(player)) return save;
        else if (save.uid == _firebaseServiceModule.auth.FormerUserId && !_localSave.HasKept(player))
        {
            _players.Rename(save, player);
            return save;
        }
        else _localSave.PutAway();
        return _localSave.TryTakeBack(player) ? await LoadSaveOf(player) : null;
    }

    async Task Refresh(UserFullData document)
    {
        if (await RecieveFreshConfigs() is { } fresh)
        {
            KeptHealth.Carry(document, fresh);
            document.configs = fresh;
            Log.Info("Configs updated successfully");
        }
        else
        {
            Log.Info("Configs update failed. Leaving old configs untouched");
        }
    }

    async Task<ConfigsData?> RecieveFreshConfigs() =>
        Parse(await _requests.GetUserData(dataVerCheck.localConfigVersion), complain: static _ => { })?.configs;

    static UserFullData? Parse(object? data, Action<string> complain)
    {
        try
        {
            if (data is null) complain("User data parse failed received data is null");
            return (UserFullData?)DataObjectsConvertor.CreateObjectFromFirestoreData(data, typeof(UserFullData), generateParceSettings(), "UserData");
        }
        catch (Exception error)
        {
            complain($"Data parse failed with exception: {error.Message}");
            return null;
        }
    }

    /// <summary>The cloud stores no type names, so the type of an item or a building is chosen by its fields.</summary>
    internal static ParseSettings generateParceSettings()
    {
        const string type = "type";
        var settings = ParseSettings.DefaultInstance;
        settings.AddParseSetting(new(typeof(ItemDataConfig),
            new ParseWhenSetting(typeof(WeaponItemDataConfig), new ParseRule(type, DataStrings.Items.Types.weapon)),
            new ParseWhenSetting(typeof(ArmourItemDataConfig),
                new ParseRule(type, DataStrings.Items.Types.armour, DataStrings.Items.Types.bracers, DataStrings.Items.Types.helmet)),
            new ParseWhenSetting(typeof(WeaponItemDataConfig), new ParseRule(type, DataStrings.Items.Types.consumable))));
        settings.AddParseSetting(new(typeof(UserStructureData),
            new ParseWhenSetting(typeof(ProdBuildingData), new ParseRule("building_type", DataStrings.Structures.Types.ProdBuilding))));
        return settings;
    }
}
