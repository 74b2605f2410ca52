/*
 * Creates three lessons for the windows that follow a won night and ties each to the controls of
 * its window. The caller gets them in the order prize, talents, perks.
 */
using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>Explains the rewards of the first won night when their windows open: the prize, the talents and the perks.</summary>
static class PrizeLessons
{
    public static TutorialState[] Build(WinWindows win)
    {
        // Both roulettes must already be set in the windows, because their parts are read right
        // here and not when the lesson starts.
        var (prize, wheel, cards) = (win.defaultWinWindow, win.tempTalentRoulette!.roulette, win.perkRoulette!);
        return
        [
            new ResourcesTutorialState
            {
                // The prize lesson has two texts and two stages: the resources first, then the
                // buttons. Keep both lists in step.
                window = prize, toTalentButton = prize.nextButton,
                tutorialText = new(Phrase.Of("lesson.earned"), Phrase.Of("lesson.collect")),
                tutorialStages = { new() { elements = [prize.resources.Object] }, new() { elements = [prize.buttons.Object] } },
            },
            new TempSkillsTutorialState
            {
                rouleteManager = wheel, framePosition = OverSpins,
                tutorialText = new(Phrase.Of("lesson.first-talents")),
                tutorialStages = { new() { elements = [.. wheel.slots.Select(static slot => slot.SlotButton.Object)], blinks = true } },
            },
            new PerksTutorialState
            {
                cardManager = cards.roulette, framePosition = BesideWayOut,
                tutorialText = new(Phrase.Of("lesson.first-perks")),
                tutorialStages = { new() { elements = [cards.roulette.Spawner.spawnParent.Object, cards.nextBut.Object], blinks = true } },
            },
        ];
    }
}
