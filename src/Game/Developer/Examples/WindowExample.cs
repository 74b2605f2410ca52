namespace Fenholt.Developer;

/// <summary>Shows how to read the size of the window.</summary>
public sealed class WindowExample : Component
{
    [Inject] AppHost _host = null!;

    [ButtonMethod("Log how large the window is")]
    public void LogSize()
    {
        var display = _host.Display;
        Log.Info($"{display.PixelsToCm(display.Window.Width):0.#} cm wide and {display.PixelsToCm(display.Window.Height):0.#} cm high");
    }
}
