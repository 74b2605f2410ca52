using System.Collections.Concurrent;

namespace Fenholt.Engine;

/// <summary>
/// Continues every await on the main thread, at one point in the frame. What is queued while it runs waits for the next frame,
/// so that a loop that awaits <see cref="NextFrame"/> never freezes the window.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _queue = new();
    readonly List<(long Frame, TaskCompletionSource Next)> _yields = [];
    readonly List<Pause> _pauses = [];
    readonly GameTime _time;
    volatile int _thread = Environment.CurrentManagedThreadId;

    internal MainThread(GameTime time) => _time = time;

    public override void Post(SendOrPostCallback call, object? state) => _queue.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (Environment.CurrentManagedThreadId == _thread)
        {
            call(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try { call(state); }
            finally { done.Set(); }
        }, null);
        done.Wait();
    }

    public override SynchronizationContext CreateCopy() => this;

    public void Post(Action action) => Post(static run => ((Action)run!)(), action);

    public Task NextFrame()
    {
        var next = new TaskCompletionSource();
        _yields.Add((_time.Frame, next));
        return next.Task;
    }

    /// <summary>
    /// Waits in real time, whatever the time scale is. If the owner is destroyed before the end, the code after the wait never runs.
    /// </summary>
    public Task Delay(int milliseconds, Component? owner = null)
    {
        var pause = new Pause(_time.Real + milliseconds / 1000.0, owner, new TaskCompletionSource());
        _pauses.Add(pause);
        return pause.End.Task;
    }

    /// <summary>Checks the condition in each frame.</summary>
    public async Task WaitWhile(Func<bool> condition)
    {
        while (condition()) await NextFrame();
    }

    /// <summary>For a task that is not awaited. Its failure is logged.</summary>
    public async void Forget(Task task)
    {
        try { await task; }
        catch (OperationCanceledException) { }
        catch (Exception error) { Log.Exception(error); }
    }

    internal void Pump()
    {
        // The game may have been created on another thread than the one that runs it.
        _thread = Environment.CurrentManagedThreadId;
        for (var left = _queue.Count; left > 0 && _queue.TryDequeue(out var next); left--)
        {
            try { next.Call(next.State); }
            catch (Exception error) { Log.Exception(error); }
        }
        for (var i = 0; i < _yields.Count; i++)
        {
            var (frame, next) = _yields[i];
            if (frame == _time.Frame) continue;
            _yields.RemoveAt(i--);
            next.SetResult();
        }
        for (var i = 0; i < _pauses.Count; i++)
        {
            var pause = _pauses[i];
            if (pause.Owner is { IsDestroyed: true }) { }
            else if (pause.Until <= _time.Real) pause.End.TrySetResult();
            else continue;
            _pauses.RemoveAt(i--);
        }
    }

    sealed record Pause(double Until, Component? Owner, TaskCompletionSource End);
}
