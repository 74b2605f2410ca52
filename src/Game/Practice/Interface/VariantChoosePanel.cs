/*
 * Slides the pictures of an array between three points and, independently of that, scales a
 * highlighted button. A step clamps the index, SelectImage records the chosen picture with its
 * neighbours, and the Move routine reads these fields to animate them. While a move has its time,
 * _canChoose makes further steps do nothing.
 */
namespace Fenholt.Practice;

/// <summary>A carousel: the selected picture in the middle and its neighbours on both sides. It is hidden at first.</summary>
public sealed class VariantChoosePanel : Component
{
    const float UNITS_AWAY = 300;

    public required Transform leftPoint, rightPoint, selectedPoint;
    public required Image selectedImage;
    public Image[] availableImages = [];
    public float switchTime = 0.4f;

    Image? _leftImage, _rightImage;
    bool _canChoose;

    public int SelectedIndex { get; private set; }

    protected override void OnFirstRun()
    {
        // The preset selectedImage must be in availableImages: IndexOf gives -1 otherwise, and
        // SelectImage throws on that index.
        SelectImage(Array.IndexOf(availableImages, selectedImage));
        HidePanels();
        _canChoose = true;
    }

    public void SelectPrevious() => Step(-1);
    public void SelectNext() => Step(1);

    /// <summary>
    /// The index must lie within the array, but a neighbour may be missing: at index 0 the left one
    /// is null and is skipped wherever it would be moved.
    /// </summary>
    public void SelectImage(int index)
    {
        (selectedImage, SelectedIndex) = (availableImages[index], index);
        (_leftImage, _rightImage) = (availableImages.ElementAtOrDefault(index - 1), availableImages.ElementAtOrDefault(index + 1));
        StartRoutine(Move());
    }

    /// <summary>Moves the pictures to their places without an animation.</summary>
    public void Refresh()
    {
        Put(selectedImage, selectedPoint);
        Put(_leftImage, leftPoint);
        Put(_rightImage, rightPoint);

        static void Put(Image? image, Transform place)
        {
            // A tween that is still running would pull the picture away from its place again, so
            // it is finished first.
            image?.Transform.CompleteTweens();
            image?.Transform.Position = place.Position;
        }
    }

    public void HidePanels() => Show(false);
    public void EnablePanels() => Show(true);

    void Step(int way)
    {
        // Clamping stops at the ends instead of wrapping round: with 5 pictures, a step from index
        // 4 gives 5, which becomes 4 again.
        if (_canChoose) SelectImage(Math.Clamp(SelectedIndex + way, 0, availableImages.Length - 1));
    }

    void Show(bool isShown)
    {
        foreach (var child in Transform.Children) child.Object.SetActive(isShown);
    }

    IEnumerator<Wait> Move()
    {
        _canChoose = false;
        ParkFarImages();
        var (chosen, place) = (selectedImage.Transform, selectedPoint.Position);
        // The two halves run one after the other, first sideways and then vertically, so they take
        // switchTime in total, as long as the neighbours and the wait below.
        World.Tweens.Sequence().Append(chosen.MoveXTo(place.X, switchTime / 2)).Append(chosen.MoveYTo(place.Y, switchTime / 2));
        _leftImage?.Transform.MoveTo(leftPoint.Position, switchTime);
        _rightImage?.Transform.MoveTo(rightPoint.Position, switchTime).OnComplete(ParkFarImages);
        yield return Wait.Seconds(switchTime);
        _canChoose = true;
    }

    /// <summary>
    /// Leaves the selected picture and its neighbours alone: with index 2 of 5, only pictures 0 and
    /// 4 are moved, 300 units beyond the side points.
    /// </summary>
    void ParkFarImages()
    {
        for (var i = 0; i < availableImages.Length; i++)
        {
            if (i < SelectedIndex - 1) availableImages[i].Position = leftPoint.Position - new Vector3(UNITS_AWAY, 0, 0);
            else if (i > SelectedIndex + 1) availableImages[i].Position = rightPoint.Position + new Vector3(UNITS_AWAY, 0, 0);
        }
    }
}

/// <summary>Enlarges a button while it is highlighted.</summary>
public sealed class HighlightButtonChoice : Component
{
    const float Larger = 1.3f, GrowTime = 0.5f, ShrinkTime = 0.1f;

    Vector3 _origScale;

    /// <summary>
    /// Both target scales derive from this value, so repeated highlights do not add up.
    /// </summary>
    protected override void OnCreated() => _origScale = Transform.LocalScale;

    public void HighlightButton() => To(_origScale * Larger, GrowTime);
    public void UnDoHighlight() => To(_origScale, ShrinkTime);

    void To(Vector3 scale, float time)
    {
        // Without this, a growth of 0.5 seconds could go on against the shorter shrinking.
        Transform.KillTweens();
        Transform.ScaleTo(scale, time).Unscaled();
    }
}
