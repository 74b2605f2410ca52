/*
 * Creates one object per template at the position with the same index, under the given parent, and
 * returns them in that order.
 */
namespace Fenholt.Enemies;

public sealed class ObjectsInstantiator : Component
{
    public bool applyNewScaleToInstances;
    public Vector3 instancesNewScale = Vector3.One;

    public List<SceneObject> InstantiateObjects(IReadOnlyList<Template> templates, IReadOnlyList<Vector3> positions, Transform? parent)
    {
        if (templates.Count != positions.Count) throw new ArgumentException("The numbers of templates and positions should be equal");
        var instances = new List<SceneObject>(templates.Count);
        for (var i = 0; i < templates.Count; i++)
        {
            instances.Add(Object.Scene!.Create(templates[i], positions[i], parent: parent));
            // Replaces the local scale instead of multiplying it, so the template's own scale does
            // not count.
            if (applyNewScaleToInstances) instances[i].Transform.LocalScale = instancesNewScale;
        }
        return instances;
    }
}
