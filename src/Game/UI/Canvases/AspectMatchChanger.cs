namespace Fenholt.UI;

/// <summary>Adapts its object to screens that are wider or squarer than the reference screen.</summary>
public abstract class AspectMatchChanger : Component
{
    const float _FIXED_COMPARE = 0.01f;

    protected override void OnFirstRun()
    {
        CheckMatch();
        World.Interface.Resized += CheckMatch;
    }

    protected override void OnDestroyed() => World.Interface.Resized -= CheckMatch;

    public void CheckMatch()
    {
        var screen = World.Drawing.ScreenSize;
        var current = screen.X / screen.Y;
        var difference = current - GetTargetAspect();
        if (difference >= _FIXED_COMPARE) SetLongAspect(current);
        else if (difference <= -_FIXED_COMPARE) SetSquareAspect(current);
    }

    protected abstract float GetTargetAspect();
    protected abstract void SetLongAspect(float currentAspect);
    protected abstract void SetSquareAspect(float currentAspect);
}
