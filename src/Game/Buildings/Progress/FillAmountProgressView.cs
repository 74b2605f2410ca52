/*
 * Follows the progress directly until IsDone is set, then runs the fill to 1, changes the colour
 * and shakes; clearing it runs the fill back to 0.
 */
namespace Fenholt.Buildings;

/// <summary>Fills a picture, and changes its colour when the work is done.</summary>
public sealed class FillAmountProgressView : WorkProgressView
{
    public required Image _progressBar;
    public required Shake _shake;
    public Color _doneColor;
    public float _effectsTransitionDuration = 1;

    Color _progressColor;
    bool _isDone;

    public override bool IsDone
    {
        get => _isDone;
        set
        {
            if (value == _isDone) return;
            _isDone = value;
            // Ends the earlier transition first, so that two never write the same fill. A bar at
            // 0.8 then runs from there to 1.
            World.Tweens.Complete(_progressBar);
            World.Tweens.Run(_progressBar, _progressBar.FillAmount, value ? 1 : 0, _effectsTransitionDuration, fill => _progressBar.FillAmount = fill);
            _progressBar.Color = value ? _doneColor : _progressColor;
            if (value) _shake.StartShake();
        }
    }

    protected override void OnCreated() => _progressColor = _progressBar.Color;
    protected override void OnProgressChanged(float progress) => _progressBar.FillAmount = _isDone ? 1 : progress;
}
