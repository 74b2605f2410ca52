/*
 * Keeps a row of fog tiles around the player once he is past this object's own position, by moving
 * the tile at one end of the row to the other. Multiplying x by the outward direction lets the
 * same comparisons serve both sides. The list must stay sorted from the town outwards, so each
 * move goes with a rotation.
 */
namespace Fenholt.Effects;

/// <summary>An endless strip of fog on one side of the town. The tile that falls behind the player is moved ahead of him.</summary>
public sealed class CycledFog : Component
{
    public FogSide fogSide;

    /// <summary>At least three, starting with the nearest to the town.</summary>
    public List<Transform> fogs = [];

    Transform[] _fogsDefaultList = [];
    Player _player = null!;
    float _fogLength;
    GameManager _gameManager = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        // A copy, because fogs is rotated later and ResetFog needs the first order.
        _fogsDefaultList = [.. fogs];
        _player = _gameManager.Player;
        _fogLength = (fogs[1].Position - fogs[0].Position).AsVector2().Length();
    }

    protected override void OnFrame()
    {
        var outwards = fogSide == FogSide.Left ? -1 : 1;
        var player = _player.Position.X * outwards;
        if (player <= Position.X * outwards) return;

        var (nearest, middle, farthest) = (fogs[0].Position, fogs[1].Position.X * outwards, fogs[2].Position);
        if (player > middle + _fogLength / 2)
        {
            // With tiles 10 long at 20, 30 and 40 on the right, a player past 35 sends the first
            // to 50.
            fogs[0].Position = farthest with { X = farthest.X + _fogLength * outwards };
            fogs.Rotate(1);
        }
        else if (player < middle - _fogLength / 2 && TownEnd * outwards <= nearest.X * outwards - 1.5f * _fogLength)
        {
            // The inner edge of the moved tile lies 1.5 lengths before the nearest centre, so the
            // town must end there or earlier.
            fogs[2].Position = nearest with { X = nearest.X - _fogLength * outwards };
            fogs.Rotate(-1);
        }
    }

    public void ResetFog()
    {
        for (var i = 0; i < _fogsDefaultList.Length; i++)
        {
            fogs[i] = _fogsDefaultList[i];
            fogs[i].LocalPosition = new(-_fogLength * i, Position.Y, 0);
        }
    }

    float TownEnd => (fogSide == FogSide.Left ? _gameManager.LastLeftBase : _gameManager.LastRightBase).Position.X;
}
