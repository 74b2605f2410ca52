namespace Fenholt.Buildings;

/// <summary>A bag with several kinds of contents.</summary>
public sealed class GatherBag_MultipleResources : GatherBag
{
    public List<Template> _resources = [];

    /// <summary>How many of each kind fall out.</summary>
    public List<int> _resourcesCount = [];

    protected override IEnumerable<Template?> Contents => _resources.Zip(_resourcesCount).SelectMany(static kind => Enumerable.Repeat(kind.First, kind.Second));
}
