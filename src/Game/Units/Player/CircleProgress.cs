namespace Fenholt.Units;

/// <summary>A ring that empties and fills at its own speeds. A full one is not shown.</summary>
public sealed class CircleProgress : Component
{
    public required SpriteRenderer _progressBar;
    public float SecondsUntilEmpty { get; set; } = 1;
    public float SecondsUntilFull { get; set; } = 1;

    bool _recovery;

    public float FillAmount { get; private set; } = 1;

    /// <summary>The seconds that are left, or those already filled during the recovery.</summary>
    public float CurrentProgressTime => FillAmount * (_recovery ? SecondsUntilFull : SecondsUntilEmpty);

    public void ProgressCircle()
    {
        _recovery = false;
        Object.SetActive(true);
        Fill(FillAmount - World.Time.Delta / SecondsUntilEmpty);
    }

    public void Recover()
    {
        _recovery = true;
        Fill(FillAmount + World.Time.Delta / SecondsUntilFull);
        if (FillAmount < 1) return;
        _recovery = false;
        Object.SetActive(false);
    }

    void Fill(float amount)
    {
        FillAmount = Math.Clamp(amount, 0, 1);
        _progressBar.Material!.Arc2 = 360 * (1 - FillAmount);
    }
}
