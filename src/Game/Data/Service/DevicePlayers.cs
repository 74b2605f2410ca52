namespace Fenholt.Data;

/// <summary>Knows what on this device belongs to whom of those who play on it in turn.</summary>
sealed class DevicePlayers(Preferences device)
{
    const string FirstKey = "first_player";

    /// <summary>Whatever the device remembers from the time when it had only one player is his who is met first.</summary>
    public void Meet(string player)
    {
        if (!device.Has(FirstKey)) device.SetString(FirstKey, player);
    }

    public Preferences PreferencesOf(string player) => device.Of(player, inherits: device.GetString(FirstKey) == player);

    /// <summary>A village goes on under the account that its player has now. He is asked if the cloud has another one of his.</summary>
    public void Rename(UserFullData save, string player)
    {
        var former = save.uid!;
        save.uid = player;
        var heroes = save.user_progress!.user_heroes!;
        save.user_progress.user_heroes = new(heroes.Select(hero => KeyValuePair.Create(hero.Key.Replace(former, player), hero.Value)));
        new CloudStamps(save).ForgetAll();
        device.HandOver(former, player);
        if (device.GetString(FirstKey) == former) device.SetString(FirstKey, player);
    }
}
