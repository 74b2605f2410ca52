/*
 * Creates randomly picked templates at random points within the renderer's bounds and remembers
 * them, so that ClearSprites destroys just those; repeated PopulateSprites calls add to the
 * earlier ones.
 */
namespace Fenholt.Practice;

/// <summary>Scatters small objects over the picture of its object, and removes them again.</summary>
public sealed class SpriteDecorator : Component
{
    public required Template[] sprites;
    public int minCount = 3, maxCount = 8;

    readonly List<SceneObject> _populatedSprites = [];

    public void PopulateSprites()
    {
        var place = Require<SpriteRenderer>().Bounds;
        // Equal limits give that exact count without a draw; zero or less creates nothing.
        for (var left = minCount == maxCount ? minCount : World.Random.Range(minCount, maxCount); left > 0; left--)
        {
            var at = new Vector3(World.Random.Range(place.MinX, place.MaxX), World.Random.Range(place.MinY, place.MaxY), 0);
            _populatedSprites.Add(Object.Scene!.Create(World.Random.Pick(sprites), at, parent: Transform));
        }
    }

    public void ClearSprites()
    {
        foreach (var sprite in _populatedSprites) sprite.Destroy();
        _populatedSprites.Clear();
    }
}
