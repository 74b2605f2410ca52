namespace Fenholt.Engine;

/// <summary>A component that shows in a colour, which tweens and effects may change.</summary>
public interface IColored
{
    Color Color { get; set; }
}
