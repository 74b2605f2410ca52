namespace Fenholt.Practice;

/// <summary>Tints the fog that lies over a place.</summary>
public sealed class EnvironmentController : Component
{
    public SpriteRenderer[] fogsOverlay = [];

    public void changeOverlayFogColor(Color color, float time)
    {
        foreach (var fog in fogsOverlay) fog.ColorTo(color, time);
    }
}
