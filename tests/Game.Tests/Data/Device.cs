using Fenholt.Data;
using Fenholt.Engine;
using Fenholt.Services;
using Fenholt.Startup;

namespace Game.Tests.Data;

/// <summary>A computer with the game on it: its save, its cloud folder and the shipped data.</summary>
sealed class Device : IDisposable
{
    readonly TempFolder _folder = new();

    public CloudConnection Connection { get; } = new();
    public string SavePath => _folder["data/UserData.txt"];

    /// <summary>Starts the game up to its user data, as often as you like.</summary>
    public async Task<(UserDataAccessService Service, OperationEndStatus Status)> Start()
    {
        var cloud = new LocalCloud(_folder["cloud"], ShippedData, new ProtectedPreferences(_folder["data/account"]), Connection);
        var app = cloud.CreateApp(new("test"))!;
        if (app.Auth.CurrentUser is null) await app.Auth.SignInAnonymouslyAsync();
        if (Connection.IsOnline) await app.RemoteConfig.FetchAsync();
        await app.RemoteConfig.ActivateAsync();

        var firebase = new FirebaseServiceModule();
        firebase.Construct(cloud);
        var versions = new ConfigsAndGameVersionsController();
        versions.Construct(new Preferences(_folder["data/preferences"]), cloud);
        var service = new UserDataAccessService { dataVerCheck = versions };
        service.Construct(firebase, new AppHost("v.0.1.0", _folder["data"]));
        return (service, await service.Initialize());
    }

    public void Dispose() => _folder.Dispose();

    static string ShippedData => Path.Combine(AppContext.BaseDirectory, "content/data");
}
