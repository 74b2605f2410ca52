namespace Fenholt.Actors;

/// <summary>The direction in which a character must not accelerate.</summary>
public enum BlockDirection { None, Left, Right }
