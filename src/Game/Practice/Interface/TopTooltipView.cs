namespace Fenholt.Practice;

/// <summary>One line at the top of the screen that slides in and out.</summary>
public sealed class TopTooltipView : Component
{
    public Label _textMesh = null!;
    public float _appearTime = 0.4f;
    public float _yOffset = 80;

    Vector3 _originalPosition;

    public Label DefaultTextMesh => _textMesh;

    protected override void OnFirstRun()
    {
        _originalPosition = Position;
        _textMesh.Color = _textMesh.Color.WithAlpha(0);
    }

    public void Appear()
    {
        Position += new Vector3(0, _yOffset, 0);
        _textMesh.Transform.MoveTo(_originalPosition, _appearTime);
        _textMesh.FadeTo(1, _appearTime);
    }

    /// <summary>The next text is set while nobody sees it.</summary>
    public void Disappear(Label? textLabelReference)
    {
        _textMesh.Transform.MoveYTo(_originalPosition.Y + _yOffset, _appearTime);
        _textMesh.FadeTo(0, _appearTime).OnComplete(() => SetText(textLabelReference));
    }

    public void SetText(Label? textLabelReference) => _textMesh.Phrase = textLabelReference?.Phrase ?? Phrase.Empty;
}
