namespace Fenholt.Developer;

/// <summary>Shows how something is done with the user's document.</summary>
public abstract class DataExample : Component
{
    protected UserDataAccessService Data { get; private set; } = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => Data = dataAccessService;
}
