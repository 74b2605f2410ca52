namespace Fenholt.Services;

sealed class LocalFunctions(LocalDatabase database, ICloudAuth auth, ShippedData data, CloudConnection connection) : ICloudFunctions
{
    public Task<object?> CallAsync(string name, IReadOnlyDictionary<string, object?> argument)
    {
        var user = auth.CurrentUser;
        return connection.Ask<object?>(CloudCalls.Function, () =>
        {
            if (user is null) throw new CloudException("No user is signed in.");
            Log.Info($"The cloud answers {name} for {user.UserId} with config version {argument.GetValueOrDefault("config_version")}");
            var path = database.PathOf("users", user.UserId);
            return name switch
            {
                "getUser" => GetUser(user.UserId, path),
                "setUserAside" => SafeFile.SetAside(path),
                _ => throw new CloudException($"There is no function \"{name}\"."),
            };
        });
    }

    /// <summary>Returns the user's document together with the current configs, which are not stored in it.</summary>
    FieldMap GetUser(string userId, string path)
    {
        SafeFile.RemoveLeftovers(path);
        // An unreadable document is returned as an empty one. The game then tells the player and sets it aside.
        if (!LocalDatabase.TryRead(path, out var document)) document = [];
        if (document is null)
        {
            document = data.FirstDocument(userId);
            LocalDatabase.Write(path, document, SetOptions.Overwrite);
        }
        document["configs"] = data.Configs();
        return document;
    }
}
