namespace Fenholt.Engine;

/// <summary>Where a piece of content lies.</summary>
/// <param name="PrimaryKey">The game asks for it by this name, and players may read it.</param>
/// <param name="InternalId">The place as its provider understands it.</param>
/// <param name="ProviderId">Who fetches it.</param>
/// <param name="Size">In bytes.</param>
/// <param name="Version">Another one for every other content.</param>
/// <param name="Dependencies">The keys of what has to come with it.</param>
public sealed record ContentLocation(
    string PrimaryKey, string InternalId, string ProviderId, long Size = 0, int Version = 0, IReadOnlyList<string>? Dependencies = null);
