using Fenholt.Data;
using Fenholt.Meta;
using Fenholt.Meta.Ability;
using Fenholt.Tests.UI;

namespace Fenholt.Tests.Meta;

public class DrawTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(80, 1)]
    [InlineData(81, 2)]
    [InlineData(100, 2)]
    public void A_thing_is_drawn_as_often_as_its_weight_says(int number, int thing)
    {
        AbilityData[] things = [new() { oddsRatio = 0.5f }, new() { oddsRatio = 0.3f }, new() { oddsRatio = 0.2f }];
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
        Assert.Equal(last, spawner.GetBasicDataNoDuplicates([new(0, last, new())]));

        talents.setTalentLevel(last.skillID, 1, configs[^1].getLevelConfig(1));
        Assert.False(spawner.CheckLevel());
    }
}
