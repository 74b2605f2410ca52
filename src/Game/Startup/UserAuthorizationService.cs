/*
 * Brings up Google Play and Firebase and makes sure that a session exists. Initialize first tries
 * to continue the previous session; without one it signs up through Google, and failing that
 * anonymously. A continued anonymous session is linked to the Google account if that is signed in.
 * The outcome is read from the Firebase module's userID, which may appear late, so sign-up ends
 * with a limited wait.
 */
namespace Fenholt.Startup;

/// <summary>Signs the player in, with a new account if he has none. Must run before the user document is loaded.</summary>
public sealed class UserAuthorizationService : Component, IInitializable
{
    /// <summary>For developers: deletes the account at every start and creates a new one.</summary>
    public bool tryReauthAnonim;
    /// <summary>
    /// The preferences key under which Initialize keeps the last user ID. It is used only when
    /// tryReauthAnonim is set.
    /// </summary>
    public string tokenTemporaryStorePlace = "token";

    GooglePlayServiceModule _googlePlayServc = null!;
    FirebaseServiceModule _firebaseService = null!;
    UserDataAccessService _dataAccessService = null!;
    Preferences _preferences = null!;

    public bool criticalService { get; init; }

    [Inject]
    public void Construct(
        GooglePlayServiceModule googlePlayServcModule, FirebaseServiceModule firebaseService, UserDataAccessService dataAccessService, Preferences preferences)
    {
        _dataAccessService = dataAccessService;
        _googlePlayServc = googlePlayServcModule;
        _firebaseService = firebaseService;
        _preferences = preferences;
    }

    /// <summary>
    /// Returns Success or throws; a sign-up that fails with no save to fall back on surfaces as an
    /// exception.
    /// </summary>
    public async Task<OperationEndStatus> Initialize()
    {
        await _googlePlayServc.InitializeService();
        await _firebaseService.InitializeService();
        await PerformAuthomaticAuthentification();
        if (!tryReauthAnonim) return OperationEndStatus.Success;

        await ReauthAnonim();
        var (previous, current) = (_preferences.GetString(tokenTemporaryStorePlace), _firebaseService.userID ?? "");
        if (previous != current)
        {
            Log.Info($"Previous user({previous}) and current user({current}) do not match. Deleting previous save");
            _preferences.SetString(tokenTemporaryStorePlace, current);
        }
        return OperationEndStatus.Success;
    }

    public async Task ReauthAnonim()
    {
        var googleSignInStatus = await _googlePlayServc.Authenticate();
        await PerformTotalUnathorization();
        await PerformAuthomaticSingUP(googleSignInStatus);
    }

    /// <summary>
    /// Signs out of both services without creating a new account; ReauthAnonim does that
    /// afterwards.
    /// </summary>
    public async Task PerformTotalUnathorization()
    {
        await _googlePlayServc.Unauthorize();
        await _firebaseService.Unauthorize();
    }

    async Task PerformAuthomaticAuthentification()
    {
        // Asked before the session is checked, because both sign-up and linking depend on the
        // answer.
        var googleSignInStatus = await _googlePlayServc.Authenticate();
        if (_firebaseService.TryContinuePreviousSession() == OperationEndStatus.Failed)
        {
            await PerformAuthomaticSingUP(googleSignInStatus);
            // Sign-up has already waited up to 1500, so a slow account gets up to 3500 in all.
            await AwaitAccount(longest: 2000);
        }
        else if (_firebaseService._authProvider == UserAuthProvider.Anonimous)
        {
            // The result of linking is not used here: a failure is logged and the start goes on.
            if (googleSignInStatus == OperationEndStatus.Success) await LinkWithGoogleAccount();
            else Log.Info(
                $"Google play service is not {(_googlePlayServc.initialized ? "signed in" : "initialized")}. " +
                "Link firebase account to google play account can't be performed");
        }
    }

    async Task PerformAuthomaticSingUP(OperationEndStatus googleSignInStatus)
    {
        Log.Info("Performing sign up");
        // The || skips Google sign-up if the Google sign-in failed; a failure of either leads to
        // the anonymous account.
        if (googleSignInStatus != OperationEndStatus.Success || await SignUpWithGoogle() != OperationEndStatus.Success)
        {
            // With an owner, a failed anonymous sign-up does not throw, and the wait below may
            // then run to its limit.
            var owner = await _dataAccessService.FindOwnerOfSave();
            // A player with a save on this device can play without an account until the cloud answers again.
            if (await _firebaseService.SingUpAnonymously(owner) != OperationEndStatus.Success && owner is null)
                throw new InvalidOperationException("Sign Up failed");
        }
        await AwaitAccount(longest: 1500);
    }

    /// <summary>The cloud may need a moment to activate a new account. After the limit the start continues anyway.</summary>
    Task AwaitAccount(int longest)
    {
        var limit = World.Tasks.Delay(longest, this);
        // Ends at once if the ID is already there. After the limit it can still be null, so
        // callers must not rely on it.
        return World.Tasks.WaitWhile(() => _firebaseService.userID is null && !limit.IsCompleted);
    }

    /// <summary>
    /// Without a code Firebase is not asked at all, and Failed sends the caller on to the anonymous
    /// sign-up.
    /// </summary>
    async Task<OperationEndStatus> SignUpWithGoogle() =>
        await GetAuthCode() is { } code ? await _firebaseService.SignInWithGooglePlay(code) : OperationEndStatus.Failed;

    async Task<OperationEndStatus> LinkWithGoogleAccount()
    {
        if (await GetAuthCode() is not { } code) return OperationEndStatus.Failed;
        var status = await _firebaseService.LinkAnonymousAccWithGoogleAcc(new CloudCredential(code));
        Log.Info(status == OperationEndStatus.Success
            ? "Anonymous account successfully linked to google account"
            : "Link anonymous account to google account unsuccessful");
        return status;
    }

    /// <summary>
    /// Logs a missing code itself; both callers only turn the null into Failed.
    /// </summary>
    async Task<string?> GetAuthCode()
    {
        var code = await _googlePlayServc.GetAuthCode();
        if (code is null) Log.Error("googleIdToken is null link firebase acc with google acc failed");
        return code;
    }
}
