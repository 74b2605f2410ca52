/*
 * Names a side of the town, which CycledFog turns into -1 or 1 along x.
 */
namespace Fenholt.Effects;

public enum FogSide { Left, Right }
