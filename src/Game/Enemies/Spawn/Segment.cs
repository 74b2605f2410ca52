namespace Fenholt.Enemies;

/// <summary>A range of x positions. The free parts of an area are the area minus the segments of all objects in it.</summary>
public struct Segment
{
    public Segment(float minX, float maxX) => SetupByRange(minX, maxX);

    public float MinX { get; private set; }
    public float MaxX { get; private set; }
    public float Center { get; private set; }
    public float SegmentLength { get; private set; }

    public Segment SetupByRange(float minX, float maxX)
    {
        (MinX, MaxX) = (Math.Min(minX, maxX), Math.Max(minX, maxX));
        (Center, SegmentLength) = (MinX + (MaxX - MinX) * 0.5f, MaxX - MinX);
        return this;
    }

    public Segment SetupByCenter(float center, float segmentLength)
    {
        (Center, SegmentLength) = (center, segmentLength);
        (MinX, MaxX) = (center - segmentLength * 0.5f, center + segmentLength * 0.5f);
        return this;
    }

    /// <summary>Whether an end of the other segment is inside this one. False if the other segment covers this one completely.</summary>
    public readonly bool IsTouchedBy(Segment touchSegment) => Holds(touchSegment.MinX) || Holds(touchSegment.MaxX);

    public readonly bool IsTouchedBy(IEnumerable<Segment> segments)
    {
        foreach (var segment in segments)
            if (IsTouchedBy(segment))
                return true;
        return false;
    }

    public readonly bool IsFullyOverlappedBy(Segment overlappingSegment) => overlappingSegment.MinX < MinX && overlappingSegment.MaxX > MaxX;
    public readonly bool IsCanAccommodateSegments(List<Segment> segments) => LengthOf(segments) <= SegmentLength;

    /// <summary>The parts of this segment outside the other one, from left to right.</summary>
    public readonly List<Segment> CutSegment(Segment segment)
    {
        if (!IsTouchedBy(segment)) return [this];
        var pieces = new List<Segment>(2);
        if (segment.MinX > MinX) pieces.Add(new Segment(MinX, segment.MinX));
        if (segment.MaxX < MaxX) pieces.Add(new Segment(segment.MaxX, MaxX));
        return pieces;
    }

    public readonly List<Segment> CutSegments(params IEnumerable<Segment> segments)
    {
        List<Segment> pieces = [this];
        foreach (var cut in segments) pieces = CutFromSegments(pieces, cut);
        return pieces;
    }

    public static List<Segment> CutFromSegments(List<Segment> segments, Segment cutSegment)
    {
        var pieces = new List<Segment>(segments.Count + 1);
        foreach (var segment in segments)
            if (segment.IsTouchedBy(cutSegment)) pieces.AddRange(segment.CutSegment(cutSegment));
            else if (!segment.IsFullyOverlappedBy(cutSegment)) pieces.Add(segment);
        return pieces;
    }

    /// <summary>Puts each segment into the first container with enough room. Another distribution might have room for more.</summary>
    /// <param name="sortContainedList">False if the list is already sorted from long to short.</param>
    public static bool IsSegmentsCanContainOtherSegments(List<Segment> containers, List<Segment> contained, bool sortContainedList)
    {
        List<Segment> left = [.. contained];
        if (sortContainedList) left.Sort(static (a, b) => b.SegmentLength.CompareTo(a.SegmentLength));
        foreach (var container in containers)
        {
            var space = container.SegmentLength;
            for (var next = 0; next >= 0;)
            {
                next = left.FindIndex(segment => segment.SegmentLength <= space);
                if (next < 0) continue;
                space -= left[next].SegmentLength;
                left.RemoveAt(next);
            }
        }
        return left.Count == 0;
    }

    /// <summary>Random gaps whose sum does not exceed the available distance.</summary>
    public static List<float> GenerateOffsets(GameRandom random, int offsetsCount, float availableOffsetsDistance)
    {
        var marks = new float[offsetsCount + 1];
        for (var i = 1; i < marks.Length; i++) marks[i] = random.Value;
        Array.Sort(marks);
        var offsets = new List<float>(offsetsCount);
        for (var i = 1; i < marks.Length; i++) offsets.Add((marks[i] - marks[i - 1]) * availableOffsetsDistance);
        offsets.Shuffle(random);
        return offsets;
    }

    /// <summary>Places the segments within this one, in their order and with random gaps.</summary>
    public readonly List<Segment> RandomlyPlaceSegmentsWithin(GameRandom random, List<Segment> sourceSegments)
    {
        var total = LengthOf(sourceSegments);
        if (!IsCanAccommodateSegments(sourceSegments))
            throw new InvalidOperationException(
                $"It is impossible to fit {sourceSegments.Count} segments in total with a length of {total} meters " +
                $"in a segment with length of {SegmentLength} meters.");
        var offsets = GenerateOffsets(random, sourceSegments.Count, SegmentLength - total);
        var placed = new List<Segment>(sourceSegments.Count);
        var cursor = MinX;
        for (var i = 0; i < sourceSegments.Count; i++)
        {
            var length = sourceSegments[i].SegmentLength;
            placed.Add(new Segment().SetupByCenter(cursor + offsets[i] + length * 0.5f, length));
            cursor = placed[i].MaxX;
        }
        return placed;
    }

    internal static float LengthOf(List<Segment> segments)
    {
        var total = 0f;
        foreach (var segment in segments) total += segment.SegmentLength;
        return total;
    }

    readonly bool Holds(float x) => x > MinX && x < MaxX;
}
