/*
 * Waits for the remote values and the network check, then shows the age form if there is a
 * connection, the remote switch allows it and it has not been shown before. Skipping the form also
 * counts as success.
 */
namespace Fenholt.Services;

public sealed class AgeFormInitializer : ConsentInitializer
{
    static readonly string s_isAgeFormAlreadyShownPrefsKey = "IsAgeFormAlreadyShown";

    AgeForm _ageForm = null!;
    UserNetworkInfoProvider _userNetworkInfoProvider = null!;

    protected override string ShownKey => s_isAgeFormAlreadyShownPrefsKey;

    [Inject]
    public void Construct(AgeForm ageForm, UserNetworkInfoProvider userNetworkInfoProvider) =>
        (_ageForm, _userNetworkInfoProvider) = (ageForm, userNetworkInfoProvider);

    public override async Task<OperationEndStatus> Initialize()
    {
        await WaitForRemoteValues();
        var isAllowed = _remoteConfigProvider.ShowAgeFormValue;
        Log.Info($"RemoteConfig show_age_form value: {isAllowed}");
        await World.Tasks.WaitWhile(() => !_userNetworkInfoProvider.IsRequestDone);
        var network = _userNetworkInfoProvider.GetLastUserNetworkInfoResultSafe();
        // Leaves IsAlreadyShown as it is, so a later start can still ask the player.
        if (!network.IsInternetConnectionOn || IsAlreadyShown || !isAllowed) return OperationEndStatus.Success;
        await _ageForm.ShowFormAsync();
        // Set only after the form has closed, so a form that fails with an exception can come
        // again. Closing it without an answer counts as shown.
        IsAlreadyShown = true;
        return OperationEndStatus.Success;
    }
}
