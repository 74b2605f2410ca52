namespace Fenholt.Engine;

/// <summary>How large the picture is. The window sets it, and the game may ask for fewer pixels, which are then stretched over the screen.</summary>
public sealed class Display
{
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public bool Fullscreen { get; set; }

    /// <summary>The game's own size, until the window gets another one.</summary>
    public bool IsChosen { get; private set; }

    public void SetResolution(int width, int height, bool fullscreen)
    {
        IsChosen = true;
        (Width, Height, Fullscreen) = (Math.Max(width, 160), Math.Max(height, 90), fullscreen);
    }

    /// <summary>The window has another size than before.</summary>
    public void Follow(int width, int height)
    {
        IsChosen = false;
        (Width, Height) = (width, height);
    }
}
