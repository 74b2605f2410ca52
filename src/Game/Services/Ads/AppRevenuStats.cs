/*
 * Keeps a running total of advert income in the preferences and logs once when it reaches a
 * threshold. AppRevenuStats subscribes to the adverts controller in its constructor, so creating
 * it is enough to start the count, and it asks the threshold provider again at each payment.
 */
namespace Fenholt.Services;

public interface IRevenuThresholdProvider
{
    float GetRevenuThreshold();
}

/// <summary>Set by the operators of the game.</summary>
public sealed class DummyRevenuThresholdProvider(RemoteConfigProvider remoteConfigProvider) : IRevenuThresholdProvider
{
    /// <summary>
    /// Read afresh on each call, so a changed remote value counts from the next advert on.
    /// </summary>
    public float GetRevenuThreshold() => (float)remoteConfigProvider.UKRevenuThreshold;
}

/// <summary>Adds up the income from adverts on this device, and reports once when it reaches the threshold.</summary>
public sealed class AppRevenuStats
{
    static readonly string s_totalRevenuPrefsKey = "AppRevenuStats_TotalRevenu";
    static readonly string s_isRevenuLogThrownPrefsKey = "AppRevenuStats_IsRevenuLogThrown";

    readonly UserNetworkInfoProvider _userNetworkInfoProvider;
    readonly IRevenuThresholdProvider _thresholdProvider;
    readonly Preferences _preferences;

    public AppRevenuStats(
        IAdsController adsController, UserNetworkInfoProvider userNetworkInfoProvider, IRevenuThresholdProvider thresholdProvider, Preferences preferences)
    {
        (_userNetworkInfoProvider, _thresholdProvider, _preferences) = (userNetworkInfoProvider, thresholdProvider, preferences);
        adsController.OnImpressionValueReady += OnRevenuReady;
        Log.Info("App revenue stats initialized.");
    }

    public float TotalRevenu
    {
        get => _preferences.GetFloat(s_totalRevenuPrefsKey);
        private set => _preferences.SetFloat(s_totalRevenuPrefsKey, value);
    }

    /// <summary>
    /// The flag is saved as the number 1, so the report is not repeated after a restart.
    /// </summary>
    public bool IsRevenuLogThrown => _preferences.GetFloat(s_isRevenuLogThrownPrefsKey) == 1f;

    /// <summary>
    /// The income is added before the check: with a threshold of 1, a total of 0.75 and a payment
    /// of 0.5 give 1.25 and the report. Later payments still raise the total, but log nothing.
    /// </summary>
    public void OnRevenuReady(double revenue)
    {
        var country = _userNetworkInfoProvider.GetLastUserNetworkInfoResultSafe().CountryCode;
        TotalRevenu += (float)revenue;
        var threshold = _thresholdProvider.GetRevenuThreshold();
        if (IsRevenuLogThrown || TotalRevenu < threshold) return;
        Log.Info($"On revenue threshold over.\nthreshold: {threshold}\ncountry: {country}");
        _preferences.SetFloat(s_isRevenuLogThrownPrefsKey, 1);
    }
}
