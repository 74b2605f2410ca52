namespace Fenholt.Developer;

/// <summary>Replaces or removes the account during the game. The old one is deleted, and its village is lost after this run.</summary>
public sealed class AccountTools : Component
{
    [ButtonMethod("Reauthorize anonymously")]
    public void Reauthorize() => Ask(static service => service.ReauthAnonim());

    [ButtonMethod("Unauthorize")]
    public void Unauthorize() => Ask(static service => service.PerformTotalUnathorization());

    [ButtonMethod("Log in to the social side")]
    public void LogIn()
    {
        if (World.Scenes.Find<FacebookInitializer>() is not { } social) return;
        social.OnCallback += () => Log.Info($"Sign-in result: \"{social.LoginResult}\"");
        social.TrySignin();
    }

    [ButtonMethod("Log out of the social side")]
    public void LogOut() => World.Scenes.Find<FacebookInitializer>()?.SignOut();

    void Ask(Func<UserAuthorizationService, Task> call)
    {
        if (World.Scenes.Find<UserAuthorizationService>() is { } service) World.Tasks.Forget(call(service));
        else Log.Warning("There is no sign-in service in this scene");
    }
}
