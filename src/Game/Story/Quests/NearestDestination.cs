namespace Fenholt.Story;

/// <summary>For what can be done at several places.</summary>
public sealed class NearestDestination : QuestDestination
{
    public required float[] places;

    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnFrame() => Position = Position with { X = places.MinBy(place => MathF.Abs(place - _player.Position.X)) };
}
