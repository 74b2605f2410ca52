/*
 * Holds the look, timing and start area of a resource's flying icons. CreateUIImage builds an icon
 * under a parent, and GetSpawnRange picks a random position for it.
 */
namespace Fenholt.UI;

/// <summary>How the icons of a resource appear and fly to its counter.</summary>
public sealed class ResourceConfig
{
    public required string resourceSprite { get; init; }
    public required ResourceType ResourceType { get; init; }
    public required string ResourceID { get; init; }
    public Vector2 sizeDelta { get; init; } = new(84, 84);
    public float rotation { get; init; }
    public (float Min, float Max) spawnRange_X { get; init; } = (-320, 320);
    public (float Min, float Max) spawnRange_Y { get; init; } = (-150, 190);
    public (float Min, float Max) defaultSpawnRange { get; init; } = (-40, 40);

    /// <summary>Seconds between two icons.</summary>
    public float SpawnDelay { get; init; } = 0.035f;
    public float MoveDelay { get; init; } = 0.07f;
    public SoundProvider? SpawnedSounds { get; init; }
    public SoundProvider? CollectedSounds { get; init; }

    public UIRect CreateUIImage(SceneObject parent)
    {
        // This rect is both attached to the new object and returned, so that the caller can move
        // the icon.
        var rect = new UIRect { Size = sizeDelta };
        parent.Children.Add(new SceneObject($"{ResourceType}")
        {
            Angle = rotation,
            Components = { rect, new Image { Picture = resourceSprite, KeepsAspect = true, TakesPointer = false } },
        });
        return rect;
    }

    /// <summary>
    /// Returns one random point. With the default values, a single icon gets both coordinates from
    /// -40 to 40, while one of several gets x from -320 to 320 and y from -150 to 190.
    /// </summary>
    public Vector2 GetSpawnRange(GameRandom random, bool single)
    {
        var (x, y) = single ? (defaultSpawnRange, defaultSpawnRange) : (spawnRange_X, spawnRange_Y);
        return new Vector2(random.Range(x.Min, x.Max), random.Range(y.Min, y.Max));
    }
}
