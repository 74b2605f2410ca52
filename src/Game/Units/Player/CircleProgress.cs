namespace Fenholt.Units;

/// <summary>A ring that empties and fills at its own speeds. A full one is not shown.</summary>
public sealed class CircleProgress : Component
{
    public SpriteRenderer _progressBar = null!;
    public float _secondsUntilEmpty = 1;
    public float _secondsUntilFull = 1;

    bool _recovery;

    public float SecondsUntilEmpty { get => _secondsUntilEmpty; set => _secondsUntilEmpty = value; }
    public float SecondsUntilFull { get => _secondsUntilFull; set => _secondsUntilFull = value; }
    public float FillAmount { get; private set; } = 1;

    /// <summary>The seconds that are left, or those already filled.</summary>
    public float CurrentProgressTime => FillAmount * (_recovery ? _secondsUntilFull : _secondsUntilEmpty);

    public void ProgressCircle()
    {
        _recovery = false;
        Object.SetActive(true);
        Fill(FillAmount - World.Time.Delta / _secondsUntilEmpty);
    }

    public void Recover()
    {
        _recovery = true;
        Fill(FillAmount + World.Time.Delta / _secondsUntilFull);
        if (FillAmount == 1) Object.SetActive(false);
    }

    void Fill(float amount)
    {
        FillAmount = Math.Clamp(amount, 0, 1);
        _progressBar.Material!.Arc2 = 360 * (1 - FillAmount);
    }
}
