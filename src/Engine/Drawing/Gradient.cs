using System.Collections;

namespace Fenholt.Engine;

/// <summary>A colour for each value from 0 to 1: <c>new Gradient { (0, Color.White), (1, Color.Clear) }</c>.</summary>
public sealed class Gradient : IEnumerable<(float At, Color Color)>
{
    readonly List<(float At, Color Color)> _keys = [];

    /// <summary>Keys must be added in ascending order.</summary>
    public void Add((double At, Color Color) key) => _keys.Add(((float)key.At, key.Color));

    public Color At(float place)
    {
        if (_keys.Count == 0) return Color.White;
        if (place <= _keys[0].At) return _keys[0].Color;
        for (var i = 1; i < _keys.Count; i++)
        {
            var (from, to) = (_keys[i - 1], _keys[i]);
            if (place < to.At) return Color.Lerp(from.Color, to.Color, (place - from.At) / (to.At - from.At));
        }
        return _keys[^1].Color;
    }

    public IEnumerator<(float At, Color Color)> GetEnumerator() => _keys.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
