/*
 * Shows the consent dialog for personalised adverts and stores the answer as 0 or 1 in the
 * device's preferences. ShowFormAsync hands the stored value to the dialog as the first state of
 * the switch and writes back the state that the dialog returns. The analytics entry has no switch,
 * only a button that fetches an address and opens it.
 */
namespace Fenholt.Services;

/// <summary>Asks for consent to personalised adverts. The device remembers the answer.</summary>
public sealed class GDPRForm : Component
{
    /// <summary>
    /// Both the id of the switch and the key of its answer. ShowFormAsync finds the answer only
    /// while the two are equal.
    /// </summary>
    const string ADS_PERSONALIZATION_CONSENT = "Ads";

    static readonly string s_isCanCollectDataPrefsKey = "IsCanCollectData";

    public GDPRFormLocalization _consentFormLocalization = new();

    PoliciesData _policiesData = null!;
    IConsentDialogs _dialogs = null!;
    IAnalyticsService _analytics = null!;
    Preferences _preferences = null!;

    /// <summary>True until the player refuses.</summary>
    public bool IsCanCollectData
    {
        // The default of 1 makes a device without a stored answer count as consenting.
        get => _preferences.GetInt(s_isCanCollectDataPrefsKey, 1) == 1;
        set => _preferences.SetInt(s_isCanCollectDataPrefsKey, value ? 1 : 0);
    }

    [Inject]
    public void Construct(PoliciesData policiesData, IConsentDialogs dialogs, IAnalyticsService analytics, Preferences preferences) =>
        (_policiesData, _dialogs, _analytics, _preferences) = (policiesData, dialogs, analytics, preferences);

    public async Task ShowFormAsync()
    {
        await World.Tasks.NextFrame();
        var words = _consentFormLocalization;
        var answers = await _dialogs.Show(
            [
                new(ADS_PERSONALIZATION_CONSENT, words.AdsPersonalization, words.WhenEnabled, IsCanCollectData),
                new("Analytics", words.AnalyticsPrivacy, words.CollectedDataAllows, Button: words.OpenAnalytics, OnButton: AnalyticsPrivacyButtonClicked),
            ],
            _policiesData.PartnersPrivacyPolicies);
        IsCanCollectData = answers[ADS_PERSONALIZATION_CONSENT];
    }

    public void AnalyticsPrivacyButtonClicked() => World.Tasks.Forget(OpenAnalytics());

    async Task OpenAnalytics()
    {
        // Fetching and opening share one try, so a failure of either ends in the log.
        try { _dialogs.Open(await _analytics.GetPrivacyAddress()); }
        catch (Exception error) { Log.Error($"Couldn't fetch url: {error.Message}"); }
    }

    public sealed class GDPRFormLocalization
    {
        public Phrase AdsPersonalization = Phrase.Of("consent.ads");
        public Phrase WhenEnabled = Phrase.Of("consent.ads.about");
        public Phrase AnalyticsPrivacy = Phrase.Of("consent.notes");
        public Phrase CollectedDataAllows = Phrase.Of("consent.notes.about");
        public Phrase OpenAnalytics = Phrase.Of("consent.notes.open");
    }
}
