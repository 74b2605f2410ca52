using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Buildings;

/// <summary>What a temple shows at each step of its rite. The last step brings a monk.</summary>
public sealed class TempleParameters(params TempleStageParameters[] stages)
{
    public int stagesCount => stages.Length;
    public string[] AllLights { get; } = [.. stages.SelectMany(static stage => stage.Lights).Distinct()];

    /// <summary>Past the last step: nothing.</summary>
    public bool TryGetStageParameters(int stageId, [NotNullWhen(true)] out TempleStageParameters? parameters)
    {
        parameters = stageId < stages.Length ? stages[stageId] : null;
        return parameters is not null;
    }
}

/// <param name="Lights">Parts of the figure that shine.</param>
public sealed record TempleStageParameters(params string[] Lights);
