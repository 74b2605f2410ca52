using System.Security.Cryptography;
using System.Text;

namespace Fenholt.Services;

/// <summary>Accounts are stored in the cloud's folder. The device stores which one is signed in.</summary>
sealed class LocalAccounts(LocalDatabase database, CloudConnection connection, LocalGamesPlatform players, Preferences device)
    : ICloudAuth
{
    const string Collection = "accounts";
    const string PlayerField = "player";
    const string DeviceUserKey = "cloud_user";
    const string DevicePlayerKey = "cloud_player";
    const string FormerUserKey = "former_user";

    public CloudUser? CurrentUser => Session is { } user && !BelongsToOtherPlayer(user.UserId) ? user : null;

    /// <summary>The account that was signed in last on this device.</summary>
    CloudUser? Session
    {
        get => device.GetString(DeviceUserKey) is var id && LocalDatabase.IsPlain(id)
            ? new CloudUser(id, device.Has(DevicePlayerKey) ? device.GetString(DevicePlayerKey) : null)
            : null;
        set
        {
            if (value is null) device.Delete(DeviceUserKey);
            else device.SetString(DeviceUserKey, value.UserId);
            if (value?.Player is not { } player) device.Delete(DevicePlayerKey);
            else
            {
                device.SetString(DevicePlayerKey, player);
                device.Of(player).SetString(DeviceUserKey, value.UserId);
            }
            // If the device forgets an anonymous account, its progress is lost.
            device.Flush();
        }
    }

    public string? FormerUserId => device.GetString(FormerUserKey) is { Length: > 0 } id ? id : null;

    public bool BelongsToOtherPlayer(string userId) =>
        Session is { Player: { } last } user && user.UserId == userId && players.Player is { } player && player != last;

    public Task<CloudUser> SignInAnonymouslyAsync() => Enter(() => Store(new CloudUser(NewId())));

    public Task<CloudUser> ReturnAsync(string userId) => Enter(() =>
        LocalDatabase.Read(database.PathOf(Collection, userId)) is { } account && account.GetValueOrDefault(PlayerField) is null
            ? new CloudUser(userId)
            : throw new CloudException($"{userId} is no nameless account."));

    public Task<CloudUser> SignInAsync(CloudCredential credential) => Enter(() =>
    {
        var player = players.Redeem(credential);
        return Find(player) ?? Store(new CloudUser(IdFor(player), player));
    });

    public Task<CloudUser> LinkAsync(CloudCredential credential)
    {
        var user = CurrentUser;
        return Enter(() =>
        {
            if (user is null) throw new CloudException("No user is signed in.");
            var player = players.Redeem(credential);
            return Find(player) is null
                ? Store(user with { Player = player })
                : throw new CloudException($"{player} already has an account.");
        });
    }

    public Task<string> GetTokenAsync()
    {
        var user = CurrentUser;
        return connection.Ask(CloudCalls.SignIn, () => user is null
            ? throw new CloudException("No user is signed in.")
            : $"{user.UserId}.{Guid.NewGuid():N}");
    }

    public void SignOut() => Session = null;

    public Task DeleteAsync(CloudUser user)
    {
        if (user.Player is { } player) device.Of(player).Delete(DeviceUserKey);
        return connection.Ask(CloudCalls.SignIn, () => File.Delete(database.PathOf(Collection, user.UserId)));
    }

    /// <summary>Ends the session of another player. If this player has an account on this device, he is signed in without the cloud.</summary>
    public void Welcome(string player)
    {
        if (Session is { IsAnonymous: false } user && user.Player != player && device.Of(player).GetString(DeviceUserKey) is { Length: > 0 } id)
            Session = new CloudUser(id, player);
    }

    /// <summary>
    /// Prepares the sign-in of a named player. An anonymous session becomes his account, unless he has one already. In that case
    /// the session ends, and <see cref="FormerUserId"/> remembers it.
    /// </summary>
    public async Task MakeWayFor(string player)
    {
        if (Session is not { } user) return;
        var account = await connection.Ask(CloudCalls.None, () => Find(player));
        if (account?.UserId == user.UserId || account is null && user.IsAnonymous) return;
        if (account is null && user.Player == player)
        {
            await connection.Ask(CloudCalls.None, () => Store(user));
            return;
        }
        if (user.IsAnonymous || user.Player == player) device.SetString(FormerUserKey, user.UserId);
        SignOut();
    }

    async Task<CloudUser> Enter(Func<CloudUser> open) => Session = await connection.Ask(CloudCalls.SignIn, open);

    CloudUser Store(CloudUser user)
    {
        LocalDatabase.Write(database.PathOf(Collection, user.UserId), new FieldMap { [PlayerField] = user.Player }, SetOptions.Overwrite);
        return user;
    }

    CloudUser? Find(string player)
    {
        var id = database.IdsIn(Collection).Prepend(IdFor(player)).FirstOrDefault(id => player.Equals(PlayerOf(id)));
        return id is null ? null : new CloudUser(id, player);
    }

    /// <summary>One unreadable account must not lock out all other players.</summary>
    object? PlayerOf(string id)
    {
        try { return LocalDatabase.Read(database.PathOf(Collection, id))?.GetValueOrDefault(PlayerField); }
        catch (Exception error) when (error is CloudException or IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    /// <summary>Computed from the name, so that all computers of a player get the same id.</summary>
    static string IdFor(string player) => $"player-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..16]}";

    static string NewId() => $"local-{Guid.NewGuid():N}"[..18];
}
