namespace Fenholt.Scenes;

/// <summary>The talents that a hero can learn. Their numbers are in the balance tables, under the same ids.</summary>
public static class TalentDesigns
{
    public static List<AbilityData> All => [.. HeroStat.All.Select(Talent)];

    static AbilityData Talent(HeroStat stat) => new()
    {
        skillID = stat.Key, skillType = stat.Type, name = Phrase.Of($"talent.{stat.Key}"), skillSprite = $"icons/{stat.Icon}",
        skillDescription = Phrase.Of($"talent-about.{stat.Key}"), bonusDescription = Phrase.Of($"stat.{stat.Key}"),
        particle = Sparks.Burst,
    };
}
