namespace Fenholt.Units;

/// <summary>Builds, farms and clears the ground, and defends itself with a pitchfork.</summary>
public class WorkerObject : WorkerUnit;
