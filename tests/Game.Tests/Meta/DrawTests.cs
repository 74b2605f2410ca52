/*
 * Checks how random offers are drawn: the table that turns weights into number ranges, the talent
 * draw of the roulette, and the older roulette from spawning to the reported prize. The first test
 * calls the table directly, while the others work on an opened page.
 */
namespace Fenholt.Tests;

public class DrawTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(80, 1)]
    [InlineData(81, 2)]
    [InlineData(100, 2)]
    public void Things_are_drawn_according_to_their_weights(int number, int thing)
    {
        AbilityData[] things = [new() { oddsRatio = 0.5f }, new() { oddsRatio = 0.3f }, new() { oddsRatio = 0.2f }];
        // The weights become ranges up to 100: 0.5 covers 1 to 50, 0.3 covers 51 to 80 and 0.2
        // covers 81 to 100. FindIndex gives -1 for a number outside them.
        var table = DropChance.Table(things, static thing => thing.oddsRatio, static (thing, from, to) => new(thing, from, to), out var total);
        Assert.Equal((100, thing), (total, table.FindIndex(chance => chance.Covers(number))));
    }

    [Fact]
    public void Only_talents_below_the_heros_level_are_for_sale()
    {
        using var page = new OpenPage("map");
        var (talents, configs) = (page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades, page.User.configs.getStatUpgradeConfigs());
        var spawner = page.Find<RouleteManager>().Spawner;
        foreach (var talent in configs[..^1]) talents.setTalentLevel(talent.id, 1, talent.getLevelConfig(1));
        Assert.True(spawner.CheckLevel());
        var last = spawner.GetBasicDataNoDuplicates([]);
        Assert.Equal(configs[^1].id, last.skillID);
        // The exclusion list gives way when it would leave nothing to draw, as with this last
        // talent.
        Assert.Equal(last, spawner.GetBasicDataNoDuplicates([new(0, last, new())]));

        talents.setTalentLevel(last.skillID, 1, configs[^1].getLevelConfig(1));
        Assert.False(spawner.CheckLevel());
    }

    [Fact]
    public void The_older_roulette_reports_the_prize_of_the_chosen_slot()
    {
        using var page = new OpenPage("old-roulette");
        var (wheel, spawned, told) = (page.Find<RouleteManagerOLD>(), new List<AbilityData>(), new List<AbilityData>());
        wheel.SkillSpawner.SpawnSkillAction += (skill, _) => spawned.Add(skill);
        wheel.ButtonClickAction += (skill, _) => told.Add(skill);
        page.Click("For gems");
        // A slot clicked before the three seconds have run reports nothing.
        page.Click(wheel.slotButtons[1]);
        Assert.Empty(told);

        page.Run(3);
        page.Click(wheel.slotButtons[1]);
        // This repeated click must not report a second prize, which Assert.Single checks.
        page.Click(wheel.slotButtons[1]);
        Assert.Equal((3, spawned[1]), (spawned.Take(3).Distinct().Count(), Assert.Single(told)));
    }
}
