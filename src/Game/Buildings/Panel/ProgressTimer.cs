using System.Globalization;

namespace Fenholt.Buildings;

/// <summary>A ring that closes, with the remaining seconds.</summary>
public abstract class ProgressTimer : Pseudo3DUIObject
{
    public SpriteRenderer progressCircle = null!;
    public WorldText timeDisp = null!;

    /// <summary>Shown while the time stands still because there are no workers.</summary>
    public SceneObject? waitsForHands;

    int _shownSeconds = -1;

    protected abstract bool WantsHands { get; }

    protected override void OnFrame() => waitsForHands?.SetActive(WantsHands);

    protected void ShowTime(float left, float whole)
    {
        (progressCircle.Material ??= new Material()).Arc2 = whole > 0 ? Math.Clamp(left / whole, 0, 1) * 360 : 0;
        var seconds = (int)left;
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        timeDisp.Text = string.Create(CultureInfo.InvariantCulture, $"{_shownSeconds}s");
    }
}
