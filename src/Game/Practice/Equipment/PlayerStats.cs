/*
 * Copies armour, maximum health and damage from the hero into three stores on the first run, then
 * writes all three back whenever one of them changes.
 */
namespace Fenholt.Practice;

/// <summary>Starts with the hero's current values, and applies all changes of the stats to him.</summary>
public sealed class PlayerStats : Component
{
    public required Player hero;
    public required PlayerStatStore defence, health, attackPower, level;

    PlayerStatStore[] Stores => [defence, health, attackPower];

    protected override void OnFirstRun()
    {
        foreach (var stat in Stores) stat.Init();
        var now = hero.stats;
        (defence.BaseValue, health.BaseValue, attackPower.BaseValue) = (now.armorSum, now.maxhealth, now.damage);
        // Subscribed last, so that copying the values in does not call Apply while some stores are
        // still unfilled.
        foreach (var stat in Stores) stat.OnValueChange += Apply;
    }

    protected override void OnDestroyed()
    {
        foreach (var stat in Stores) stat.OnValueChange -= Apply;
    }

    void Apply()
    {
        (hero.stats.armorSum, hero.stats.maxhealth, hero.stats.damage) = (defence.OverallValue, health.OverallValue, attackPower.OverallValue);
        hero.ApplyStatsValues();
    }
}
