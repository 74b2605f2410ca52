namespace Fenholt.Level;

/// <summary>What a level starts from. There is no day if the saved game knows none that is played.</summary>
public sealed record LevelStart(GameMapDataAccessor Map, MapConfigDataAccessor MapConfig, SetDataAccessor Set, DayArgs? Day);
