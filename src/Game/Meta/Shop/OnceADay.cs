namespace Fenholt.Meta;

/// <summary>An offer that each player can take once per calendar day.</summary>
/// <param name="key">The key under which the device saves when he last took it.</param>
public sealed class OnceADay(UserDataAccessService player, string key)
{
    public bool IsOpen
    {
        get
        {
            if (player.preferences.GetTime(key) is not { } last) return true;
            // If the clock was set back, the player only has to wait until tomorrow, and not until it has caught up.
            if (last > Now) player.preferences.SetTime(key, Now);
            return last.Date < Now.Date;
        }
    }

    DateTime Now => player.World.Clock.GetLocalNow().DateTime;

    /// <summary>Saves the gift first: if the program is killed in between, the player gets it twice instead of never.</summary>
    public void Have(Action give)
    {
        if (!IsOpen) return;
        give();
        player.saving.SaveData(sendSaveToServer: false);
        player.preferences.SetTime(key, Now);
    }
}
