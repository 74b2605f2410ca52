namespace Fenholt.Tests;

public class LoadedConfigsTests
{
    [Fact]
    public async Task Perks_and_talents_get_their_values_from_the_balance()
    {
        var document = UserDocuments.WithHero(new());
        document.configs!.perks!["hide"].cost = new() { ["coins"] = new() { resource_count = 8 } };
        document.configs.talents = new() { ["armor"] = new() { id = "armor", odds_ratio = 0.06f }, ["unseen"] = new() { id = "unseen" } };
        var loaded = new LoadedConfigs
        {
            Perks = [new() { perkID = "hide" }, new() { perkID = "gone" }, new()],
            Talents = [new() { skillID = "armor" }, new() { skillID = "armor" }],
        };
        loaded.Construct(UserDocuments.Serve(document));

        Assert.Equal(OperationEndStatus.Success, await loaded.Initialize());

        Assert.Equal((5f, 8), (loaded.Perks[0].PerkDataStats["armor"], loaded.Perks[0].Cost["coins"].resource_count));
        Assert.Equal("odds_ratio", loaded.Perks[0].PerkDataStats.Keys.First());
        Assert.Empty(loaded.Perks[1].Cost);
        Assert.Equal([0.06f, 0], loaded.Talents.Select(talent => talent.oddsRatio));
    }
}
