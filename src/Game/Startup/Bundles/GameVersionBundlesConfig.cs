using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fenholt.Startup;

/// <summary>The version of every bundle that one version of the game needs.</summary>
/// <param name="latest_bundle_pack_version">Changes whenever any file of the pack changes.</param>
public sealed record GameVersionBundlesConfig(
    string game_version, string? latest_bundle_pack_version, IReadOnlyDictionary<string, int> bundles_pack_required_versions)
{
    public const string extension = ".packconf", FileName = "info" + extension;

    /// <returns>Null if the file is missing or damaged.</returns>
    public static GameVersionBundlesConfig? Read(string path)
    {
        byte[] content;
        try { content = File.ReadAllBytes(path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Info($"Data StreamReader got an exception. GameVersionBundlesConfig data load failed \n{error.Message}");
            return null;
        }
        try
        {
            var config = JsonSerializer.Deserialize(content, VersionJson.Default.GameVersionBundlesConfig);
            return config is null or { game_version: not null, bundles_pack_required_versions: not null }
                ? config
                : throw new JsonException("A member is missing.");
        }
        catch (JsonException error)
        {
            Log.Error($"Deserializing GameVersionBundlesConfig failed. Exception: {error.Message}");
            return null;
        }
    }
}

/// <summary>Generated at build time, because compiling the serializer would slow down every start.</summary>
[JsonSerializable(typeof(GameVersionBundlesConfig))]
sealed partial class VersionJson : JsonSerializerContext;
