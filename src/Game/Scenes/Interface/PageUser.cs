using ExternalServices;
using Fenholt.Audio;
using Fenholt.Data;
using Fenholt.Effects;
using Fenholt.Firestore.DataObjects;
using Fenholt.Services;

namespace Fenholt.Scenes;

/// <summary>For pages that are looked at without a start-up: a new user's document, and sounds.</summary>
sealed class PageUser : Installer
{
    public UserDataAccessService Data { get; } = new();

    readonly SoundsPlayer _sounds = new() { _audioSourceFactory = new() { _donor = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds } } };

    public SceneObject Root => new("Page user") { Components = { this, Data, _sounds, _sounds._audioSourceFactory, _sounds._audioSourceFactory._donor } };

    public override void InstallBindings()
    {
        var shipped = new ShippedData(Path.Combine(AppContext.BaseDirectory, "content", "data"));
        var document = shipped.FirstDocument("somebody");
        document["configs"] = shipped.Configs();
        Data.Construct(new(), new("", ""));
        Data.InitUserData((UserFullData)DataObjectsConvertor.CreateObjectFromFirestoreData(
            document, typeof(UserFullData), UserDataAccessService.generateParceSettings(), "UserData")!);
        Bindings.Bind(new FirebaseServiceModule());
        Bindings.Bind(Data);
        Bindings.Bind(_sounds);
    }
}
