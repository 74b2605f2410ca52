namespace Fenholt.Level;

/// <summary>Sets the speed of the game while it is not paused.</summary>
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
