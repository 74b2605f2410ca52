namespace Fenholt.Services;

/// <summary>The data that the cloud has for all players: the first user document, the balance configs and the remote values.</summary>
sealed class ShippedData(string folder)
{
    public FieldMap Configs()
    {
        var configs = new FieldMap();
        foreach (var path in Directory.EnumerateFiles(Path.Combine(folder, "balance"), "*.json").Order(StringComparer.Ordinal))
            configs[Path.GetFileNameWithoutExtension(path)] = CloudJson.Read(File.ReadAllBytes(path));
        return configs;
    }

    public FieldMap RemoteConfig() => CloudJson.Read(File.ReadAllBytes(Path.Combine(folder, "remote-config.json")));

    /// <summary>Heroes have keys that begin with the user id.</summary>
    public FieldMap FirstDocument(string userId)
    {
        var document = CloudJson.Read(File.ReadAllBytes(Path.Combine(folder, "first-user.json")));
        var sample = (string)document["uid"]!;
        document["uid"] = userId;
        var progress = (FieldMap)document["user_progress"]!;
        var heroes = new FieldMap();
        foreach (var (key, hero) in (FieldMap)progress["user_heroes"]!) heroes.Add(key.Replace(sample, userId), hero);
        progress["user_heroes"] = heroes;
        return document;
    }
}
