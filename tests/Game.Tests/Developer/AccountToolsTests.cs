/*
 * Plays into a level on a simulated computer, changes the account there with AccountTools, then
 * removes it and starts again. The coins show whether the village followed the player.
 */
namespace Fenholt.Tests;

public sealed class AccountToolsTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    /// <summary>A village belongs to its account.</summary>
    [Fact]
    public void A_player_without_an_account_can_continue_and_starts_anew_the_next_time()
    {
        _computer.StartToMenu();
        // These 7 coins are the trace to look for: had the village survived, the last check would
        // find 57 and not 50.
        _computer.User.resources.tryIncreaseResourceCount("coins", 7);
        _computer.Game.Run(1);
        _computer.Loader.LoadScene(SceneNames.Level, withtransition: true, withDelay: false, seconds: 0);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Level);
        var (tools, account) = (_computer.World.Scenes.Active.Find<AccountTools>()!, _computer.World.Container.Resolve<FirebaseServiceModule>());
        var first = account.userID;

        tools.Reauthorize();
        // The status alone could still be that of the old account, so the wait also requires a
        // different ID.
        _computer.RunUntil(() => account.authStatus == UserAuthStatus.Authorized && account.userID is not null && account.userID != first);

        tools.Unauthorize();
        _computer.RunUntil(() => account.userID is null);
        _computer.Game.Run(3);

        _computer.StartToMenu();
        Assert.NotNull(_computer.World.Container.Resolve<FirebaseServiceModule>().userID);
        Assert.Equal(50, _computer.Coins);
    }
}
