namespace Fenholt.Engine;

/// <summary>The resolution of the world, and whether the window fills the screen. The interface always has that of the window.</summary>
public sealed class Display
{
    const float Coarsest = 0.1f;

    int _windowWidth = 1280, _windowHeight = 720;
    float _share = 1;

    public int Width => (int)MathF.Round(_windowWidth * _share);
    public int Height => (int)MathF.Round(_windowHeight * _share);
    public bool Fullscreen { get; set; }

    /// <summary>Whether the processor does the work of a graphics card.</summary>
    public bool DrawsInSoftware { get; set; }

    /// <summary>The resolution of the interface, and the highest one of the world.</summary>
    public (int Width, int Height) Window => (_windowWidth, _windowHeight);

    /// <summary>As reported by the screen or the system. Without a window it keeps this default.</summary>
    public float DotsPerInch { get; set; } = 96;

    /// <summary>The resolution of the world as a fraction of the window's.</summary>
    public float Sharpness => _share;

    /// <summary>Only the width counts, because the world always has the window's proportions.</summary>
    public void SetResolution(int width, int height, bool fullscreen)
    {
        _share = Math.Clamp((float)width / _windowWidth, Coarsest, 1);
        Fullscreen = fullscreen;
    }

    /// <summary>Sets the window's size. The program calls this in every frame.</summary>
    public void Follow(int width, int height) => (_windowWidth, _windowHeight) = (width, height);
}
