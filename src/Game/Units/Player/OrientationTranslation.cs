namespace Fenholt.Units;

/// <summary>Lets the camera look ahead of the hero once he has kept his direction for a while. When he turns, it centres him again.</summary>
public sealed class OrientationTranslation : Component
{
    public float checkInterval = 0.6f;
    public float leanOffset = 3;
    public float leanTime = 1.2f;
    public float backTime = 0.5f;
    public Ease ease = Ease.InOutSine;
    public required ChangeOffset offsetCamera;

    readonly Timer _timer = new();
    float _originalOrientation;

    protected override void OnCreated()
    {
        _timer.Start();
        _originalOrientation = Transform.LocalScale.X;
    }

    protected override void OnFrame()
    {
        _timer.Evaluate(World.Time.Delta);
        var orientation = Transform.LocalScale.X;
        if (_timer.ElapsedTime >= checkInterval)
        {
            offsetCamera.ChangeSmoothOffset(-orientation * leanOffset, leanTime, ease);
            _timer.Stop();
        }
        if (orientation == _originalOrientation) return;
        _originalOrientation = orientation;
        offsetCamera.ChangeSmoothOffset(0, backTime, ease);
        _timer.Restart();
    }

    public void SetCamera(ChangeOffset camera) => offsetCamera = camera;
}
