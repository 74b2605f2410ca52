/*
 * Blocks the start until the device is online, then keeps watching the connection in a routine.
 * When the network is gone, both paths hold the world's time, show a window with a countdown and
 * probe a web address after each countdown until it answers. While online, the routine looks only
 * at the device's own network state and sends no request.
 */
namespace Fenholt.Services;

/// <summary>Pauses the game behind a window while the device has no network.</summary>
public sealed class InternetConnectivetyCheckService : Component, IInitializable
{
    /// <summary>Requested to test the connection.</summary>
    public static readonly string s_probeURL = "https://probe.fenholt.invalid/";

    public required SimpleInfoWindow _noInternetModal;

    /// <summary>In seconds: the pause between two checks while online, the countdown while offline, and the wait for an answer.</summary>
    public float internetChecksSecondsDelay = 5;
    public int internetSendRequestCheckSecondsDelay = 10;
    public int requestWaitIime = 2;

    /// <summary>
    /// If false, Initialize succeeds without checking or watching, and the component may be
    /// disabled without an exception.
    /// </summary>
    public bool active = true;

    IWebClient _web = null!;
    Routine? internetCheckingRoutine;
    bool isApplicationQuitting;

    public bool criticalService { get; init; } = true;

    [Inject]
    public void Construct(IWebClient web) => _web = web;

    public async Task<OperationEndStatus> Initialize()
    {
        if (!active) return OperationEndStatus.Success;
        if (!isInternetConnectionReachableSimple())
        {
            Log.Info("No internet connection");
            OpenNoInternetModalAndStopTheGame(connectionLost: false);
            do
            {
                await World.Tasks.Delay(1000, this);
                // The countdown shows the time left after each second. With a delay of 10 it runs
                // from 9 to 0, and with the pause before it the probe comes after about 11
                // seconds.
                for (var left = internetSendRequestCheckSecondsDelay; left > 0;)
                {
                    await World.Tasks.Delay(1000, this);
                    SetNextRequestSendTime(--left, connectionLost: false);
                }
            }
            while (!await CheckInternetConnectionAsync());
            CloseNoInternetModalAndResumeTheGame();
        }
        Log.Info("Internet connection established");
        // Started only once the device is online, so this countdown and the one in Watch never run
        // together.
        internetCheckingRoutine = StartRoutine(Watch());
        return OperationEndStatus.Success;
    }

    public bool isInternetConnectionReachableSimple() => _web.ReachesNetwork;

    public Task<bool> CheckInternetConnectionAsync()
    {
        Log.Info("Checking internet connection");
        return Probe();
    }

    public void OpenNoInternetModalAndStopTheGame(bool connectionLost)
    {
        // The hold is registered under this component and must be released with the same one, so
        // each opening needs a matching close.
        World.Time.Hold(this);
        _noInternetModal.OpenWindow(Why(connectionLost), null);
    }

    public void SetNextRequestSendTime(int timeSeconds, bool connectionLost) =>
        _noInternetModal.SetInfo(Phrase.Of("no-internet.countdown", ("why", Why(connectionLost)), ("seconds", timeSeconds)));

    public void CloseNoInternetModalAndResumeTheGame()
    {
        World.Time.Release(this);
        _noInternetModal.CloseWindow();
    }

    protected override void OnQuitting() => isApplicationQuitting = true;

    protected override void OnDisabled()
    {
        // Stops the routine before the check, so it is also stopped when the exception is thrown.
        // Quitting, destruction and an inactive service are the accepted reasons for being
        // disabled.
        internetCheckingRoutine?.Stop();
        if (active && !isApplicationQuitting && !IsDestroyed)
            throw new InvalidOperationException("InternetConnection service disabled. This shouldn't happen. Game flow can break");
    }

    static Phrase Why(bool connectionLost) => connectionLost ? Phrase.Of("no-internet.lost") : Phrase.Of("no-internet.at-start");

    async Task<bool> Probe() =>
        _web.ReachesNetwork && (await _web.Get(s_probeURL, TimeSpan.FromSeconds(requestWaitIime))).IsSuccess;

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(internetChecksSecondsDelay);
            if (isInternetConnectionReachableSimple()) continue;
            Log.Info("Internet connection lost");
            OpenNoInternetModalAndStopTheGame(connectionLost: true);
            for (var isOnline = false; !isOnline;)
            {
                // Real seconds are used from here on, because the world's time is on hold while
                // the window is open.
                yield return Wait.RealSeconds(1);
                for (var left = internetSendRequestCheckSecondsDelay; left > 0;)
                {
                    yield return Wait.RealSeconds(1);
                    SetNextRequestSendTime(--left, connectionLost: true);
                }
                // An iterator cannot await, so it looks at the task once per frame.
                var probe = Probe();
                while (!probe.IsCompleted) yield return Wait.NextFrame;
                // A probe that threw counts as still offline and leads to another countdown.
                // Result is read only after success, as it would throw otherwise.
                isOnline = probe is { IsCompletedSuccessfully: true, Result: true };
            }
            CloseNoInternetModalAndResumeTheGame();
            Log.Info("Internet connection restored");
        }
    }
}
