namespace Fenholt.Services;

/// <summary>Sets the adverts up at the start, once the player's age and consent are known. Offline it stays without.</summary>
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
