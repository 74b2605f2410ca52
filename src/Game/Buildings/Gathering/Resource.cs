using Fenholt.Effects;

namespace Fenholt.Buildings;

/// <summary>Lies on the ground until the hero walks over it.</summary>
public abstract class Resource : Component
{
    const float Spin = 540;

    public AudioManager? _audioMag;
    public AudioPool? _pickUpSound;

    /// <summary>The hero's purse gets it.</summary>
    public Action? onReachDestination { get; set; }

    public void PickUp(float flyTime)
    {
        Require<Collider>().Enabled = false;
        Transform.CompleteTweens();
        _audioMag?.PlayAudio(_pickUpSound);
        Transform.TurnBy(Spin, flyTime);
        Transform.ScaleTo(0, flyTime).Eased(Ease.InBack).OnComplete(Arrive);
    }

    void Arrive()
    {
        onReachDestination?.Invoke();
        Object.Destroy();
    }
}

public sealed class Coin : Resource;
