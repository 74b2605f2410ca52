namespace Fenholt.Tests;

/// <summary>The whole story, played by somebody who has only the screen to go by.</summary>
public sealed class PlayThroughTests : IDisposable
{
    const int DayOfHunt = 4;
    const float Longest = 1800;

    readonly StoryReader _player = new();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Whoever_does_what_the_screen_says_comes_from_the_first_evening_to_the_end()
    {
        _player.Computer.StartToMenu();
        _player.Computer.Game.Tap(Key.Enter);
        new Newcomer(_player).PlayUntil(IsThanked, Longest);
        Assert.InRange(_player.Try.day_num, 4, 6);
    }

    [Fact]
    public void Whoever_leaves_at_each_step_of_the_hunt_comes_to_the_end_all_the_same()
    {
        _player.StartAtMorning(DayOfHunt);
        _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        HashSet<string> steps = [];
        new Newcomer(_player) { Leaves = () => steps.Add(Step()) }.PlayUntil(IsThanked, Longest);
        Assert.True(steps.Count >= 10, string.Join("\n", steps));

        string Step() => $"{_player.Asked}, {_player.Progress.TempleFires} fires, monk: {_player.Find<Monk>() is not null}, end: {_player.Progress.IsEndArmed}";
    }

    bool IsThanked() => _player.World.Scenes.Active.Find<GameOverView>() is not null;
}
