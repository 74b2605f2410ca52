namespace Fenholt.Level;

/// <summary>Sets how fast the game runs while nobody holds the time.</summary>
public sealed class TimeScaleSetter : Component
{
    public float timeScale = 1;
    public bool setOnStart = true;

    protected override void OnFirstRun()
    {
        if (setOnStart) UpdateTimeScale();
    }

    public void UpdateTimeScale() => World.Time.BaseScale = timeScale;
}
