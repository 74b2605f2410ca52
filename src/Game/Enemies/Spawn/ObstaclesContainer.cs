namespace Fenholt.Enemies;

/// <summary>Everything that new objects must not stand on, in the order in which it came.</summary>
public sealed class ObstaclesContainer
{
    readonly List<SegmentProvider> _segmentProviders = [];

    public bool TryAddUniqueSegmentProvider(SegmentProvider segmentProvider)
    {
        if (_segmentProviders.Contains(segmentProvider)) return false;
        _segmentProviders.Add(segmentProvider);
        return true;
    }

    public bool TryRemoveSegmentProvider(SegmentProvider segmentProvider) => _segmentProviders.Remove(segmentProvider);
    public IReadOnlyList<SegmentProvider> GetSegmentProviders() => _segmentProviders;
}
