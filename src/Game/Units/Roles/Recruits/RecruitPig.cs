namespace Fenholt.Units;

/// <summary>A pig without a trade. It only follows orders.</summary>
public sealed class RecruitPig : UnitObject;
