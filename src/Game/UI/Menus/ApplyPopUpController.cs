using System.Globalization;

namespace Fenholt.UI;

/// <summary>Reverts a change of the display unless the player confirms it in time. He cannot do that if the screen stays black.</summary>
public sealed class ApplyPopUpController : Component
{
    public required Button _revertButton;
    public required Label _timerText;
    public int _timeToWait = 10;
    public required OptionsController _optionsController;

    readonly Timer _timer = new();

    protected override void OnEnabled()
    {
        _timer.Restart();
        _optionsController.Enabled = false;
    }

    protected override void OnDisabled()
    {
        _timer.Stop();
        _optionsController.Enabled = true;
    }

    protected override void OnFrame()
    {
        _timer.Evaluate(World.Time.UnscaledDelta);
        var left = _timeToWait - (int)_timer.ElapsedTime;
        _timerText.Text = left.ToString(CultureInfo.InvariantCulture);
        if (left <= 0 || World.Input.IsPressed(Key.Escape)) _revertButton.onClick.Invoke();
    }
}
