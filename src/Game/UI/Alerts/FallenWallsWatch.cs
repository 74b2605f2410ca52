using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.UI;

/// <summary>Warns of each destroyed wall, and removes the alert if the wall is rebuilt before the player has read it.</summary>
public sealed class FallenWallsWatch : Component
{
    public required BarricadeAlert alert;

    /// <summary>Used instead of the normal alert when the side has no wall left.</summary>
    public ConversationLine[] lastOnLeft = [], lastOnRight = [];

    /// <summary>Signals that the defenders retreat.</summary>
    public required SoundProvider horn;

    GameManager _gameManager = null!;
    SoundsPlayer? _sounds;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? sounds) => _sounds = sounds;

    protected override void OnFirstRun()
    {
        Watch(_gameManager.structures.leftSide, alert.AlertLeft, alert.leftBarricadeDestroyAlert, lastOnLeft);
        Watch(_gameManager.structures.rightSide, alert.AlertRight, alert.rightBarricadeDestroyAlert, lastOnRight);
    }

    void Watch(TownSide side, Action warn, ConversationLine[] news, ConversationLine[] lastNews)
    {
        var known = Fallen(side);
        side.onActiveBarricadesCountChanged += standing =>
        {
            var fallen = Fallen(side);
            if (fallen > known)
            {
                if (standing > 0) warn();
                else alert.alertQueue.QueueAlert(lastNews);
                _sounds?.PlayOneTime(horn);
            }
            else if (fallen < known)
            {
                alert.alertQueue.TakeBack(news);
                alert.alertQueue.TakeBack(lastNews);
            }
            known = fallen;
        };
    }

    static int Fallen(TownSide side) => side.getBarricades().Count(static wall => wall.state == Building.State.Destroyed);
}
