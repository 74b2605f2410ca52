/*
 * Saves, loads and clears a day with the ManualSaveLoad of a running level. Load only asks for a
 * restart, so its result is visible after GoToLevel has started the computer again, which also
 * makes it necessary to fetch the tools anew.
 */
namespace Fenholt.Tests;

public sealed class ManualSaveTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Fact]
    public void A_day_can_be_saved_and_loaded_at_any_time()
    {
        var tools = GoToLevel();
        var coins = _computer.Coins;
        _computer.User.resources.tryIncreaseResourceCount("coins", 5);
        tools.Save();
        // Loading must discard these 7 coins but keep the 5 from before the save.
        _computer.User.resources.tryIncreaseResourceCount("coins", 7);
        tools.Load();
        Assert.True(_computer.Game.Host.WantsToRestart);

        tools = GoToLevel();
        Assert.Equal(coins + 5, _computer.Coins);
        tools.Clear();
        _computer.Game.StepPatiently();
        _computer.StartToMenu();
        // After Clear the player begins with the 50 coins of a new one.
        Assert.Equal(50, _computer.Coins);
    }

    ManualSaveLoad GoToLevel()
    {
        _computer.StartToMenu();
        _computer.Game.Click(_computer.World.Scenes.Active.Find<MainMenuVeiw>()!.play);
        _computer.RunUntil(() => _computer.Scene is SceneNames.Level or SceneNames.Meta);
        // A player who has started a set comes to the map first.
        if (_computer.Scene == SceneNames.Meta) _computer.Loader.LoadScene(SceneNames.Level, withtransition: true, withDelay: false, seconds: 0);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Level);
        _computer.Game.Run(0.5f);
        return _computer.World.Scenes.Active.Find<ManualSaveLoad>()!;
    }
}
