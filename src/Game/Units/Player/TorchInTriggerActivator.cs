/*
 * Fixes the torch as lit while the hero's object is inside the trigger, and returns it to the hour
 * when he leaves. Both trigger events go through IsPlayerInTrigger, which acts only on a change.
 */
using Hero = Fenholt.Units.Player;

namespace Fenholt.Units;

/// <summary>A dark place, in which the hero's torch always burns.</summary>
public sealed class TorchInTriggerActivator : Component
{
    SceneObject _player = null!;
    Torch _torch = null!;
    bool _isInTrigger;

    public bool IsPlayerInTrigger
    {
        get => _isInTrigger;
        set
        {
            // Stay events repeat, so without this the torch would be lit again each time.
            if (value == _isInTrigger) return;
            _isInTrigger = value;
            if (value) _torch.EnableTorchPermanent();
            else Leave();
        }
    }

    [Inject]
    public void Construct(Hero player) => (_player, _torch) = (player.Object, player.Object.GetBelow<Torch>(includeInactive: true)!);

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object == _player) IsPlayerInTrigger = true;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object == _player) IsPlayerInTrigger = false;
    }

    void Leave()
    {
        // Must come first: while staticTorch is set, FollowHour can neither draw the torch nor put
        // it away.
        _torch.UndoPermanentTorch();
        _torch.FollowHour();
    }
}
