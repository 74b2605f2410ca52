/*
 * Presses the play buttons of the jukebox page and compares the number of sounds before and after,
 * so that sounds already playing on the page do not matter.
 */
namespace Fenholt.Tests;

public sealed class JukeboxTests : IDisposable
{
    readonly OpenPage _page = new("jukebox");

    public void Dispose() => _page.Dispose();

    [Theory]
    [InlineData("Each in turn")]
    [InlineData("As loud as music")]
    [InlineData("Until pressed again")]
    public void Each_way_to_play_a_sound_is_heard(string way)
    {
        var before = Playing();
        _page.Click(way);
        _page.Run(0.1f);
        Assert.True(Playing() > before);
        // This way alone is held to more: it must still sound after five seconds and end with the
        // second click.
        if (way != "Until pressed again") return;
        _page.Run(5);
        Assert.True(Playing() > before);
        _page.Click(way);
        _page.Run(0.1f);
        Assert.Equal(before, Playing());
    }

    int Playing() =>
        _page.World.Scenes.Active.FindAll<AudioSource>().Count(static source => source.IsPlaying) + _page.Find<AudioManager>().currentClips.Count;
}
