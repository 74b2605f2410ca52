namespace Fenholt.Developer;

/// <summary>A row of the cheats panel. It remembers its state while the panel is away.</summary>
public interface ICheatView
{
    /// <summary>Makes what is seen of it.</summary>
    /// <param name="containerWidth">In pixels, like all sizes on the panel.</param>
    SceneObject OnComponentDraw(float containerWidth, Display display);
}

/// <summary>The height of a row and of its letters, in centimetres, and what it says.</summary>
public readonly record struct ButtonInfo(float ButtonHeight, string ButtonTitle, float FontScale);
