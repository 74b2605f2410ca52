namespace Fenholt.Data;

/// <summary>The one door to the user's document and the balance configs.</summary>
public sealed partial class UserDataAccessService : Component
{
    public UserFullData? userData { get; private set; }

    public UserFullDataAccessor dataAccessor { get; private set; } = null!;
    public UserProgressAccessService progress { get; private set; } = null!;
    public ConfigsAcess configs { get; private set; } = null!;
    public ResourceDataAccess resources { get; private set; } = null!;

    public string choosedHeroId
    {
        get => dataAccessor.user_progress.choosed_hero_id;
        set => dataAccessor.user_progress.choosed_hero_id = value;
    }

    public GameMapDataAccessor? GetMapData(string mapID) => dataAccessor.user_progress.maps.GetValueOrDefault(mapID);
    public SetDataAccessor? tryGetSetData(string mapID, string setID) => GetMapData(mapID)?.sets.GetValueOrDefault(setID);

    /// <param name="dayID">Counted from 0.</param>
    public DayDataProgressAccessor? getDayData(string mapID, string setID, int dayID) => tryGetSetData(mapID, setID)?.getDay(dayID);

    public SettingsDataAccessor getUserSettings() => dataAccessor.user_settings;

    /// <summary>Puts a document in use. Everything taken from the one before is stale.</summary>
    internal void InitUserData(UserFullData document)
    {
        userData = document;
        dataAccessor = new(document, document.uid ?? "", new([], false));
        progress = new(this);
        configs = new(this);
        resources = new(this);
        foreach (var hero in dataAccessor.user_progress.user_heroes.Values) hero.InitManagmentModules(this);
    }
}
