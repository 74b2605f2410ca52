/*
 * Tries to add 100 coins to the player's resources at each press, through the user data service
 * that it gets by injection.
 */
namespace Fenholt.Developer;

public sealed class AddResourceBut : Component
{
    UserDataAccessService dataAccessService = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => this.dataAccessService = dataAccessService;

    [ButtonMethod("Add 100 coins")]
    public void IncreaseResource() => dataAccessService.resources.tryIncreaseResourceCount(DataStrings.Resources.coins, 100);
}
