namespace Fenholt.UI;

/// <summary>A short text in the world that rises and fades.</summary>
public sealed class PopupView : Component
{
    /// <summary>A sentence stays longer than a number, because it has to be read.</summary>
    const float StaySeconds = 0.2f, SecondsALetter = 0.06f;
    const int LettersOfNumber = 4;

    public Canvas Canvas { get; set; } = null!;
    public required Label _text;
    public float _fadeTime = 1;
    public float _highOffset = 1;

    /// <summary>The font is always bold, so bold text has a darker outline instead.</summary>
    public Color _plainEdge = Color.White, _boldEdge = Color.Black;

    Tween? _rise, _fade;
    Action? _complete;
    float _seconds;

    /// <summary>Returns this text to the pool.</summary>
    internal Action GoBack { get; set; } = static () => { };

    public void Show(Vector3 position, Phrase text, Action complete)
    {
        Canvas.Position = position;
        SetText(text);
        _complete = complete;
        PlayUpAnimation();
    }

    public void SetText(Phrase text) => _text.Phrase = text;
    public void SetTextColor(Color color) => _text.Color = color;
    public void SetTextSize(float multipleSize) => _text.Transform.LocalScale = new Vector3(multipleSize);

    public void SetTextBold(bool isBold) => _text.Outline = isBold ? _boldEdge : _plainEdge;
    public void SetOrderInLayer(int order) => Canvas.Order = order;

    public Tween PlayUpAnimation()
    {
        _text.Color = _text.Color.WithAlpha(1);
        var letters = _text.Text.Length;
        var seconds = letters <= LettersOfNumber ? StaySeconds : letters * SecondsALetter;
        if (_rise is not null && seconds == _seconds)
        {
            _fade!.Restart();
            _rise.Restart();
            return _rise;
        }
        _seconds = seconds;
        _fade?.Kill();
        _rise?.Kill();
        _fade = _text.FadeTo(0, _fadeTime).After(seconds);
        return _rise = Canvas.Transform.MoveLocalYTo(_highOffset, _fadeTime + seconds - StaySeconds).Relative().OnComplete(() => _complete?.Invoke());
    }
}
