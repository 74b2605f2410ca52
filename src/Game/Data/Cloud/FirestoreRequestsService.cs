namespace Fenholt.Data;

/// <summary>Requests the signed-in user's whole document from the cloud.</summary>
public sealed class FirestoreRequestsService(FirebaseServiceModule firebaseServc)
{
    /// <returns>Null if no user is signed in or the call fails.</returns>
    public Task<object?> GetUserData(string configVersion) => Call("getUser", configVersion);

    /// <summary>Renames the document in the cloud. The next request returns a new one.</summary>
    public Task<object?> SetUserAside(string configVersion) => Call("setUserAside", configVersion);

    async Task<object?> Call(string function, string configVersion)
    {
        if (firebaseServc is not { authStatus: UserAuthStatus.Authorized, App: { } app })
        {
            Log.Info("FirestoreRequestsService can't do operation GetUserData. User is not authorized");
            return null;
        }
        try
        {
            var data = await app.Functions.CallAsync(function, new Dictionary<string, object?> { ["config_version"] = configVersion });
            Log.Info("Trying to get user data");
            return data;
        }
        catch (Exception error)
        {
            Log.Error($"User get https function failed: \n{Messages(error)}");
            return null;
        }
    }

    static string Messages(Exception? error) => error is null ? "" : $"{error.Message}\n{Messages(error.InnerException)}";
}
