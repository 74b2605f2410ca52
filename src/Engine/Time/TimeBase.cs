namespace Fenholt.Engine;

/// <summary>The clock by which a tween or an animator moves; only unscaled time goes on during a pause.</summary>
public enum TimeBase { Game, Unscaled, Physics }
