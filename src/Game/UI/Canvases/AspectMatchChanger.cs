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
        // Near the target, the long setting gives the normal look.
        if (current - GetTargetAspect() <= -_FIXED_COMPARE) SetSquareAspect(current);
        else SetLongAspect(current);
    }

    protected abstract float GetTargetAspect();
    protected abstract void SetLongAspect(float currentAspect);
    protected abstract void SetSquareAspect(float currentAspect);
}
