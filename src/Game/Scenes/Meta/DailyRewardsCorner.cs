/*
 * Builds a chest and a window with a row of reward cards, and connects them. Build lays the cards,
 * the header and the claim button on a sheet and gives the same objects to DailyRewardsManager.
 * RewardsWindowOpener then joins the window, the chest's OpenCloseContainer and that manager. The
 * caller gets two separate objects and has to place both.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The chest with a gift for each day, and the window that shows the gifts.</summary>
static class DailyRewardsCorner
{
    const int Days = 7;
    const float Length = 280, CardPitch = 164;

    /// <returns>The chest, and the window that it opens.</returns>
    public static (SceneObject Chest, SceneObject Window) Build(UIRect place)
    {
        // An array, because the cards are laid on the sheet and also given to the manager. A lazy
        // query would create a second set, and the manager would change cards that are not on the
        // sheet.
        var cards = Enumerable.Range(0, Days).Select(Card).ToArray();
        var header = Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -18), Size = new(900, 56) }, "", Look.Large, TextAlign.Center);
        var claim = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 14), Size = new(300, 92) }, Phrase.Of("daily.claim"));
        var screen = Screen("Daily rewards", ScreenOrder.Outcome, Backdrop());
        var window = new ScrollSheet
        {
            Place = new UIRect { Size = new(Days * CardPitch + 110, ScrollSheet.Rolled) }, Length = Length, First = claim.Require<Button>(),
        }.LayOn(screen, [header, .. cards.Select(static card => card.Object), claim]);
        // Hides just the screen. The manager and the opener are on its parent, which is not
        // switched off here, so they do not depend on the window being open.
        screen.Active = false;

        var manager = new DailyRewardsManager
        {
            _rewardItems = [.. cards], _headerText = header.Require<Label>(), _claimButton = claim.Require<Button>(), _gold = "icons/coin", _gem = "icons/gem",
        };
        var chest = Chest(place);
        var opener = new RewardsWindowOpener { _scrollModal = window, _openClose = chest.Require<OpenCloseContainer>(), _rewardsManager = manager };
        return (chest, new SceneObject("Rewards") { Components = { manager, opener }, Children = { screen } });
    }

    static SceneObject Chest(UIRect place)
    {
        var light = Picture(new UIRect { Size = new(190, 190) }, "effects/rays");
        light.Require<Image>().Color = Color.Hex("#ffe27a");
        light.Add(new RewardRotateAnimation());
        var mark = Icon(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(10, 10), Size = new(40, 40) }, "star");
        var button = RoundButton(new UIRect { Fills = true }, "chest", name: Phrase.Of("name.gifts"));
        // Both signs start hidden. OpenCloseContainer gets them as _lightImage and _mark.
        light.Active = mark.Active = false;
        var chest = Area(place, light, button, mark);
        chest.Add(new OpenCloseContainer { _button = button.Require<Button>(), _mark = mark, _lightImage = light });
        return chest;
    }

    static RewardItem Card(int day)
    {
        var (icon, check) = (
            Picture(new UIRect { AnchoredPosition = new(0, 6), Size = new(78, 78) }, "icons/coin"),
            Icon(new UIRect { AnchoredPosition = new(0, 6), Size = new(104, 104) }, "check"));
        var (name, count) = (
            Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -14), Size = new(130, 36) }, "", Look.Small),
            Caption(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 14), Size = new(130, 44) }, ""));
        // Centres the row on X = 0: day 0 is at (0 - 3) × 164 = -492, day 3 at 0 and day 6 at 492.
        // The 2f keeps the half if the number of days is even.
        var card = Framed(
            $"Day {day + 1}",
            "interface/slot",
            new UIRect { AnchoredPosition = new((day - (Days - 1) / 2f) * CardPitch, 24), Size = new(150, 186) },
            icon,
            name,
            count,
            check);
        var item = new RewardItem
        {
            _background = card.Require<Image>(), _resourceIcon = icon.Require<Image>(), _crossImage = check.Require<Image>(),
            _dayText = name.Require<Label>(), _countText = count.Require<Label>(), _defaultColor = new(0.55f, 0.52f, 0.62f),
        };
        // Build reaches the card through item.Object, so the item must be attached to it.
        card.Add(item);
        return item;
    }
}
