/*
 * Tests the geometry that finds room for new objects on a line: cutting obstacles out of an area,
 * fitting lengths into containers, and choosing positions that do not overlap. The first two work
 * on bare Segment values written as strings, the last on scene objects whose colliders mark their
 * extent.
 */
namespace Fenholt.Tests;

public class SegmentTests
{
    [Theory]
    [InlineData("3 5", "0..3 5..10")]
    [InlineData("-2 4", "4..10")]
    [InlineData("6 12", "0..6")]
    [InlineData("-1 11", "")]
    [InlineData("0 10", "0..10")]
    [InlineData("-1 10", "0..10")]
    [InlineData("10 12", "0..10")]
    [InlineData("2 3 5 6", "0..2 3..5 6..10")]
    public void Obstacles_are_cut_out_of_the_free_area(string cuts, string left)
    {
        var ends = cuts.Split(' ').Select(float.Parse).ToArray();
        // The numbers are read in pairs, so "2 3 5 6" cuts 2..3 and 5..6 out of 0..10 and leaves
        // three pieces. The area is given with its ends swapped, which Segment must put in order.
        var pieces = new Segment(10, 0).CutSegments(ends.Chunk(2).Select(pair => new Segment(pair[0], pair[1])));
        Assert.Equal(left, string.Join(' ', pieces.Select(piece => $"{piece.MinX}..{piece.MaxX}")));
    }

    /// <summary>
    /// The second case fails although the total room is 10: 3 goes into 4, 3 and 2 go into 6, and
    /// the last 2 finds only 1 left in each. No better arrangement is searched for.
    /// </summary>
    [Theory]
    [InlineData("4 3", "3 3 1", true)]
    [InlineData("4 6", "3 3 2 2", false)]
    [InlineData("", "", true)]
    public void Segments_are_put_into_the_first_container_with_enough_room(string containers, string contained, bool fits) =>
        Assert.Equal(fits, Segment.IsSegmentsCanContainOtherSegments(Lengths(containers), Lengths(contained), sortContainedList: true));

    [Fact]
    public void New_objects_get_separate_places_beside_obstacles()
    {
        // The area covers 0..20 and the rock 8..12, which leaves two free pieces of 8.
        var (area, rock) = (Stretch(10, 20), Stretch(10, 4));
        var places = new InAreaPositionsProvider { spawnArea = area };
        using var world = TestLevel.With(area.Object, rock.Object, new SceneObject { Components = { places } });
        List<SegmentProvider> newcomers = [Stretch(0, 2), Stretch(0, 5), Stretch(0, 3), Stretch(0, 3)];
        for (var i = 0; i < 200; i++)
        {
            List<Vector3> found;
            // The newcomers need 13 of the 16 free units, but an attempt can still end without
            // room for one of them. Such a round is skipped.
            try { found = places.CalculatePositions(newcomers, [rock]); }
            catch (InvalidOperationException) { continue; }
            // Positions come back in the order of the newcomers, so the index gives each its
            // length.
            var taken = found.Select((place, index) => new Segment().SetupByCenter(place.X, newcomers[index].GetSegment().SegmentLength))
                .Append(rock.GetSegment()).OrderBy(segment => segment.MinX).ToArray();
            // After sorting, comparing neighbours is enough to rule out overlaps. The small
            // tolerance absorbs float rounding.
            Assert.All(taken.Zip(taken.Skip(1)), pair => Assert.True(pair.First.MaxX <= pair.Second.MinX + 1e-4f));
            Assert.True(taken[0].MinX >= -1e-4f && taken[^1].MaxX <= 20.0001f);
        }
        // A length of 9 fits into neither piece of 8.
        Assert.Equal("Some segments cannot be placed!",
            Assert.Throws<InvalidOperationException>(() => places.CalculatePositions([Stretch(0, 9)], [rock])).Message);
        Assert.Empty(places.CalculatePositions([], [rock]));
    }

    static List<Segment> Lengths(string lengths) =>
        [.. lengths.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(length => new Segment(0, float.Parse(length)))];

    static BoxColliderSegmentProvider Stretch(float center, float length)
    {
        var marker = new BoxCollider { Size = new(length, 1, 1), Enabled = false };
        var stretch = new BoxColliderSegmentProvider { segmentMarker = marker };
        // The object needs no variable, as it can be reached through the Object property of its
        // components.
        _ = new SceneObject { Position = new(center, -4, 0), Components = { marker, stretch } };
        return stretch;
    }
}
