namespace Fenholt.Tests;

/// <summary>Plays the whole story with only the information on the screen.</summary>
public sealed class PlayThroughTests : IDisposable
{
    const float Longest = 1800;

    readonly StoryReader _player = new();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Following_the_screen_leads_from_the_first_evening_to_the_end()
    {
        _player.Computer.StartToMenu();
        _player.Computer.Game.Tap(Key.Enter);
        new Newcomer(_player).PlayUntil(() => _player.IsThanked, Longest);
        Assert.InRange(_player.Try.day_num, 4, 6);
    }
}
