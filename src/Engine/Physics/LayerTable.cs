namespace Fenholt.Engine;

/// <summary>
/// Which layers detect each other, and which of those also stop each other's bodies.
/// Until the game changes this, every layer does both with every other.
/// </summary>
public sealed class LayerTable
{
    public const int Count = 32;

    readonly uint[] _meets = new uint[Count];
    readonly uint[] _blocks = new uint[Count];

    public LayerTable()
    {
        Array.Fill(_meets, uint.MaxValue);
        Array.Fill(_blocks, uint.MaxValue);
    }

    public void Clear()
    {
        Array.Clear(_meets);
        Array.Clear(_blocks);
    }

    /// <summary>Lets a layer and the others detect each other.</summary>
    public void Meet(int layer, LayerMask others) => Join(_meets, layer, others);

    /// <summary>Lets solid colliders of a layer and of the others stop each other, in addition to detecting each other.</summary>
    public void Block(int layer, LayerMask others)
    {
        Meet(layer, others);
        Join(_blocks, layer, others);
    }

    public bool Blocks(int layer, int other) => new LayerMask(_blocks[layer]).Contains(other);

    internal LayerMask MetBy(int layer) => new(_meets[layer]);

    static void Join(uint[] table, int layer, LayerMask others)
    {
        table[layer] |= others.Bits;
        foreach (var other in others) table[other] |= 1u << layer;
    }
}
