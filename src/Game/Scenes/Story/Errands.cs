/*
 * Creates the quests of the elder and connects each one to the building, heap or person it is
 * about. The constructor makes the quest board first, lends its second arrow to the hunt, then
 * builds the list of errands and hands it to the elder together with the three first quests. Most
 * helpers follow one path: Ask makes the quest, At puts a destination on the target, and Bind
 * registers the binder and pairs it with that destination. The binders share one scene object,
 * which Roots exposes with the board, the hunt and the elder.
 */
using static Fenholt.Scenes.ErrandsValues;

namespace Fenholt.Scenes;

/// <summary>The quests that the elder gives to the hero.</summary>
public sealed class Errands
{
    /// <summary>
    /// Must be set before the errands are built, because the helper for manning towers takes its
    /// second arrow from here.
    /// </summary>
    readonly QuestBoard _board;
    /// <summary>
    /// Common owner of the binders and of the extra objects that the helpers create. A binder that
    /// is not added here would not be part of the scene through Roots.
    /// </summary>
    readonly SceneObject _binders = new("Binders");

    public Errands(Town town, Troop troop, Harvest harvest, LevelHud hud, Hunt hunt)
    {
        _board = new(hud.Windows.gameplayCanvas);
        hunt.SecondArrow = _board.SecondArrow;
        // The constructor looks up all targets at once, so they must exist by now: two lost sacks,
        // a second rubbish heap, and a building for each name. The alchemy stand must also really
        // be an AlchemyStand, or the cast throws. Its two errands are spread into the end of the
        // list.
        Errand[] errands =
        [
            Restore(town["barricade-left-1"], Phrase.Of("errand.restore-left-wall")),
            Restore(town["barricade-right-1"], Phrase.Of("errand.restore-right-wall")),
            Restore(town["barricade-left-2"], Phrase.Of("errand.restore-left-wall")),
            Restore(town["barricade-right-2"], Phrase.Of("errand.restore-right-wall")),
            Sacks(harvest.LostSacks[0], "right", Phrase.Of("errand.fetch-sacks-right")),
            Mend(town.MainHall),
            Raise(town["bow_production-1"], Phrase.Of("errand.build-archery"), Phrase.Of("errand.build-archery-asked")),
            Raise(town["tower-left-1"], Phrase.Of("errand.build-tower"), Phrase.Of("errand.build-tower-asked")),
            Man(town["tower-left-1"]),
            Acorns(troop.Player),
            Raise(town["fork_production-1"], Phrase.Of("errand.build-fork-maker"), Phrase.Of("errand.build-fork-maker-asked")),
            Rubbish(harvest.Rubbish[1]),
            Raise(town["tent-left-1"], Phrase.Of("errand.build-tent"), Phrase.Of("errand.build-tent-asked"), hasBeds: true),
            Sacks(harvest.LostSacks[1], "left", Phrase.Of("errand.fetch-sacks-left")),
            Graves(),
            Mound(harvest.Barrow),
            Raise(town["forge-1"], Phrase.Of("errand.build-forge"), Phrase.Of("errand.build-forge-asked")),
            Man(town["tower-right-1"]),
            Rebuild(harvest.Temple),
            Monk(harvest.Temple, hunt),
            Raise(town["alchemy_stand-1"], Phrase.Of("errand.build-alchemy-stand"), Phrase.Of("errand.build-alchemy-stand-asked")),
            .. Alchemy((AlchemyStand)town["alchemy_stand-1"]),
        ];
        // FirstQuests still adds to the binders' object after that object has been listed here.
        // This works because the list holds a reference to it, not a copy.
        Roots = [.. _board.Roots, _binders, .. hunt.Roots, Elder.Build(FirstQuests(town, troop, hud), errands, hunt)];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>
    /// The quests and their destinations are two arrays with one entry per quest in the same order.
    /// Looking into the bag and throwing a grenade have no place, hence the two nulls before the
    /// left line. A new quest needs an entry in both.
    /// </summary>
    QuestUtilities FirstQuests(Town town, Troop troop, LevelHud hud)
    {
        var bag = Ask("look into bag", Phrase.Of("errand.look-into-bag"), Phrase.Of("errand.look-into-bag-asked"));
        var grenade = Ask("throw grenade", Phrase.Of("errand.throw-grenade"), Phrase.Of("errand.throw-grenade-asked"));
        var guard = Ask("guard left wall", Phrase.Of("errand.stand-guard"), Phrase.Of("errand.stand-guard-asked"));
        var openBag = new InventoryQuestBinder { _quest = bag };
        // The bag's state gets the binder too, so the link goes from the hero's inventory to the
        // quest. The search includes inactive objects, and a hero without this component would
        // fail here.
        troop.Player.Object.GetBelow<InventoryState>(includeInactive: true)!._inventoryQuestBinder = openBag;
        AskForWallFirst(guard, town["barricade-left-1"], town["barricade-left-2"]);
        _binders.Components.Add([
            openBag, new ThrowGrenadeQuestBinder { _quest = grenade, _grenadeSpawner = troop.Player.Object.GetBelow<GrenadeSpawner>(includeInactive: true)! },
            new LeftDefenceLineAsignQuestBinder
            {
                _quest = guard, _stacking = town.LeftLine.stacking!, _wall = town["barricade-left-1"].archerDefencePos,
            },
        ]);
        _binders.Children.Add(
            new SceneObject("Blinker") { Components = { new QuestTargetBlinker { _questToBlinkOn = grenade, _spritesToBlink = [hud.FirstAtHand] } } });
        return new() { ComeBackForCompletion = false, _quests = [bag, grenade, guard], _questDestinations = [null, null, At(town.LeftLine.Object, 5.5f)] };
    }

    /// <summary>No pig can stay at a ruin, so until a wall stands again, the quest asks for that.</summary>
    void AskForWallFirst(QuestConfiguration guard, params Building[] walls)
    {
        // The description and Look share this variable. The description reads it anew on each
        // call, so it follows the last state change that Look has seen.
        var isDown = false;
        guard.OtherDescription = () => isDown ? Phrase.Of("errand.restore-left-wall") : null;
        foreach (var wall in walls) wall.onStateChanged.Bind(_ => Look());

        void Look()
        {
            var wasDown = isDown;
            // Both tests are needed. One standing wall is enough to make this false, and so are
            // two walls of which none stands but none is destroyed or in reconstruction either.
            isDown = !Array.Exists(walls, static wall => wall.state.Stands())
                && Array.Exists(walls, static wall => wall.state is Building.State.Destroyed or Building.State.InReconstruction);
            // Shows the quest again only when the answer flips. If the last standing wall is
            // destroyed, the text changes once; when its reconstruction then begins, the value
            // stays true and nothing is shown anew.
            if (isDown != wasDown) _board.Quests.Show(guard);
        }
    }

    /// <summary>
    /// The side becomes part of the quest's name, so the two sack quests are called "sacks right"
    /// and "sacks left".
    /// </summary>
    Errand Sacks(SceneObject sacks, string side, Phrase words) => Bind(At(sacks, AboveName), new ClearTrashQuestBinder
    {
        _quest = Ask($"sacks {side}", Phrase.Of("errand.fetch-sacks"), words), _trashContainter = sacks.Require<FarmResources>(),
    });

    Errand Rubbish(SceneObject heap) => Bind(At(heap, AboveName), new FindHoleQuestBinder
    {
        _quest = Ask("find hole", Phrase.Of("errand.rubbish"), Phrase.Of("errand.rubbish-asked")), _trashContainer = heap.Require<FarmResources>(),
    });

    Errand Mound(SceneObject mound) => Bind(At(mound, AboveName), new HoleQuestBinder
    {
        _quest = Ask("dig away mound", Phrase.Of("errand.mound"), Phrase.Of("errand.mound-asked")), _holeBury = mound.Require<HoleBuryWorkers>(),
    });

    /// <summary>Given whenever there are graves at this place by day.</summary>
    Errand Graves()
    {
        // The graves have no lasting object to point at, so a bare place is made for them. It
        // already carries a destination, which is why this uses Require and not At.
        var place = QuestBoard.Place(WildsValues.OldGravePlace, 5);
        var voice = new AudioManager();
        place.Components.Add([.. Pieces.Heard(voice, everywhere: true)]);
        _binders.Children.Add(place);
        return Bind(place.Require<QuestDestination>(), new ClearGravesQuestBinder
        {
            _quest = Ask("clear graves", Phrase.Of("errand.graves"), Phrase.Of("errand.graves-asked")),
            _lines = [ConversationLine.Of(Phrase.Of("errand.graves-cleared"))], _audioMag = voice, _screamClip = Sounds.VampireHiss.RandomClip,
        });
    }

    Errand Acorns(Player hero)
    {
        var acorns = new AcornsQuestBinder
        {
            _quest = Ask("gather acorns", Phrase.Of("errand.acorns"), Phrase.Of("errand.acorns-asked")),
            _purse = hero.Object.GetBelow<ResourceManager>(includeInactive: true)!,
        };
        // Binder and purse refer to each other: the binder finds the purse on the hero, and the
        // purse must know the quest. This can only be done once both exist.
        acorns._purse._acornsQuest = acorns._quest;
        // The acorn counter starts at zero each day, so this shows how many are still missing.
        acorns._quest.OtherDescription = () => acorns._purse.AcornsBefore > 0 ? Phrase.Of("errand.acorns-left", ("count", acorns._purse.AcornsWanted)) : null;
        // One destination covers all the oaks, so it gets a list of places and an object of its
        // own instead of being added to a single tree.
        var oaks = new NearestDestination { _pointerOffset = new(0, AboveCrown), places = WildsValues.Oaks };
        _binders.Children.Add(new SceneObject("Oaks") { Position = new(0, Landscape.Ground, 0), Components = { oaks } });
        return Bind(oaks, acorns);
    }

    /// <summary>
    /// The building's object name goes into the quest's name, which keeps the quests for different
    /// buildings apart.
    /// </summary>
    Errand Raise(Building building, Phrase text, Phrase words, bool hasBeds = false) => Bind(At(building.Object, 8), new BuildingQuestBinder
    {
        _quest = Ask($"build {building.Object.Name}", text, words), _building = building, hasBeds = hasBeds,
    });

    /// <summary>
    /// The wall must be a BuildingBarricade, or the cast throws. The urgent errand is a copy of the
    /// one from Bind, but it holds the same binder, which is therefore registered only once.
    /// </summary>
    Errand Restore(Building wall, Phrase text) => Bind(At(wall.Object, 8), new RuinQuestBinder
    {
        _quest = Ask($"restore {wall.Object.Name}", text, Phrase.Of("errand.restore-wall-asked")), _building = (BuildingBarricade)wall,
    }) with { IsUrgent = true };

    Errand Mend(Building hall) => Bind(At(hall.Object, 9), new ReapirTownHallQuestBinder
    {
        _quest = Ask("mend town hall", Phrase.Of("errand.mend-hall"), Phrase.Of("errand.mend-hall-asked")), _townHall = hall,
    });

    /// <summary>
    /// The tower must have a defence position for archers. The second arrow is the same object that
    /// the hunt uses, not one per tower.
    /// </summary>
    Errand Man(Building tower) => Bind(At(tower.Object, 8), new ManTowerQuestBinder
    {
        _quest = Ask($"man {tower.Object.Name}", Phrase.Of("errand.man-tower"), Phrase.Of("errand.man-tower-asked")),
        _tower = tower.archerDefencePos!,
        _toArcher = _board.SecondArrow,
    });

    /// <summary>The first quest asks for a worker at the alchemy stand, the second one for mushrooms.</summary>
    Errand[] Alchemy(AlchemyStand stand)
    {
        var work = new AsignToAlchemyQuestBinder
        {
            _quest = Ask("send to alchemy stand", Phrase.Of("errand.alchemist"), Phrase.Of("errand.alchemist-asked")), _stand = stand,
        };
        var mushrooms = new GiveMushroomsQuestBinder
        {
            _quest = Ask("give mushrooms", Phrase.Of("errand.mushrooms"), Phrase.Of("errand.mushrooms-asked")), _stand = stand,
        };
        // The stand's two states get the binders directly, so both state components must already
        // be on the stand.
        stand.Require<AlchemyStand_ActiveState>()._asignToAlchemyQuestBinder = work;
        stand.Require<AlchemyStandProductionState>()._giveMusgroomsQuestBinder = mushrooms;
        // Both quests share this destination, so At is called once and not for each of them.
        var place = At(stand.Object, 7);
        return [Bind(place, work), Bind(place, mushrooms)];
    }

    Errand Rebuild(SceneObject temple)
    {
        // The ruin is an object of its own beside the temple, and its purchase comes back through
        // the out parameter for the binder. The arrow for this quest points to the ruin, while the
        // monk's quest points to the temple itself.
        var ruin = TempleTemplate.Ruin(temple, out var purchase);
        _binders.Children.Add(ruin);
        return Bind(At(ruin, 7), new TempleQuestBinder
        {
            _quest = Ask("rebuild temple", Phrase.Of("errand.rebuild-temple"), Phrase.Of("errand.rebuild-temple-asked")), _buyFunc = purchase,
        });
    }

    /// <summary>Three sacrifices at the temple turn a pig into a monk, who then asks for help.</summary>
    Errand Monk(SceneObject temple, Hunt hunt)
    {
        var (use, near) = (new KeyboardInteractable(), new LightWeightSpotRange());
        // The range hangs below the binders and not below the temple, so it has to copy the
        // temple's position. It starts inactive, and the key is added to it afterwards.
        var range = Pieces.UseRange("Monk's words", near, width: 6, hintHeight: 5, words: Phrase.Of("use.talk"));
        (range.Active, range.Transform.LocalPosition) = (false, temple.Transform.LocalPosition);
        range.Add(use);
        // The monk's machine offers the very quest that is the last step of the hunt, but with the
        // crypt as its destination instead of the stake's own one.
        var monk = new SacrificeQuestBinder
        {
            _quest = Ask("light the temple's fires", Phrase.Of("errand.temple"), Phrase.Of("errand.temple-asked")),
            MonkLines = [ConversationLine.Of(Phrase.Of("monk.arrives")), ConversationLine.Of(Phrase.Of("monk.offers"))], _interactable = use, _spot = near,
            _monkQuestMachine = QuestMachine.OfOneWish("Monk's quest", new(hunt.Stake, hunt.ToCrypt)),
        };
        var rite = temple.Require<Temple>();
        // The temple needs the binder as well, so this link must be set in addition to registering
        // the binder below.
        rite._sacrificeQuestBinder = monk;
        rite._tutorials = [new("Temple", new(Phrase.Of("lesson.clip-of-temple")), LessonClips.Temple)];
        _binders.Children.Add([range, monk._monkQuestMachine.Object]);
        return Bind(At(temple, 9), monk);
    }

    /// <summary>
    /// Each binder should pass through here once, as every call adds it to the shared object. The
    /// place may be null for an errand without a destination.
    /// </summary>
    Errand Bind(QuestDestination? place, QuestBinder binder)
    {
        _binders.Components.Add(binder);
        return new(binder, place);
    }

    /// <summary>
    /// Each phrase becomes one line of conversation, in the given order. Without any phrases the
    /// quest has an empty list of lines, not null.
    /// </summary>
    static QuestConfiguration Ask(string name, Phrase text, params Phrase[] words) => new(name, text)
    {
        ConversationLines = [.. words.Select(ConversationLine.Of)],
    };

    /// <summary>
    /// Every call adds another destination to the object. The left tower gets two of them, one for
    /// being built and one for being manned, each with its own height offset.
    /// </summary>
    static QuestDestination At(SceneObject place, float height) => place.Add(new QuestDestination { _pointerOffset = new(0, height) });
}
