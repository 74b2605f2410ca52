namespace Fenholt.Actors;

/// <summary>The side toward which a character may not speed up.</summary>
public enum BlockDirection { None, Left, Right }
