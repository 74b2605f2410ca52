namespace Fenholt.Story;

/// <summary>Leads to a door on the strip, and below the ground to what waits there.</summary>
public class RoomDestination : QuestDestination
{
    public required Vector3 door;
    public required Vector3 inside;

    protected Player Player { get; private set; } = null!;
    protected virtual Vector3 Goal => Player.InDungeon ? inside : door;

    [Inject]
    void Construct(Player player) => Player = player;

    protected override void OnFrame() => Position = Goal;
}
