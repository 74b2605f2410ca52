/*
 * Gives shield carriers the short sideways walk of RecruitRangedStrandState.
 */
namespace Fenholt.Units;

public sealed class ShieldCarrierIdleWalkState : RecruitRangedStrandState;
