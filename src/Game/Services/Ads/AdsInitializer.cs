namespace Fenholt.Services;

/// <summary>Initialises the adverts once the player's age and consent are known. Without a network there are none.</summary>
public sealed class AdsInitializer : Component, IInitializable
{
    IAdsController _adsController = null!;
    UserNetworkInfoProvider _userNetworkInfoProvider = null!;

    public bool criticalService { get; init; }

    [Inject]
    public void Construct(IAdsController adsController, UserNetworkInfoProvider userNetworkInfoProvider) =>
        (_adsController, _userNetworkInfoProvider) = (adsController, userNetworkInfoProvider);

    public async Task<OperationEndStatus> Initialize()
    {
        if (!_userNetworkInfoProvider.GetLastUserNetworkInfoResultSafe().IsInternetConnectionOn) return OperationEndStatus.Success;
        await World.Tasks.NextFrame();
        _adsController.Initialize();
        return OperationEndStatus.Success;
    }
}
