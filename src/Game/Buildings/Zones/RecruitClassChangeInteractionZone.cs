/*
 * Admits recruits of three types; derived zones inherit this Interact or replace it.
 */
namespace Fenholt.Buildings;

/// <summary>The place where a recruit without a trade learns one.</summary>
public class RecruitClassChangeInteractionZone : InteractionZone
{
    /// <summary>
    /// The type pattern groups before &amp;&amp;, so room and IsMeant count for woodcutters too.
    /// </summary>
    public override bool Interact(UnitObject recruit) =>
        recruit is WoodCutterObject or RecruitPig or Civilian && HasRoom && IsMeant(recruit) ? Accept(recruit) : Refuse(recruit);
}

public sealed class ForgeInteractionZone : RecruitClassChangeInteractionZone;
public sealed class LaboratoryInteractionZone : RecruitClassChangeInteractionZone;
public abstract class WorkshopInteractionZone : RecruitClassChangeInteractionZone;
