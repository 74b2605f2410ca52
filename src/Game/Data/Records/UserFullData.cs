using System.Text.Json.Serialization;
using Fenholt.Firestore;

namespace Fenholt.Data;

public sealed class UserFullData : UpdatableData
{
    [CloudKey] public OrderedDictionary<string, AchievemntData>? achievements;
    [CloudKey] public int all_attempts_count;
    [CloudKey] public int all_days_pass_count;
    [CloudKey] public int all_days_pass_by_first_attempt_count;
    [CloudKey] public float all_pass_duration; // seconds
    [CloudKey] public int all_sets_pass_by_first_attempt_count;
    [CloudKey] public int all_sets_pass_count;
    [CloudKey] public int all_sets_stars_count;
    [CloudKey] public string? app_version;
    [CloudKey] public SavableTimestamp creationTime;
    [CloudKey] public string? email;
    [CloudKey] public ConfigsData? configs;
    [CloudKey] public SavableTimestamp last_update_time;
    [CloudKey] public string? photoURL;
    [CloudKey] public List<ProviderData>? providerData;
    [CloudKey] public List<PurchaseData>? purchases;
    [CloudKey] public List<QuestData>? quests;
    [CloudKey] public OrderedDictionary<string, GameCurrencyData>? resources;
    [CloudKey] public double sync_timestamp;
    [CloudKey] public string? uid;
    [CloudKey] public int updateToken;
    [CloudKey] public UserAttributionData? user_attribution;
    [CloudKey] public UserProgressData? user_progress;
    [CloudKey] public SettingsData? user_settings;
    [CloudKey] public bool initialized;
    [CloudKey] public AppEngagementData? app_engagement;
    [JsonPropertyName("dataVersion")] public string? _dataVersion;

    public string dataVersionCode => "0008";
}
