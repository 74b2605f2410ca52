namespace Fenholt.Enemies;

/// <summary>The number of graves of one kind. Each is chosen at random from the templates.</summary>
public sealed class GraveLevel(int maxInstancesCount, params Template[] graveTemplates)
{
    public int InstancesCount => maxInstancesCount;
    public IReadOnlyList<Template> GraveTemplates => graveTemplates;
}

/// <summary>The graves of a certain night and the nights after it, until another preset replaces this one.</summary>
public sealed class GravesSpawnPresset(int activeNightNumber, params GraveLevel[] graveLevels)
{
    /// <summary>Counted from 1.</summary>
    public int ActiveNightNumber => activeNightNumber;
    public IReadOnlyList<GraveLevel> GraveLevels => graveLevels;

    public int GetGravesCount() => graveLevels.Sum(static level => level.InstancesCount);

    public List<Template> GetGravesSpawnQueueTemplates(GameRandom random)
    {
        var queue = new List<Template>();
        foreach (var level in graveLevels)
            for (var i = 0; i < level.InstancesCount; i++)
                queue.Add(random.Pick(level.GraveTemplates));
        queue.Shuffle(random);
        return queue;
    }
}
