namespace Fenholt.Tests;

public sealed class SignInTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task An_anonymous_account_stays_the_same_and_is_linked_once_there_is_a_player()
    {
        await _device.Start();
        var id = _device.Account.userID;
        Assert.Equal((UserAuthStatus.Authorized, UserAuthProvider.Anonimous), (_device.Account.authStatus, _device.Account._authProvider));

        _device.Player = "Ada";
        using (var log = new LogRecord())
        {
            await _device.Start();
            Assert.Empty(log.Errors);
        }
        Assert.Equal((id, UserAuthProvider.GooglePlay), (_device.Account.userID, _device.Account._authProvider));

        _device.Player = null;
        _device.Connection.IsOnline = false;
        await _device.Start();
        Assert.Equal((id, UserAuthProvider.GooglePlay), (_device.Account.userID, _device.Account._authProvider));
    }

    [Fact]
    public async Task A_player_whom_the_games_platform_fails_gets_an_anonymous_account()
    {
        _device.Player = "Ada";
        var start = _device.BeginStart();
        _device.Connection.FailNext = CloudCalls.SignIn;
        _device.RunUntil(() => start.IsCompleted);

        Assert.Equal((OperationEndStatus.Success, UserAuthProvider.Anonimous), (await start, _device.Account._authProvider));
    }

    [Fact]
    public async Task Without_a_cloud_a_new_player_cannot_start_and_an_old_save_stays()
    {
        await _device.Start();
        _device.Connection.IsOnline = false;
        _device.ForgetAccount();

        var (_, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Failed, true), (status, File.Exists(_device.SavePath)));
        Assert.Equal((null, UserAuthStatus.Unauthorized), (_device.Account.userID, _device.Account.authStatus));
    }

    [Fact]
    public async Task A_forgotten_account_is_found_again_by_the_save_unless_it_has_a_name()
    {
        var (service, _) = await _device.Start();
        var id = _device.Account.userID;
        service.resources.tryIncreaseResourceCount("coins", 7);
        _device.Quit();
        _device.ForgetAccount();
        Assert.Equal(57, (await _device.Start()).Service.resources.tryGetResourceCount("coins"));
        Assert.Equal(id, _device.Account.userID);

        _device.Player = "Ada";
        await _device.Start();
        _device.Player = null;
        _device.ForgetAccount();
        await _device.Start();
        Assert.NotEqual(id, _device.Account.userID);
    }

    [Fact]
    public async Task Signing_out_for_good_deletes_the_account()
    {
        await _device.Start();
        var statuses = new List<UserAuthStatus>();
        _device.Account.onUserAuthStatusChng += statuses.Add;
        var end = Task.CompletedTask;
        _device.Do(() => end = _device.Account.Unauthorize());
        _device.RunUntil(() => end.IsCompleted);

        Assert.Equal([UserAuthStatus.Unauthorized], statuses);
        Assert.Equal((null, null), (_device.Account.userID, _device.Account.auth.CurrentUser));
    }
}
