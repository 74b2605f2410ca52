/*
 * Opens one page at a time and sends it random clicks and key presses, to see whether any of them
 * makes the game log an exception. The random numbers have a fixed seed, so the draws repeat from
 * run to run. Each press is added to a trail before it is carried out, and the listener on the log
 * copies the trail into the failure text, so a failure shows the steps that led to it.
 */
namespace Fenholt.Tests;

public class RandomPressesTests
{
    static readonly Key[] s_keys =
    [
        Key.F, Key.X, Key.I, Key.G, Key.W, Key.S, Key.Q, Key.E, Key.Space, Key.Escape, Key.Enter, Key.Left, Key.Right, Key.Up, Key.Down,
        Key.Digit1, Key.Digit2, Key.Digit3,
    ];

    public static TheoryData<string> Pages =>
    [
        .. Fenholt.Scenes.SceneList.All.Select(static page => page.Name)
            .Where(static page => page.StartsWith("window-") || page.StartsWith("story-") || page is "map" or "hero" or "bag" or "shop" or "army" or "town-2"),
    ];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Random_presses_cause_no_exceptions(string name)
    {
        var (random, pressed, broken) = (new Random(1), "", "");
        Log.Written += Hear;
        using (var page = new OpenPage(name))
        {
            page.Run(2);
            for (var presses = TestRun.IsLong ? 200 : 20; presses > 0; presses--)
            {
                var controls = page.World.Scenes.Active.FindAll<Selectable>().FindAll(static control => control.IsActiveAndEnabled && control.IsUsable);
                // Next(3) yields 0, 1 or 2, so about two of three presses go to a usable control
                // and the rest to a key; without controls, a key is pressed.
                if (controls.Count > 0 && random.Next(3) > 0) Press(controls[random.Next(controls.Count)], static control => control.Object.Path, page.Click);
                else Press(s_keys[random.Next(s_keys.Length)], static key => $"{key}", page.Tap);
                page.Run(0.3f);
            }
        }
        // The listener stays until the page is disposed, so exceptions logged while it closes
        // count too.
        Log.Written -= Hear;
        Assert.Equal("", broken);

        void Press<T>(T what, Func<T, string> called, Action<T> press)
        {
            pressed += $" > {called(what)}";
            press(what);
        }

        void Hear(LogEntry entry)
        {
            if (entry.Level == LogLevel.Exception) broken += $"{entry.Text} after{pressed}\n";
        }
    }
}
