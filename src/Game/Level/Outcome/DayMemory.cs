namespace Fenholt.Level;

/// <summary>
/// Keeps a few numbers for each object of a day. When the player leaves the day and returns, the objects are as he left them.
/// The next day starts without these numbers.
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

    /// <summary>False during an event that cannot be saved.</summary>
    internal bool IsCalm => !_moments.Exists(static moment => moment.IsUnderWay());

    /// <summary>For short events that cannot be saved. They are completed before the day is saved.</summary>
    public void EndBeforeLeaving(Func<bool> isUnderWay, Action end) => _moments.Add((isUnderWay, end));

    /// <param name="keep">Called when the day is saved.</param>
    /// <param name="what">Distinguishes several lists of the same object.</param>
    /// <returns>The saved numbers, or null if the day is new.</returns>
    public List<float>? Recall(SceneObject thing, Func<IEnumerable<float>> keep, string what = "") =>
        Recall($"{what}{thing.Name} {MathF.Round(thing.Transform.Position.X)}", keep);

    /// <param name="name">For objects without a position of their own, or with a new one each time.</param>
    /// <param name="keep">Called when the day is saved.</param>
    /// <returns>The saved numbers, or null if the day is new.</returns>
    public List<float>? Recall(string name, Func<IEnumerable<float>> keep)
    {
        if (!_keepers.TryAdd(name, keep)) Log.Error($"Two objects of a day use the name \"{name}\". Only the state of the first one is saved");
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
    /// <summary>For objects that can be taken once a day, even if the player leaves the day and returns.</summary>
    public static bool IsTaken(this DayMemory? memory, SceneObject thing, Func<bool> isTaken) =>
        memory?.Recall(thing, () => [isTaken() ? 1 : 0]) is [> 0];

    /// <summary>For news that is not repeated when the player returns to the day.</summary>
    public static bool IsTold(this DayMemory? memory, string news, Func<bool> isTold) =>
        memory?.Recall($"news of {news}", () => [isTold() ? 1 : 0]) is [> 0];
}
