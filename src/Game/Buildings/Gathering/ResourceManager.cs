namespace Fenholt.Buildings;

/// <summary>Knows where picked things fly to, and books them when they arrive.</summary>
public sealed class ResourceManager : Component
{
    /// <summary>With so many acorns, a player has a moment to learn something.</summary>
    const int Harvest = 10;

    public TutorialVideosBinder? _tutorials;

    /// <summary>Gathered in this level.</summary>
    public readonly CountStoreObject acorns = new();

    UserDataAccessService _dataAccessor = null!;
    UserInterface? _userInterface;

    [Inject]
    void Construct(UserDataAccessService dataAccessor) => _dataAccessor = dataAccessor;

    [Inject(Optional = true)]
    void Show(UserInterface? userInterface) => _userInterface = userInterface;

    /// <summary>Where the purse's counter is seen, as far from the eye as the thing.</summary>
    public Vector3 UITransformWorldPosition(SceneObject thing)
    {
        var from = thing.Transform.Position;
        return _userInterface is { Coins: { } purse, canvas: var canvas } ? canvas.ToWorld(new(purse.GetIconPosition(), 0), from.Z) : from;
    }

    public void FlashOnReachDestination(Resource resource)
    {
        if (_userInterface is { userResourcesView: var counters }) counters.Land(DataStrings.Resources.coins, 1);
        else _dataAccessor.resources.tryIncreaseResourceCount(DataStrings.Resources.coins, 1);
        if (resource is not Acorn) return;
        acorns.ChangeValue(1);
        if (acorns.count == Harvest) _tutorials?.ShowTutorial();
        AnalyticsEvents.AcornPickUp(acorns.count);
    }
}
