using System.Text.Json.Nodes;

namespace Fenholt.Tests;

/// <summary>
/// Damages every single value of a played save, one after another and in several ways, and starts
/// the game with it. Several programs share the work.
/// </summary>
sealed class DamagedSaves(Computer computer)
{
    string _save = "", _copy = "";

    static readonly string[] s_ways = ["null", "gone", "empty", "another type", "absurdly large"];

    /// <summary>Prints a line for each change after which the player cannot enter his village.</summary>
    public static void Run(int part, int parts)
    {
        using var computer = new Computer();
        new DamagedSaves(computer).TryAll(part, parts);
    }

    void TryAll(int part, int parts)
    {
        computer.StartToMenu();
        computer.Game.GoTo(SceneNames.Level);
        computer.Game.Run(1);
        computer.Quit();
        (_save, _copy) = (computer.SavePath, computer.CloudPath);
        var (save, copy) = (File.ReadAllText(_save), File.ReadAllText(_copy));

        var number = 0;
        foreach (var (what, damage) in Damage(save))
            if (number++ % parts == part && damage() is { } damaged)
                Try("save", what, damaged, copy, throughLevel: !what.StartsWith("/configs", StringComparison.Ordinal));
        foreach (var (what, damage) in Damage(copy))
            if (number++ % parts == part && damage() is { } damaged)
                Try("cloud", what, null, damaged, throughLevel: true);
        Console.WriteLine($"{number} changes");
    }

    void Try(string document, string what, string? save, string copy, bool throughLevel)
    {
        foreach (var file in Directory.GetFileSystemEntries(Path.GetDirectoryName(_save)!, "UserData.txt*")) File.Delete(file);
        foreach (var file in Directory.GetFileSystemEntries(Path.GetDirectoryName(_copy)!)) File.Delete(file);
        if (save is not null) File.WriteAllText(_save, save);
        File.WriteAllText(_copy, copy);
        try
        {
            computer.Start();
            computer.RunUntil(() => computer.Scene == SceneNames.Menu || IsStuck);
            if (computer.Scene != SceneNames.Menu) throw new InvalidOperationException("The game could not start.");
            if (!throughLevel) return;
            computer.Game.GoTo(SceneNames.Meta);
            computer.Game.GoTo(SceneNames.Level);
        }
        catch (Exception error) { Console.WriteLine($"{document} {what}: {error.Message}"); }
        finally { computer.Kill(); }
    }

    bool IsStuck => computer.World.Scenes.Lasting.Find<ServicesInitFailedWindow>() is not null;

    static IEnumerable<(string What, Func<string?> Change)> Damage(string json)
    {
        var root = JsonNode.Parse(json)!;
        return from place in Places(root, "").ToArray()
               from way in s_ways
               select ($"{place.Path} {way}", new Func<string?>(() => Change(root, place.Parent, place.Key, way)));
    }

    static string? Change(JsonNode root, JsonNode parent, object key, string way)
    {
        var old = key is string name ? parent[name] : parent[(int)key];
        if (way == "gone" && parent is JsonArray || way == "absurdly large" && old is not JsonValue) return null;
        var value = Damaged(old, way);
        if (way == "gone")
        {
            var map = parent.AsObject();
            var index = map.IndexOf((string)key);
            map.RemoveAt(index);
            var without = root.ToJsonString();
            map.Insert(index, (string)key, old);
            return without;
        }
        Put(parent, key, value);
        var text = root.ToJsonString();
        Put(parent, key, old);
        return text;
    }

    static void Put(JsonNode parent, object key, JsonNode? value)
    {
        if (key is string name) parent[name] = value;
        else parent[(int)key] = value;
    }

    static JsonNode? Damaged(JsonNode? old, string way) => (way, old?.GetValueKind()) switch
    {
        ("null", _) => null,
        ("empty", System.Text.Json.JsonValueKind.Object) => new JsonObject(),
        ("empty", System.Text.Json.JsonValueKind.Array) => new JsonArray(),
        ("empty", System.Text.Json.JsonValueKind.Number) => 0,
        ("empty", _) => "",
        ("another type", System.Text.Json.JsonValueKind.String) => 7,
        ("another type", System.Text.Json.JsonValueKind.Object) => new JsonArray(1),
        ("another type", System.Text.Json.JsonValueKind.Array) => new JsonObject { ["a"] = 1 },
        ("another type", _) => "many",
        ("absurdly large", System.Text.Json.JsonValueKind.String) => new string('9', 100_000),
        _ => JsonNode.Parse("9223372036854775807"),
    };

    static IEnumerable<(JsonNode Parent, object Key, string Path)> Places(JsonNode node, string path) => node switch
    {
        JsonObject map => map.SelectMany(entry => Inside(node, entry.Key, entry.Value, path)),
        JsonArray list => list.SelectMany((value, i) => Inside(node, i, value, path)),
        _ => [],
    };

    static IEnumerable<(JsonNode Parent, object Key, string Path)> Inside(JsonNode parent, object key, JsonNode? value, string path) =>
        (value is null ? [] : Places(value, $"{path}/{key}")).Prepend((parent, key, $"{path}/{key}"));
}
