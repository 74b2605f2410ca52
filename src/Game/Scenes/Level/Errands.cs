/*
 * Creates the quests, the text and arrow that show them, and the elder who hands them out. The
 * constructor makes three fixed first quests and five possible errands, and Elder puts them behind
 * two state machines, which share his question mark and his interactable. The helper methods
 * register a binder in _binders for each errand, which ties the quest to its heap or building.
 * When there are no lessons, Today chooses the errands that are due at the first use of the elder,
 * and writes them into the second machine's QuestUtilities before it starts the greeting.
 */
using static Fenholt.Scenes.ErrandsValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The elder by the fire, and what he asks the hero to do.</summary>
public sealed class Errands
{
    readonly QuestSystem _quests;
    /// <summary>
    /// Filled by the constructor and by Sacks, Mend and Man. An errand's binder is therefore
    /// present in the level even if the errand is not chosen.
    /// </summary>
    readonly SceneObject _binders = new("Binders");
    /// <summary>
    /// Shared by the binder, both reward states, the key hint and Today, so one key press can reach
    /// several callbacks.
    /// </summary>
    readonly KeyboardInteractable _use = new();
    readonly LightWeightSpotRange _near = new() { layers = [CollisionLayers.Player] };
    readonly SpriteRenderer _mark = new() { Picture = "interface/question", Layer = SortingLayer.UI, Size = new(1.9f, 1.8f) };
    /// <summary>
    /// Marks the elder himself. It sits on his root object and is the _thisDestination of the daily
    /// quests; the first quests do not get it.
    /// </summary>
    readonly QuestDestination _here = new() { _pointerOffset = new(0, 6.4f) };

    public Errands(Town town, Troop troop, Harvest harvest, LevelHud hud)
    {
        var line = Caption(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(128, -222), Size = new(376, 56) }, "", Look.Body, TextAlign.Left);
        var image = Picture(new UIRect { Fills = true }, "interface/guide-arrow");
        // The arrow is only a sign, so clicks have to pass through it to whatever is below.
        image.Require<Image>().TakesPointer = false;
        var arrow = Area(new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopLeft, AnchoredPosition = new(72, -250), Size = new(84, 84) }, image);
        _quests = new()
        {
            _textPlayer = line.Add(new DialoguePlayer()), _letterTypeWait = LetterWait, _textCompletionColor = Done,
            _questPointer = arrow.Add(new QuestPointer { _image = image.Require<Image>(), _appearTime = 0.3f, _blinkTime = 0.5f, _blinkDistance = 14 }),
        };

        var bag = Ask("look into bag", Phrase.Of("errand.look-into-bag"), Phrase.Of("errand.look-into-bag-asked"));
        var grenade = Ask("throw grenade", Phrase.Of("errand.throw-grenade"), Phrase.Of("errand.throw-grenade-asked"));
        var guard = Ask("guard left wall", Phrase.Of("errand.stand-guard"), Phrase.Of("errand.stand-guard-asked"));
        var openBag = new InventoryQuestBinder { _quest = bag };
        // The inventory state holds its binder directly, in addition to the one in _binders; both
        // must be the same object. The player needs an InventoryState below him, active or not,
        // because the index fails on an empty list.
        troop.Player.Object.GetAllBelow<InventoryState>(includeInactive: true)[0]._inventoryQuestBinder = openBag;
        _binders.Components.Add([
            openBag, new ThrowGrenadeQuestBinder { _quest = grenade, _grenadeSpawner = troop.Player.Object.GetBelow<GrenadeSpawner>(includeInactive: true)! },
            new LeftDefenceLineAsignQuestBinder { _quest = guard, _stacking = town.LeftLine.unitsDefenceGroup! },
        ]);
        _binders.Children.Add(new SceneObject("Blinker") { Components = { new QuestTargetBlinker { _questToBlinkOn = grenade, _spritesToBlink = [hud.FirstAtHand] } } });
        // Quests and destinations are matched by index. The bag and the grenade have no place to
        // go to, so theirs are null; the guard's pointer is 5.5 above the left line.
        var first = new QuestUtilities { _comeForCompletion = false, _quests = [bag, grenade, guard], _questDestinations = [null, null, At(town.LeftLine.Object, 5.5f)] };

        // Has no quests yet. Today.Greet fills in both arrays when the hero first uses the elder.
        var all = new QuestUtilities { _talkBackQuest = new("talk back", Phrase.Of("errand.come-back")), _thisDestination = _here };
        // The order counts, because Greet starts at a different index from day to day. The two
        // heaps are not neighbours, so that one does not directly follow the other.
        Errand[] errands = [Sacks(harvest.LostSacks[0], "right", Phrase.Of("errand.fetch-sacks-right")), Mend(town.MainHall), Sacks(harvest.LostSacks[1], "left", Phrase.Of("errand.fetch-sacks-left")), Man(town["tower-left-1"]), Man(town["tower-right-1"])];

        Roots =
        [
            new("Quests") { Components = { _quests, new QuestSystemInstaller { questSystem = _quests } }, Children = { _binders } },
            Screen("Errands", ScreenOrder.Level, line, arrow),
            Elder(first, all, errands),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    QuestConfiguration Ask(string name, Phrase text, params Phrase[] words) => new(name, text) { ConversationLines = [.. words.Select(static line => new ConversationLine(line))] };

    static QuestDestination At(SceneObject place, float height) => place.Add(new QuestDestination { _pointerOffset = new(0, height) });

    /// <summary>
    /// Due as long as something is left in the heap. The side is part of the quest's name, which
    /// keeps the two sack quests apart.
    /// </summary>
    Errand Sacks(SceneObject sacks, string side, Phrase words)
    {
        var quest = Ask($"sacks {side}", Phrase.Of("errand.fetch-sacks"), words);
        var heap = sacks.Require<FarmResources>();
        _binders.Components.Add(new ClearTrashQuestBinder { _quest = quest, _trashContainter = heap });
        return new(quest, At(sacks, 4), () => heap.resources.Count > 0);
    }

    /// <summary>
    /// Due only while the hall is in the state Repearing at the moment when Greet asks.
    /// </summary>
    Errand Mend(Building hall)
    {
        var quest = Ask("mend town hall", Phrase.Of("errand.mend-hall"), Phrase.Of("errand.mend-hall-asked"));
        _binders.Components.Add(new ReapirTownHallQuestBinder { _quest = quest, _townHall = hall });
        return new(quest, At(hall.Object, 9), () => hall.state == Building.State.Repearing);
    }

    /// <summary>
    /// Due only if the post still accepts recruits and at least one archer in the scene is not
    /// OnBase; without such an archer the hero could not fulfil it. The scene is searched when
    /// Greet asks, not while the level is being built. The tower must have an _archerDefencePos.
    /// </summary>
    Errand Man(Building tower)
    {
        var quest = Ask($"man {tower.Object.Name}", Phrase.Of("errand.man-tower"), Phrase.Of("errand.man-tower-asked"));
        var post = tower._archerDefencePos!;
        _binders.Components.Add(new AssignOntoTower { _quest = quest, _tower = post });
        return new(quest, At(tower.Object, 8), () => post.CanEquipRecruits && tower.Object.Scene!.FindAll<ArcherObject>().Any(static archer => !archer.OnBase));
    }

    /// <summary>
    /// Wires the elder's conversation. The binder starts disabled, and the greeting and both
    /// machines start inactive, so nothing is offered until Today switches on the greeting, which
    /// knows the binder and through it the machines.
    /// </summary>
    SceneObject Elder(QuestUtilities first, QuestUtilities all, Errand[] errands)
    {
        var binder = new ChiefInteractionBinder { _interactable = _use, _spot = _near, Enabled = false };
        var greeting = new SceneObject("Greeting") { Active = false, Components = { new ChiefStartDialogue { _interactionBinder = binder, _lines = [new(Phrase.Of("errand.greeting"))] } } };
        var advice = new TutorialWaitForRewardState { _chiefInteractionBinder = binder, _mainQuestTipLine = [new(Phrase.Of("errand.all-learned"))] };
        (binder._tutorialQuestMachine, binder._questMachine) = (Mind("First quests", first, advice), Mind("Quests", all, new WaitForRewardState()));

        var hint = ActionsPanelTemplate.KeyHint();
        hint.Transform.LocalPosition = new(-0.6f, 5.9f, 0);
        // Before the greeting is active the hint appears whenever the hero comes near. Afterwards
        // it takes both a completed tutorial and a current daily quest; a missing PersistantInfo
        // counts as not completed.
        _near.OnEnter += () => hint.SetActive(!greeting.Active || binder.PersistantInfo is { TutorialCompleted: true } && all.CurrentQuest is not null);
        _near.OnExit += () => hint.SetActive(false);
        _use.AddCallBack(() => hint.SetActive(false));

        var elder = new Rig { Figure = "figures/pig+figures/monk", Layer = SortingLayer.Units, Order = -1, HasRim = true, ["tool"] = { Visible = false } };
        var talk = new SceneObject("Talk")
        {
            Children =
            {
                new SceneObject("Mark") { Position = new(-0.6f, 4.5f, 0), Components = { _mark, Endless.Sway(new(0, 0.2f, 0), 1.6f) } }, hint,
                new SceneObject("Use")
                {
                    Position = new(-0.8f, 0, 0),
                    Layer = CollisionLayers.Sense,
                    Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(1.6f, 3, 1) }, _near, _use },
                },
                greeting, binder._tutorialQuestMachine.Object, binder._questMachine.Object,
            },
        };
        talk.Add(binder);
        // Today sits on "Talk" and not on the elder's root. When it deactivates its object during
        // lessons, the mark, the hint, the trigger and the machines go with it, while the figure
        // stays visible.
        talk.Add(new Today { use = _use, greeting = greeting, quests = all, errands = errands });
        return new("Elder")
        {
            Position = new(ElderPlace, Landscape.Ground, 0),
            Components = { _here },
            Children =
            {
                new SceneObject("Figure")
                {
                    // Mirrors only the figure. On the root it would also flip the positions of the
                    // mark and the trigger.
                    Scale = new(-1, 1, 1),
                    Components = { elder, new Animator { Controller = Stage.Idler } },
                    Children = { new SceneObject("Shadow") { Components = { new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -2 } } } },
                },
                talk,
            },
        };
    }

    /// <summary>
    /// Links four states into a circle: give, in progress, done, reward, and back to give. Because
    /// of the circle, some links can be set only after all the states exist. The caller supplies
    /// the reward state, since the first quests use a TutorialWaitForRewardState with advice.
    /// </summary>
    StateManager Mind(string name, QuestUtilities quests, WaitForRewardState reward)
    {
        var give = new GiveQuestState { _questionMark = _mark, _questUtils = quests };
        var done = new QuestDoneState { _rewardState = reward, _questUtils = quests };
        var wait = new QuestInProgressState { _questDoneState = done, _questUtils = quests };
        give._questInProgress = wait;
        (reward._giveQuestState, reward._interactable, reward._questUtils, reward._questionMark) = (give, _use, quests, _mark);
        var mind = Pieces.Mind(give, wait, done, reward);
        // The new object is not lost: it becomes the owner of mind, and Elder picks it up through
        // the machine's Object property. It is inactive from the start.
        _ = new SceneObject(name) { Active = false, Components = { mind, mind.allPossibleStates, quests } };
        return mind;
    }

    /// <param name="IsDue">There is something to do.</param>
    sealed record Errand(QuestConfiguration Quest, QuestDestination Place, Func<bool> IsDue);

    /// <summary>Leaves the hero alone while he has lessons, and thinks of something to do when he comes.</summary>
    sealed class Today : Component
    {
        public required KeyboardInteractable use;
        public required SceneObject greeting;
        public required QuestUtilities quests;
        public required Errand[] errands;

        UserDataAccessService _data = null!;

        [Inject]
        void Construct(UserDataAccessService data) => _data = data;

        /// <summary>
        /// During a tutorial the whole conversation is switched off and Greet is never registered.
        /// </summary>
        protected override void OnFirstRun()
        {
            if (TutorialManager.isActive) Object.SetActive(false);
            else use.AddCallBack(Greet);
        }

        void Greet()
        {
            // Removed at the first use, so that later uses do not replace errands already handed
            // out.
            use.RemoveCallBack(Greet);
            // Rotates the list by the day, then keeps the first EachDay errands that are due. On
            // day 7 with five errands, 7 % 5 = 2, so the order is 2, 3, 4, 0, 1: left sacks, both
            // towers, right sacks, town hall. If the towers are not due, he asks for the sacks on
            // both sides. With fewer due errands the arrays are shorter, or empty.
            var start = _data.progress.current_active_day % errands.Length;
            Errand[] due = [.. errands[start..].Concat(errands[..start]).Where(static errand => errand.IsDue()).Take(EachDay)];
            (quests._quests, quests._questDestinations) = ([.. due.Select(static errand => errand.Quest)], [.. due.Select(static errand => errand.Place)]);
            // Comes last, because the greeting leads to the machines that use these arrays.
            greeting.SetActive(true);
        }
    }
}
