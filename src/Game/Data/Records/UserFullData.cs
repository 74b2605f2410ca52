/*
 * Holds the whole document of one user: progress, settings, currencies, configs, play totals and
 * sessions. UserFullDataAccessor wraps it and creates missing configs and progress, while
 * EngagementDataReciever adds the sessions. Reference fields can be null, so code that reads the
 * record directly has to allow for that.
 */
using System.Text.Json.Serialization;

namespace Fenholt.Data;

public sealed class UserFullData : UpdatableData
{
    [DataObjectField] public OrderedDictionary<string, AchievemntData>? achievements;
    [DataObjectField] public int all_attempts_count;
    [DataObjectField] public int all_days_pass_count;
    [DataObjectField] public int finds_count;
    [DataObjectField] public int all_days_pass_by_first_attempt_count;
    [DataObjectField] public float all_pass_duration; // seconds
    [DataObjectField] public int all_sets_pass_by_first_attempt_count;
    [DataObjectField] public int all_sets_pass_count;
    [DataObjectField] public int all_sets_stars_count;
    [DataObjectField] public string? app_version;
    [DataObjectField] public SavableTimestamp creationTime;
    [DataObjectField] public string? email;
    [DataObjectField] public ConfigsData? configs;
    [DataObjectField] public SavableTimestamp last_update_time;
    [DataObjectField] public string? photoURL;
    [DataObjectField] public List<ProviderData>? providerData;
    [DataObjectField] public List<PurchaseData>? purchases;
    [DataObjectField] public List<QuestData>? quests;
    /// <summary>
    /// Keyed by currency name, which is how ResourceDataAccess finds an entry.
    /// </summary>
    [DataObjectField] public OrderedDictionary<string, GameCurrencyData>? resources;
    [DataObjectField] public double sync_timestamp;
    /// <summary>
    /// The keys of user_heroes can contain this id, so DevicePlayers.Rename changes both together.
    /// </summary>
    [DataObjectField] public string? uid;
    [DataObjectField] public int updateToken;
    [DataObjectField] public UserAttributionData? user_attribution;
    [DataObjectField] public UserProgressData? user_progress;
    [DataObjectField] public SettingsData? user_settings;
    [DataObjectField] public bool initialized;
    /// <summary>
    /// Null until the first session is recorded.
    /// </summary>
    [DataObjectField] public AppEngagementData? app_engagement;

    /// <summary>The stamps of the cloud copies that this document contains, see <see cref="CloudStamps"/>. Not uploaded.</summary>
    public List<double>? known_cloud_stamps;

    [JsonPropertyName("dataVersion")] public string? _dataVersion;

    /// <summary>
    /// Fixed in the code, unlike _dataVersion, which holds what the document itself carries.
    /// </summary>
    public string dataVersionCode => "0008";
}
