/*
 * Idle items wait in a queue and those in use are listed; Get and Return move them between the two
 * and run the caller's action on each.
 */
namespace Fenholt.UI;

/// <summary>Reuses items, and creates more when all are in use.</summary>
public sealed class PoolBase<T>
{
    readonly Func<T> _preloadFunc = null!;
    readonly Action<T> _getAction;
    readonly Action<T> _returnAction;
    readonly Queue<T> _pool = [];
    readonly List<T> _active = [];

    public PoolBase(Func<T>? preloadFunc, Action<T> getAction, Action<T> returnAction, int preloadCount)
    {
        (_getAction, _returnAction) = (getAction, returnAction);
        if (preloadFunc is null)
        {
            Log.Error("Preload function is null");
            return;
        }
        _preloadFunc = preloadFunc;
        // New items pass through Return to get the same idle state as used ones; they are not in
        // the active list, so its Remove changes nothing.
        for (; preloadCount > 0; preloadCount--) Return(preloadFunc());
    }

    public T Get()
    {
        var item = _pool.TryDequeue(out var waiting) ? waiting : _preloadFunc();
        _getAction(item);
        _active.Add(item);
        return item;
    }

    /// <summary>
    /// Return an item once per Get, or it is queued twice and handed to two users.
    /// </summary>
    public void Return(T item)
    {
        _returnAction(item);
        _pool.Enqueue(item);
        _active.Remove(item);
    }

    public void ReturnAll()
    {
        while (_active.Count > 0) Return(_active[^1]);
    }
}
