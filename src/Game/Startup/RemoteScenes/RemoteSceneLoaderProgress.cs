using System.Globalization;

namespace Fenholt.Startup;

/// <summary>The progress of a content download, or a message about it.</summary>
public sealed class RemoteSceneLoaderProgress(Phrase message, float percent = 0) : InitProgress
{
    public override float percent { get; } = percent;
    public override Phrase message { get; } = message;

    /// <param name="size">The size of the whole download in bytes.</param>
    public static RemoteSceneLoaderProgress Of(long downloaded, string name, long size) => new(
        Phrase.Of("packs.scene", ("scene", name), ("loaded", Written(downloaded)), ("total", Written(size))), BToKb(downloaded) / BToKb(size));

    static string Written(long bytes) => BToKb(bytes).ToString("0.#", CultureInfo.InvariantCulture);
    static float BToKb(long bytes) => bytes / 1000f;
}
