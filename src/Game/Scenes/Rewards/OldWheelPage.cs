/*
 * Puts a player, a camera and a roulette window with three slots and two roll buttons into a
 * scene. The slots come from TalentWheel.Slot, and their parts are passed on to the older slot
 * type that the animation takes. Spawner, animation and manager refer to each other, so Build
 * creates them in that order and then adds them to the window together.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A test page for the older roulette, which the game does not use.</summary>
static class OldWheelPage
{
    /// <summary>
    /// The objects are made inside the function, so every run of it builds a new player, camera and
    /// window.
    /// </summary>
    public static SceneDefinition Scene { get; } = new("old-roulette", static scene =>
    {
        foreach (var root in (SceneObject[])[new PageUser().Root, new("Camera") { Components = { new Camera() } }, Build()]) scene.Add(root);
    });

    static SceneObject Build()
    {
        var slots = Enumerable.Range(0, 3).Select(TalentWheel.Slot).ToArray();
        foreach (var slot in slots) (slot.additiveStat.FontSize, slot.additiveStat.Wraps) = (Look.Small, false);
        var (diamond, advert) = (
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-190, 62), Size = new(340, 92) }, Phrase.Of("skills.for-gems")),
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(190, 62), Size = new(340, 92) }, Phrase.Of("skills.for-video")));
        var spawner = new SlotSkillSpawner { SkillHeight = 190 };
        var animation = new RouleteAnimation
        {
            skillSpawner = spawner, rollAfterSelect = true, rollSound = Sounds.Reel, prizeSound = Sounds.Prize, skillSelect = Sounds.Bought,
            slots =
            [
                .. slots.Select(
                    static slot => new RouleteSlotOld(slot.SlotButtonRect, slot.Layout, slot.Duration, slot.Count, slot.type, slot.additiveStat, slot.changes)),
            ],
        };
        // Set afterwards, because spawner and animation each need the other and the animation
        // already takes the spawner in its initialiser.
        spawner.rouleteAnimation = animation;
        var window = Panel(
            new UIRect { Size = new(1240, 850) },
            Phrase.Of("skills.title"),
            [.. slots.Select(static slot => slot.SlotButton.Object), diamond, advert]);
        // The manager gets the buttons of the very objects that the window shows, so presses on
        // the window reach it.
        window.Components.Add([
            spawner, animation, new RouleteManagerOLD
            {
                RouleteAnimation = animation, SkillSpawner = spawner, slotButtons = [.. slots.Select(static slot => slot.SlotButton)],
                rollForDiamond = diamond.Require<Button>(), rollForAds = advert.Require<Button>(),
            },
        ]);
        return Screen("Old roulette", ScreenOrder.Outcome, window);
    }
}
