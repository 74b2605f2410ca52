using Hero = Fenholt.Units.Player;

namespace Fenholt.Units;

/// <summary>A dark place: in it, the hero's torch always burns.</summary>
public sealed class TorchInTriggerActivator : Component
{
    DayNightCycle _dayNightCycle = null!;
    SceneObject _player = null!;
    Torch _torch = null!;
    bool _isInTrigger;

    public bool IsPlayerInTrigger
    {
        get => _isInTrigger;
        set
        {
            if (value == _isInTrigger) return;
            _isInTrigger = value;
            if (value) _torch.EnableTorchPermanent();
            else Leave();
        }
    }

    [Inject]
    public void Construct(Hero player, DayNightCycle dayNightCycle)
    {
        (_player, _dayNightCycle) = (player.Object, dayNightCycle);
        _torch = player.Object.GetBelow<Torch>(includeInactive: true)!;
    }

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
        _torch.UndoPermanentTorch();
        if (_dayNightCycle.CurrentPhase == DayPhase.Night) _torch.EnableTorch();
        else _torch.DisableTorch();
    }
}
