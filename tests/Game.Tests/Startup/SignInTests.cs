/*
 * Checks on a simulated Device which account a player ends up with, and what becomes of the coins,
 * when the player, the network or the cloud changes between starts. A test sets these conditions
 * and calls Start, or BeginStart together with RunUntil when it has to act before the start is
 * complete. The device keeps its state from one start to the next, so the order of the steps is
 * the scenario. Earn is the common round of starting, adding coins and quitting.
 */
namespace Fenholt.Tests;

public sealed class SignInTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task An_anonymous_account_is_kept_and_linked_when_a_player_signs_in()
    {
        await _device.Start();
        var id = _device.Account.userID;
        Assert.Equal((UserAuthStatus.Authorized, UserAuthProvider.Anonimous), (_device.Account.authStatus, _device.Account._authProvider));

        _device.Player = "Ada";
        // The log is recorded only around the second start, because linking the account must not
        // cause an error.
        using (var log = new LogRecord())
        {
            await _device.Start();
            Assert.Empty(log.Errors);
        }
        Assert.Equal((id, UserAuthProvider.GooglePlay), (_device.Account.userID, _device.Account._authProvider));

        // With neither a player nor a network, the device must still know the linked account from
        // the start before.
        _device.Player = null;
        _device.Connection.IsOnline = false;
        await _device.Start();
        Assert.Equal((id, UserAuthProvider.GooglePlay), (_device.Account.userID, _device.Account._authProvider));
    }

    [Fact]
    public async Task A_player_gets_an_anonymous_account_if_the_games_platform_fails()
    {
        _device.Player = "Ada";
        // Only begun here, so that the next sign-in call can be made to fail before the start is
        // complete.
        var start = _device.BeginStart();
        _device.Connection.FailNext = CloudCalls.SignIn;
        _device.RunUntil(() => start.IsCompleted);

        Assert.Equal((OperationEndStatus.Success, UserAuthProvider.Anonimous), (await start, _device.Account._authProvider));
    }

    [Fact]
    public async Task Only_an_existing_save_can_be_played_without_a_cloud()
    {
        _device.Connection.IsOnline = false;
        Assert.Equal(OperationEndStatus.Failed, (await _device.Start()).Status);
        Assert.Equal((null, UserAuthStatus.Unauthorized), (_device.Account.userID, _device.Account.authStatus));
        _device.Connection.IsOnline = true;
        await Earn(7);
        var id = _device.Account.userID;

        _device.Connection.IsOnline = false;
        _device.ForgetAccount();
        // A new village has 50 coins, so the first round left 57 and this one makes 64. It is
        // played from the local save, without a known account.
        Assert.Equal(64, await Earn(7));
        Assert.Null(_device.Account.userID);
        _device.Connection.IsOnline = true;
        // Earning 0 only reads the balance. Back online, the old id must return without a question
        // about two villages.
        Assert.Equal(64, await Earn(0));
        Assert.Equal((id, false), (_device.Account.userID, _device.Window.Object.Active));
    }

    /// <param name="isNamed">Whether the village already had a named player in its own cloud.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_player_with_two_villages_is_asked_which_one_to_keep(bool isNamed)
    {
        if (isNamed) _device.Player = "Ada";
        await Earn(5000);
        // Ada gets a second village here, on a device that does not share its cloud yet.
        using var other = new Device { Player = "Ada" };
        await other.Start();
        other.Quit();

        _device.Player = "Ada";
        _device.ShareCloud(other);
        // This start cannot be awaited directly, since it waits for the choice that the test makes
        // in the window.
        var start = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
        Assert.Contains("day 1\n5050 coins", _device.Window.localText.Phrase.Words());
        _device.Do(_device.Window.ChooseLocalSave);
        _device.RunUntil(() => start.IsCompleted);
        _device.Quit();

        Assert.Equal((5050, false), (await Earn(0), _device.Window.Object.Active));
        // The village that was kept must also be the one that both devices find in the cloud.
        Assert.Equal(other.CloudDocument, _device.CloudDocument);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Each_player_on_a_computer_keeps_his_own_progress(bool isOffline)
    {
        _device.Player = "Ann";
        await Earn(50);
        _device.Player = "Bob";
        await Earn(1);

        _device.Connection.IsOnline = !isOffline;
        _device.Player = "Cid";
        // Cid has no save on this computer, so without a network he has nothing to play.
        Assert.Equal(isOffline ? OperationEndStatus.Failed : OperationEndStatus.Success, (await _device.Start()).Status);
        _device.Player = "Ann";
        // Ann had 50 + 50 = 100 coins and now reaches 5000, saved only on the computer. Bob had 51
        // and gets 2 more, which makes 53. Neither amount may leak into the save of the other.
        await Earn(4900, isKilled: true);
        _device.Player = "Bob";
        Assert.Equal(53, await Earn(2));
        _device.Player = "Ann";
        Assert.Equal(5000, await Earn(0));
        Assert.False(_device.Window.Object.Active || _device.SaveTrouble.Object.Active);
    }

    /// <summary>Real ids do not contain this character, but a save that was edited by hand may.</summary>
    [Fact]
    public async Task A_save_with_an_unknown_owner_is_moved_aside()
    {
        var id = (await _device.Start()).Service.dataAccessor.uid;
        _device.Quit();
        // Edited between two runs, so that the next start is the first to read the changed owner.
        // It must then begin a new village with 50 coins and keep the old file under the owner's
        // id.
        File.WriteAllText(_device.SavePath, File.ReadAllText(_device.SavePath).Replace(id, id + "_"));
        Assert.Equal(50, await Earn(0));
        Assert.Equal(id, _device.Service.dataAccessor.uid);
        Assert.True(File.Exists($"{_device.SavePath}.{id}_"));
    }

    [Fact]
    public async Task A_lost_anonymous_account_is_restored_from_the_save()
    {
        var (service, _) = await _device.Start();
        var id = _device.Account.userID;
        service.resources.tryIncreaseResourceCount("coins", 7);
        _device.Quit();
        _device.ForgetAccount();
        Assert.Equal(57, (await _device.Start()).Service.resources.tryGetResourceCount("coins"));
        Assert.Equal(id, _device.Account.userID);

        // Once Ada has signed in, the account is hers, so a start without a player must no longer
        // restore it from the save.
        _device.Player = "Ada";
        await _device.Start();
        _device.Player = null;
        _device.ForgetAccount();
        await _device.Start();
        Assert.NotEqual(id, _device.Account.userID);
    }

    /// <returns>The number of coins that the player has then.</returns>
    async Task<int> Earn(int coins, bool isKilled = false)
    {
        var (service, status) = await _device.Start();
        Assert.Equal(OperationEndStatus.Success, status);
        service.resources.tryIncreaseResourceCount("coins", coins);
        // A killed game neither quits nor sends its save to the cloud; only the local file is
        // written.
        if (isKilled) _device.Do(() => service.saving.SaveData(sendSaveToServer: false));
        else _device.Quit();
        return service.resources.tryGetResourceCount("coins");
    }

    [Fact]
    public async Task Signing_out_deletes_the_account()
    {
        await _device.Start();
        var statuses = new List<UserAuthStatus>();
        // Subscribed after the start, so the list holds only what signing out causes.
        _device.Account.onUserAuthStatusChng += statuses.Add;
        var end = Task.CompletedTask;
        _device.Do(() => end = _device.Account.Unauthorize());
        _device.RunUntil(() => end.IsCompleted);

        Assert.Equal([UserAuthStatus.Unauthorized], statuses);
        Assert.Equal((null, null), (_device.Account.userID, _device.Account.auth.CurrentUser));
    }
}
