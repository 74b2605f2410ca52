namespace Fenholt.Data;

/// <summary>Scales the health of buildings and units when an update changes their maximum health, so that whole ones stay whole.</summary>
static class KeptHealth
{
    /// <param name="document">Must still contain the old configs.</param>
    public static void Carry(UserFullData document, ConfigsData fresh)
    {
        foreach (var map in document.user_progress?.maps?.Values.AsEnumerable() ?? [])
        {
            foreach (var structure in map.user_structures?.Values.AsEnumerable() ?? [])
                structure.hp = (int)MathF.Ceiling(Scale(structure.hp, MostOf(structure, document.configs), MostOf(structure, fresh)));
            foreach (var unit in map.user_units?.Values.AsEnumerable() ?? [])
                unit.hp = Scale(unit.hp, MostOf(unit, document.configs), MostOf(unit, fresh));
        }
    }

    static int MostOf(UserStructureData structure, ConfigsData? configs) =>
        configs?.structures?.GetValueOrDefault(structure.type ?? "")?.upgrades?.GetValueOrDefault($"level_up_{structure.level}")?.max_hp ?? 0;

    static int MostOf(UnitStateData unit, ConfigsData? configs) => configs?.units?.GetValueOrDefault(unit.unit_type ?? "")?.max_hp ?? 0;

    static float Scale(float health, int before, int now) => before > 0 && now > 0 && before != now ? health * now / before : health;
}
