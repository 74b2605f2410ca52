namespace Fenholt.Meta;

/// <summary>Something that each player may have once on each calendar day.</summary>
/// <param name="key">Under it the device remembers when he had it last.</param>
public sealed class OnceADay(UserDataAccessService player, string key)
{
    public bool IsOpen
    {
        get
        {
            if (player.preferences.GetTime(key) is not { } last) return true;
            // Somebody has set the clock back: he need not wait until it has caught up, only until tomorrow.
            if (last > Now) player.preferences.SetTime(key, Now);
            return last.Date < Now.Date;
        }
    }

    DateTime Now => player.World.Clock.GetLocalNow().DateTime;

    /// <summary>A game that is killed in between gives it twice rather than never.</summary>
    public void Have(Action give)
    {
        if (!IsOpen) return;
        give();
        player.saving.SaveData(sendSaveToServer: false);
        player.preferences.SetTime(key, Now);
    }
}
