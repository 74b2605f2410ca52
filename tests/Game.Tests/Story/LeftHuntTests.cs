namespace Fenholt.Tests;

/// <summary>The hunt for the vampires, played by a player who leaves the level again and again.</summary>
public sealed class LeftHuntTests : IDisposable
{
    const int DayOfHunt = 4;

    /// <summary>In game seconds. The village may fall while the hero is away, and then the set starts again.</summary>
    const float Longest = 5000;

    readonly StoryReader _player = new();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Leaving_at_each_step_of_the_hunt_does_not_prevent_its_end()
    {
        _player.StartAtMorning(DayOfHunt);
        _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        HashSet<string> steps = [];
        new Newcomer(_player) { Leaves = () => steps.Add(Step()) }.PlayUntil(() => _player.IsThanked, Longest);
        Assert.True(steps.Count >= 10, string.Join("\n", steps));

        string Step() => $"{_player.Asked}, {_player.Progress.TempleFires} fires, monk: {_player.Find<Monk>() is not null}, end: {_player.Progress.IsEndArmed}";
    }
}
