/*
 * Packs a set of layer numbers into the bits of one uint, which collection expressions build
 * through Of and foreach lists in ascending order.
 */
using System.Runtime.CompilerServices;

namespace Fenholt.Engine;

/// <summary>A set of collision layers, written as a list: <c>LayerMask targets = [Enemy, Prop];</c></summary>
[CollectionBuilder(typeof(LayerMask), nameof(Of))]
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask All = new(uint.MaxValue);

    public static LayerMask Of(ReadOnlySpan<int> layers)
    {
        var bits = 0u;
        // Layers must be 0 to 31, because C# takes the shift count modulo 32: [1, 3] gives binary
        // 1010.
        foreach (var layer in layers) bits |= 1u << layer;
        return new LayerMask(bits);
    }

    public bool Contains(int layer) => (Bits >> layer & 1) != 0;

    public IEnumerator<int> GetEnumerator()
    {
        for (var layer = 0; layer < 32; layer++)
            if (Contains(layer))
                yield return layer;
    }
}
