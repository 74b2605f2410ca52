namespace Fenholt.Scenes;

/// <summary>Whoever practises has a newcomer's village and purse for it. Nothing of it is saved, and his own village never hears of it.</summary>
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
