namespace Fenholt.Buildings;

/// <summary>Grows acorns without any workers, and drops all of them whenever they are ripe.</summary>
public sealed class WildAcornTree : Component
{
    public required ResourceTree tree;

    /// <summary>Seconds between two crops.</summary>
    public float replenishTime;

    [Inject(Optional = true)] DayMemory? _memory = null;
    float _ripening;

    protected override void OnFirstRun()
    {
        if (_memory?.Recall(Object, () => [_ripening]) is [var ripening]) _ripening = ripening;
    }

    protected override void OnFrame()
    {
        _ripening += World.Time.Delta;
        tree.GrowTo(MathF.Min(_ripening / replenishTime, 1));
        if (_ripening < replenishTime) return;
        _ripening = 0;
        tree.DropAcorns();
    }
}
