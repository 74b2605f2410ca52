namespace Fenholt.Scenes;

/// <summary>Colours and font sizes of the interface, for a screen of 1920 x 1080.</summary>
public static class Look
{
    /// <summary>For texts on the scene and on dark plates. They have a plum outline.</summary>
    public static readonly Color Cream = Color.Hex("#fff1cf"), Plum = Color.Hex("#2a1a30");

    /// <summary>For texts on parchment. Crimson is for numbers and warnings, green for good news.</summary>
    public static readonly Color Brown = Color.Hex("#5a3028"), Faded = Color.Hex("#96705a");
    public static readonly Color Crimson = Color.Hex("#a8283c"), Green = Color.Hex("#4c7a30");

    public static readonly Color Parchment = Color.Hex("#f1d9a6"), Gold = Color.Hex("#eeb344");

    /// <summary>Covers the game behind a window.</summary>
    public static readonly Color Dimming = Color.Hex("#1a1026a8");

    public const float Small = 26, Body = 32, Large = 40, Title = 46, Huge = 84;

    /// <summary>Distance from a panel's edge to the area below its title.</summary>
    public const float TitleRoom = 92;
}
