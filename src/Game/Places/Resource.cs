namespace Fenholt.Places;

/// <summary>Lies on the ground until the hero walks over it, and flies to its counter then, even while the game is paused.</summary>
public abstract class Resource : Component
{
    const float Turn = 90;
    const int InFrontOfAll = 1000;

    static readonly Vector3 s_punch = new(1, 1, 0);

    public AudioManager? _audioMag;
    public AudioPool? _pickUpSound;

    /// <summary>It is on its way to its counter.</summary>
    public bool IsPickedUp { get; private set; }

    /// <summary>Nobody can take it before it has come to rest.</summary>
    public void SetPickUpDelay(float seconds)
    {
        var touch = Require<Collider>();
        touch.Enabled = false;
        Delay(seconds, () => touch.Enabled = true);
    }

    public void SetSpriteOrder(int order) => Require<SpriteRenderer>().Order = order;

    public void PickUp(float flyTime, ResourceManager counters)
    {
        IsPickedUp = true;
        counters.OnResourcePickUp.Invoke(this);
        Require<Collider>().Enabled = false;
        Transform.CompleteTweens();
        _audioMag?.PlayAudio(_pickUpSound);
        SetSpriteOrder(InFrontOfAll);

        // Its way is one across the screen, wherever the camera goes meanwhile.
        if (World.Drawing.Camera is { } camera) Transform.SetParent(camera.Transform);
        var place = counters.UITransformWorldPosition(this);
        Transform.PunchScale(s_punch, flyTime, vibrato: 2, elasticity: 0.35f).Unscaled();
        Transform.TurnTo(Turn, flyTime).Unscaled();
        Transform.MoveLocallyTo(Transform.Parent?.PointToLocal(place) ?? place, flyTime).Eased(Ease.InBack).Unscaled().OnComplete(() =>
        {
            counters.OnResourceReachedDestination.Invoke(this);
            Object.Destroy();
        });
    }
}

public sealed class Coin : Resource;

/// <summary>Buys nothing, but there is somebody who thinks better with some of them.</summary>
public sealed class Mushroom : Resource;

/// <summary>What coins are made after, and as good as one.</summary>
public sealed class Acorn : Resource;
