namespace Fenholt.Engine;

/// <summary>A component with a colour that tweens and effects can change.</summary>
public interface IColored
{
    Color Color { get; set; }
}
