namespace Fenholt.Meta;

/// <summary>Lets the player win one of several talents for the rest of the set.</summary>
public sealed class RouleteManager : Component
{
    public event Action<SpawnedTalent>? OnSkillSelected;

    public void SelectSkill(SpawnedTalent talent) => OnSkillSelected?.Invoke(talent);
}

/// <summary>What one slot of the roulette has won.</summary>
public sealed class SpawnedTalent;
