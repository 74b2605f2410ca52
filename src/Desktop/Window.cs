using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Fenholt.Desktop;

/// <summary>
/// A window with an OpenGL 3.3 context. A hidden window needs no display, so that pictures and tests work on a machine
/// without one.
/// </summary>
sealed unsafe class Window : IDisposable
{
    const float UsualDotsPerInch = 96;

    /// <summary>The height of the title bar, which the system adds to the window.</summary>
    const int TitleBar = 32;

    static readonly string[] s_softwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _context;

    /// <param name="fitsScreen">Whether the window may become smaller to fit the screen.</param>
    /// <param name="sized">Called with the final size, before the graphics driver starts.</param>
    public Window(string title, int width, int height, bool visible = true, bool fitsScreen = false, Action<(int Width, int Height)>? sized = null)
    {
        if (!visible) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        // Wayland needs this folder. Without it, its library would print errors to the player's terminal.
        else if (OperatingSystem.IsLinux() && System.Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartFailure(visible
                ? $"No display to open a window on ({SDL_GetError()})."
                : $"OpenGL cannot be used without a display here ({SDL_GetError()}). On Debian or Ubuntu: apt install libegl1 libgl1-mesa-dri");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (visible && fitsScreen) (width, height) = FitScreen(width, height);
        _window = SDL_CreateWindow(title, width, height, flags);
        if (_window != null)
        {
            sized?.Invoke(Size);
            _context = SDL_GL_CreateContext(_window);
        }
        if (_context == null)
        {
            var reason = SDL_GetError();
            Dispose();
            throw new StartFailure($"OpenGL 3.3 is not available ({reason}). On Debian or Ubuntu: apt install libgl1 libegl1 libgl1-mesa-dri");
        }
        SDL_GL_SetSwapInterval(visible ? 1 : 0);
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        var driver = Gl.GetStringS(StringName.Renderer);
        DrawsInSoftware = s_softwareDrivers.Any(name => driver.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    public GL Gl { get; } = null!;

    /// <summary>Whether the processor draws because the driver has no graphics card.</summary>
    public bool DrawsInSoftware { get; }

    public (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return (width, height);
        }
    }

    public float DotsPerInch => UsualDotsPerInch * Math.Max(SDL_GetWindowDisplayScale(_window), 1);

    public bool Fullscreen
    {
        set
        {
            if (field == value) return;
            field = value;
            SDL_SetWindowFullscreen(_window, value);
        }
    }

    public static bool TryTakeEvent(out SDL_Event happened)
    {
        fixed (SDL_Event* target = &happened) return SDL_PollEvent(target);
    }

    static (int Width, int Height) FitScreen(int width, int height)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) return (width, height);
        return (Math.Min(width, room.w), Math.Min(height, room.h - TitleBar));
    }

    public void Show() => SDL_GL_SwapWindow(_window);

    public void Dispose()
    {
        Gl?.Dispose();
        if (_context != null) SDL_GL_DestroyContext(_context);
        if (_window != null) SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
