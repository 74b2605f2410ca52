/*
 * Shows the loading progress as a percentage and passes it on to an optional bar; Init must run
 * before the other methods, which use the label.
 */
using System.Globalization;

namespace Fenholt.Startup;

public sealed class LoadScreenProgressView : Component
{
    /// <summary>Shows the same progress.</summary>
    public LoadProgressBar? bar;

    Label _text = null!;

    public void Init() => _text = Require<Label>();

    public void SetProgress(float progress)
    {
        // The cast cuts off decimals, so 0.996 shows 99% and 100% appears only at 1.
        _text.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)(progress * 100)}%");
        bar?.SetProgress(progress);
    }

    public void SetAlpha(float alpha) => _text.Color = _text.Color.WithAlpha(alpha);
}
