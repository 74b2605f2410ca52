namespace Fenholt.Tests;

public class GroundTests
{
    const float Slack = 1.2f, ForBuilding = 6, FarLeft = -130, FarRight = 130;

    /// <summary>The land is full near the town hall. Who looks for a place is told where there is one.</summary>
    [Fact]
    public void No_building_stands_on_somebody_elses_ground()
    {
        var buildings = new Town().Buildings.Select(static building => (Id: building.Require<BuildingInitializer>().structureID, Ground: Under(building)))
            .OrderBy(static place => place.Ground.From).ToArray();
        var others = LevelScene.OtherGrounds(new Harvest());
        var faults = buildings.Zip(buildings.Skip(1)).Where(static pair => Overlap(pair.First.Ground, pair.Second.Ground))
            .Select(static pair => $"{pair.First.Id} and {pair.Second.Id} stand on the same ground")
            .Concat(from building in buildings from other in others where Overlap(building.Ground, other) select $"{building.Id} stands in the way at {other}")
            .ToArray();
        Assert.True(faults.Length == 0, $"{string.Join("\n", faults)}\nThere is room {string.Join(", ", Free([.. buildings.Select(static x => x.Ground), .. others]))}");
    }

    static (float From, float To) Under(Building building)
    {
        var width = ((BoxCollider)building.enemyDetectionCollider!).Size.X;
        return (building.Position.X - width / 2, building.Position.X + width / 2);
    }

    static bool Overlap((float From, float To) one, (float From, float To) other) => one.From + Slack < other.To && other.From + Slack < one.To;

    static IEnumerable<string> Free((float From, float To)[] taken)
    {
        var from = FarLeft;
        foreach (var ground in taken.Append((FarRight, FarRight)).OrderBy(static ground => ground.Item1))
        {
            if (ground.Item1 - from >= ForBuilding && ground.Item1 <= FarRight) yield return $"from {from} to {ground.Item1}";
            from = MathF.Max(from, ground.Item2);
        }
    }
}
