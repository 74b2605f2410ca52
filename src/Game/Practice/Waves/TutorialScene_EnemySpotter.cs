namespace Fenholt.Practice;

/// <summary>Shows the next tutorial video when the first enemy comes into sight.</summary>
public sealed class TutorialScene_EnemySpotter : Component
{
    public required LightWeightSpotRange _spot;
    public required TutorialVideosBinder _videoBinder;

    protected override void OnFrame()
    {
        if (!_spot.CollidedWithObstacle) return;
        _videoBinder.ShowTutorial();
        Enabled = false;
    }
}
