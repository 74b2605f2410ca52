/*
 * Lengthens the den by one section for each repaired bridge. The room's count of enabled sections
 * is the shared measure of progress: it picks the next bridge and sets the right end of the room.
 * RestoreBridge opens a section during play and widens the bounds of the hero and the units in the
 * spot, while the first run replays the openings found in the day memory.
 */
namespace Fenholt.Places;

/// <summary>A den whose further sections lie behind broken bridges.</summary>
public sealed class SpiderDungeon : Component
{
    public required SectionedRoom _enterRoom;

    /// <summary>Pigs in this range may cross a bridge as soon as it is repaired.</summary>
    public required LightWeightSpotRange _spot;

    /// <summary>From left to right.</summary>
    public (BrokenBridgeState Broken, RepairedBridgeState Repaired)[] bridges = [];

    Player _player = null!;
    DayMemory _memory = null!;

    [Inject]
    void Construct(Player player, DayMemory memory) => (_player, _memory) = (player, memory);

    protected override void OnFirstRun()
    {
        // Bridges are stored, not sections: 3 enabled sections give 2, and two openings lead from
        // the initial 1 back to 3.
        if (_memory.Recall("bridges", () => [_enterRoom._sectionsEnabled - 1]) is not [var whole]) return;
        for (; whole > 0; whole--) OpenNextSection();
    }

    public void RestoreBridge()
    {
        if (_enterRoom.IsWhole) return;
        OpenNextSection();
        foreach (var collider in _spot.CollidedLayers)
        {
            if (!collider.TryGet<UnitObject>(out var unit)) continue;
            unit.Movement.SetDefaultZ();
            unit.Movement.SetBounds(_enterRoom.MinX, _enterRoom.MaxX);
        }
        _player.movement.SetBounds(_enterRoom.MinX, _enterRoom.MaxX);
    }

    void OpenNextSection()
    {
        // Bridge 0 leads out of section 1, so the index is the count less one. It has to be read
        // before EnableNextSection raises the count.
        var (broken, repaired) = bridges[_enterRoom._sectionsEnabled - 1];
        broken.Object.SetActive(false);
        repaired.Object.SetActive(true);
        _enterRoom.EnableNextSection();
    }
}

public sealed class BrokenBridgeState : Component;

public sealed class RepairedBridgeState : Component;
