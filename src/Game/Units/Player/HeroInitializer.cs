/*
 * Adds itself to the init order when injected. PerformInit later looks up the saved hero by
 * _heroId and passes the record to the player, together with the day, the upgrades and the event
 * bus.
 */
namespace Fenholt.Units;

/// <summary>Gives the scene's hero his saved record when the level starts.</summary>
public sealed class HeroInitializer : Component, IOrderedInitializable
{
    public string _heroId = DataStrings.Hero.Warrior;
    public required Player heroScript;

    UpgradesManager _upgradesManager = null!;
    UserDataAccessService _userDataAccess = null!;
    GameEventBus _gameEventBus = null!;

    public InitOrder initOrder => InitOrder.MainModules;

    [Inject]
    public void Construct(GameEventBus gameEventBus, UpgradesManager upgradesManager, UserDataAccessService userDataAccess, GlobalInitSystems initSystems)
    {
        (_gameEventBus, _upgradesManager, _userDataAccess) = (gameEventBus, upgradesManager, userDataAccess);
        // Comes after the fields are set, because PerformInit needs them.
        initSystems.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        // A missing day or an unknown hero is only logged, and the player's Init is then not
        // called.
        if (start.Day is not { } day)
            Log.Error("DayArgs is null LevelProgressStateHandler init failed");
        else if (_userDataAccess.progress.getHero(_heroId) is not { } hero)
            Log.Error($"Hero data for hero \"{_heroId}\" not found. Hero init failed");
        else
            heroScript.Init(day, _upgradesManager, _gameEventBus, hero);
    }
}

public sealed class PlayerInstaller(Player player) : Installer<Player>(player);
