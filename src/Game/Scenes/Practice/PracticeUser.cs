namespace Fenholt.Scenes;

/// <summary>A new player's document with some coins. It is never saved, and the player's own village does not change.</summary>
sealed class PracticeUser : Installer
{
    public UserDataAccessService Data { get; } = new();

    public override void InstallBindings()
    {
        PageUser.MakeNewcomer(Data, World.Container.Resolve<Preferences>());
        var map = Data.GetMapData("map-1")!;
        map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        Data.PrepareSetTry("map-1", "set-1").BeginDay(0);
        Data.resources.getResource(DataStrings.Resources.coins)!.value = PracticeValues.Purse;
        Bindings.Bind(Data);
    }
}
