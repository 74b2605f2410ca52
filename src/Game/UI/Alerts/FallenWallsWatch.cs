using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.UI;

/// <summary>Sounds the alert for each wall that falls, and not for one that is only rebuilt.</summary>
public sealed class FallenWallsWatch : Component
{
    public BarricadeAlert alert = null!;

    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnFirstRun()
    {
        Watch(_gameManager.structures.leftSide, alert.AlertLeft);
        Watch(_gameManager.structures.rightSide, alert.AlertRight);
    }

    static void Watch(TownSide side, Action warn)
    {
        var known = Fallen(side);
        side.onActiveBarricadesCountChanged += _ =>
        {
            var fallen = Fallen(side);
            if (fallen > known) warn();
            known = fallen;
        };
    }

    static int Fallen(TownSide side) => side.barricades.Values.Count(static wall => wall.state == Building.State.Destroyed);
}
