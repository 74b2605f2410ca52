/*
 * Presses the buttons of a watch page in turn and checks how full its day and night bars are after
 * each.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public sealed class OlderControlsTests : IDisposable
{
    readonly OpenPage _page = new("older-controls");

    public void Dispose() => _page.Dispose();

    [Fact]
    public void The_bars_of_the_clock_move_in_tenths_and_to_their_stops()
    {
        var watch = _page.Find<Watch>();
        // Each row builds on the last: Next stop lifts day from 0.1 to 0.25, then to 0.5.
        foreach (var (button, day, night) in (ReadOnlySpan<(string, float, float)>)
            [("MoreDay", 0.1f, 0), ("MoreNight", 0.1f, 0.1f), ("Next stop", 0.25f, 0.1f), ("Nightfall", 0.25f, 0.25f), ("Next stop", 0.5f, 0.25f)])
        {
            _page.Click(button);
            _page.Run(1.1f);
            Assert.Equal((day, night), (watch.fullDay!.FillAmount, watch.fullNight!.FillAmount));
        }
    }
}
