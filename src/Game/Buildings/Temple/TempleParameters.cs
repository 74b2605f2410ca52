using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Buildings;

/// <summary>The lights of a temple at each stage. A monk appears with the last stage.</summary>
public sealed class TempleParameters(params TempleStageParameters[] stages)
{
    public int stagesCount => stages.Length;
    public string[] AllLights { get; } = [.. stages.SelectMany(static stage => stage.Lights).Distinct()];

    /// <summary>Returns false after the last stage.</summary>
    public bool TryGetStageParameters(int stageId, [NotNullWhen(true)] out TempleStageParameters? parameters)
    {
        parameters = stageId < stages.Length ? stages[stageId] : null;
        return parameters is not null;
    }
}

/// <param name="Lights">The parts of the figure that shine.</param>
public sealed record TempleStageParameters(params string[] Lights);
