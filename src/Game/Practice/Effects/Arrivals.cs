/*
 * Brings pictures into view by movement, fading or a delayed start. Two components do their work
 * once from OnFirstRun and call Destroy after a timed wait. A third keeps its AppearFromNothing
 * disabled until the watched object is gone or inactive, then enables it. The fence builds on an
 * inherited routine and can hide its posts again.
 */
namespace Fenholt.Practice;

/// <summary>Drops pictures into their places, one after another.</summary>
public sealed class DropFromSkyOnStart : Component
{
    const float Height = 30, Rest = 2;

    public float duration = 0.6f;
    public float timeBetweenDrops = 0.15f;
    public PictureRenderer[] spritesToDrop = [];

    protected override void OnFirstRun() => StartRoutine(Drop());

    IEnumerator<Wait> Drop()
    {
        // The targets are read before the lift, because the next loop overwrites the positions to
        // which the pictures must return.
        var places = Array.ConvertAll(spritesToDrop, static sprite => sprite.Position);
        for (var i = 0; i < places.Length; i++) spritesToDrop[i].Position = new(places[i].X, places[i].Y + Height, 0);
        for (var i = 0; i < places.Length; i++)
        {
            spritesToDrop[i].Enabled = true;
            spritesToDrop[i].Transform.MoveTo(places[i], duration).Eased(Ease.OutCirc);
            yield return Wait.Seconds(timeBetweenDrops);
        }
        // Each drop has already waited timeBetweenDrops, so three pictures with the defaults reach
        // Destroy after 0.45 + 2.6 = 3.05 seconds.
        yield return Wait.Seconds(duration + Rest);
        Destroy();
    }
}

/// <summary>Some pictures fly out of one point to their places, while the others fade in.</summary>
public sealed class AppearFromNothing : Component
{
    const float FadeTime = 1, Rest = 2;

    public PictureRenderer[] spritesWithMovement = [];
    public PictureRenderer[] spritesWithoutMovement = [];
    public float _startXOffset;
    public float _startYOffset = 3;
    public float _duration = 2;

    protected override void OnFirstRun()
    {
        foreach (var sprite in spritesWithoutMovement)
        {
            (sprite.Enabled, sprite.Color) = (true, sprite.Color.WithAlpha(0));
            sprite.FadeTo(1, FadeTime);
        }
        // Burst divides by the count and reads the first picture, so it must not run on an empty
        // array.
        if (spritesWithMovement.Length > 0) Burst();
    }

    void Burst()
    {
        // Four pictures with the default two seconds give a share of 0.5: size and X take 1
        // second, Y takes 1.5, and all pictures start together.
        var share = _duration / spritesWithMovement.Length;
        // Read before the loop, which moves the first picture too. Only X is shared; each picture
        // starts at its own Y plus the offset.
        var from = spritesWithMovement[0].Position.X - _startXOffset;
        foreach (var sprite in spritesWithMovement)
        {
            var (scale, place, moved) = (sprite.Transform.LocalScale, sprite.Position, sprite.Transform);
            (moved.LocalScale, moved.Position) = (Vector3.Zero, new(from, place.Y + _startYOffset, place.Z));
            sprite.Enabled = true;
            moved.ScaleTo(scale, 2 * share).Eased(Ease.InOutBack);
            moved.MoveYTo(place.Y, 3 * share).Eased(Ease.InOutBack);
            moved.MoveXTo(place.X, 2 * share);
        }
        Delay(2 * _duration + Rest, Destroy);
    }
}

/// <summary>Delays the appearance until another object is gone.</summary>
public sealed class AppearOnDeactivation : Component
{
    public required SceneObject _objectToCheck;

    AppearFromNothing _appearer = null!;

    protected override void OnCreated()
    {
        _appearer = Require<AppearFromNothing>();
        _appearer.Enabled = false;
    }

    protected override void OnPhysicsStep()
    {
        if (_objectToCheck.Alive() && _objectToCheck.ActiveInHierarchy) return;
        _appearer.Enabled = true;
        Destroy();
    }
}

/// <summary>Posts that can be made to rise out of the ground at any time.</summary>
public sealed class Fence : AppearFromGroundOnStart
{
    public new void Disable()
    {
        foreach (var post in spritesToAppear) post.Enabled = false;
    }

    public void Enable() => StartRoutine(Rise());
}
