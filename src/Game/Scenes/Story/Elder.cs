/*
 * Builds the elder as one scene object: his figure, the spot where the hero can talk to him, and
 * two quest machines. One interaction binder ties these together and holds his lines, his purse
 * and the quest context. The machines are made after the binder because the first one contains a
 * state that refers back to it. The key, the range, the mark and the destination are each made
 * once and handed to several parts, so these parts react to the same objects.
 */
using static Fenholt.Scenes.ErrandsValues;

namespace Fenholt.Scenes;

/// <summary>The elder by the fire. He greets the hero and gives him quests.</summary>
static class Elder
{
    /// <param name="first">The quests with which he teaches new players.</param>
    public static SceneObject Build(QuestUtilities first, Errand[] errands, Hunt hunt)
    {
        var (use, near) = (new KeyboardInteractable(), new LightWeightSpotRange { layers = [CollisionLayers.Player] });
        var mark = new SpriteRenderer { Picture = "interface/question", Layer = SortingLayer.UI, Size = new(1.9f, 1.8f) };
        // This one destination serves both quest sets, the invitation and the elder's own object.
        // It takes its x from the hint, so the arrow (7.8), the hint (5.6) and the question mark
        // (4.3) stand in one column.
        var here = new QuestDestination { _pointerOffset = new(AboveMark.X, 7.8f) };
        var all = new QuestUtilities { TalkBackQuest = new("talk back", Phrase.Of("errand.come-back")), ThisDestination = here };
        var voice = new AudioManager();
        var purse = new Treasure { coin = Templates.Coin, voice = voice, sound = Sounds.Coin, spread = 1.5f, isRefilled = true };
        var zone = Pieces.Ground(6.2f);
        var binder = new ChiefInteractionBinder
        {
            _interactable = use, _spot = near, _zone = zone, _reachesFarther = 1.5f,
            _smallTalk = SmallTalk, _nightTalk = [AtNight], _thanks = Thanks, purse = purse, reward = Reward,
            greeting = new() { _lines = [FirstGreeting], _usualLines = Greetings },
            invitation = new("see the elder", Phrase.Of("errand.see-elder")), place = here, mark = mark,
            _context = new()
            {
                firstQuests = first, quests = all, _availableQuests = errands, errandsEachDay = EachDay, hunt = hunt.Steps, huntBegins = HuntBegins,
            },
        };
        // The caller builds these quests without a place to come back to, since the destination
        // exists only from here on.
        first.ThisDestination = here;
        // This state needs the binder, and the binder needs the machine that holds this state. So
        // the binder comes first and gets its machines afterwards.
        var advice = new TutorialWaitForRewardState
        {
            _chiefInteractionBinder = binder,
            _mainQuestTipLine = [ConversationLine.Of(Phrase.Of("errand.all-learned"))],
        };
        binder._tutorialQuestMachine = QuestMachine.Build("First quests", first, mark, advice);
        // Only the machine of the first quests gets this setting. The state is looked up in the
        // finished machine, so this must follow the build.
        binder._tutorialQuestMachine.Require<GiveQuestState>()._hasTime = true;
        binder._questMachine = QuestMachine.Build("Quests", all, mark, new WaitForRewardState());

        // The same hint is known to the key and hangs below the talk object further down.
        var hint = use.hint = ActionsPanelTemplate.KeyHint(AboveMark.Y, Phrase.Of("use.talk"), below: 1);
        hint.Transform.LocalPosition = AboveMark;

        binder.talk = new("Talk")
        {
            Children =
            {
                new SceneObject("Mark") { Position = new(-1.3f, 4.3f, 0), Components = { mark, Endless.Sway(new(0, 0.2f, 0), 1.6f) } }, hint,
                new SceneObject("Use")
                {
                    // To the right of this place, the use key pays for the town hall.
                    Position = new(0.2f, 0, 0),
                    Layer = CollisionLayers.Sense,
                    Components = { zone, near, use },
                },
                binder._tutorialQuestMachine.Object, binder._questMachine.Object,
            },
        };
        return new("Elder")
        {
            Position = new(ElderPlace, Landscape.Ground, 0),
            Components = { here, binder, binder._context, binder.greeting, purse, Pieces.Heard(voice) },
            Children = { Figure(near), binder.talk },
        };
    }

    /// <summary>
    /// The negative x scale mirrors the figure. It is a child of its own, so the hint and the mark
    /// beside it are not mirrored.
    /// </summary>
    static SceneObject Figure(LightWeightSpotRange near) => new("Figure")
    {
        Scale = new(-1, 1, 1),
        Components =
        {
            new Rig { Figure = "figures/pig+figures/monk", Layer = SortingLayer.Units, Order = -1, HasRim = true, ["tool"] = { Visible = false } },
            new Animator { Controller = Stage.Idler }, new TurnsToHero { near = near },
        },
        Children = { new SceneObject("Shadow") { Components = { new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -2 } } } },
    };
}
