namespace Fenholt.Engine;

/// <summary>Plays tweens one after another or together. Its own clock applies to all of them.</summary>
public sealed class Sequence : Tween
{
    readonly List<Part> _parts = [];
    double _shown;

    internal Sequence() : base(target: null, Ease.Linear) { }

    internal override bool IsOrphan =>
        base.IsOrphan || _parts.Exists(static part => part.Tween.Target is not null)
        && _parts.TrueForAll(static part => part.Tween.Target is null || part.Tween.IsOrphan);

    public Sequence Append(Tween tween) => Insert(Duration, tween);

    public Sequence Insert(double at, Tween tween)
    {
        tween.BecomePart();
        var index = _parts.FindLastIndex(part => part.Start <= at) + 1;
        _parts.Insert(index, new Part(at, tween));
        Duration = Math.Max(Duration, at + tween.WholeDuration);
        return this;
    }

    public Sequence Append(Action callback) => Insert(Duration, callback);
    public Sequence Insert(double at, Action callback) => Insert(at, new Moment().OnComplete(callback));

    /// <summary>A sequence belongs to a target if all its tweens do.</summary>
    internal override bool Covers(object key)
    {
        var covers = false;
        foreach (var (_, tween) in _parts)
        {
            if (tween.Covers(key)) covers = true;
            else if (tween is not Moment) return false;
        }
        return covers;
    }

    private protected override void Begin() { }

    private protected override void Show(float share)
    {
        var time = share * Duration;
        if (time >= _shown)
        {
            foreach (var (start, tween) in _parts)
            {
                // A callback of the last part may have killed the whole sequence.
                if (start > time || IsOver) break;
                if (!tween.IsOrphan) tween.MoveTo(time - start);
            }
        }
        else
        {
            for (var i = _parts.Count - 1; i >= 0; i--)
                if (!_parts[i].Tween.IsOrphan)
                    _parts[i].Tween.MoveBackTo(time - _parts[i].Start);
        }
        _shown = time;
    }

    readonly record struct Part(double Start, Tween Tween);

    /// <summary>Takes no time and only carries a callback.</summary>
    sealed class Moment() : Tween(target: null, Ease.Linear)
    {
        private protected override void Begin() { }
        private protected override void Show(float share) { }
    }
}
