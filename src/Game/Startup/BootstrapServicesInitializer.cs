/*
 * Awaits the services in the order of the list and reports the overall progress from 0 to 1.
 * Initialize turns both an exception and an unsuccessful status into false, so Run alone decides
 * whether to go on. After a critical failure it opens the window and returns without raising
 * onOperationFinished, while after other failures it continues.
 */
namespace Fenholt.Startup;

/// <summary>
/// Initialises the program's services one after another. If a critical one fails, the start ends with a window that only
/// offers a restart.
/// </summary>
public sealed class BootstrapServicesInitializer : Component, IHasLoadingProgress
{
    public List<ServiceToInithandler> servicesInitializationOrder = [];
    public required ServicesInitFailedWindow servicesInitFailedWindow;

    /// <summary>
    /// Index of the service being initialised, from which ShowProgress works out where that
    /// service's own share begins.
    /// </summary>
    int _currentInittingServcID;

    public event IHasLoadingProgress.onProgressChanged? onInitProgressChange;

    public event Action? onOperationFinished;

    protected override void OnFirstRun() => World.Tasks.Forget(Run());

    async Task Run()
    {
        // Let the first picture appear before the services start.
        await World.Tasks.NextFrame();
        Log.Info("ServicesInitializer start initialization");
        for (var i = 0; i < servicesInitializationOrder.Count; i++)
        {
            var entry = servicesInitializationOrder[i];
            _currentInittingServcID = i;
            onInitProgressChange?.Invoke((float)i / servicesInitializationOrder.Count, entry.serviceName);
            if (await Initialize(entry) || !entry.service.criticalService) continue;

            servicesInitFailedWindow.Open();
            return;
        }
        Log.Info("ServicesInitializer initialization finished");
        // An empty list skips the loop and finishes at once, hence the fallback to an empty
        // phrase.
        onInitProgressChange?.Invoke(1, servicesInitializationOrder.LastOrDefault()?.serviceName ?? Phrase.Empty);
        onOperationFinished?.Invoke();
    }

    async Task<bool> Initialize(ServiceToInithandler entry)
    {
        var reporter = entry.service as IInitWithProgress;
        if (reporter is not null) reporter.onProgressChanged += ShowProgress;
        try
        {
            if (await entry.service.Initialize() == OperationEndStatus.Success) return true;
            Log.Error($"Failed to initialize service {entry.serviceName}");
        }
        catch (Exception error)
        {
            Log.Error($"Failed to initialize service {entry.serviceName}. Error occurred during initialization: {error.Message} \n {error.StackTrace}");
            // Passes on the path before Run opens the window.
            if (error is UnreadableFileException file) servicesInitFailedWindow.Blame(file.Path);
        }
        finally
        {
            // Runs after failures too, so a late report cannot be counted with the index of a
            // following service.
            if (reporter is not null) reporter.onProgressChanged -= ShowProgress;
        }
        return false;
    }

    /// <summary>
    /// Expects percent from 0 to 1. With four services, the third (index 2) being half done gives
    /// (0.5 + 2) / 4 = 0.625.
    /// </summary>
    void ShowProgress(InitProgress progress) =>
        onInitProgressChange?.Invoke((progress.percent + _currentInittingServcID) / servicesInitializationOrder.Count, progress.message);

    /// <param name="serviceName">Shown to the player, and written into the log.</param>
    public sealed record ServiceToInithandler(Phrase serviceName, IInitializable service);
}
