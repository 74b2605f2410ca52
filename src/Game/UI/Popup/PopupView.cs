namespace Fenholt.UI;

/// <summary>A short text in the world that rises and fades.</summary>
public sealed class PopupView : Component
{
    const float StaySeconds = 0.2f;

    public Canvas _canvas = null!;
    public Label _text = null!;
    public float _fadeTime = 1;
    public float _highOffset = 1;

    /// <summary>The typeface is bold in itself: what is bolder has a darker edge.</summary>
    public Color _plainEdge = Color.White, _boldEdge = Color.Black;

    Tween? _rise, _fade;
    Action? _complete;

    public Canvas Canvas => _canvas;

    /// <summary>To those that wait for the next text.</summary>
    internal Action GoBack { get; set; } = static () => { };

    public void Show(Vector3 position, Phrase text, Action complete)
    {
        _canvas.Position = position;
        SetText(text);
        _complete = complete;
        PlayUpAnimation();
    }

    public void SetText(Phrase text) => _text.Phrase = text;
    public void SetTextColor(Color color) => _text.Color = color;
    public void SetTextSize(float multipleSize) => _text.Transform.LocalScale = new Vector3(multipleSize);

    public void SetTextBold(bool isBold) => _text.Outline = isBold ? _boldEdge : _plainEdge;
    public void SetOrderInLayer(int order) => _canvas.Order = order;

    public Tween PlayUpAnimation()
    {
        _text.Color = _text.Color.WithAlpha(1);
        if (_rise is not null)
        {
            _fade!.Restart();
            _rise.Restart();
            return _rise;
        }
        _fade = _text.FadeTo(0, _fadeTime).After(StaySeconds);
        return _rise = _canvas.Transform.MoveLocalYTo(_highOffset, _fadeTime).Relative().OnComplete(() => _complete?.Invoke());
    }
}
