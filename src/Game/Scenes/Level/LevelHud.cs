/*
 * Builds the interface of a level and keeps the parts that other code needs, such as windows,
 * alerts and the skip button. The constructor first makes the news and the story, then the play
 * screen with clock, walls, remarks, health and quick bar, and last the windows that cover it.
 * Three FadesWith groups hold lists of windows and control which signs give way to which window.
 * MakeRoomFor and ListenTo extend those lists after construction. Static helpers build single
 * signs, while Popups and BuildPopup supply the numbers shown in the world.
 */
using static Fenholt.Scenes.LevelHudValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The level's interface: clock, walls, messages, quick bar and windows.</summary>
public sealed class LevelHud
{
    /// <summary>
    /// The quick bar is laid out for this number. BarSlot centres the middle one of three, so
    /// another value needs other offsets there.
    /// </summary>
    const int ThingsAtHand = 3;

    readonly Template _popup;
    /// <summary>
    /// The first group covers clock and walls, the second the clock alone, the third the hero's
    /// remarks. The second lies inside the first, so the clock gives way to the windows of either.
    /// </summary>
    readonly FadesWith _top = new(), _clock = new(), _aside = new();
    /// <summary>
    /// Counts the popups built so far, from which BuildPopup derives the offset of the next one.
    /// </summary>
    int _popups;

    /// <param name="pause">Replaces the pause menu of the village.</param>
    public LevelHud(
        WaveMaster waves, BigWaveAlertController bigWaves, SkipNightModule skipNight, ReturnToMetaModule returnToMeta, SceneObject? pause = null)
    {
        _popup = new("Popup", BuildPopup);
        // Made apart from the other two plates, because LevelNews needs it before the row of walls
        // exists. Walls then places it in that row.
        var hall = Wall(384, "house");
        var (news, story) = (new LevelNews(waves, bigWaves, hall), StoryBox.Build());
        (Alerts, Story) = (news.Alerts, story.Require<StoryTeller>());
        var skip = RoundButton(Corner(1), "hourglass", name: Phrase.Of("name.night"));
        KeyCap.PutOn(skip, "hurry", static keys => keys.Hurry);
        // The same button goes to the skip module and to the Skip property, where lessons can
        // point at it.
        skipNight.skipDay = Skip = skip.Require<Button>();
        var stop = RoundButton(Corner(0), "pause", name: Phrase.Of("name.pause"));
        stop.Add(new PauseButton());
        // The hall's plate at 384 continues the row after the right plate at 204. Plates are 130
        // wide, so a gap of 50 remains between these two.
        var walls = Walls(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -114), Size = new(700, 72) }, -180, 204, hall.Object);
        var play = Screen(
            "Play",
            ScreenOrder.Level,
            [Fading(_top, Fading(_clock, Clock()), walls), Fading(_aside, Aside()), Health(), QuickBar(), skip, stop, .. news.Signs]);
        play.Require<Canvas>().LeavesKeysFree = true;
        play.Add(new MainCanvas());
        // Has to come after the screen is built, since the news is tied to that object.
        news.ShowWith(play);

        // It appears suddenly, so a key press that was meant to pause the game must not refuse the offer.
        Question = QuestionWindow.Build(Phrase.Of("wall-down.title"), Phrase.Of("wall-down.restore"), Phrase.Of("wall-down.leave"), leaves: false);
        // The building window takes the controller as an argument, so the controller is created
        // first and receives that window in the next statement.
        Windows = new GameUIController
        {
            gameplayCanvas = play,
            WinWindows = OutcomeWindows.Win(returnToMeta),
            looseWindows = OutcomeWindows.Loss(returnToMeta),
        };
        Windows.buildingInfoCanvas = BuildingWindow.Build(Windows);
        // Conversations pause while a window hides the counters or asks the player a question.
        Story.Interruptions.Add(() => !play.Active || Question.Object.Active);
        var watchers = new SceneObject("Interface")
        {
            Components =
            {
                Windows, new GameUIControllerInstaller(Windows), new KnownKeys(), new PauseWhenAway(),
                new WindowSounds { bag = Sounds.Dressed, menu = Sounds.Paper },
            },
        };
        // A pause menu passed by the caller is used as it is, otherwise one is built. Either must
        // have a PauseMenu with a window, which the clock and the walls then make room for.
        pause ??= PauseWindow.Build(returnToMeta, skipNight);
        MakeRoomFor(pause.Require<PauseMenu>().window!);
        // The walls stay visible below the speaker, because he may speak during an attack.
        var speaker = story.Require<MajorDialogueBox>().DialogueAppearer._dialogueBox;
        // Added to the clock's group and not to the top group, so that a speaker hides the clock
        // but leaves the walls.
        _clock.windows.Add(speaker);
        walls.Add(new StaysBelow { box = speaker.Require<UIRect>() });
        Roots =
        [
            play, .. news.Roots, story, pause, Question.Object, Windows.WinWindows.Object, Windows.looseWindows.Object,
            Windows.buildingInfoCanvas.Object, watchers, Popups(),
        ];
    }

    public GameUIController Windows { get; }

    public AlertsQueueHolder Alerts { get; }
    public StoryTeller Story { get; }

    /// <summary>The picture in the first slot of the quick bar.</summary>
    public Image FirstAtHand { get; private set; } = null!;

    /// <summary>Speeds up the day until nightfall.</summary>
    public Button Skip { get; }

    /// <summary>Asks the player whether to restore a fallen wall.</summary>
    public TwoOptionsModal Question { get; }
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Hides clock and walls while the window is open, because they would show behind its edge.</summary>
    public void MakeRoomFor(SceneObject window) => _top.windows.Add(window);

    /// <summary>While the lesson is visible, stops conversations and hides the hero's remarks, which the lesson would partly cover.</summary>
    public void ListenTo(SceneObject lesson)
    {
        // The condition is a function, so it follows the lesson as it opens and closes. It joins
        // the interruptions set in the constructor and replaces none of them.
        Story.Interruptions.Add(() => lesson.ActiveInHierarchy);
        _aside.windows.Add(lesson);
    }

    /// <summary>
    /// Wraps signs in an area that fills its parent, so their positions stay the same. The
    /// CanvasGroup and the fading component are added as a pair, and a group object belongs to one
    /// area.
    /// </summary>
    static SceneObject Fading(FadesWith fading, params SceneObject[] signs)
    {
        var area = Area(new UIRect { Fills = true }, signs);
        area.Components.Add([new CanvasGroup(), fading]);
        return area;
    }

    /// <summary>
    /// The hand fills the face and is its child, so both share a centre. The word and the number of
    /// the day are below the face, with the number kept in its own label for the watch to set.
    /// </summary>
    internal static SceneObject Clock()
    {
        var hand = Picture(new UIRect { Fills = true }, "interface/clock/hand");
        var day = Caption(new UIRect { AnchoredPosition = new(62, 0), Size = new(80, 50) }, "1", Look.Large, TextAlign.Left);
        return new SceneObject("Clock")
        {
            Components =
            {
                new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -14), Size = new(180, 180) },
                new Image { Picture = "interface/clock/face" },
                new Watch { pointerPivot = hand.Transform, dayText = day.Require<Label>() },
            },
            Children =
            {
                hand,
                Area(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -50), Size = new(200, 50) },
                    Caption(new UIRect { AnchoredPosition = new(-38, 0), Size = new(100, 50) }, Phrase.Of("hud.day"), Look.Large, TextAlign.Right), day),
            },
        };
    }

    /// <summary>Counts the walls on both sides of the village.</summary>
    /// <param name="left">The position of the left plate.</param>
    internal static SceneObject Walls(UIRect place, float left, float right, params SceneObject[] others)
    {
        // The views are made first, because the controller needs them while the area needs their
        // plates.
        var (onLeft, onRight) = (Wall(left), Wall(right));
        var walls = Area(place, [onLeft.Object, onRight.Object, .. others]);
        walls.Add(new BarricadeUIController
        {
            _leftBarricadeView = onLeft, _rightBarricadeView = onRight, _blinkColor = WallInDanger, _blinkTime = 0.6f, _shakeStrength = 20, _shakeVibrato = 14,
        });
        return walls;
    }

    /// <summary>
    /// Returns the view and not the plate. The plate is reached through the view's Object, which
    /// works because the view has been added to it by then.
    /// </summary>
    static BarricadeUIView Wall(float x, string picture = "shield")
    {
        var icon = Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-24, 2), Size = new(76, 76) }, picture);
        var count = Caption(new UIRect { Fills = true, AnchoredPosition = new(16, 2), Size = new(-56, 0) }, "0", Look.Large);
        var view = new BarricadeUIView { _barricadeImage = icon.Require<Image>(), _barricadedCountDisp = count.Require<Label>() };
        Plate(new UIRect { AnchoredPosition = new(x, 0), Size = new(130, 72) }, icon, count).Add(view);
        return view;
    }

    /// <summary>The plate for short remarks. It grows to the right, because the descriptions of buildings are on its left.</summary>
    static SceneObject Aside()
    {
        var words = Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 2) }, "");
        // The pivot is the lower left corner, so extra width goes to the right. At the starting
        // width of 464 the offset of -232 centres the plate.
        var place = new UIRect
        {
            AnchorMin = Anchors.Bottom, AnchorMax = Anchors.Bottom, Pivot = Anchors.BottomLeft, AnchoredPosition = new(-232, 142), Size = new(464, 46),
        };
        var sign = Plate(place, words);
        sign.Require<Image>().EdgeScale = 0.6f;
        var label = words.Require<Label>();
        // The same label gives the text to display and the width to grow to, with a margin of 60
        // added across.
        sign.Components.Add([new CanvasGroup(), new GrowsWithText { text = label, margin = new(60, 0) }, new Aside { words = label }]);
        return sign;
    }

    /// <summary>The hero's health, near the potions, where the player looks during a fight.</summary>
    internal static SceneObject Health()
    {
        // The anchor is the left edge of the bar but the pivot is the heart's centre, so the heart
        // overlaps the end of the bar and changes of scale stay centred.
        var heart = Icon(new UIRect { Anchor = Anchors.Left, Pivot = Anchors.Center, AnchoredPosition = new(4, 0), Size = new(72, 72) }, "heart");
        var number = Caption(new UIRect { Fills = true, AnchoredPosition = new(10, 0) }, "", Look.Small);
        var bar = Bar(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(490, 70), Size = new(270, 48) }, HealthLeft, out var fill);
        bar.Children.Add([number, heart]);
        bar.Components.Add([new CanvasGroup(), new HealthCounter { fill = fill, number = number.Require<Label>(), heart = heart.Transform }]);
        return bar;
    }

    /// <summary>
    /// Builds the slots and the bag button, and sets FirstAtHand on the way. The constructor calls
    /// it, so the property is filled before anyone can read it from outside.
    /// </summary>
    SceneObject QuickBar()
    {
        var slots = Enumerable.Range(0, ThingsAtHand).Select(BarSlot).ToArray();
        var bag = RoundButton(new UIRect { AnchoredPosition = new(262, 6), Size = new(84, 84) }, "bag", name: Phrase.Of("name.bag"));
        // The watch gets just the weapons from the gear, so other equipment does not count as
        // being armed.
        bag.Components.Add([
            new InventoryButton(),
            new BareHandsWatch
            {
                bag = bag.Require<Image>(), news = BareHands,
                weapons = Array.FindAll(InventoryItems.Gear, static item => item.equipType == EquipmentType.Weapon),
            },
        ]);
        bag.Children.Add(KeyCap.Build(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(24, 8), Size = new(56, 42) }, "bag"));
        var bar = Area(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 20), Size = new(460, 130) },
            [.. slots.Select(static slot => slot.Object), bag]);
        FirstAtHand = slots[0].iconImage;
        // The bar, the potion call and the display share one array of slots, so a slot has the
        // same index in all three.
        var quickBar = bar.Add(new InGameQuickBar { slots = slots, expItemAssets = InventoryItems.Supplies });
        bar.Add(new PotionCall { slots = slots });
        bar.Add(new QuickBarHUD { barSlots = slots, quickBar = quickBar, texts = [.. slots.Select(static slot => slot.keyText)] });
        return bar;
    }

    /// <summary>
    /// Builds one slot, with place counted from 0. The key is named from 1, so place 0 has the id
    /// "quick_0" and the key "item-1".
    /// </summary>
    static QuickBarSlot BarSlot(int place)
    {
        var icon = Icon(new UIRect { Size = new(78, 78) }, "grenade");
        var count = Caption(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-22, -14), Size = new(60, 36) }, "", Look.Small, TextAlign.Right);
        var key = KeyCap.Build(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -16), Size = new(44, 44) }, $"item-{place + 1}");
        var slot = new QuickBarSlot
        {
            slotId = $"quick_{place}", iconImage = icon.Require<Image>(), CountText = count.Require<Label>(),
            keyText = key.GetBelow<Label>()!,
        };
        // The frame contains the slot's icon, count and key, so it is built after them, and only
        // then can the slot get its own picture. The offsets for places 0, 1 and 2 are -146, 0 and
        // 146.
        var frame = Slot(new UIRect { AnchoredPosition = new((place - 1) * 146, 0), Size = new(130, 124) }, icon, count, key);
        slot.slotImage = frame.Require<Image>();
        // The button passes a click on to the slot with default event data, so the slot's handler
        // must not rely on details of the pointer.
        frame.Components.Add([new Button { onClick = { () => slot.OnPointerClick(default) } }, new Liveliness { growth = 1.1f }, slot]);
        return slot;
    }

    /// <summary>
    /// Counts from the right edge: place 0 is at -24 and place 1 at -136. Buttons are 96 wide,
    /// which leaves 16 between them.
    /// </summary>
    static UIRect Corner(int place) => new() { Anchor = Anchors.TopRight, AnchoredPosition = new(-24 - place * 112, -20), Size = new(96, 96) };

    SceneObject Popups()
    {
        // The creator is a component of the root and also needs the root's transform, so that
        // field can be set only after the root exists. The group ignores the pointer, so popups do
        // not catch clicks.
        var popups = new PopupCreator { _popupViewPrefab = _popup };
        var root = new SceneObject("Popups") { Components = { popups, new PopupInstaller(popups), new CanvasGroup { TakesPointer = false } } };
        popups._popupRoot = root.Transform;
        return root;
    }

    /// <summary>Each popup has its own offset, so that the numbers of quick hits do not cover each other.</summary>
    SceneObject BuildPopup()
    {
        // Drawn below texts and buttons in the world.
        var canvas = new Canvas { InWorld = true };
        var text = new Label { FontSize = DamageLetters };
        // The column runs through -1, 0, 1 and the row through 0 to 3. As 3 and 4 have no common
        // divisor, twelve popups in a row get different places: number 0 is in column -1, row 0,
        // number 5 in column 1, row 1, and number 12 is back where number 0 was.
        var place = new Vector2((_popups % 3 - 1) * DamageSpread, _popups % 4 * DamageStep);
        // Advances when a popup is built, and the offset is stored in its text object, so a popup
        // keeps its place however often it is shown.
        _popups++;
        return new SceneObject
        {
            Components =
            {
                new UIRect { Size = new(PopupWidth, 1) }, canvas,
                new PopupView { Canvas = canvas, _text = text, _plainEdge = Look.Cream, _boldEdge = Look.Plum },
            },
            Children = { new SceneObject("Text") { Components = { new UIRect { AnchoredPosition = place, Size = new(PopupWidth, 1) }, text } } },
        };
    }
}
