using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.UI;

/// <summary>Sounds the alert for each wall that falls, and not for one that is only rebuilt.</summary>
public sealed class FallenWallsWatch : Component
{
    public BarricadeAlert alert = null!;

    /// <summary>Calls the defenders back, and tells the hero that they go.</summary>
    public SoundProvider horn = null!;

    GameManager _gameManager = null!;
    SoundsPlayer? _sounds;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? sounds) => _sounds = sounds;

    protected override void OnFirstRun()
    {
        Watch(_gameManager.structures.leftSide, alert.AlertLeft);
        Watch(_gameManager.structures.rightSide, alert.AlertRight);
    }

    void Watch(TownSide side, Action warn)
    {
        var known = Fallen(side);
        side.onActiveBarricadesCountChanged += _ =>
        {
            var fallen = Fallen(side);
            if (fallen > known)
            {
                warn();
                _sounds?.PlayOneTime(horn);
            }
            known = fallen;
        };
    }

    static int Fallen(TownSide side) => side.barricades.Values.Count(static wall => wall.state == Building.State.Destroyed);
}
