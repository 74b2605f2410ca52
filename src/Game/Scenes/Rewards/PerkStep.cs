/*
 * Assembles the window in which cards are rolled and bought beside a scrolling bag of the hero's
 * perks. Build makes one slot for each perk design and gives the same slots to the bag and to
 * CardManager, which also gets the spawner, the roll buttons and the price. The spawner creates
 * cards from PerkCardTemplate.Card in the table area, and each slot opens PerkCardTemplate.Info.
 * The result is a holder that is switched off, together with the manager and the button that leads
 * on. AllForNothing builds a separate screen that needs none of this.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window with perks for sale after a won day. It also shows the perks that the hero has.</summary>
static class PerkStep
{
    const int SlotsInRow = 3;
    /// <summary>
    /// The distance is measured from centre to centre, so 104 leaves a gap of 8 between slots of
    /// 96.
    /// </summary>
    const float SlotSize = 96, SlotDistance = 104;

    /// <summary>Perk pictures are made for cards, so they have to be smaller here.</summary>
    const float IconScale = 0.55f;

    public static WinWindows.PerkRouletteWindow Build()
    {
        var source = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds };
        var slots = PerkDesigns.All.Select((_, number) => Slot(number)).ToArray();
        // Shared by the spawner, as the parent of new cards, and by the window, which shows it as
        // an area. It must be the same object in both places.
        var table = new UIRect { AnchoredPosition = new(-164, -42), Size = new(1140, 520) };
        var (bag, scroll) = Bag(slots);
        var (roll, price) = TalentWheel.PricedButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-164, 50), Size = new(340, 92) },
            Phrase.Of("perks.new-cards"),
            DataStrings.Roulettes.Perk,
            source,
            RollType.Roll);
        var (advert, watch) = TalentWheel.VideoButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-530, 50), Size = new(340, 92) },
            Phrase.Of("perks.free-cards"));
        var next = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(566, 50), Size = new(330, 92) }, Phrase.Of("perks.to-map"));

        var spawner = new PerkSpawner
        {
            skillCardPrefab = PerkCardTemplate.Card, spawnParent = table, audioSource = source, spawnClip = Sounds.Card,
        };
        var cards = new CardManager
        {
            Spawner = spawner, scrollToElement = scroll, panel = new() { perkSlots = slots },
            ActionPanel = new() { rollByDiamonds = roll.Require<Button>(), rollByAd = advert.Require<Button>(), buyRoll = price },
        };
        var window = Panel(new UIRect { AnchoredPosition = new(0, -68), Size = new(1620, 856) }, Phrase.Of("perks.title"),
            Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-164, -Look.TitleRoom - 6), Size = new(1100, 50) },
                Phrase.Of("perks.text"), Look.Body, TextAlign.Center),
            Text(
                new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(574, -Look.TitleRoom - 6), Size = new(310, 50) },
                Phrase.Of("perks.own"),
                Look.Body,
                TextAlign.Center),
            bag, advert, roll, next, Area(table));
        // Only possible now, since the window is built from parts that the manager already refers
        // to.
        cards.mainObject = window;
        window.Components.Add([source, spawner, cards]);
        // The pause prevents accidents: one key press too many must neither buy a card nor close the window.
        next.Add(new SelectOnStart { rest = UseKey.Rest });
        // After a watched video the status is changed first, so that it is already in place when
        // the roll starts.
        watch.OnRewardComplete.Add(() =>
        {
            cards.ChangeAdStatus(true);
            cards.Roll();
        });
        // Picking a perk moves the selection to the button that leads on.
        cards.onPerkPicked += next.Require<Button>().Select;

        var holder = Area(new UIRect { Fills = true }, window);
        // The window sits in a holder that starts inactive, so it stays hidden until windowHolder
        // is activated.
        holder.Active = false;
        return new() { windowHolder = holder, roulette = cards, nextBut = next.Require<Button>() };
    }

    /// <summary>A test window. Each button gives its perk to the hero.</summary>
    public static SceneObject AllForNothing(UserDataAccessService user)
    {
        var buttons = PerkDesigns.All.Select((perk, number) =>
        {
            // Three columns, 380 apart, with rows 110 apart. Number 4 lands in the middle column
            // of the second row: x is (1 - 1) * 380 = 0 and y is 140 - 110 = 30.
            var place = new UIRect { AnchoredPosition = new((number % 3 - 1) * 380, 140 - number / 3 * 110), Size = new(360, 96) };
            var button = Button(place, perk.perkName);
            var gives = button.Require<Button>();
            // The callback switches off the button that gave the perk, so each button gives its
            // perk once.
            new PerksPicker { pickButtons = [gives] }.Init(perk, user, () => gives.Interactable = false);
            return button;
        });
        var panel = Panel(new UIRect { Size = new(1260, 700) }, Phrase.Of("perks.title"), [.. buttons]);
        return Screen("Perks for nothing", ScreenOrder.Outcome, Backdrop(), panel);
    }

    static (SceneObject Bag, ScrollToElement Scroll) Bag(PerkSlot[] slots)
    {
        // Chunk keeps the order of the designs and fills each row before it starts the next.
        var rows = slots.Chunk(SlotsInRow).Select(
            static row => Area(new UIRect { Size = new(SlotsInRow * SlotDistance, SlotDistance) }, [.. row.Select(static slot => slot.Object)]));
        // The visible size of the list. Nine slots make 3 by 3, which is 312 by 312.
        var size = new Vector2(SlotsInRow, slots.Length / SlotsInRow) * SlotDistance;
        var list = Scroll(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-80, 44), Size = size }, 0, [.. rows]);
        var scroll = new ScrollToElement { _scrollRect = list.Require<ScrollView>(), _content = list.Require<ScrollView>().Content, offset = 0.15f };
        list.Add(scroll);
        return (list, scroll);
    }

    /// <summary>
    /// Makes the slot for the perk with this index. The index only decides the column and the name;
    /// the row comes from Bag, so y stays 0. Columns lie at -104, 0 and 104.
    /// </summary>
    static PerkSlot Slot(int number)
    {
        var background = new Image { Picture = "interface/slot", TakesPointer = false };
        var icon = Picture(new UIRect(), "white");
        // Hidden at first, so that an empty slot shows its background and not a white square.
        icon.Active = false;
        // The scale sits on a parent, so the icon can get another picture or size without losing
        // it.
        var print = new SceneObject("Print") { Scale = new(IconScale), Components = { new UIRect() }, Children = { icon } };
        var face = new SceneObject("Face") { Components = { new UIRect { Fills = true }, background }, Children = { print } };
        return new SceneObject($"Perk {number + 1}")
        {
            Components =
            {
                new UIRect { AnchoredPosition = new((number % SlotsInRow - (SlotsInRow - 1) / 2f) * SlotDistance, 0), Size = new(SlotSize, SlotSize) },
                new HitArea(), new Button { Interactable = false },
                new PerkSlot { bg = background, perkIcon = icon.Require<Image>(), modalWindowTemplate = PerkCardTemplate.Info, clickClip = Sounds.Button },
                new Liveliness { subject = face, growth = 1.06f },
            },
            Children = { face },
        }.Require<PerkSlot>();
    }
}
