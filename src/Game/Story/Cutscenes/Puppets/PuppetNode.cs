namespace Fenholt.Story;

/// <summary>Where the strings of a puppet are tied.</summary>
public sealed class PuppetNode : Component
{
    public string _nodeName = "";
    public Transform[] _nodeTransforms = [];

    public string NodeName => _nodeName;
    public IReadOnlyList<Transform> NodeTransforms => _nodeTransforms;
}
