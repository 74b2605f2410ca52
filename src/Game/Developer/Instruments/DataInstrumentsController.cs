/*
 * Activates the listed instruments in array order during initialization, if both its own switch
 * and the developer privileges are on. Instruments share a base class that receives the user data
 * by injection, which must happen before they are activated.
 */
namespace Fenholt.Developer;

/// <summary>Lets developers change the loaded user data before the game reads it.</summary>
public sealed class DataInstrumentsController : Component, IInitializable
{
    public bool _enabled = true;
    public DataInstrument[] instruments = [];

    public bool criticalService { get; init; }

    public Task<OperationEndStatus> Initialize()
    {
        if (_enabled && DataStrings.enableDevPrivileges)
            foreach (var instrument in instruments)
            {
                // Caught for each instrument, so one that fails is logged and the next ones still
                // run.
                try { instrument.Activate(); }
                catch (Exception error) { Log.Error($"DevInstrument {instrument} error: {error.Message}"); }
            }
        return Task.FromResult(OperationEndStatus.Success);
    }
}

public abstract class DataInstrument : Component
{
    protected UserDataAccessService dataAccessService { get; private set; } = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => this.dataAccessService = dataAccessService;

    public abstract void Activate();
}
