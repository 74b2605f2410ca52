namespace Fenholt.Practice;

/// <summary>One line at the top of the screen that slides in and out.</summary>
public sealed class TopTooltipView : Component
{
    public Label DefaultTextMesh { get; set; } = null!;
    public float _appearTime = 0.4f;
    public float _yOffset = 80;

    Vector3 _originalPosition;

    protected override void OnFirstRun()
    {
        _originalPosition = Position;
        DefaultTextMesh.Color = DefaultTextMesh.Color.WithAlpha(0);
    }

    public void Appear()
    {
        Position += new Vector3(0, _yOffset, 0);
        DefaultTextMesh.Transform.MoveTo(_originalPosition, _appearTime);
        DefaultTextMesh.FadeTo(1, _appearTime);
    }

    /// <summary>Sets the next text after the current one is invisible.</summary>
    public void Disappear(Label? textLabelReference)
    {
        DefaultTextMesh.Transform.MoveYTo(_originalPosition.Y + _yOffset, _appearTime);
        DefaultTextMesh.FadeTo(0, _appearTime).OnComplete(() => SetText(textLabelReference));
    }

    public void SetText(Label? textLabelReference) => DefaultTextMesh.Phrase = textLabelReference?.Phrase ?? Phrase.Empty;
}
