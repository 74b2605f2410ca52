using System.Numerics;

namespace Fenholt.Engine;

/// <summary>The world's random numbers. Float ranges include both ends, integer ranges exclude the upper one.</summary>
public sealed class GameRandom(Random source)
{
    public GameRandom(int seed) : this(new Random(seed)) { }

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => (float)(source.NextInt64(1L << 32) / (double)((1L << 32) - 1));

    public float Range(float min, float max) => min + (max - min) * Value;
    public int Range(int min, int max) => max <= min ? min : source.Next(min, max);
    public bool Chance(float probability) => Value < probability;

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];
}
