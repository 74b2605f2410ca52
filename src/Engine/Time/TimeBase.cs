namespace Fenholt.Engine;

/// <summary>The clock of a tween or an animator. Only unscaled time continues during a pause.</summary>
public enum TimeBase { Game, Unscaled, Physics }
