namespace Fenholt.Scenes;

/// <summary>An old oak far from the settlement. Its acorns are free.</summary>
public static class WildOakTemplate
{
    const float Size = 0.75f, Crown = 6.2f, ReadWithin = 2;

    static readonly Vector3[] s_acorns = [new(-1.52f, 3.9f, 0), new(0.78f, 4.2f, 0), new(2.2f, 4, 0)];

    public static SceneObject Build()
    {
        var voice = new AudioManager();
        var oak = GroveTemplate.Oak("nature/tree-1", Size, s_acorns, voice);
        oak.Components.Add(Pieces.Heard(voice));
        oak.Add(new WildAcornTree { tree = oak.Require<ResourceTree>(), replenishTime = WildsValues.OakBearsEvery });
        // Above the signs of the heaps around the tree.
        var sign = PlaceSign.Build(Phrase.Of("place.oak"), Phrase.Of("place.oak.about"), 2 * ReadWithin, Crown);
        sign.Transform.LocalScale = new(1 / Size);
        oak.Children.Add(sign);
        return oak;
    }
}
