/*
 * Runs a routine that starts one blink after another, each made of a darkening tween and a
 * returning tween. Starting first stops the previous routine, then lets the subclass prepare the
 * pictures. The colours to return to are recorded at the first blink, by index, and kept until the
 * list is replaced.
 */
namespace Fenholt.Effects;

/// <summary>Draws attention to pictures: they darken briefly, a few times or until told to stop, even while the game is paused.</summary>
public abstract class DoBlink<TPicture> : Component where TPicture : PictureRenderer
{
    const float Darker = 0.75f, Rest = 0.1f;

    public float blinkDuration = 0.75f;
    public float _maximumRoutineBlinks = 5;
    public bool blinkingFromStart;
    public List<TPicture> rendererToBlink = [];

    readonly List<Color> _originalColors = [];
    Routine? _blinking;

    public bool IsBlinking => _blinking is { IsOver: false };

    public void StartInfinityBlinking(bool start)
    {
        StopBlinking();
        if (start) Start(float.PositiveInfinity);
    }

    public void StartBlinking()
    {
        StopBlinking();
        Start(_maximumRoutineBlinks);
    }

    /// <summary>A blink that has started still returns to the original colours.</summary>
    public void StopBlinking() => _blinking?.Stop();

    /// <summary>
    /// The recorded colours belong to the old pictures by index, so they must be dropped together
    /// with the list.
    /// </summary>
    public void CreateNewList(IEnumerable<TPicture> pictures)
    {
        rendererToBlink = [.. pictures];
        _originalColors.Clear();
    }

    protected override void OnFirstRun()
    {
        if (blinkingFromStart) StartInfinityBlinking(true);
    }

    protected virtual void Prepare() { }

    void Start(float blinks)
    {
        // Must come before the first blink, because the colours recorded there include what the
        // subclass changes.
        Prepare();
        _blinking = StartRoutine(Blinking(blinks));
    }

    IEnumerator<Wait> Blinking(float blinks)
    {
        // Infinity minus 1 is still infinity, so the endless mode needs no case of its own. A
        // count of 5 gives five blinks, and 0 gives none.
        for (; blinks > 0; blinks--)
        {
            Blink();
            yield return Wait.RealSeconds(blinkDuration + Rest);
        }
    }

    void Blink()
    {
        // Records only pictures without an entry, so those appended to the list later are
        // included. Colours already recorded are not read again, as a picture may be darkened at
        // this moment.
        for (var i = _originalColors.Count; i < rendererToBlink.Count; i++) _originalColors.Add(rendererToBlink[i].Color);
        for (var i = 0; i < rendererToBlink.Count; i++)
        {
            var (picture, original) = (rendererToBlink[i], _originalColors[i]);
            if (!picture.Alive()) continue;
            var color = picture.Color;
            picture.ColorTo(new(color.R * Darker, color.G * Darker, color.B * Darker, color.A), blinkDuration / 2).Unscaled()
                .OnComplete(() => picture.ColorTo(original, blinkDuration).Unscaled());
        }
    }
}
