using System.Globalization;

namespace Fenholt.Startup;

/// <summary>Fetches the remote values at start-up. Until they arrive, or if they never do, the defaults apply.</summary>
public sealed class FirebaseRemoteConfigProvider : RemoteConfigProvider, IInitializable
{
    const int configLoadWaitDuration = 5000; // ms

    public static readonly string ShowAgeFormKeyName = "show_age_form";
    public static readonly string ShowPrivacyPolicyFormKeyName = "show_privacy_policy_form";
    public static readonly string ShowGDPRFormKeyName = "show_gdpr_form";
    public static readonly string UKRevenuThresholdKeyName = "UK";
    public static readonly string AppVersionName = "game_version";
    public static readonly string DrawHistoryEnabledKey = "draw_history";
    public static readonly string ConfigVersionName = "config_version";

    static readonly Dictionary<string, object> s_defaults = new()
    {
        [ShowPrivacyPolicyFormKeyName] = true,
        [ShowAgeFormKeyName] = false,
        [ShowGDPRFormKeyName] = false,
        [UKRevenuThresholdKeyName] = 0.1,
        [AppVersionName] = "0.0.0",
        [DrawHistoryEnabledKey] = false,
        [ConfigVersionName] = 0.01,
    };

    FirebaseServiceModule _cloud = null!;

    public bool criticalService { get; init; }
    public RemoteConfigStatus LastFetchStatus { get; private set; } = RemoteConfigStatus.Pending;

    public override bool ShowAgeFormValue => GetBool(ShowAgeFormKeyName);
    public override bool ShowPrivacyPolicyFormValue => GetBool(ShowPrivacyPolicyFormKeyName);
    public override bool ShowGDPRFormValue => GetBool(ShowGDPRFormKeyName);
    public override double UKRevenuThreshold => double.TryParse(GetText(UKRevenuThresholdKeyName), CultureInfo.InvariantCulture, out var sum) ? sum : 0;
    public override string AppVersion => GetText(AppVersionName);
    public override bool IsConfigLoaded { get; private protected set; }
    public override bool HasFinishedLoading { get; private protected set; }
    public override bool DrawHistoryEnabled => GetBool(DrawHistoryEnabledKey);
    public override string ConfigVersion => GetText(ConfigVersionName);

    IRemoteConfig? RemoteConfig => _cloud.App?.RemoteConfig;

    [Inject]
    public void Construct(FirebaseServiceModule cloud) => _cloud = cloud;

    public async Task<OperationEndStatus> Initialize()
    {
        try
        {
            var config = RemoteConfig ?? throw new InvalidOperationException("There is no cloud app to ask for the remote config.");
            // The limit covers both steps: fetching and activating the values.
            var limit = World.Tasks.Delay(configLoadWaitDuration, this);
            await config.SetDefaultsAsync(s_defaults);
            var loading = await Fetch(config) ? Activate(config) : Task.Delay(Timeout.Infinite);
            if (await Task.WhenAny(loading, limit) != loading)
                throw new TimeoutException("Loading remote config wait time is finished. Config load failed");
            Log.Info("Remote config received successfully");
            return OperationEndStatus.Success;
        }
        finally { HasFinishedLoading = true; }
    }

    public void AddOnConfigEventListener(EventHandler<RemoteConfigUpdate> listener) => RemoteConfig!.Updated += listener;
    public void RemoveOnConfigEventLiastener(EventHandler<RemoteConfigUpdate> listener) => RemoteConfig!.Updated -= listener;

    async Task<bool> Fetch(IRemoteConfig config)
    {
        try { await config.FetchAsync(); }
        catch (CloudException error) { Log.Info(error.Message); }
        LastFetchStatus = config.LastFetchStatus;
        if (LastFetchStatus == RemoteConfigStatus.Success) return true;
        Log.Error($"FetchComplete was unsuccessful\nLastFetchStatus: {LastFetchStatus}");
        return false;
    }

    async Task Activate(IRemoteConfig config)
    {
        await config.ActivateAsync();
        Log.Info($"Remote data loaded and ready for use. Last fetch time {config.LastFetchTime}.");
        IsConfigLoaded = true;
        Log.Info($"UKRevenuThreshold: {UKRevenuThreshold}");
    }

    bool GetBool(string key) => bool.TryParse(GetText(key), out var yes) && yes;
    string GetText(string key) => RemoteConfig?.GetValue(key) ?? "";
}
