namespace Fenholt.Scenes;

/// <summary>What a hero can learn. The ids are those of the balance tables, where the numbers stand.</summary>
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
