/*
 * Decides at start-up whether the advert consent form appears, once the remote values and then the
 * network request are done. Until the form has been shown, each run first sets the consent from
 * the player's age. A skipped form ends in Success just like a shown one.
 */
namespace Fenholt.Services;

public sealed class GDPRFormInitializer : ConsentInitializer
{
    static readonly string s_isGDPRFormAlreadyShownPrefsKey = "IsGDPRFormAlreadyShown";

    GDPRForm _GDPRFormController = null!;
    AgeForm _ageForm = null!;
    UserNetworkInfoProvider _userNetworkInfoProvider = null!;

    protected override string ShownKey => s_isGDPRFormAlreadyShownPrefsKey;

    [Inject]
    public void Construct(GDPRForm form, AgeForm ageForm, UserNetworkInfoProvider userNetworkInfoProvider) =>
        (_GDPRFormController, _ageForm, _userNetworkInfoProvider) = (form, ageForm, userNetworkInfoProvider);

    public override async Task<OperationEndStatus> Initialize()
    {
        await WaitForRemoteValues();
        // Reads the stored flag directly, because IsAlreadyShown is also true without a player. An
        // answer given in the form is kept.
        if (Preferences.GetInt(ShownKey) != 1) _GDPRFormController.IsCanCollectData = !_ageForm.IsChild;
        var isAllowed = _remoteConfigProvider.ShowGDPRFormValue;
        Log.Info($"RemoteConfig show_gdpr_form value: {isAllowed}");
        await World.Tasks.WaitWhile(() => !_userNetworkInfoProvider.IsRequestDone);
        var network = _userNetworkInfoProvider.GetLastUserNetworkInfoResultSafe();
        if (!network.IsInEU || !network.IsInternetConnectionOn || IsAlreadyShown || _ageForm.IsChild || _ageForm.IsAgeUnknown || !isAllowed)
            return OperationEndStatus.Success;
        await _GDPRFormController.ShowFormAsync();
        // Set after the form returns, so if it fails, a later start can ask again.
        IsAlreadyShown = true;
        return OperationEndStatus.Success;
    }
}
