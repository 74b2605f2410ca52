/*
 * Compares the ground under the town's buildings with each other and with the other places of the
 * level, all as ranges on the x axis. Under measures a building, Overlap compares two ranges, and
 * Free lists the gaps for the failure message, so that whoever moves a building sees where it can
 * go.
 */
namespace Fenholt.Tests;

public class GroundTests
{
    /// <summary>Heaps and similar places claim more ground than they cover, so that buildings keep a distance from them.</summary>
    const float Beside = 0.2f, BesideHeaps = 2.5f;
    const float ForBuilding = 4, FarLeft = -130, FarRight = 130;

    /// <summary>There is little room left near the town hall, so a failure also lists the free places.</summary>
    [Fact]
    public void Buildings_do_not_overlap_with_anything()
    {
        // Sorting by the left edge lets Zip pair each building with its right neighbour.
        var buildings = new Town().Buildings.Select(static building => (Id: building.Require<BuildingInitializer>().structureID, Ground: Under(building)))
            .OrderBy(static place => place.Ground.From).ToArray();
        var others = LevelScene.OtherGrounds(new Harvest());
        var faults = buildings.Zip(buildings.Skip(1)).Where(static pair => Overlap(pair.First.Ground, pair.Second.Ground, Beside))
            .Select(static pair => $"{pair.First.Id} and {pair.Second.Id} stand on the same ground")
            .Concat(
                from building in buildings from other in others
                where Overlap(building.Ground, other, BesideHeaps)
                select $"{building.Id} stands in the way at {other}")
            .ToArray();
        var (left, right) = (buildings[0].Ground.From, buildings[^1].Ground.To);
        // The nearest obstacle on each side limits how far the outermost buildings can move. Max
        // and Min throw if a side has no obstacle at all.
        var before = others.Where(ground => ground.From < left).Max(static ground => ground.To);
        var behind = others.Where(ground => ground.To > right).Min(static ground => ground.From);
        Assert.True(faults.Length == 0, $"""
            {string.Join("\n", faults)}
            There is room {string.Join(", ", Free([.. buildings.Select(static x => x.Ground), .. others]).DefaultIfEmpty("nowhere"))}.
            In TownValues the outer towers can move by {left - before + BesideHeaps:0.0} to the left and by {behind - right + BesideHeaps:0.0} to the right.
            """);
    }

    static (float From, float To) Under(Building building)
    {
        var width = ((BoxCollider)building.enemyDetectionCollider!).Size.X;
        return (building.Position.X - width / 2, building.Position.X + width / 2);
    }

    /// <summary>
    /// Ranges may share up to the slack. With 0.2, the ranges 0 to 5 and 4.9 to 9 pass, but 0 to 5
    /// and 4.7 to 9 overlap.
    /// </summary>
    static bool Overlap((float From, float To) one, (float From, float To) other, float slack) => one.From + slack < other.To && other.From + slack < one.To;

    static IEnumerable<string> Free((float From, float To)[] taken)
    {
        var from = FarLeft;
        // The empty range at the far right closes the last gap. Max below keeps a range inside a
        // larger one from moving the start back: after 0 to 10, a range from 2 to 5 leaves it at
        // 10.
        foreach (var ground in taken.Append((From: FarRight, To: FarRight)).OrderBy(static ground => ground.From))
        {
            if (ground.From - from >= ForBuilding && ground.From <= FarRight) yield return $"from {from:0.0} to {ground.From:0.0}";
            from = MathF.Max(from, ground.To);
        }
    }
}
