/*
 * Moves, fades and sounds the parts of a scaffold through two routines that run on the component
 * given to Init. Init notes where each part belongs and hides it, so it must come before the other
 * calls. Assemble starts ComeTogether, which brings the parts home and then sets _stands;
 * Disassemble starts FlyApart or hides the parts at once. Both endings call OnPartsGone.
 */
namespace Fenholt.Buildings;

/// <summary>
/// Scaffolds that are assembled piece by piece when a construction starts, shake when builders hit them, and fly apart at its end. They do not show
/// the progress of the work.
/// </summary>
public sealed class Scaffolds
{
    const float Landing = 0.2f;

    public readonly SceneEvent OnBuildFinish = [];

    public bool flyOnTheEnd;
    public float disassembleinterval = 0.01f;
    public float _scaffoldAudioPoolVolume = 0.4f;

    /// <summary>Invisible until they fly away.</summary>
    public SpriteRenderer[] assembleSprites = [];
    public SpriteRenderer[] scaffolds = [];

    /// <summary>Objects on the scaffolds. The last one appears after a pause.</summary>
    public SpriteRenderer[] nonAssembleSprites = [];
    public float animSpeed = 1;

    /// <summary>How far from their places the parts appear.</summary>
    public float spreadRadius = 1.5f;
    public float finishUpForce = 15;
    public float finishSideForce = 10;
    public float finishJumpPower = 15;
    public Curve _volumeTransitionCurve = Curve.Line(0, 1);
    public float _transitionDuration = 1.6f;
    public float _pitchCorectionSpeed = 1;

    /// <summary>Whether the saws are only heard while builders work.</summary>
    public bool isHeardAtWork;
    public AudioSource? constructionSource;
    public AudioManager? audioMag;
    public AudioPoolWithVolume? FinishAssembleSoundsPool;
    public AudioPool? assembleAudioPool;
    public AudioPool? scaffoldAudioPool;

    Part[] _assemble = [], _scaffolds = [], _furnishing = [], _all = [];
    SpriteRenderer[] _shakeable = [];
    Component routineHost = null!;
    Routine? assemblingRoutine;
    Routine? jumpOnFinishRoutine;
    Tween? _volumeTween;
    bool _stands, _isAtWork;

    /// <summary>Called when the last part is out of sight.</summary>
    internal Action? OnPartsGone { get; set; }

    /// <summary>
    /// The routine goes on after _stands is set, to wait for the finishing sound, so its being
    /// alive is not enough to tell.
    /// </summary>
    bool IsAssembling => !_stands && assemblingRoutine is { IsOver: false };
    bool IsFlying => jumpOnFinishRoutine is { IsOver: false };
    /// <summary>
    /// Stretches the assembly times: an animSpeed of 2 gives 0.5, so a pause of 0.08 lasts 0.04
    /// seconds. Zero gives a very short unit instead of a division by zero.
    /// </summary>
    float UnitOfTime => animSpeed == 0 ? 0.001f : 1 / animSpeed;
    GameRandom Chance => routineHost.World.Random;

    public void Init(Component routineHost)
    {
        this.routineHost = routineHost;
        // Part.Of takes the present local position as home, so the sprites must still stand in
        // their finished places here.
        _assemble = Array.ConvertAll(assembleSprites, Part.Of);
        _scaffolds = Array.ConvertAll(scaffolds, Part.Of);
        _furnishing = Array.ConvertAll(nonAssembleSprites, Part.Of);
        _all = [.. _assemble, .. _scaffolds, .. _furnishing];
        _shakeable = [.. assembleSprites, .. nonAssembleSprites];
        HideAll();
    }

    public void Assemble(bool permanent)
    {
        // A flight that is cut short never reaches its end, so OnPartsGone cannot switch the
        // scaffolds off under the new construction.
        jumpOnFinishRoutine?.Stop();
        if (IsAssembling) return;
        HideAll();
        _stands = false;
        // The last assembly may still be waiting for its finishing sound, and would start the saws
        // in the middle of this one.
        assemblingRoutine?.Stop();
        assemblingRoutine = routineHost.StartRoutine(ComeTogether());
    }

    public void Disassemble()
    {
        assemblingRoutine?.Stop();
        constructionSource?.Stop();
        // A second call during the flight neither restarts it nor raises OnBuildFinish again.
        if (IsFlying) return;
        if (flyOnTheEnd && routineHost.Object.ActiveInHierarchy) jumpOnFinishRoutine = routineHost.StartRoutine(FlyApart());
        else ResetSacffoldsPositionsAndHideThem();
        // Raised when the flight starts, not when it ends. Without a flight, OnPartsGone has
        // already been called by now.
        OnBuildFinish.Invoke();
    }

    public void Shake(float interval, float time, float force, int vibrato)
    {
        // A shake during assembly is dropped, not postponed, because the parts are still on their
        // way home.
        if (!IsAssembling && _shakeable.Length > 0) ShakeGroupSprites.ShakeObjects(_shakeable, interval, time, force, vibrato);
    }

    public void LetWorkBeHeard(bool isAtWork, float after = 0)
    {
        // Remembered even before the scaffolds stand, so that LoopConstructionSound can apply it
        // later.
        _isAtWork = isAtWork;
        if (_stands) FadeVolume(constructionSource?.Volume ?? 0, isAtWork ? _scaffoldAudioPoolVolume : 0, _transitionDuration, after);
    }

    void ResetSacffoldsPositionsAndHideThem()
    {
        HideAll();
        OnPartsGone?.Invoke();
    }

    void HideAll()
    {
        // These parts share one offset and so keep their arrangement, while each of the others
        // gets its own.
        var together = Offset(spreadRadius);
        foreach (var part in _assemble) part.Hide(together);
        foreach (var part in _scaffolds) part.Hide(Offset(2 * spreadRadius));
        foreach (var part in _furnishing) part.Hide(Offset(2 * spreadRadius));
    }

    /// <summary>
    /// Only the upper limit varies: with a spreadRadius of 1.5, scaffolds get -1.5 to 3 on each
    /// axis.
    /// </summary>
    Vector3 Offset(float furthest) => new(Chance.Range(-spreadRadius, furthest), Chance.Range(-spreadRadius, furthest), 0);

    /// <summary>
    /// Places the scaffolds, then the furnishing, then its last piece. The assembleSprites are left
    /// out and stay transparent until FlyApart.
    /// </summary>
    IEnumerator<Wait> ComeTogether()
    {
        var second = UnitOfTime;
        FadeVolume(0.3f, _scaffoldAudioPoolVolume, _transitionDuration);
        yield return Wait.Seconds(0.01f * second);
        foreach (var part in _scaffolds)
        {
            // About half of the parts land with a sound and a pause; the others start together
            // with the next one, which makes the rhythm uneven.
            if (Chance.Chance(0.5f))
            {
                Place(part, 0.2f, Landing, scaffoldAudioPool);
                yield return Wait.Seconds(0.08f * second);
            }
            else Place(part, 0.3f, Landing / 2);
        }
        yield return Wait.Seconds(0.15f * second);
        for (var i = 0; i < _furnishing.Length - 1; i++)
        {
            var isHeard = Chance.Chance(0.5f);
            if (isHeard) PlayAssembleSound();
            Place(_furnishing[i], 0.2f, Landing / 2);
            if (isHeard) yield return Wait.Seconds(0.08f * second);
        }
        yield return Wait.Seconds(0.08f * second);
        if (_furnishing.Length > 0) Place(_furnishing[^1], 0.2f, Landing / 2);
        yield return Wait.Seconds(0.15f * second);
        Settle(second);
        // Set before the finishing sound, so that shakes and volume changes already work while it
        // plays.
        _stands = true;
        if (FinishAssembleSoundsPool is { } finish)
        {
            constructionSource?.Volume = finish.Volume;
            var clip = finish.RandomClip;
            audioMag?.PlayAudio(clip);
            // Keeps the saws from starting over the finishing sound. Without a clip only 0.1
            // seconds pass.
            yield return Wait.Seconds((clip?.Length ?? 0) + 0.1f);
        }
        LoopConstructionSound();
    }

    void Place(Part part, float move, float landing, AudioPool? sound = null)
    {
        var second = UnitOfTime;
        part.Transform.MoveLocallyTo(part.Home, move * second).Eased(Ease.InExpo).OnComplete(() =>
        {
            part.Transform.ShakePosition(new(0.2f, 0.2f, 0), landing * second, vibrato: 20, randomness: 30);
            if (sound is not null) audioMag?.PlayAudio(sound);
        });
        // Parts that already stand react to the new one. Those still moving, or pushed off their
        // place, fail IsHome and are left alone.
        foreach (var settled in _scaffolds)
            if (settled.IsHome)
                Knock(settled, 0.3f);
        // The push grows with the index: none for the first piece, up to 0.2 to either side for
        // the third.
        for (var i = 0; i < _furnishing.Length; i++)
            if (_furnishing[i].IsHome)
                Push(_furnishing[i], 0.1f * i, 0.1f);
        part.Sprite.FadeTo(1, 0.1f * second);
    }

    void Settle(float seconds)
    {
        // A knock only turns a part, so it needs no check of the position, unlike the push below.
        foreach (var part in _scaffolds) Knock(part, seconds);
        foreach (var part in _furnishing)
            if (part.IsHome)
                Push(part, 0.1f, seconds);
    }

    void Knock(Part part, float seconds) => part.Transform.PunchRotation(new Vector3(Chance.Range(-1f, 1f)), seconds, vibrato: 2);
    void Push(Part part, float most, float seconds) => part.Transform.PunchPosition(new(Chance.Range(-most, most), 0, 0), seconds);

    IEnumerator<Wait> FlyApart()
    {
        foreach (var part in _all)
        {
            // Ends unfinished moves first, so that the flight starts from a settled position.
            part.Transform.CompleteTweens();
            part.Sprite.FadeTo(0.7f, 1);
            part.Transform.ShakeRotation(new Vector3(0, 0, 10), 3, vibrato: 50);
            var landing = new Vector3(Chance.Range(-finishSideForce, finishSideForce), -finishUpForce, 0);
            part.Transform.JumpTo(part.Transform.Position + landing, finishJumpPower, 2).Eased(Ease.OutSine);
            yield return Wait.Seconds(disassembleinterval);
        }
        // Leaves the last part time to fall before everything is hidden.
        yield return Wait.Seconds(2);
        ResetSacffoldsPositionsAndHideThem();
    }

    void PlayAssembleSound()
    {
        audioMag?.PlayAudio(assembleAudioPool);
        constructionSource?.Pitch = 1;
    }

    void LoopConstructionSound()
    {
        if (constructionSource is not { } source) return;
        // Applies what LetWorkBeHeard could only remember before the scaffolds stood.
        if (isHeardAtWork) LetWorkBeHeard(_isAtWork);
        source.Loop = true;
        source.Play();
        source.World.Tweens.To(source, () => source.Pitch, value => source.Pitch = value, 1, _pitchCorectionSpeed);
    }

    void FadeVolume(float from, float to, float seconds, float after = 0)
    {
        // Two fades must not write the same volume. LetWorkBeHeard has read its starting volume
        // before this, so the new fade still begins where the old one was.
        _volumeTween?.Complete();
        if (constructionSource is not { } source || _volumeTransitionCurve is not { KeyCount: > 0 } curve) return;
        // Follows the curve between the two volumes: from 0.3 to 0.4, a curve value of 0.5 gives
        // 0.35. The end sets the exact target, even if the curve does not finish at 1.
        _volumeTween = source.World.Tweens.Run(source, curve.Start, curve.End, seconds,
            time => source.Volume = Math.Clamp(float.Lerp(from, to, curve.At(time)), 0, 1)).OnComplete(() => source.Volume = to);
        _volumeTween.After(after);
    }

    /// <summary>One sprite and its place on the finished scaffolds.</summary>
    sealed record Part(SpriteRenderer Sprite, Vector3 Home)
    {
        /// <summary>
        /// Compared with a squared distance, so a part counts as home within 0.00001 units.
        /// </summary>
        const float Exactly = 1e-10f;

        public Transform Transform => Sprite.Transform;
        public bool IsHome => Vector3.DistanceSquared(Transform.LocalPosition, Home) < Exactly;

        public static Part Of(SpriteRenderer sprite) => new(sprite, sprite.Transform.LocalPosition);

        public void Hide(Vector3 offset)
        {
            // Moves belong to the transform and fades to the sprite, so both are stopped; a
            // running one would undo the values set below.
            Transform.KillTweens();
            Sprite.World.Tweens.Kill(Sprite);
            (Transform.LocalPosition, Transform.LocalAngle) = (Home + offset, 0);
            Sprite.Color = Sprite.Color.WithAlpha(0);
        }
    }
}
