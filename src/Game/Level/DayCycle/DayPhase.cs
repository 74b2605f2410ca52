/*
 * Names the phases of a day; an unset field is Default.
 */
namespace Fenholt.Level;

public enum DayPhase { Default, Morning, Day, Sunset, Night }
