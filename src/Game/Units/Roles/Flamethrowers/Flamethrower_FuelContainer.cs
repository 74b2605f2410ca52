/*
 * Holds the fuel that the jet spends and the states check, and keeps the gauge in step with it. A
 * refill empties the tank first and fills it in one go after _refuelTime seconds, so Empty and
 * Reloading are both true in between.
 */
namespace Fenholt.Units;

/// <summary>The tank on a flamethrower's back, with its gauge.</summary>
public sealed class Flamethrower_FuelContainer : Component
{
    const int Segments = 4;

    public int Capacity { get; set; } = 100;
    public int _fuelConsumePerCall = 5;
    public int _refuelTime = 10;
    public required FlamethrowerAnimationController _animator;
    public required UnitObject _pyro;
    public AudioManager? _audioMag;

    /// <summary>Played whenever another quarter of the fuel is used up.</summary>
    public AudioPool? _segmentClip;

    /// <summary>Its width shows how much fuel is left.</summary>
    public required Transform _spriteMaskParent;

    public int CurrentFuel { get; private set; }
    public bool Empty => CurrentFuel <= 0;
    public bool Reloading { get; set; }

    protected override void OnCreated() => CurrentFuel = Capacity;

    public void ConsumeFuel()
    {
        if (Reloading || Empty) return;
        CurrentFuel = Math.Max(CurrentFuel - _fuelConsumePerCall, 0);
        ShowFuel((float)CurrentFuel / Capacity);
        // With a capacity of 100 a segment is 25, so steps of 5 give the sound at 75, 50 and 25,
        // but not at 0. A capacity below 4 gives a segment of 0, which must not reach the
        // remainder.
        if (!Empty && Capacity / Segments is > 0 and var segment && CurrentFuel % segment == 0) _audioMag?.PlayAudio(_segmentClip);
    }

    public void RefillFuel()
    {
        SetZeroFuel();
        // Set before ChangeRow, because FrontPlace gives a place again once this is true.
        Reloading = true;
        _animator.Reload();
        _spriteMaskParent.ScaleXTo(1, _refuelTime);
        _pyro.recruitmentSystem?.ChangeRow(_pyro);
        Delay(_refuelTime, Fill);
    }

    public void SetZeroFuel()
    {
        CurrentFuel = 0;
        ShowFuel(0);
    }

    void Fill()
    {
        CurrentFuel = Capacity;
        ShowFuel(1);
        Reloading = false;
    }

    void ShowFuel(float share) => _spriteMaskParent.LocalScale = _spriteMaskParent.LocalScale with { X = share };
}
