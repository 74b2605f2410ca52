namespace Fenholt.Level;

/// <summary>
/// What the things of a day keep while the player is away, a few numbers each. Whoever comes back finds them as he left them;
/// the next day begins without any of it.
/// </summary>
public sealed class DayMemory : Component, IHears<SaveStateEvent>
{
    readonly Dictionary<string, Func<IEnumerable<float>>> _keepers = [];
    readonly List<(Func<bool> IsUnderWay, Action End)> _moments = [];
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(GameEventBus eventBus, UserDataAccessService data)
    {
        _data = data;
        eventBus.Register(this);
    }

    /// <summary>Nothing is under way that could not be kept.</summary>
    internal bool IsCalm => !_moments.Exists(static moment => moment.IsUnderWay());

    /// <summary>For what takes but a moment: it comes to its end before the day is left, for tomorrow nobody knows of it.</summary>
    public void EndBeforeLeaving(Func<bool> isUnderWay, Action end) => _moments.Add((isUnderWay, end));

    /// <param name="keep">Asked when the day is left.</param>
    /// <param name="what">For a thing that keeps more than one list of numbers.</param>
    /// <returns>What the thing kept last time; none: its day begins.</returns>
    public List<float>? Recall(SceneObject thing, Func<IEnumerable<float>> keep, string what = "") =>
        Recall($"{what}{thing.Name} {MathF.Round(thing.Transform.Position.X)}", keep);

    /// <param name="name">For what has no place of its own, or a new one each time.</param>
    /// <param name="keep">Asked when the day is left.</param>
    /// <returns>What was kept last time; none: its day begins.</returns>
    public List<float>? Recall(string name, Func<IEnumerable<float>> keep)
    {
        if (!_keepers.TryAdd(name, keep)) Log.Error($"Two things of this day are called \"{name}\", and only the first one is remembered");
        return _data.progress?.CurrentTry?.Memory.GetValueOrDefault(name);
    }

    public void OnEvent(SaveStateEvent message)
    {
        if (_data.progress?.CurrentTry is not { } today) return;
        foreach (var (isUnderWay, end) in _moments)
            if (isUnderWay())
                end();
        foreach (var (name, keep) in _keepers) today.Memory[name] = [.. keep()];
    }
}

static class TakenToday
{
    /// <summary>For what can be had once a day, however often it is left.</summary>
    public static bool IsTaken(this DayMemory? memory, SceneObject thing, Func<bool> isTaken) =>
        memory?.Recall(thing, () => [isTaken() ? 1 : 0]) is [> 0];

    /// <summary>For news that nobody wants to hear again when he comes back.</summary>
    public static bool IsTold(this DayMemory? memory, string news, Func<bool> isTold) =>
        memory?.Recall($"news of {news}", () => [isTold() ? 1 : 0]) is [> 0];
}
