namespace Fenholt.Units;

/// <summary>A pig without a trade. It only goes where it is sent.</summary>
public sealed class RecruitPig : UnitObject;
