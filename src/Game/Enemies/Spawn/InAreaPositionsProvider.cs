/*
 * Cuts the obstacles out of the spawn area and deals the new objects out to the remaining pieces,
 * taken in random order. For each piece, Settle moves objects out of the pending list, and the
 * piece then spreads them with random gaps. Both lists shrink as the loop runs; the pending one
 * stays sorted from long to short, which HasRoom and the length check rely on.
 */
namespace Fenholt.Enemies;

/// <summary>Distributes objects at random over the free parts of an area.</summary>
public sealed class InAreaPositionsProvider : PositionsProvider
{
    public required SegmentProvider spawnArea;

    public override float YSpawnPosition => spawnArea.Position.Y;
    public override float ZSpawnPosition => spawnArea.Position.Z;

    public override List<Vector3> CalculatePositions(List<SegmentProvider> newPositionRecipients, List<SegmentProvider> alreadyPlacedObstacles)
    {
        var places = new Vector3[newPositionRecipients.Count];
        // The index survives the sorting, so each position can be written back to the slot of its
        // recipient.
        List<Newcomer> pending = [.. newPositionRecipients
            .Select(static (recipient, index) => new Newcomer(index, recipient.GetSegment()))
            .OrderByDescending(static newcomer => newcomer.Segment.SegmentLength)];
        var free = spawnArea.GetSegment().CutSegments(alreadyPlacedObstacles.Select(static obstacle => obstacle.GetSegment()));
        if (!HasRoom(free, pending)) throw NoRoom();

        // If the objects need 5 of 20 free units, the share is 0.25, and a piece of length 8 gets
        // 2 as the limit for its random extra count.
        var share = Segment.LengthOf(SegmentsOf(pending)) / Segment.LengthOf(free);
        free.Shuffle(World.Random);
        while (free.Count > 0 && pending.Count > 0)
        {
            var piece = free[0];
            free.RemoveAt(0);
            // The last pending object is the shortest, so a piece too short for it can take none.
            if (piece.SegmentLength < pending[^1].Segment.SegmentLength) continue;
            var settled = Settle(piece, free, pending, World.Random.Range(0, Math.Max(1, (int)(share * piece.SegmentLength))));
            var placed = piece.RandomlyPlaceSegmentsWithin(World.Random, SegmentsOf(settled));
            for (var i = 0; i < settled.Count; i++) places[settled[i].Index] = new Vector3(placed[i].Center, YSpawnPosition, ZSpawnPosition);
        }
        // HasRoom fills the pieces in another order, so objects may be left over.
        return pending.Count == 0 ? [.. places] : throw NoRoom();
    }

    /// <summary>Takes all objects for which the other pieces have no room, and some more.</summary>
    static List<Newcomer> Settle(Segment piece, List<Segment> others, List<Newcomer> pending, int more)
    {
        var (space, settled) = (piece.SegmentLength, new List<Newcomer>());
        // The count may fall below zero: the loop then goes on only while the other pieces cannot
        // hold the rest.
        for (; more > 0 || !HasRoom(others, pending); more--)
        {
            var next = pending.FindIndex(newcomer => newcomer.Segment.SegmentLength <= space);
            if (next < 0) break;
            space -= pending[next].Segment.SegmentLength;
            settled.Add(pending[next]);
            pending.RemoveAt(next);
        }
        return settled;
    }

    static bool HasRoom(List<Segment> free, List<Newcomer> pending) =>
        Segment.IsSegmentsCanContainOtherSegments(free, SegmentsOf(pending), sortContainedList: false);

    static List<Segment> SegmentsOf(List<Newcomer> newcomers) => newcomers.ConvertAll(static newcomer => newcomer.Segment);
    static InvalidOperationException NoRoom() => new("Some segments cannot be placed!");

    readonly record struct Newcomer(int Index, Segment Segment);
}
