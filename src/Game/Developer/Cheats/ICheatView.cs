namespace Fenholt.Developer;

/// <summary>A row of the cheats panel. It keeps its state while the panel is closed.</summary>
public interface ICheatView
{
    /// <summary>Creates the visible row.</summary>
    /// <param name="containerWidth">In pixels, like all sizes on the panel.</param>
    SceneObject OnComponentDraw(float containerWidth, Display display);
}

/// <summary>The height of a row and of its text in centimetres, and the text itself.</summary>
public readonly record struct ButtonInfo(float ButtonHeight, string ButtonTitle, float FontScale);
