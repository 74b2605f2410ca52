/*
 * Runs a padlock through bobbing, opening and closing. Unlock stores the closed look and starts a
 * routine that either switches everything at once or plays a timed animation; Lock stops that
 * routine and restores the padlock from the stored look. The flag _isOpen links the two and keeps
 * OnFirstRun from starting the movement on a padlock that is already open.
 */
namespace Fenholt.UI;

/// <summary>A padlock over a locked element. It moves up and down until it opens and falls off.</summary>
public sealed class LockerUI : Component
{
    static readonly Vector3 s_fall = new(45, -65, 0);

    public required UIRect locker;

    /// <summary>The picture of the open padlock.</summary>
    public string unLocker = "";
    public float distance = 15;
    public float duration = 3;

    /// <summary>Shown after and before unlocking.</summary>
    public UIRect? activeState, deactiveState;
    public List<Image> deativeImages = [];

    /// <summary>A dark layer that disappears with the padlock.</summary>
    public Image? blackground;
    public Color activeColor = Color.White;
    public bool moveFromStart = true;
    public bool canUnlock;

    Tween? _moveTween;
    (string Picture, Vector3 Place)? _closed;
    bool _isOpen;

    Image LockerImage => locker.Object.Require<Image>();

    public void DOLockerMove() => _moveTween = RectMove.DOMoveUpDown(locker, duration, distance, loop: true, Ease.Linear);

    public void Unlock(bool isFastUnlock)
    {
        // A request on an inactive object is dropped, not remembered, so the caller has to repeat
        // it once the object is active.
        if (!canUnlock || !Object.ActiveInHierarchy) return;
        _isOpen = true;
        // Only the first unlocking stores the look. A repeated call would otherwise record the
        // open picture as the closed one.
        _closed ??= (LockerImage.Picture, locker.Transform.LocalPosition);
        StartRoutine(UnlockAnim(isFastUnlock));
    }

    /// <summary>Closes the padlock again, for example when the building that a trade needs is lost.</summary>
    public void Lock()
    {
        if (!_isOpen) return;
        _isOpen = false;
        // The routine and the tweens must end before the look is restored, or they would go on
        // changing picture, place and alpha afterwards.
        StopAllRoutines();
        locker.Transform.KillTweens();
        World.Tweens.Kill(LockerImage);
        (LockerImage.Picture, locker.Transform.LocalPosition) = _closed!.Value;
        foreach (var veil in (Image?[])[LockerImage, blackground])
            if (veil is not null)
                veil.Color = veil.Color.WithAlpha(1);
        deactiveState?.Object.SetActive(true);
        activeState?.Object.SetActive(false);
        if (moveFromStart) DOLockerMove();
    }

    protected override void OnFirstRun()
    {
        if (moveFromStart && !_isOpen) DOLockerMove();
    }

    IEnumerator<Wait> UnlockAnim(bool isFastUnlock)
    {
        // The endless up and down movement would compete with the fall for the padlock's position.
        _moveTween?.Kill();
        if (isFastUnlock)
        {
            LockerImage.Picture = unLocker;
            foreach (var veil in (Image?[])[LockerImage, blackground])
                if (veil is not null)
                    veil.Color = veil.Color.WithAlpha(0);
            foreach (var image in deativeImages) image.Color = activeColor;
        }
        else
        {
            var at = locker.Transform;
            // The swelling and shrinking take 0.56 seconds, then the fall begins. Its target is
            // scaled by the parent, so the distance fits the size of the canvas.
            World.Tweens.Sequence()
                .Append(at.ScaleTo(1.2f, 0.35f))
                .Append(at.ScaleTo(1, 0.21f))
                .Append(at.JumpTo(at.Position + s_fall * at.Parent!.Scale, 100 * at.Parent.Scale.Y, 1));
            // The waits add up while the sequence runs: the picture opens at 0.1 seconds, the
            // padlock starts fading at 0.9, the dark layer and the images follow at 1.1, and the
            // states switch at 1.45.
            yield return Wait.Seconds(0.1f);
            LockerImage.Picture = unLocker;
            yield return Wait.Seconds(0.8f);
            Fade.DOFade10(LockerImage, 0.55f, Ease.OutQuad, null);
            yield return Wait.Seconds(0.2f);
            if (blackground is not null) Fade.DOFade10(blackground, 0.35f, Ease.OutQuad, null);
            foreach (var image in deativeImages) image.ColorTo(activeColor, 0.35f);
            yield return Wait.Seconds(0.35f);
        }
        // The states are switched only as a pair; with just one assigned, it stays as it is.
        if (activeState is null || deactiveState is null) yield break;
        deactiveState.Object.SetActive(false);
        activeState.Object.SetActive(true);
    }
}
