namespace Fenholt.Meta;

/// <summary>How rare things look and how often they come.</summary>
public sealed class RarityConfigData
{
    public string? quality;
}
