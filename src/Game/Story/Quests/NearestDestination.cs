namespace Fenholt.Story;

/// <summary>Moves to the nearest of several places at which the quest can be done.</summary>
public sealed class NearestDestination : QuestDestination
{
    public required float[] places;

    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnFrame()
    {
        var (nearest, hero) = (places[0], _player.Position.X);
        foreach (var place in places)
            if (MathF.Abs(place - hero) < MathF.Abs(nearest - hero))
                nearest = place;
        Position = Position with { X = nearest };
    }
}
