using System.Text.Json;

namespace Fenholt.Services;

using FieldMap = OrderedDictionary<string, object?>;

sealed class LocalFunctions(LocalDatabase database, ICloudAuth auth, ShippedData data, CloudConnection connection) : ICloudFunctions
{
    public Task<object?> CallAsync(string name, IReadOnlyDictionary<string, object?> argument)
    {
        var user = auth.CurrentUser;
        return connection.Ask<object?>(CloudCalls.Function, () =>
        {
            if (user is null) throw new CloudException("Nobody is signed in.");
            if (name != "getUser") throw new CloudException($"There is no function \"{name}\".");
            Log.Info($"The cloud answers {name} for {user.UserId} with config version {argument.GetValueOrDefault("config_version")}");
            return GetUser(user.UserId);
        });
    }

    /// <summary>The user's document with today's configs, which are never stored with it.</summary>
    FieldMap GetUser(string userId)
    {
        var path = database.PathOf("users", userId);
        SafeFile.RemoveLeftovers(path);
        var document = ReadOrSetAside(path);
        if (document is null)
        {
            document = data.FirstDocument(userId);
            LocalDatabase.Write(path, document, SetOptions.Overwrite);
        }
        document["configs"] = data.Configs();
        return document;
    }

    // A document that nobody can read must not lock its player out.
    static FieldMap? ReadOrSetAside(string path)
    {
        try { return LocalDatabase.Read(path); }
        catch (CloudException error) when (error.InnerException is JsonException)
        {
            Log.Error($"{error.Message} It was set aside as {SafeFile.SetAside(path)}.");
            return null;
        }
    }
}
