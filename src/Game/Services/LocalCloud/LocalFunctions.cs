namespace Fenholt.Services;

sealed class LocalFunctions(LocalDatabase database, ICloudAuth auth, ShippedData data, CloudConnection connection) : ICloudFunctions
{
    public Task<object?> CallAsync(string name, IReadOnlyDictionary<string, object?> argument)
    {
        var user = auth.CurrentUser;
        return connection.Ask<object?>(CloudCalls.Function, () =>
        {
            if (user is null) throw new CloudException("Nobody is signed in.");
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

    /// <summary>The user's document with today's configs, which are never stored with it.</summary>
    FieldMap GetUser(string userId, string path)
    {
        SafeFile.RemoveLeftovers(path);
        // One that nobody can read comes empty: the game knows what to say, and asks to have it set aside.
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
