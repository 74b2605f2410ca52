namespace Fenholt.Places;

/// <summary>The rectangle of a flower field. Its markers are in the order right, top, left, bottom.</summary>
public sealed class FlowerZone : Component
{
    public List<Transform> pointers = [];

    public float MaxX => pointers[0].Position.X;
    public float MaxY => pointers[1].Position.Y;
    public float MinX => pointers[2].Position.X;
    public float MinY => pointers[3].Position.Y;
}
