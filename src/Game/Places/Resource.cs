namespace Fenholt.Places;

/// <summary>Lies on the ground until the hero touches it, then flies to its counter, even while the game is paused.</summary>
public abstract class Resource : Component
{
    const float Turn = 90;
    const int InFrontOfAll = 1000;

    static readonly Vector3 s_punch = new(1, 1, 0);

    public AudioManager? _audioMag;
    public AudioPool? _pickUpSound;

    /// <summary>True while it flies to its counter.</summary>
    public bool IsPickedUp { get; private set; }

    /// <summary>It cannot be picked up before it has come to rest.</summary>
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

        // Moves with the camera, so that it crosses the screen in a straight line.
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

/// <summary>Buys nothing, but is needed at the mushroom desk.</summary>
public sealed class Mushroom : Resource;

/// <summary>Counts for the quest to gather acorns.</summary>
public sealed class Acorn : Resource;
