/*
 * Switches collection on when the component is created and then gives the service to
 * AnalyticsEvents.
 */
namespace Fenholt.Services;

/// <summary>Starts recording when the scene is created.</summary>
public sealed class InitAnalyticsWithDefault : Component
{
    public bool isInitialized;

    IAnalyticsService _service = null!;

    [Inject]
    public void Construct(IAnalyticsService service) => _service = service;

    protected override void OnCreated()
    {
        try
        {
            // Comes first, so the service already collects when events reach it. If it throws,
            // AnalyticsEvents.Service and isInitialized stay as they were.
            _service.SetCollection(true);
            AnalyticsEvents.Service = _service;
            isInitialized = true;
        }
        catch (Exception error) { Log.Error($"An error occurred during initialization: {error.Message}"); }
    }
}
