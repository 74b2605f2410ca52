/*
 * Plays a village through its signs and priced buttons and checks what a key press or a click does
 * to buildings, coins and gems. Most tests put the hero beside a building, let time run so that
 * its panel can react, press keys and then compare state and money as one tuple. Right chooses a
 * button and F uses it, so the order of the presses is part of what is tested. The later tests
 * check how shared panels, rows of elements and the repair timer are shown. Find and Action look
 * below a building's object and also see inactive elements, which lets a test click a button that
 * the player could not reach.
 */
using static Fenholt.Buildings.Building.State;
using static Fenholt.Buildings.PayedActionButton.ActionType;

namespace Fenholt.Tests;

public class PanelTests
{
    [Fact]
    public void A_failed_purchase_takes_no_coins()
    {
        using var field = Village.WithoutHero();
        var tower = field.Town["tower-left-1"];
        // With 19 coins the press must change neither the state nor the coins, which rules out
        // both a free building and a partial payment.
        field.Coins = 19;
        field.StandBy(tower);
        field.Run(1);
        field.Press(Key.F);
        Assert.Equal((NotConstructed, 19), (tower.state, field.Coins));

        // The construction has started before the button disappears.
        field.Coins = 20;
        // The button is fetched first and clicked after StartUpgrade has changed the state.
        // StartUpgrade itself takes no coins, so a count below 20 could come from the late click
        // alone.
        var build = Find<BuildBut>(tower);
        tower.StartUpgrade();
        build.ButtonClick();
        Assert.Equal((InConstruction, 20), (tower.state, field.Coins));
    }

    [Fact]
    public void Signs_show_what_can_be_built_and_how_many_coins_are_missing()
    {
        using var field = Village.WithoutHero();
        field.Coins = 1;
        var keys = field.World.Scenes.Active.Find<PanelKeys>()!;
        // The filter is lazy: each panel is tested when the loop reaches it, after the hero has
        // visited the ones before. The loop must therefore leave every site unbuilt, which its
        // last assertion checks.
        foreach (var panel in keys.panels.Where(static panel => panel.building.state == NotConstructed && panel.Object.ActiveInHierarchy))
        {
            field.StandBy(panel.building);
            field.Run(1);
            // The bounds apply to the position alone. Barricades never get the warning, wherever
            // they stand.
            var isOutside = panel.building is not BuildingBarricade && panel.building.Position.X is < TownValues.InnerLeft or > TownValues.InnerRight;
            Assert.Equal(
                (panel.buildingName.Words(), (isOutside ? "Outside the wall!\n" : "") + panel.purpose.Words()),
                (keys.sign.buildingName.Text, keys.sign.purpose.Phrase.Words()));
            var build = Find<BuildBut>(panel.building);
            // The same text first names the action and, after a press that fails, says what is
            // missing. It has to be read once before F and once after it.
            Assert.Equal(("Build", true), (build.payment.excuse.words.Text, build.IsReady));
            field.Press(Key.F);
            // One coin is in hand, so a price of 2 reads "1 coin short" and a price of 3 reads "2
            // coins short". That is why the plural starts above 2.
            Assert.Equal($"{build.price!.value - 1} coin{(build.price.value > 2 ? "s" : "")} short", build.payment.excuse.words.Text);
            Assert.Equal(NotConstructed, panel.building.state);
        }
        // Exactly one panel still shows a button, the one at which the hero stopped last. A panel
        // that kept its buttons after he left would break this.
        Assert.Single(keys.panels, static panel => panel.currentWindow!.buttons.Any(static button => !button.hidden));
    }

    [Fact]
    public void A_fallen_wall_can_be_rebuilt_during_a_fight_but_not_by_accident()
    {
        using var field = Village.WithoutHero();
        var wall = field.Town["barricade-right-1"];
        field.Coins = 100;
        field.StandBy(wall);
        field.Run(1);
        // The enemy keeps the fight going: it cannot walk up to the wall, and its huge health
        // keeps it from being shot during the test.
        field.Send("zombie", field.Hero.Position.X + 9, health: 1e6f).Movement.Enabled = false;
        wall.ReceiveDamage(1e6f, DamageType.Crushing);
        field.Run(1);
        // The wall fell while the hero stood beside it, so an F meant for something else must not
        // pay for the rebuilding.
        field.Press(Key.F);
        Assert.Equal((Destroyed, 100), (wall.state, field.Coins));

        // Once Right has chosen the button, the same F starts the work and takes 10 of the 100
        // coins.
        field.Press(Key.Right);
        field.Press(Key.F);
        Assert.Equal((InReconstruction, 90), (wall.state, field.Coins));
    }

    [Fact]
    public void In_the_dark_a_whole_wall_is_only_enlarged_if_the_player_chooses_it()
    {
        using var field = Village.WithoutHero(static village => village.Save("townhall-1", level: 2, hp: 100, "Idle"));
        var wall = field.Town["barricade-right-1"];
        field.Coins = 100;
        field.StandBy(wall);
        field.Run(1);
        // The button was chosen by day.
        field.GoToHour(18);
        // Being chosen by day does not count after dark: F alone must do nothing until Right
        // chooses the button again.
        field.Press(Key.F);
        Assert.Equal((Idle, 100), (wall.state, field.Coins));

        field.Press(Key.Right);
        field.Press(Key.F);
        Assert.Equal(InConstruction, wall.state);
    }

    /// <summary>
    /// The status is spelled like the member of the state enum, "Repearing" included. The offers
    /// are listed in the order in which the buttons are found, because the sequences are compared
    /// element by element.
    /// </summary>
    [Theory]
    [InlineData("Destroyed", 0, "Rebuild", "Rebuild now")]
    [InlineData("InConstruction", 100, "Half the wait", "Finish now")]
    [InlineData("Repearing", 100, "Repair now")]
    public void Ruins_sites_and_damaged_buildings_offer_suitable_actions(string status, int health, params string[] offers)
    {
        using var field = Village.WithoutHero(village => village.Save("tower-left-1", 1, health, status, seconds: 20));
        var tower = field.Town["tower-left-1"];
        field.StandBy(tower);
        field.Run(1);
        var buttons = tower.Object.GetAllBelow<PricedBut>().FindAll(static button => button.IsReady);
        Assert.Equal(offers, buttons.Select(static button => button.payment.excuse.words.Text));
        Assert.All(buttons, static button => Assert.True(button.price!.value > 0));
    }

    [Fact]
    public void Gems_save_time_only_when_the_player_chooses_their_button()
    {
        using var field = Village.WithoutHero();
        var tower = field.Town["tower-left-1"];
        var gems = field.Data.resources.getResource(DataStrings.Resources.gems)!;
        gems.value = 30;
        tower.StartUpgrade();
        field.StandBy(tower);
        field.Run(1);
        // No button has been chosen yet, so F must leave the 30 gems alone.
        field.Press(Key.F);
        Assert.Equal(30, gems.value);

        field.Press(Key.Right);
        field.Press(Key.F);
        // The first purchase takes 10 gems and leaves 10 of the building time. The second, chosen
        // anew with Right, takes 10 more and finishes the tower.
        Assert.Equal((20, 10), (gems.value, tower.upgradesModule.buildingTimeRemains));
        field.Run(1);
        field.Press(Key.Right);
        field.Press(Key.F);
        Assert.Equal((10, Idle), (gems.value, tower.state));

        // There is nothing left to pay for.
        Action(tower, InstantBuild).ButtonClick();
        // The tower is idle and undamaged, so Action may fall back to a button that is not ready.
        // Clicking it must not cost gems.
        Action(tower, InstantRepair).ButtonClick();
        Assert.Equal(10, gems.value);
        // The damage of 1000 is far above the tower's full health of 250, so it falls. Restoring
        // it takes the last 10 gems and brings back all 250.
        tower.ReceiveDamage(1000, DamageType.Chopping);
        field.Run(1);
        Action(tower, InstantRestore).ButtonClick();
        Assert.Equal((0, Idle, 250), (gems.value, tower.state, tower.integrity.health));
    }

    /// <summary>Several posts share one panel, and the ranges of a tower and its wall overlap.</summary>
    [Fact]
    public void A_shared_panel_stays_while_one_of_its_users_needs_it()
    {
        var (place, canvas) = (new UIRect(), new SceneObject("Panel"));
        var panel = new BottomPanelController { choosePanel = place, canvas = canvas };
        var (tower, wall) = (new DropArcherFromTowerBut(), new DropArcherFromTowerBut());
        canvas.Add(place);
        using var world = TestLevel.With(new SceneObject("Slide") { Components = { panel }, Children = { canvas } });
        panel.Want(tower, true);
        panel.Want(wall, true);
        // The tower gives the panel up while the wall still wants it, so it must stay active and
        // reach its full height at yPos. It may go when the last user has withdrawn.
        panel.Want(tower, false);
        world.Run(1);
        Assert.Equal((true, panel.yPos), (canvas.Active, place.AnchoredPosition.Y));
        panel.Want(wall, false);
        world.Run(1);
        Assert.False(canvas.Active);
    }

    [Fact]
    public void A_row_stays_centred_and_an_element_shown_again_during_its_fade_stays()
    {
        using var field = Village.WithoutHero();
        var hall = field.Town.MainHall;
        var (upgrade, info) = (Find<UpgradeBut>(hall), Find<InfoButton>(hall));
        field.StandBy(hall);
        field.Run(1);
        // The two elements meet at zero, each shifted by half its own width: widths of 100 would
        // give -50 and 50.
        Assert.Equal((-upgrade.uiWidth / 2, info.uiWidth / 2), (upgrade.Transform.LocalPosition.X, info.Transform.LocalPosition.X));

        upgrade.Hide(permanent: false);
        field.Run(0.2f);
        // Show comes 0.2 seconds into the fade. The second that follows gives the earlier fade
        // time to end, and it must not switch the element off then.
        Assert.True(upgrade.Show(permanent: false));
        field.Run(1);
        Assert.Equal((true, false), (upgrade.Object.Active, upgrade.hidden));

        upgrade.Hide(permanent: false);
        field.Run(1);
        // With one element left in the row, that element moves to the centre at zero.
        Assert.Equal((false, 0), (upgrade.Object.Active, info.Transform.LocalPosition.X));

        field.StandBy(field.Town["forge-1"]);
        field.Run(1);
        Assert.False(info.Object.Active);
    }

    [Fact]
    public void Elements_that_are_hidden_at_the_start_of_a_day_do_not_fade_out_first()
    {
        using var field = Village.WithoutHero();
        // Time has not run yet, and it must not before this check: a fade could otherwise finish
        // and hide the mistake.
        var elements = field.World.Scenes.Active.FindAll<Pseudo3DUIObject>(includeInactive: true);
        Assert.DoesNotContain(elements, static element => element is { hidden: true, Object.Active: true });
    }

    [Fact]
    public void A_repair_shows_its_remaining_time_which_grows_with_new_damage()
    {
        using var field = Village.WithoutHero();
        var hall = field.Town.MainHall;
        var (timer, half) = (Find<RepairTimer>(hall), hall.integrity.maxHp / 2);
        hall.ReceiveDamage(half, DamageType.Chopping);
        // Half the health takes 20 seconds to repair, and the full circle of 360 stands for all of
        // it.
        Assert.Equal(("20s", 360), (timer.timeDisp.Text, timer.progressCircle.Material!.Arc2));
        hall.integrity.doRepair(0.5f);
        // 19.5 seconds remain and are shown as 19, so the text rounds down.
        Assert.Equal("19s", timer.timeDisp.Text);
        hall.integrity.doRepair(9.5f);
        Assert.Equal(("10s", 180), (timer.timeDisp.Text, timer.progressCircle.Material.Arc2));
        hall.ReceiveDamage(half, DamageType.Chopping);
        // The new damage adds 20 seconds to the 10 that remain. The circle shows what remains of
        // all the work so far: 10 of 20 gave 180, and 30 of 40 give 270.
        Assert.Equal(("30s", 270), (timer.timeDisp.Text, timer.progressCircle.Material.Arc2));
    }

    static T Find<T>(Building building) where T : class => building.Object.GetBelow<T>(includeInactive: true)!;

    /// <summary>
    /// Several buttons can have the same type, so a ready one is preferred. If none is ready the
    /// first of that type is returned, which the tests need to click a button that should do
    /// nothing. Without any match the result is null despite the exclamation mark.
    /// </summary>
    static PayedActionButton Action(Building building, PayedActionButton.ActionType type) =>
        building.Object.GetAllBelow<PayedActionButton>(includeInactive: true).Find(button => button.actionType == type && button.IsReady)
        ?? building.Object.GetAllBelow<PayedActionButton>(includeInactive: true).Find(button => button.actionType == type)!;
}
