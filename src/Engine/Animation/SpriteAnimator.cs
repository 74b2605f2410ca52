namespace Fenholt.Engine;

/// <summary>Pictures shown one after another.</summary>
public sealed class SpriteAnimation
{
    public required string Name { get; init; }
    public bool Looping { get; init; }
    public float Speed { get; init; } = 1;

    /// <summary>Names of pictures in the art library, in order.</summary>
    public required string[] ImageSequence { get; init; }
}

/// <param name="frame">1 is the first picture.</param>
public sealed class SpriteAnimationEvent(SpriteAnimation spriteAnimation, int frame)
{
    public readonly SpriteAnimation spriteAnimation = spriteAnimation;
    public readonly int frame = frame;
    public readonly SceneEvent animationEvent = [];
}

/// <summary>Plays picture sequences on the sprite of its object, one at a time.</summary>
public sealed class SpriteAnimator : Component
{
    const double Slack = 1e-6;

    public int targetFrameRate = 60;
    public SpriteAnimation[] animations = [];
    public SpriteAnimationEvent[] events = [];

    readonly Dictionary<string, SpriteAnimation> _animDictionary = [];
    SpriteRenderer? _sprite;
    bool _canOverrideAnimation = true;
    Action? _onAnimationCompleted;

    public SpriteAnimation? ActiveAnimation { get; private set; }

    /// <summary>Returns null for an unknown name. Neither interrupts a locked animation nor restarts the current one.</summary>
    public SpriteAnimator? Play(string name)
    {
        if (!_animDictionary.TryGetValue(name, out var animation)) return null;
        if (animation != ActiveAnimation && _canOverrideAnimation) Begin(animation);
        return this;
    }

    /// <summary>Replaces even a locked animation, and locks the new one.</summary>
    public SpriteAnimator? PlayAlways(string name)
    {
        if (!_animDictionary.TryGetValue(name, out var animation)) return null;
        if (animation == ActiveAnimation) return this;
        _canOverrideAnimation = false;
        Begin(animation);
        return this;
    }

    public void SetOverrideAnimation(bool value) => _canOverrideAnimation = value;
    public void SetOnCompleteCallBack(Action? callBack) => _onAnimationCompleted = callBack;

    protected override void OnCreated()
    {
        _sprite = Get<SpriteRenderer>();
        foreach (var animation in animations) _animDictionary.Add(animation.Name, animation);
    }

    protected override void OnDisabled()
    {
        // The routine has stopped with the object, so nothing would end the animation and release its lock.
        if (!Object.ActiveInHierarchy) (ActiveAnimation, _canOverrideAnimation, _onAnimationCompleted) = (null, true, null);
    }

    void Begin(SpriteAnimation animation)
    {
        StopAllRoutines();
        StartRoutine(Run(animation));
    }

    IEnumerator<Wait> Run(SpriteAnimation animation)
    {
        ActiveAnimation = animation;
        var happenings = Array.FindAll(events, happening => happening.spriteAnimation == animation);
        var until = World.Time.Now;
        do
        {
            for (var i = 0; i < animation.ImageSequence.Length; i++)
            {
                Show(animation.ImageSequence[i]);
                foreach (var happening in happenings)
                    if (happening.frame == i + 1)
                        happening.animationEvent.Invoke();
                // A picture can be shorter than a frame, so this counts time and not frames.
                until += 1.0 / targetFrameRate / animation.Speed;
                while (World.Time.Now + Slack < until) yield return Wait.NextFrame;
            }
            if (animation.ImageSequence.Length == 0) yield return Wait.NextFrame;
        } while (animation.Looping);

        _onAnimationCompleted?.Invoke();
        if (ActiveAnimation != animation) yield break;
        ActiveAnimation = null;
        _canOverrideAnimation = true;
        _onAnimationCompleted = null;
    }

    void Show(string picture)
    {
        if (_sprite is not null && World.Drawing.Art is { } art) _sprite.Sprite = art.Sprite(picture);
    }
}

public static class AnimatorExtensions
{
    /// <summary>Locks the animation: until it ends, only <see cref="SpriteAnimator.PlayAlways"/> replaces it.</summary>
    public static SpriteAnimator PlayToEnd(this SpriteAnimator animator)
    {
        animator.SetOverrideAnimation(false);
        return animator;
    }

    public static SpriteAnimator OnComplete(this SpriteAnimator animator, Action callBack)
    {
        animator.SetOnCompleteCallBack(callBack);
        return animator;
    }
}
