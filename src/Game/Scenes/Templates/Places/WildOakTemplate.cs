namespace Fenholt.Scenes;

/// <summary>An old oak far from the settlement. Its acorns belong to whoever comes by.</summary>
public static class WildOakTemplate
{
    static readonly Vector3[] s_acorns = [new(-1.52f, 3.9f, 0), new(0.78f, 4.2f, 0), new(2.2f, 4, 0)];

    public static SceneObject Build()
    {
        var voice = new AudioManager();
        var oak = GroveTemplate.Oak("nature/tree-1", size: 0.75f, s_acorns, voice);
        oak.Components.Add(Pieces.Heard(voice));
        oak.Add(new WildAcornTree { tree = oak.Require<ResourceTree>(), replenishTime = WildsValues.OakBearsEvery });
        return oak;
    }
}
