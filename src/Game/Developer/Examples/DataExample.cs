namespace Fenholt.Developer;

/// <summary>Base of the examples that use the player's saved data.</summary>
public abstract class DataExample : Component
{
    protected UserDataAccessService Data { get; private set; } = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => Data = dataAccessService;
}
