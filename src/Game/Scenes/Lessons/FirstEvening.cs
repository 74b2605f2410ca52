/*
 * Assembles the lessons of day 0 and the objects that limit the first evening. The walking lesson
 * is created before the welcome because the welcome refers to it, though it is played second. The
 * attack and the lessons about prizes follow, and both get the same win windows from the HUD.
 * kit.Day receives the states in the order of play, and after them the obstacle, the clock and the
 * bounds.
 */
using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>The tutorial of the first evening: walking, fighting, running, and the rewards of a won night.</summary>
static class FirstEvening
{
    public static TutorialInitializeByDay Build(LessonKit kit, TutorialWaveMaster waves, LevelHud hud)
    {
        var win = hud.Windows.WinWindows;
        // The player has to move the hero here, so the step has no next button and does not block
        // raycasts.
        var walk = kit.Teach(new TutorialJoystickState
        {
            stateObject = LessonFrame.Hint(kit.Hero, "walk", Phrase.Of("hint.walk"), LessonFrame.OverHead, room: 100),
            needNextButton = false, raycastBlocked = false,
            tutorialMasker = { sprites = [kit.Hero.Object] },
        }, Phrase.Of("lesson.how-to-walk"));
        var welcome = kit.Teach(new TutorialInitState
        {
            joysticState = walk, tutorialMasker = { sprites = [kit.Hero.Object] },
            // The town hall cannot be upgraded yet, and its buttons would cover the tutorial.
            objToHide = [hud.Skip.Object, kit.Building("townhall-1").Require<BuildingInitializer>().buildingActsPanel!.Object],
        }, Phrase.Of("lesson.welcome"));
        // The search for the grenade spawner includes inactive objects, because it would otherwise
        // miss one that is switched off at this time.
        var attack = kit.Teach(new AttackTutorialState
        {
            tutorialWaveMaster = waves, winWindows = win, player = kit.Hero.Transform,
            grenades = kit.Hero.Object.GetBelow<GrenadeSpawner>(includeInactive: true)!, obstacle_right = Obstacle(kit.Hero.movement),
            leftTarget = kit.Building("barricade-left-1").Transform, rightTarget = kit.Building("barricade-right-1").Transform,
            tutorialStages = { new() { obj_subStep = LessonFrame.Hint(kit.Hero, "run", Phrase.Of("hint.run"), room: 100) } },
        }, Phrase.Of("lesson.from-the-left"), Phrase.Of("lesson.from-the-right"), Phrase.Of("lesson.how-to-run"));
        // The attack state only refers to its obstacle, so the object has to be passed here as
        // well to become part of the lesson's scene.
        return kit.Day(0, [welcome, walk, attack, .. PrizeLessons.Build(win)], attack.obstacle_right, Clock(), Bounds());
    }

    /// <summary>
    /// Starts inactive, so it does not stop the hero until something switches it on.
    /// </summary>
    static SceneObject Obstacle(Movement hero) => new("Obstacle")
    {
        Active = false,
        Components = { new TutorialEndOfWay { hero = hero, reason = Phrase.Of("lesson.end-of-way") } },
    };

    static SceneObject Clock() => new("Clock") { Components = { new TutorialTimeStopper { _timeToStop = FirstEveningStands } } };

    static SceneObject Bounds()
    {
        // The box is centred on its object, so twice the reach gives the full reach to the left
        // and to the right. The zone only refers to the collider, which is why both are added as
        // components below.
        var zone = new MoveZone { col = new BoxCollider { IsTrigger = true, Size = new(2 * FirstEveningReach, 30, 1) } };
        return new("Bounds")
        {
            Components = { new TutorialWalkBounds { _tutorialMoveZone = zone } },
            Children = { new SceneObject("Zone") { Layer = CollisionLayers.Zone, Components = { zone.col, zone } } },
        };
    }
}
