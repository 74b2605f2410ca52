using System.Globalization;

namespace Fenholt.UI;

/// <summary>Shows how many pigs the user has, and how many the map can hold.</summary>
public sealed class PigsCountDisplay
{
    const float FlashSeconds = 0.25f, MournSeconds = 1.2f;

    UnitsOnMapManageInstruments _units = null!;
    bool _isAnimationPlay;

    public required UIRect RootTransform { get; init; }
    public required Label CountDisp { get; init; }

    public void Init(UserDataAccessService dataAccessor)
    {
        _units = dataAccessor.CurrentMap!.units;
        _units.onRecruitsCountChange += UpdateValue;
        _units.onMaxRecruitsCountChange += UpdateMaxCount;
        UpdateValue(_units.unitsCount);
    }

    public void UpdateValue(int count) => Show(count, _units.maxUnitsCount);
    public void UpdateMaxCount(int count) => Show(_units.unitsCount, count);

    /// <summary>Shows that there is no room for another pig.</summary>
    public void PlayDoPunchAnimation()
    {
        if (!_isAnimationPlay) Flash(RootTransform.Transform.PunchScale(new Vector3(0.1f, 0.1f, 0), 2 * FlashSeconds, vibrato: 5), FlashSeconds);
    }

    /// <summary>Shows that a pig has died.</summary>
    public void Mourn()
    {
        if (!_isAnimationPlay) Flash(RootTransform.Transform.ShakePosition(new Vector3(8, 8, 0), 2 * FlashSeconds, vibrato: 12, randomness: 90), MournSeconds);
    }

    void Flash(Tween motion, float redFor)
    {
        _isAnimationPlay = true;
        var color = CountDisp.Color;
        RootTransform.World.Tweens.Sequence()
            .Append(motion)
            .Insert(0, CountDisp.ColorTo(Color.Red, FlashSeconds))
            .Insert(redFor, CountDisp.ColorTo(color, FlashSeconds))
            .OnComplete(() => _isAnimationPlay = false)
            // The game may stop before the counter has its usual colour again.
            .Unscaled();
    }

    void Show(int count, int most) => CountDisp.Text = string.Create(CultureInfo.InvariantCulture, $"{count}/{most}");
}
