namespace Fenholt.HUD.HintBar;

/// <summary>A hint above an object, shown to a hero who stands at it.</summary>
public class HintBar : Component;
