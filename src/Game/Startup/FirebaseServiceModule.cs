using Fenholt.Services;

namespace Fenholt.Startup;

public enum UserAuthStatus { Unauthorized, Authorized }

/// <summary>The game's gateway to the cloud app and to who is signed in.</summary>
public sealed class FirebaseServiceModule : Component
{
    ICloudPlatform _platform = null!;

    public ICloudApp? App => _platform.App;
    public string? userID => App?.Auth.CurrentUser?.UserId;
    public UserAuthStatus authStatus => userID is null ? UserAuthStatus.Unauthorized : UserAuthStatus.Authorized;

    [Inject]
    public void Construct(ICloudPlatform platform) => _platform = platform;
}
