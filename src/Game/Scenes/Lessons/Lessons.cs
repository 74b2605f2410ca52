/*
 * Assembles the lessons in its constructor. One kit, and so one text frame, is shared by all days;
 * the player's input and the HUD receive that frame as Window. The caller adds Roots to the level.
 */
namespace Fenholt.Scenes;

/// <summary>The tutorial of the first days in the level, and the clips that explain the rest.</summary>
public sealed class Lessons
{
    public Lessons(Town town, Troop troop, LevelRules rules, LevelHud hud)
    {
        var kit = new LessonKit(town, troop);
        kit.Frame.GoOnWithKeys();
        Window = kit.Frame.Elements.mainFrame.Object;
        kit.Hero.Object.GetBelow<PlayerInput>(includeInactive: true)!.lesson = Window;
        hud.ListenTo(Window);
        var manager = new GameSceneTutorlalManager { UIElements = kit.Frame.Elements, pageSound = Sounds.Card, player = kit.Hero };
        var waves = new TutorialWaveMaster { waveList = rules.WaveList };
        // Must be set before Roots, which reads the world object of each day from this list. The
        // builders share the kit and add their hints to its screen.
        manager.states = [FirstEvening.Build(kit, waves, hud), FirstDay.Build(kit, hud.Skip), SecondDay.Build(kit), ThirdDay.Build(kit)];
        Roots =
        [
            new("Tutorial")
            {
                Components = { new TutorialManagerInstaller(manager), manager },
                Children = { kit.Frame.Screen, manager.states.Select(static day => day.m_Object) },
            },
            new("First evening") { Components = { waves } },
            .. TeachingClips.Build(kit, manager, town, rules, hud.Story),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>The frame in which the lessons show their texts.</summary>
    public SceneObject Window { get; }
}
