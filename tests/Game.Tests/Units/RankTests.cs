/*
 * Checks what the end of a day does to a unit's rank. The record gets its rank before the village
 * is built, the unit then receives the day's end directly, and saved rank, health and damage are
 * compared.
 */
namespace Fenholt.Tests;

public class RankTests
{
    /// <summary>
    /// The text holds days, then rank: the fifth day turns "4 0" into "0 1", but at rank 5 the days
    /// count on, from "7 5" to "8 5".
    /// </summary>
    [Theory]
    [InlineData("woodcutter", "3 0", "4 0", 60, 6)]
    [InlineData("woodcutter", "4 0", "0 1", 90, 8)]
    [InlineData("archer", "4 1", "0 2", 110, 10)]
    [InlineData("archer", "7 5", "8 5", 200, 10)]
    public void Survived_days_make_a_unit_stronger_and_are_saved(string type, string before, string after, float health, float damage)
    {
        using var field = Village.InPeace(town =>
        {
            var record = town.Map.units.initNewUnitStateData(type, 6, invokeRecruitChange: false);
            (record.hp, record.state_arguments["rank"]) = (0, before);
        });
        field.Run(0.1f);
        // Single throws if a second unit has the same rank text.
        var unit = field.World.Scenes.Active.FindAll<UnitsRank>().Select(rank => rank.Require<UnitObject>())
            .Single(unit => unit.stateData!.state_arguments.GetValueOrDefault("rank") == before);
        unit.Get<UnitsRank>()!.OnEvent(new WinRulePassedEvent(WinType.DayEnded, default));
        Assert.Equal((after, health, health, damage), (unit.stateData!.state_arguments["rank"], unit.Health, unit.MaxHealth, unit.AttackType!.Damage));
    }
}
