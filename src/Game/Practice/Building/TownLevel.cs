namespace Fenholt.Practice;

/// <summary>A stage of the field. It is reached when a certain simple structure is built.</summary>
public sealed class TownLevel : ShowsInTurn
{
    public required BuildPlace StructureForAdvancing { get; set; }

    protected override void OnEnabled() => StructureForAdvancing.OnFirstBuild += AdvanceLevel;
    protected override void OnDisabled() => StructureForAdvancing.OnFirstBuild -= AdvanceLevel;
}
