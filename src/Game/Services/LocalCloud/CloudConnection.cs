namespace Fenholt.Services;

[Flags]
public enum CloudCalls { None = 0, Read = 1, Write = 2, SignIn = 4, Function = 8, Config = 16, Web = 32, Storage = 64, All = 127 }

/// <summary>
/// The way to the local cloud, with the switches that cut it, slow it down or let calls fail.
/// The cloud works off calls one by one in their order, away from the main thread.
/// </summary>
/// <param name="nextFrame">Ends in a later frame than it was asked in, so that no answer comes at once.</param>
public sealed class CloudConnection(Func<Task>? nextFrame = null)
{
    readonly Func<Task> _nextFrame = nextFrame ?? (static () => Task.Delay(1));
    readonly Lock _gate = new();
    Task _lastCall = Task.CompletedTask;

    /// <summary>Given up. Until it ends after all, as when a sleeping disk wakes, nobody else is kept waiting.</summary>
    Task _overdue = Task.CompletedTask;

    public bool IsOnline { get; set; } = true;

    /// <summary>Whether the device is connected to any network: one without the cloud still counts.</summary>
    public bool HasNetwork { get; set; } = true;

    /// <summary>How long the cloud takes for every answer.</summary>
    public TimeSpan Latency { get; set; }

    /// <summary>How long anybody waits for an answer.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(4);

    /// <summary>The next call of each of these kinds fails.</summary>
    public CloudCalls FailNext { get; set; }

    internal async Task<T> Ask<T>(CloudCalls kind, Func<T> work)
    {
        var answer = Enqueue(kind, work);
        // Whoever waits for the cloud between two frames finds its answers in the next one, however late a busy computer would tell of them.
        do await _nextFrame();
        while (!answer.IsCompleted);
        return await answer;
    }

    /// <summary>For whoever works beside the game and its frames.</summary>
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
