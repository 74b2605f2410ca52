namespace Fenholt.Engine;

/// <summary>Where a piece of content is stored.</summary>
/// <param name="PrimaryKey">The name that the game asks for. Players may see it.</param>
/// <param name="InternalId">The address, in a form that its provider understands.</param>
/// <param name="ProviderId">The provider that fetches it.</param>
/// <param name="Size">In bytes.</param>
/// <param name="Version">Changes with the content.</param>
/// <param name="Dependencies">The keys of other content that it needs.</param>
public sealed record ContentLocation(
    string PrimaryKey, string InternalId, string ProviderId, long Size = 0, int Version = 0, IReadOnlyList<string>? Dependencies = null);
