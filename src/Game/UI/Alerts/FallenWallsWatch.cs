using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.UI;

/// <summary>Sounds the alert for each wall that falls, and takes it back when it stands again before anybody has read it.</summary>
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
        Watch(_gameManager.structures.leftSide, alert.AlertLeft, alert.leftBarricadeDestroyAlert);
        Watch(_gameManager.structures.rightSide, alert.AlertRight, alert.rightBarricadeDestroyAlert);
    }

    void Watch(TownSide side, Action warn, ConversationLine[] news)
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
            else if (fallen < known) alert.alertQueue.TakeBack(news);
            known = fallen;
        };
    }

    static int Fallen(TownSide side) => side.barricades.Values.Count(static wall => wall.state == Building.State.Destroyed);
}
