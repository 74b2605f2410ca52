namespace Fenholt.Practice;

/// <summary>A carousel: the chosen picture in the middle, its neighbours beside it, all others out of sight.</summary>
public sealed class VariantChoosePanel : Component
{
    const float UNITS_AWAY = 300;

    public required Transform leftPoint, rightPoint, selectedPoint;
    public Image[] availableImages = [];
    public float switchTime = 0.4f;

    bool _canChoose = true;

    public int SelectedIndex { get; private set; }

    protected override void OnFirstRun()
    {
        SelectImage(SelectedIndex);
        Refresh();
    }

    public void SelectPrevious() => Step(-1);
    public void SelectNext() => Step(1);

    public void SelectImage(int index)
    {
        SelectedIndex = index;
        StartRoutine(Move());
    }

    /// <summary>Everything is at its place at once.</summary>
    public void Refresh()
    {
        foreach (var image in availableImages) image.Transform.CompleteTweens();
    }

    public void HidePanels() => Show(false);
    public void EnablePanels() => Show(true);

    void Step(int way)
    {
        if (_canChoose) SelectImage(Math.Clamp(SelectedIndex + way, 0, availableImages.Length - 1));
    }

    void Show(bool isShown)
    {
        foreach (var child in Transform.Children) child.Object.SetActive(isShown);
    }

    IEnumerator<Wait> Move()
    {
        _canChoose = false;
        for (var i = 0; i < availableImages.Length; i++)
        {
            var place = (i - SelectedIndex) switch
            {
                < -1 => leftPoint.Position - new Vector3(UNITS_AWAY, 0, 0),
                -1 => leftPoint.Position,
                0 => selectedPoint.Position,
                1 => rightPoint.Position,
                _ => rightPoint.Position + new Vector3(UNITS_AWAY, 0, 0),
            };
            availableImages[i].Transform.MoveTo(place, switchTime);
        }
        yield return Wait.Seconds(switchTime);
        _canChoose = true;
    }
}

/// <summary>Grows a button while it is meant.</summary>
public sealed class HighlightButtonChoice : Component
{
    const float Larger = 1.3f, GrowTime = 0.5f, ShrinkTime = 0.1f;

    Vector3 _origScale;

    protected override void OnCreated() => _origScale = Transform.LocalScale;

    public void HighlightButton() => To(_origScale * Larger, GrowTime);
    public void UnDoHighlight() => To(_origScale, ShrinkTime);

    void To(Vector3 scale, float time)
    {
        Transform.KillTweens();
        Transform.ScaleTo(scale, time).Unscaled();
    }
}
