namespace Fenholt.Services;

/// <summary>The texts of the policies. The game shows them itself instead of opening a web page.</summary>
public sealed class PoliciesData
{
    public Phrase PrivacyPolicyLink { get; } = Phrase.Of("policy.game");
    public Phrase[] PartnersPrivacyPolicies { get; } = [Phrase.Of("policy.search"), Phrase.Of("policy.engine"), Phrase.Of("policy.others")];
}

/// <summary>Shows the privacy policy at the first start. After that, analytics may record events.</summary>
public sealed class PrivacyPolicyInitializer : ConsentInitializer
{
    static readonly string s_isPrivacyPolicyFormAlreadyShownPrefsKey = "IsPrivacyPolicyFormAlreadyShown";

    PoliciesData _policiesData = null!;
    IConsentDialogs _dialogs = null!;
    IAnalyticsService _analytics = null!;

    protected override string ShownKey => s_isPrivacyPolicyFormAlreadyShownPrefsKey;

    [Inject]
    public void Construct(PoliciesData policiesData, IConsentDialogs dialogs, IAnalyticsService analytics) =>
        (_policiesData, _dialogs, _analytics) = (policiesData, dialogs, analytics);

    public override async Task<OperationEndStatus> Initialize()
    {
        await WaitForRemoteValues();
        var isAllowed = _remoteConfigProvider.ShowPrivacyPolicyFormValue;
        Log.Info($"RemoteConfig show_privacy_policy_form value: {isAllowed}");
        if (!IsAlreadyShown && isAllowed)
        {
            IsAlreadyShown = true;
            await _dialogs.ShowTerms(_policiesData.PrivacyPolicyLink, _policiesData.PrivacyPolicyLink);
        }
        _analytics.SetCollection(true);
        return OperationEndStatus.Success;
    }
}
