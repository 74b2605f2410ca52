namespace Fenholt.Engine;

/// <summary>How finely the world is drawn, and whether the window fills the screen. The interface always has all pixels of the window.</summary>
public sealed class Display
{
    const float Coarsest = 0.1f;

    int _windowWidth = 1280, _windowHeight = 720;
    float _share = 1;

    public int Width => (int)MathF.Round(_windowWidth * _share);
    public int Height => (int)MathF.Round(_windowHeight * _share);
    public bool Fullscreen { get; set; }

    /// <summary>The processor does the work of a graphics card.</summary>
    public bool DrawsInSoftware { get; set; }

    /// <summary>What the interface has, and the world at its sharpest.</summary>
    public (int Width, int Height) Window => (_windowWidth, _windowHeight);

    /// <summary>What the screen's maker or the player's system says; without a window, the usual.</summary>
    public float DotsPerInch { get; set; } = 96;

    /// <summary>The part of the window's width and height that the world's picture has.</summary>
    public float Sharpness => _share;

    /// <summary>The shape stays the window's.</summary>
    public void SetResolution(int width, int height, bool fullscreen)
    {
        _share = Math.Clamp((float)width / _windowWidth, Coarsest, 1);
        Fullscreen = fullscreen;
    }

    /// <summary>The window's size, told by the program in every frame.</summary>
    public void Follow(int width, int height) => (_windowWidth, _windowHeight) = (width, height);
}
