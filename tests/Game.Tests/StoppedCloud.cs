namespace Fenholt.Tests;

static class StoppedCloud
{
    /// <summary>Delays all answers until the returned action is called, for any length of time.</summary>
    public static Action Stop(this CloudConnection connection)
    {
        connection.Patience = Timeout.InfiniteTimeSpan;
        var end = new TaskCompletionSource();
        _ = connection.AskAside(CloudCalls.None, () => end.Task.Wait(Timeout.Infinite));
        return end.SetResult;
    }
}
