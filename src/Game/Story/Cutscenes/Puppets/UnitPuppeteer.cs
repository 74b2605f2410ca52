/*
 * Keeps a table from transforms of the leading rig to their counterparts in the led rig, and
 * copies the pose across in each late frame. The table is built on the first run by matching the
 * PuppetNode components of both rigs by name, then their transforms by index. The frame step only
 * reads this table, so nodes that change later need another call of CreateTransformsAssociations.
 */
namespace Fenholt.Story;

/// <summary>Lets one rig copy all movements of another.</summary>
public sealed class UnitPuppeteer : Component
{
    public required TransformProvider _puppetProvider;
    public required TransformProvider _puppeteerProvider;

    readonly Dictionary<Transform, Transform> _transformsAssociations = [];

    protected override void OnFirstRun() => CreateTransformsAssociations();

    protected override void OnLateFrame()
    {
        foreach (var (puppeteer, puppet) in _transformsAssociations)
            (puppet.Position, puppet.Rotation, puppet.LocalScale) = (puppeteer.Position, puppeteer.Rotation, puppeteer.LocalScale);
    }

    public void CreateTransformsAssociations()
    {
        if (_puppetProvider.GetTransform() is not { } puppet || _puppeteerProvider.GetTransform() is not { } puppeteer)
            throw new InvalidOperationException("puppet and/or puppeteer is null!");
        var (led, leading) = (puppet.Object.GetAllBelow<PuppetNode>(), puppeteer.Object.GetAllBelow<PuppetNode>());
        if (led.Count != leading.Count)
            throw new InvalidOperationException(
                $"puppetNodes count in {puppet.Object.Name} and puppeteerNodes count in {puppeteer.Object.Name} should be equal!");
        // Cleared only after the checks above, so a failure there keeps the former pairs.
        _transformsAssociations.Clear();
        foreach (var node in leading)
        {
            var same = led.Find(other => other.NodeName == node.NodeName)
                ?? throw new InvalidOperationException("The puppeteer contains a node that the puppet does not have!");
            if (same.NodeTransforms.Count != node.NodeTransforms.Count)
                throw new InvalidOperationException(
                    $"puppetNode Transforms count in {same.Object.Name} and puppeteerNode Transforms count in {node.Object.Name} should be equal!");
            // Pairs follow list order, so both nodes must list their transforms alike. Add throws
            // if a leading transform occurs twice.
            for (var i = 0; i < node.NodeTransforms.Count; i++) _transformsAssociations.Add(node.NodeTransforms[i], same.NodeTransforms[i]);
        }
    }
}
