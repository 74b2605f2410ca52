/*
 * Builds the grid of talents, the description beside it, the button that buys a new talent and the
 * roulette that draws it. The cells are created once and shared by the description, the manager,
 * the selector and the scrolling list. MetaHeroTalentsManager connects them with the wheel, and
 * the wheel refers back to the manager. After construction, the first run of the component asks
 * the manager to update the view, since the cells start without counts and in dim colours.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The talents, a description of the selected one, and the button for a new one.</summary>
public sealed class TalentsTab : Component
{
    /// <summary>
    /// The number of columns sets the place of a cell in its row, the grouping into rows and the
    /// width of the list, so these stay in agreement.
    /// </summary>
    const int CellsInRow = 6;
    const float CellPitch = 142, CellSize = 134, RowHeight = 148;

    public required MetaHeroTalentsManager manager;

    /// <returns>The tab, and the roulette for new talents. The roulette covers the screen while it is open.</returns>
    public static (SceneObject Tab, SceneObject Roulette) Build()
    {
        var description = Description();
        // The array is needed because the cells are used several times below; a lazy query would
        // build new cells for each use. Talent number 8 gets place 8 % 6 = 2 in the second row.
        var cells = TalentDesigns.All.Select((talent, number) => Cell(talent, number % CellsInRow, description)).ToArray();
        // The description and its cells need each other. The cells get it when they are built, and
        // it gets them here.
        description.availableSkills = [.. cells];
        // The last row may hold fewer than six cells. They still line up on the left, because a
        // cell's position comes from its place in a full row.
        var rows = cells.Chunk(CellsInRow).Select(static (row, number) => new SceneObject($"Row {number + 1}")
        {
            Components = { new UIRect { Size = new(CellsInRow * CellPitch, RowHeight) } },
            Children = { row.Select(static cell => cell.Object) },
        });
        // The visible height is exactly three rows, 444, the same as that of the description
        // beside it. Further rows are reached by scrolling.
        var list = Scroll(new UIRect { AnchoredPosition = new(-196, 48), Size = new(CellsInRow * CellPitch + 12, 3 * RowHeight) }, 0, [.. rows]);

        var (buy, price) = TalentWheel.PricedButton(
            new UIRect { AnchoredPosition = new(-410, -236), Size = new(420, 96) },
            Phrase.Of("talents.new"),
            DataStrings.Roulettes.Continious,
            // The wheel already plays a sound for the new talent.
            source: null,
            RollType.Roll);
        // Hiding the tab disables this component, and the price must not start again because of
        // that. The button inside the roulette follows the same rule below.
        price.resetAfterDisable = false;
        var refusal = Text(new UIRect { AnchoredPosition = new(20, -236), Size = new(400, 80) }, "", Look.Small);
        refusal.Require<Label>().Color = Look.Crimson;

        var (wheel, window) = TalentWheel.Build(Phrase.Of("talents.wheel.title"), Phrase.Of("talents.wheel.text"), DataStrings.Roulettes.Continious);
        wheel.basicTalent = true;
        // Otherwise the player could close and reopen the window to get the first price again.
        wheel.buyRoll!.resetAfterDisable = false;
        // The wheel's component sits on the screen and not on the window. Closing just makes the
        // screen inactive, so the same wheel is used when it opens again.
        var roulette = Screen("Talent roulette", ScreenOrder.Menu, Backdrop(), window);
        window.Children.Add(CloseButton(() => roulette.SetActive(false)));
        roulette.Add(wheel);
        roulette.Active = false;

        // The selector's buttons are taken from the same cells in the same order as
        // AvailableSkills, so an index means the same talent in both.
        var manager = new MetaHeroTalentsManager
        {
            AvailableSkills = [.. cells], buySKill = buy.Require<Button>(), notAvaibleText = refusal.Require<Label>(), manager = wheel, buyRoll = price,
            buttonSelector = new()
            {
                _buttons = [.. cells.Select(static cell => cell.ArmyButton)],
                defaultSprite = "interface/slot",
                selectSprite = "interface/slot-chosen",
            },
        };
        // The manager needs the wheel when it is created, so the way back from the wheel is set
        // afterwards.
        wheel.heroManager = manager;
        var legend = Text(new UIRect { AnchoredPosition = new(446, -236), Size = new(360, 80) }, Phrase.Of("talents.gold"), Look.Small, TextAlign.Center);
        manager.legend = legend;
        var tab = Area(new UIRect { Fills = true }, list, description.Object, buy, refusal, legend);
        tab.Components.Add([
            manager.buttonSelector, manager, new TalentsTab { manager = manager },
            new TalentAutoSelector { rouleteManager = wheel, skillDescription = description, metaManager = manager, scrollRect = list.Require<ScrollView>() },
        ]);
        return (tab, roulette);
    }

    /// <summary>
    /// The cells exist by now but still show their initial look, so the manager brings them up to
    /// date once.
    /// </summary>
    protected override void OnFirstRun() => manager.UpdateTalentView();

    static MetaAvailableSkill Cell(AbilityData talent, int place, SkillDescription description)
    {
        // This image is shared: the face shows it, and ArmyButton holds it as its background,
        // whose picture the selector can exchange. It lets the pointer through to the cell's own
        // hit area.
        var frame = new Image { Picture = "interface/slot", TakesPointer = false };
        var background = Picture(new UIRect { AnchoredPosition = new(0, 12), Size = new(CellSize - 46, CellSize - 46) }, "interface/rarity/white");
        // Background and icon begin darkened. The cell holds both images, so it can change their
        // colours later.
        background.Require<Image>().Color = new Color(0.45f, 0.42f, 0.5f);
        var icon = Picture(new UIRect { AnchoredPosition = new(0, 12), Size = new(70, 70) }, talent.skillSprite);
        icon.Require<Image>().Color = new Color(0.5f, 0.47f, 0.55f);
        var count = Caption(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-18, 8), Size = new(60, 26) }, "", Look.Small, TextAlign.Right);
        var forSet = Caption(new UIRect { Fills = true }, "", Look.Small);
        forSet.Require<Label>().Color = Look.Gold;
        // Dark, because the frame of a selected cell is golden, too.
        var ground = new Image { Picture = "white", Color = Look.Plum, TakesPointer = false };
        // The badge has a component that knows both the text and the ground, which ties the dark
        // ground to the text on it.
        var badge = new SceneObject("For these days")
        {
            Components =
            {
                new UIRect { Anchor = Anchors.BottomLeft, AnchoredPosition = new(14, 14), Size = new(52, 28) }, ground,
                new ShownWithText { text = forSet.Require<Label>(), frame = ground },
            },
            Children = { forSet },
        };
        // The locker and the picture of the padlock use the same UIRect, so moving it in the
        // locker moves the picture.
        var padlock = new UIRect { AnchoredPosition = new(34, -30), Size = new(46, 46) };
        var locker = new LockerUI { locker = padlock, unLocker = "icons/lock-open", distance = 6, canUnlock = true };
        var button = new Button();
        var army = new ArmyButton { button = button, background = frame };
        var cell = new MetaAvailableSkill
        {
            skillID = talent.skillID, skillIcon = icon.Require<Image>(), skillBg = background.Require<Image>(), count = count.Require<Label>(),
            forSet = forSet.Require<Label>(),
            skillDescription = description, Locker = locker, ArmyButton = army,
        };
        // The visible parts are in a child of their own, which Liveliness takes as its subject.
        // The hit area belongs to the parent and does not change when the face does.
        var face = new SceneObject("Face")
        {
            Components = { new UIRect { Fills = true }, frame },
            Children =
            {
                background,
                icon,
                count,
                badge,
                new SceneObject("Locker") { Components = { new UIRect { Fills = true }, locker }, Children = { Picture(padlock, "icons/lock") } },
            },
        };
        // Places are centred in steps of 142: place 0 is at -2.5 * 142 = -355 and place 5 at 355.
        // The result is the component, and callers reach the scene object through its Object.
        return new SceneObject(talent.skillID)
        {
            Components =
            {
                new UIRect { AnchoredPosition = new((place - (CellsInRow - 1) / 2f) * CellPitch, 0), Size = new(CellSize, CellSize) },
                new HitArea(), button, army, cell, new Liveliness { subject = face }, new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button },
            },
            Children = { face },
        }.Require<MetaAvailableSkill>();
    }

    static SkillDescription Description()
    {
        // The outer rectangle carries the picture of the scroll, the inner one its content.
        // SkillDescription gets both, with the pictures for the open and the rolled state, to
        // switch between them.
        var (frame, child) = (new UIRect { Size = new(360, 444) }, new UIRect { Size = new(300, 330) });
        var background = Picture(new UIRect { AnchoredPosition = new(0, 88), Size = new(150, 150) }, "interface/rarity/white");
        var icon = Picture(new UIRect { AnchoredPosition = new(0, 88), Size = new(112, 112) }, "white");
        var (name, text, bonus) = (
            Text(new UIRect { AnchoredPosition = new(0, -16), Size = new(290, 50) }, "", Look.Body, TextAlign.Center),
            Text(new UIRect { AnchoredPosition = new(0, -63), Size = new(280, 56) }, "", Look.Small, TextAlign.Center),
            Text(new UIRect { AnchoredPosition = new(0, -119), Size = new(276, 62) }, "", Look.Small, TextAlign.Center));
        text.Require<Label>().Color = Look.Faded;
        // The hint is beside the scroll in the tree and not inside it, so it can stay visible
        // while the content is hidden. It has the same centre as the icon.
        var hint = Text(new UIRect { AnchoredPosition = new(0, 88), Size = new(300, 70) }, Phrase.Of("talents.choose"), Look.Small, TextAlign.Center);
        var description = new SkillDescription
        {
            skillIcon = icon.Require<Image>(), skillBg = background.Require<Image>(), descriptionText = text.Require<Label>(),
            mainFrame = frame, mainChild = child,
            SelectSkillText = hint.Require<UIRect>(), openState = "interface/scroll/open", closeState = "interface/scroll-rolled",
            skillName = name.Require<Label>(), infoFrameText = bonus.Require<Label>(), sounds = Sounds.Card,
        };
        // Adding the description attaches it to this area, so Build can put the whole panel into
        // the tab through description.Object.
        Area(new UIRect { AnchoredPosition = new(446, 48), Size = new(360, 444) },
            new SceneObject("Scroll")
            {
                Components = { frame, new Image { Picture = "interface/scroll/open" } },
                Children = { Area(child, background, icon, name, text, bonus) },
            },
            hint).Add(description);
        return description;
    }
}
