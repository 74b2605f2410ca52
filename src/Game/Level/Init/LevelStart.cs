namespace Fenholt.Level;

/// <summary>The data from which a level starts. The day is null if the saved game has no current one.</summary>
public sealed record LevelStart(GameMapDataAccessor Map, MapConfigDataAccessor MapConfig, SetDataAccessor Set, DayArgs? Day);
