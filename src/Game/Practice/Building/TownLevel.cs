namespace Fenholt.Practice;

/// <summary>A stage of the field, reached as soon as a simple structure stands.</summary>
public sealed class TownLevel : ShowsInTurn
{
    public required BuildPlace _structureForAdvancing;

    public BuildPlace StructureForAdvancing => _structureForAdvancing;

    protected override void OnEnabled() => _structureForAdvancing.OnFirstBuild += AdvanceLevel;
    protected override void OnDisabled() => _structureForAdvancing.OnFirstBuild -= AdvanceLevel;
}
