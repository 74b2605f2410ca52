namespace Fenholt.Enemies;

/// <summary>Areas in which no new objects may be placed, in the order of their registration.</summary>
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
