namespace Fenholt.Services;

[Flags]
public enum CloudCalls { None = 0, Read = 1, Write = 2, SignIn = 4, Function = 8, Config = 16, Web = 32, Storage = 64, All = 127 }

/// <summary>
/// The connection to the local cloud. For tests it can be cut, slowed down or made to fail.
/// Calls are processed one by one in their order, on another thread.
/// </summary>
/// <param name="nextFrame">Completes in the next frame, so that no answer arrives in the frame of its call.</param>
public sealed class CloudConnection(Func<Task>? nextFrame = null)
{
    readonly Func<Task> _nextFrame = nextFrame ?? (static () => Task.Delay(1));
    readonly Lock _gate = new();
    Task _lastCall = Task.CompletedTask;

    /// <summary>A call that took too long. Until it ends, for example when a sleeping disk wakes, all other calls fail at once.</summary>
    Task _overdue = Task.CompletedTask;

    public bool IsOnline { get; set; } = true;

    /// <summary>Whether the device is connected to any network, even if the cloud cannot be reached.</summary>
    public bool HasNetwork { get; set; } = true;

    /// <summary>The delay of each answer.</summary>
    public TimeSpan Latency { get; set; }

    /// <summary>The longest wait for an answer.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(4);

    /// <summary>The next call of each of these kinds fails, for tests.</summary>
    public CloudCalls FailNext { get; set; }

    internal async Task<T> Ask<T>(CloudCalls kind, Func<T> work)
    {
        var answer = Enqueue(kind, work);
        // Check once per frame, so that answers arrive in a fixed frame even on a busy computer.
        do await _nextFrame();
        while (!answer.IsCompleted);
        return await answer;
    }

    /// <summary>For callers that do not run in the game's frames.</summary>
    internal Task<T> AskAside<T>(CloudCalls kind, Func<T> work) => Enqueue(kind, work);

    internal Task Ask(CloudCalls kind, Action work) => Ask(kind, () =>
    {
        work();
        return true;
    });

    internal bool WaitForAll(TimeSpan limit)
    {
        Task last;
        lock (_gate) last = _lastCall;
        return Task.WaitAny([last], limit) == 0;
    }

    Task<T> Enqueue<T>(CloudCalls kind, Func<T> work)
    {
        var refusal = Refusal(kind);
        var way = Task.Delay(Latency);
        lock (_gate)
        {
            var before = _lastCall;
            var call = Task.Run(() => Answer(before, way, refusal, work));
            _lastCall = call;
            return call;
        }
    }

    async Task<T> Answer<T>(Task before, Task way, CloudException? refusal, Func<T> work)
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (!_overdue.IsCompleted) throw new CloudException("The cloud does not answer.");
        var answer = Task.Run(async () =>
        {
            await way;
            return refusal is null ? work() : throw refusal;
        });
        try { return await answer.WaitAsync(Patience); }
        catch (TimeoutException)
        {
            _overdue = answer;
            throw new CloudException($"The cloud has not answered for {Patience.TotalSeconds} s.");
        }
    }

    CloudException? Refusal(CloudCalls kind)
    {
        if (kind == CloudCalls.None) return null;
        if (!IsOnline) return new CloudException("The cloud cannot be reached.");
        if ((FailNext & kind) == 0) return null;
        FailNext &= ~kind;
        return new CloudException("The cloud failed on demand.");
    }
}
