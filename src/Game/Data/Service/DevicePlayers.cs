namespace Fenholt.Data;

/// <summary>Separates the preferences of several players who take turns on this device.</summary>
sealed class DevicePlayers(Preferences device)
{
    const string FirstKey = "first_player";

    /// <summary>The first known player takes over the preferences from the time when a device had only one player.</summary>
    public void Meet(string player)
    {
        if (!device.Has(FirstKey)) device.SetString(FirstKey, player);
    }

    public Preferences PreferencesOf(string player) => device.Of(player, inherits: device.GetString(FirstKey) == player);

    /// <summary>Moves a village to the player's current account. If that account has another village in the cloud, he is asked later.</summary>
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
