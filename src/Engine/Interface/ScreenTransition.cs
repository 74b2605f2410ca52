namespace Fenholt.Engine;

/// <summary>Covers or frames the screen with pictures that fade in and out, even while the game is paused.</summary>
public sealed class ScreenTransition : Component
{
    public sealed class Entry
    {
        /// <summary>Null: the picture on the transition's own object.</summary>
        public Graphic? Graphic { get; init; }
        public float FadeInTime { get; set; } = 0.5f;
        public float FadeOutTime { get; set; } = 0.5f;
        public Curve? FadeInCurve { get; set; }

        /// <summary>Seconds for growing and shrinking once while it plays. 0: it does not move.</summary>
        public float PlayTime { get; set; }
    }

    /// <summary>The largest scale of a playing picture.</summary>
    const float Swelling = 1.04f;

    public List<Entry> Entries { get; init; } = [new Entry()];

    /// <summary>Whether it is invisible until it is asked to show.</summary>
    public bool StartsClear { get; init; } = true;

    public void FadeIn()
    {
        foreach (var entry in Entries)
        {
            var fade = FadeTo(entry, 1, entry.FadeInTime);
            if (entry.FadeInCurve is { } curve) fade.Eased(curve);
        }
    }

    public void FadeOut()
    {
        foreach (var entry in Entries) FadeTo(entry, 0, entry.FadeOutTime);
    }

    /// <summary>Shows all pictures at once and animates them until the transition is disabled.</summary>
    public void Play()
    {
        foreach (var entry in Entries)
        {
            var graphic = GraphicOf(entry);
            World.Tweens.Kill(graphic);
            graphic.Color = graphic.Color.WithAlpha(1);
            if (entry.PlayTime > 0 && !graphic.Transform.IsTweening())
                graphic.Transform.ScaleTo(Swelling, entry.PlayTime / 2).Eased(Ease.InOutSine).Forever(LoopKind.Yoyo).Unscaled();
        }
    }

    protected override void OnCreated()
    {
        if (!StartsClear) return;
        foreach (var entry in Entries) GraphicOf(entry).Color = GraphicOf(entry).Color.WithAlpha(0);
    }

    protected override void OnDisabled()
    {
        foreach (var entry in Entries) GraphicOf(entry).Transform.KillTweens();
    }

    Tween FadeTo(Entry entry, float alpha, float seconds)
    {
        var graphic = GraphicOf(entry);
        World.Tweens.Kill(graphic);
        return graphic.FadeTo(alpha, seconds).Unscaled();
    }

    Graphic GraphicOf(Entry entry) => entry.Graphic ?? Object.Require<Graphic>();
}
