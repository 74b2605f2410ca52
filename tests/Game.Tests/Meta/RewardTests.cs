/*
 * Plays through the reward, perk and talent windows as a player would. Each test opens its own
 * page by name, lets game time pass with Run, presses keys or clicks, and then compares the user's
 * progress and resources with what the window shows. The waits are part of the steps: cards and
 * talents are read only after the window has had time to deal them. Components are looked up
 * through Find, and Coins and Cards take the snapshots that are compared before and after a
 * purchase or a deal.
 */
namespace Fenholt.Tests;

public class RewardTests
{
    [Fact]
    public void After_a_won_day_come_a_talent_a_perk_and_the_map()
    {
        using var page = new OpenPage("window-play");
        var hero = page.User.progress.getCurrentChoosedHero()!;
        page.Find<LevelProgressStateHandler>().invokeWin();
        page.Run(2);
        Assert.Equal("Coins x 2", page.Selected);
        page.Tap(Key.Enter);
        // On this page the player has to watch a break for the doubled coins.
        page.Run(6);
        page.Tap(Key.Enter);
        page.Run(8);

        // Index 1 is the middle one of three, and the Enter below takes it. It is read before the
        // press because the page then moves on to the perks.
        var talent = page.Find<RouleteManager>().spawnedTalents[1];
        Assert.Equal(3, page.Find<RouleteManager>().spawnedTalents.Select(static won => won.Talent).Distinct().Count());
        page.Tap(Key.Enter);
        // The talent won here goes to tempTalents, while a talent bought on the map is checked in
        // hero.talents.
        Assert.Equal(talent.Rarity.bonusValue, hero.tempTalents.getStatValueByName(talent.Talent.skillID));

        page.Run(4);
        // A player who only presses on buys nothing here.
        Assert.Equal("To the map", page.Selected);
        var card = page.Find<PerkSpawner>().SpawnedCards[0]!;
        var (perk, coins) = (card.PerkData, Coins(page));
        // The map button holds the selection, so the card has to be selected before Enter can buy
        // it.
        card.Animation.PickButton.Select();
        page.Tap(Key.Enter);
        Assert.Equal((perk.perkID, coins - perk.GetCost()), (Assert.Single(hero.hero_stats_upgrades.appliedPerksIds), Coins(page)));
        // The hero owns just this one perk, so each shown stat equals its bonus with nothing else
        // added.
        Assert.All(perk.ShownStats, shown => Assert.Equal(shown.Bonus, hero.perks.getStatValueByName(shown.Stat)));

        // Buying must neither restart the clock nor leave the page. Only the next Enter asks for
        // the map, which also shows that the selection no longer rests on the card.
        Assert.Equal((0, ""), (page.World.Time.Scale, page.Loader.sceneToLoad));
        page.Tap(Key.Enter);
        Assert.Equal("MetaScene", page.Loader.sceneToLoad);
    }

    [Fact]
    public void A_locked_card_stays_after_a_new_deal_and_after_closing_the_window()
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        // The outer cards are compared as a pair, so one changed place is enough to prove a new
        // deal.
        var (kept, others) = (Cards(page)[1], (Cards(page)[0], Cards(page)[2]));
        page.Click(page.Find<PerkSpawner>().SpawnedCards[1]!.LockState.lockCard);
        page.Click("New cards");
        page.Run(3);
        Assert.Equal(kept, Cards(page)[1]);
        Assert.NotEqual(others, (Cards(page)[0], Cards(page)[2]));
        Assert.Equal((7, 4), (page.User.resources.tryGetResourceCount("gems"), page.User.progress.Prices.GetCurrentPrice("perk_roulette", RollType.Roll)));

        // Loading the scene again replaces its objects, so the locked card has to come from state
        // that outlives the window. The spawner is looked up anew for the same reason.
        page.World.Scenes.Load("window-perks");
        page.Run(0.5f);
        Assert.Equal(kept, page.Find<PerkSpawner>().SpawnedCards[1]!.PerkData.perkID);
        Assert.True(page.Find<PerkSpawner>().SpawnedCards[1]!.Animation.PickButton.Interactable);
    }

    /// <summary>
    /// The position runs from 1 at the top to 0 at the bottom. Row 1 is already in view at the
    /// start, yet the list must still move to about 0.65, while the first and last rows end at the
    /// limits.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0.65f)]
    [InlineData(3, 0)]
    public void A_list_scrolls_to_a_slot_even_if_it_is_in_view(int row, float position)
    {
        using var page = new OpenPage("window-perks");
        var (scroll, slots) = (page.Find<ScrollToElement>(), page.Find<CardManager>().panel.perkSlots);
        // Two of four rows fit.
        var view = scroll._scrollRect.Require<UIRect>();
        view.Size = view.Size with { Y = view.Size.Y / 2 };
        page.Run(0.1f);
        // Each row holds three slots, so row 3 starts at slot 9.
        scroll.ScrollToTarget(slots[row * 3].Rect);
        Assert.Equal(position, scroll._scrollRect.NormalizedPosition, 0.03f);
    }

    [Fact]
    public void New_cards_cannot_be_bought_while_all_are_locked()
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        var (cards, roll) = (page.Find<PerkSpawner>().SpawnedCards, page.Find<CardManager>().ActionPanel.rollByDiamonds);
        foreach (var card in cards) page.Click(card!.LockState.lockCard);
        Assert.False(roll.Interactable);
        // A second click on the same lock opens it again, and a single free place is enough to
        // allow a deal.
        page.Click(cards[0]!.LockState.lockCard);
        Assert.True(roll.Interactable);
    }

    /// <summary>
    /// The first number says how many perks are left that are neither on the table nor already
    /// applied. One is enough, although two places are free after the lock.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void New_cards_can_be_dealt_as_long_as_there_are_other_perks(int others, bool canRoll)
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        var (old, progress) = (Cards(page), page.User.progress.getSetProgressStateModule("map-1", "set-1")!);
        var unseen = page.User.configs.getPerksDict().Keys.Except(old).ToArray();
        // Applied perks drop out of the deal. With 0 others the whole of unseen is applied, and
        // with 1 its first perk is spared.
        foreach (var perk in unseen[others..]) progress.ApplyPerk(page.User.configs.getPerk(perk!)!, DataStrings.PerkTargetType.Hero, "warrior");
        page.Click(page.Find<PerkSpawner>().SpawnedCards[0]!.LockState.lockCard);
        Assert.Equal(canRoll, page.Find<CardManager>().ActionPanel.rollByDiamonds.Interactable);
    }

    [Fact]
    public void Paid_cards_are_never_only_those_that_already_lay_there()
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        page.User.resources.getResource("gems")!.value = 1000;
        // With one other perk, the old card comes back in half of all random deals.
        var progress = page.User.progress.getSetProgressStateModule("map-1", "set-1")!;
        // Skip(1) spares one perk, so the free place can only get that perk or the one that lies
        // there.
        foreach (var perk in page.User.configs.getPerksDict().Keys.Except(Cards(page)).Skip(1).ToArray())
            progress.ApplyPerk(page.User.configs.getPerk(perk!)!, DataStrings.PerkTargetType.Hero, "warrior");
        foreach (var place in (int[])[0, 1]) page.Click(page.Find<PerkSpawner>().SpawnedCards[place]!.LockState.lockCard);
        // If old cards were allowed, a random deal would pass eight times in a row with a chance
        // of only 1 in 256. The old card is read anew in each round because the two perks take
        // turns.
        for (var deals = 0; deals < 8; deals++)
        {
            var old = Cards(page)[2];
            page.Click("New cards");
            page.Run(3);
            Assert.NotEqual(old, Cards(page)[2]);
        }
    }

    [Fact]
    public void A_new_deal_may_bring_back_a_card_that_was_not_locked()
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        page.User.resources.getResource("gems")!.value = 1000;
        // A single repeated card ends the test with success. It fails only if twelve deals in a
        // row share no card with the one before.
        for (var deals = 0; deals < 12; deals++)
        {
            var old = Cards(page);
            page.Click("New cards");
            page.Run(3);
            if (Cards(page).Intersect(old).Any()) return;
        }
        Assert.Fail("No card came twice in a row");
    }

    [Fact]
    public void On_the_test_page_a_press_gives_a_perk()
    {
        using var page = new OpenPage("window-give-perks");
        page.Click("Whetstone");
        // The button shows the perk's name, while progress stores its ID, so the two words differ.
        Assert.Equal("sharpener", Assert.Single(page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedPerksIds));
    }

    [Fact]
    public void A_perk_costs_its_full_price_once()
    {
        using var page = new OpenPage("window-perks");
        page.Run(3);
        var card = page.Find<PerkSpawner>().SpawnedCards[0]!;
        // One coin below the price must buy nothing. The coin added later makes the sum exact, so
        // the purchase leaves 0.
        page.User.resources.getResource("coins")!.value = card.PerkData.GetCost() - 1;
        page.Click(card.Animation.PickButton);
        Assert.Empty(page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedPerksIds);

        page.User.resources.getResource("coins")!.value++;
        page.Click(card.Animation.PickButton);
        Assert.Equal(0, Coins(page));
        page.Click(card.Animation.PickButton);
        Assert.Single(page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedPerksIds);
    }

    [Fact]
    public void A_bought_talent_is_permanent_and_the_next_one_costs_more()
    {
        using var page = new OpenPage("map");
        var hero = page.User.progress.getCurrentChoosedHero()!;
        page.User.resources.getResource("coins")!.value = 20;
        page.Click("Hero");
        page.Run(1);
        // Invoking the handler directly lets no time pass, so the following presses meet a wheel
        // that is still opening.
        page.Find<MetaHeroTalentsManager>().buySKill.onClick.Invoke();
        // Presses while the wheel opens must not buy anything.
        var gems = page.User.resources.tryGetResourceCount("gems");
        for (var taps = 0; taps < 5; taps++) page.Tap(Key.Enter);
        Assert.Equal(gems, page.User.resources.tryGetResourceCount("gems"));
        page.Run(3);
        var talent = page.Find<RouleteManager>().spawnedTalents[1].Talent.skillID;
        var heard = new List<string>();
        // Listening starts after the wheel has stopped, so that only sounds from the purchase
        // onwards are counted.
        page.World.Audio.Began += clip => heard.Add(clip.Name);
        page.Tap(Key.Enter);
        page.Run(2);
        Assert.Single(heard, static sound => sound.StartsWith("interface/bought", StringComparison.Ordinal));

        // Single works because the hero began without talents, so the purchase fills the only
        // occupied cell.
        var cell = page.World.Scenes.Active.FindAll<MetaAvailableSkill>().Single(cell => cell.isOccupied);
        Assert.Equal((talent, "10"), (cell.skillID, cell.count.Text));
        Assert.Equal((1, 10), (hero.hero_stats_upgrades.getTalentLevel(talent), hero.talents.getStatValueByName(talent)));

        var shop = page.Find<MetaHeroTalentsManager>();
        // Of 20 coins the first talent took 10. The next costs 11, so the hero is one coin short
        // and the button is disabled.
        Assert.Equal((10, 11, false), (Coins(page), shop.buyRoll.priceCount, shop.buySKill.Interactable));
        Assert.Equal("Not enough coins", shop.notAvaibleText.Text);
    }

    [Fact]
    public void Leaving_the_wheel_costs_nothing_and_keeps_the_roll()
    {
        using var page = new OpenPage("map");
        var hero = page.User.progress.getCurrentChoosedHero()!;
        page.User.resources.getResource("coins")!.value = 10;
        page.Click("Hero");
        page.Run(1);
        page.Click("New talent");
        // The wheel has only started to open, and nothing has been drawn.
        page.Tap(Key.Escape);
        page.Click("New talent");
        page.Run(0.8f);
        var wheel = page.Find<RouleteManager>();
        // This is a copy, so that a later change to the wheel's own collection cannot make the
        // comparison below pass by itself.
        SpawnedTalent[] won = [.. wheel.spawnedTalents];
        page.Tap(Key.Escape);
        Assert.False(wheel.Object.Active);
        page.Click("New talent");
        page.Run(3);
        // Three talents were drawn, but closing the wheel took none of the 10 coins.
        Assert.Equal((3, 10), (won.Length, Coins(page)));
        Assert.Equal(won, wheel.spawnedTalents);
        // A reopened wheel must also show the old roll properly, with each slot landed and its
        // picture visible.
        Assert.All(wheel.slots, static slot => Assert.True(slot.HasLanded && slot.type.Object.Active));

        // The higher price of another roll stays until the player has chosen.
        page.User.resources.getResource("gems")!.value = 50;
        var first = wheel.buyRoll!.priceCount;
        page.Click("Spin again");
        page.Run(3);
        won = [.. wheel.spawnedTalents];
        var second = wheel.buyRoll.priceCount;
        page.Tap(Key.Escape);
        page.Click("New talent");
        page.Run(1);
        Assert.Equal((true, second), (second > first, wheel.buyRoll.priceCount));

        // With 9 coins the click is refused and the wheel stays open, so that Enter can buy the
        // same slot once the tenth coin is there. The purchase also resets the price of another
        // roll.
        page.User.resources.getResource("coins")!.value = 9;
        page.Click(wheel.slots[1].SlotButton);
        Assert.Equal((0, 9), (hero.hero_stats_upgrades.getTalentLevel(won[1].Talent.skillID), Coins(page)));
        page.User.resources.getResource("coins")!.value = 10;
        page.Tap(Key.Enter);
        Assert.Equal((1, 0, first), (hero.hero_stats_upgrades.getTalentLevel(won[1].Talent.skillID), Coins(page), wheel.buyRoll.priceCount));
    }

    [Fact]
    public void After_the_last_talent_the_wheel_cannot_be_bought()
    {
        using var page = new OpenPage("map");
        page.User.resources.getResource("coins")!.value = 1000;
        var (talents, configs) = (page.User.progress.getCurrentChoosedHero()!.hero_stats_upgrades, page.User.configs.getStatUpgradeConfigs());
        // Level 1 on all talents but the last leaves one to win. The 1000 coins rule out a lack of
        // money as the reason for the disabled button.
        foreach (var talent in configs[..^1]) talents.setTalentLevel(talent.id, 1, talent.getLevelConfig(1));
        page.Click("Hero");
        page.Run(1);
        page.Click("New talent");
        page.Run(3);
        page.Tap(Key.Enter);
        page.Run(2);
        Assert.False(page.Find<MetaHeroTalentsManager>().buySKill.Interactable);
    }

    static int Coins(OpenPage page) => page.User.resources.tryGetResourceCount("coins");
    /// <summary>
    /// Returns the perk IDs in the order of their places, with null for an empty place. The result
    /// is a new array, so it still holds the old cards after another deal.
    /// </summary>
    static string?[] Cards(OpenPage page) => Array.ConvertAll(page.Find<PerkSpawner>().SpawnedCards, static card => card?.PerkData.perkID);
}
