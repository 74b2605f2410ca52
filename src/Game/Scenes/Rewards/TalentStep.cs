using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window after a won day in which the hero gets a talent for the rest of the set.</summary>
static class TalentStep
{
    public static WinWindows.RouletteWindow Build()
    {
        var (wheel, window) = TalentWheel.Build(Phrase.Of("talents.of-the-day.title"), Phrase.Of("talents.of-the-day.text"), DataStrings.Roulettes.Temps);
        // Not a child of the window, because the window shrinks after the choice.
        var holder = Area(new UIRect { Fills = true }, window, new SceneObject("Wheel") { Components = { wheel } });
        holder.Active = false;
        return new() { windowHolder = holder, roulette = wheel };
    }
}
