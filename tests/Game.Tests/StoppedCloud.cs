namespace Fenholt.Tests;

static class StoppedCloud
{
    /// <summary>Nobody gets an answer until the result is called, however long the test takes meanwhile.</summary>
    public static Action Stop(this CloudConnection connection)
    {
        connection.Patience = Timeout.InfiniteTimeSpan;
        var end = new TaskCompletionSource();
        _ = connection.AskAside(CloudCalls.None, () => end.Task.Wait(Timeout.Infinite));
        return end.SetResult;
    }
}
