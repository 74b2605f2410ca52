namespace Fenholt.Practice;

/// <summary>Begins with what the hero can do, and makes of him what his stats say from then on.</summary>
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
