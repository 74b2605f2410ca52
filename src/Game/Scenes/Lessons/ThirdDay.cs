/*
 * Assembles the lessons of day 3: first a wall further to the right, then an archery workshop and
 * a worker for it. Expansion and Workshop each fill one tutorial state with a building, its
 * "build" and "check" buttons, a blinker for both and the two stages from kit.Orders. Build links
 * the states and hands them to kit.Day with their blinkers.
 */
using static Fenholt.Scenes.LessonKit;
using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>Building a wall further out, and a workshop with a worker.</summary>
static class ThirdDay
{
    public static TutorialInitializeByDay Build(LessonKit kit)
    {
        // Built first although it is played second, because the expansion takes it as its
        // nextState. The list given to kit.Day is in playing order.
        var workshop = Workshop(kit, (ProductionBase)kit.Building("bow_production-1"));
        var expansion = Expansion(kit, (BuildingBarricade)kit.Building("barricade-right-2"), workshop);
        return kit.Day(3, [expansion, workshop], workshop.blinkArcherWorkShopSprite.Object,
            new SceneObject("Blinkers") { Components = { expansion.buildToBlink, expansion.buyToBlink, workshop.buildToBlink, workshop.buyToBlink } });
    }

    static SettlementExpansionState Expansion(LessonKit kit, BuildingBarricade wall, TutorialState next)
    {
        var (call, send) = kit.Orders(Phrase.Of("hint.send-to-work"));
        return kit.Teach(new SettlementExpansionState
        {
            barricade = wall, buildButtonBarricade = ButtonOf(wall, "build"), finishForGemsButtonBarricade = ButtonOf(wall, "check"),
            buildToBlink = Blinker(wall, "build"), buyToBlink = Blinker(wall, "check"), nextState = next, tutorialStages = { call, send },
        }, Phrase.Of("lesson.growing"), Phrase.Of("lesson.take-woodcutter"), Phrase.Of("lesson.build-wall"),
            Phrase.Of("lesson.how-to-build"), Phrase.Of("lesson.gems"));
    }

    static BuildArcherWorkshopState Workshop(LessonKit kit, ProductionBase archery)
    {
        var (call, send) = kit.Orders(Phrase.Of("hint.send-inside"));
        // The sprites come from a function, so each call sees the visuals that the building has at
        // that moment, and gets an empty list while it has none. Add returns the component, which
        // is why Build reaches this object through blinkArcherWorkShopSprite.Object.
        var pulse = new SceneObject("Pulse") { Active = false }.Add(new BlinkSpriteAnimation
        {
            sprites = () => archery.currentVisuals?.visuals?.GetAllBelow<Rig>() ?? [], _endValue = 0.5f,
            _backgroundSprite = "effects/glow", _backgroundPosition = new(0, 3, 0), _backgroundScale = new(9, 7, 1),
        });
        return kit.Teach(new BuildArcherWorkshopState
        {
            archerWorkshop = archery, buildButton = ButtonOf(archery, "build"), buyButton = ButtonOf(archery, "check"), blinkArcherWorkShopSprite = pulse,
            buildToBlink = Blinker(archery, "build"), buyToBlink = Blinker(archery, "check"), tutorialStages = { call, send },
        }, Phrase.Of("lesson.build-archery"), Phrase.Of("lesson.work-in-archery"), Phrase.Of("lesson.learn-in-archery"));
    }
}
