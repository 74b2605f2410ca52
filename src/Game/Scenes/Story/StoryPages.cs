/*
 * Builds level scenes that jump straight to one moment of the story. Page puts the hero at a given
 * x, waits half a second and then calls the page's own action, which finds binders in the scene
 * and sets them off. The ending pages go through WakeEnd first, because the object that runs the
 * ending may still be inactive.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for moments of the story.</summary>
public static class StoryPages
{
    const int Day = 4;

    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("story-elder", ErrandsValues.ElderPlace - 0.8f, static page =>
            page.Find<ChiefInteractionBinder>()!.Delay(1, () => UseKey.Press(ErrandsValues.ElderPlace))),
        Page("story-crypt", DepthsValues.VampireCrypt + 4, static page => Give(page, new Hunt().Strike)),
        Page("story-temple", HarvestValues.TemplePlace - 6, static page => page.Find<BuyFuncEventExtender>()!.Buy()),
        Page("story-monk", HarvestValues.TemplePlace - 2, static page =>
        {
            page.Find<BuyFuncEventExtender>()!.Buy();
            // Searched among inactive objects too, so it is found even if the purchase has not
            // woken it.
            page.Find<SacrificeQuestBinder>(includeInactive: true)!.Greet();
        }),
        Page("story-call", DepthsValues.Hole - 6, static page =>
        {
            var end = WakeEnd(page);
            // Set before the sequence is enabled, so that the last quest has no wait to sit
            // through.
            end._secondsBeforeLastQuestStart = 0;
            end.EnableLastDemoSequence();
        }),
        Page("story-graves", WildsValues.OldGravePlace + 8, OpenGraves),
        Page("story-end", DepthsValues.Hole, GoDown),
        Page("story-end-won", DepthsValues.Hole, static page =>
        {
            var end = WakeEnd(page);
            end.EnableLastDemoSequence();
            // The win is handed over before GoDown runs LastStep. GoDown then wakes the same
            // object a second time, when it is already active.
            end.TryHoldBack(page.Find<LevelProgressStateHandler>()!.invokeWin);
            GoDown(page);
        }),
    ];

    static SceneDefinition Page(string name, float heroAt, Action<Scene> tell) => LevelPage.Build(name, LevelScene.Scene, Day, page =>
    {
        var scene = page.Object.Scene!;
        var movement = scene.Find<Player>()!.movement;
        movement.Position = movement.Position with { X = heroAt };
        page.Delay(0.5f, () => tell(scene));
    });

    /// <summary>Opens three graves at once. The night does not end when they are cleared.</summary>
    static void OpenGraves(Scene scene)
    {
        var quest = scene.Find<ClearGravesQuestBinder>()!;
        // Places the graves 7 apart, at 0, 7 and 14 from OldGravePlace. The hero stands at 8, just
        // past the second one.
        quest._graves =
        [
            .. Enumerable.Range(0, 3).Select(
                i => scene.Create(Templates.ZombieGrave, new(WildsValues.OldGravePlace + i * 7, Landscape.Ground, 0)).Require<DamageableObject>()),
        ];
        foreach (var grave in quest._graves)
        {
            var heap = HeapTemplates.Over(grave);
            heap.Active = false;
            grave.Object.Children.Add(heap);
        }
        var (day, red) = (JukeboxPage.Source("Day", Sounds.DayMusic), JukeboxPage.Source("Red moon", Sounds.BloodMoonMusic));
        quest._bloodMoonState = new() { musicController = day.Require<AudioController>(), bloodMoonMusic = red.Require<AudioController>() };
        // Looked up before the new state joins the scene, so the search can only meet one the
        // level already has.
        quest._gameManagerStateManager = scene.Find<BloodMoonState>()!.Require<StateManager>();
        scene.Add(new SceneObject("Endless night") { Components = { quest._bloodMoonState }, Children = { day, red } });
        // Comes last, when the binder holds its graves, the new state with its music and the
        // level's state manager.
        quest.EnableGraves();
    }

    /// <summary>
    /// The quest is enabled in the callback given to Tell, not at once, so the lines come first.
    /// </summary>
    static void Give(Scene scene, QuestConfiguration quest) =>
        scene.Find<StoryTeller>()!.Tell(quest.ConversationLines, then: () => scene.Find<QuestSystem>()!.EnableQuest(quest), quest.Speaker);

    static void GoDown(Scene scene)
    {
        var end = WakeEnd(scene);
        end.hole.IsActive = false;
        end.hole.exitDoor.leadRoom!.Door.DoorEnter();
        end.LastStep();
    }

    static DemoEndSequenceEnabler WakeEnd(Scene scene)
    {
        var end = scene.Find<DemoEndSequenceEnabler>(includeInactive: true)!;
        end.Object.SetActive(true);
        return end;
    }
}
