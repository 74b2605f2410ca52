/*
 * Types the cheat code on an opened page, presses rows of the panel by their titles and checks the
 * effect on the player's data or the scene. The first test goes through the rows in one scene, so
 * each step starts from what the earlier ones left behind. Change and Press find a row by its
 * text, which requires the panel to be open, and Type both opens and closes it.
 */
namespace Fenholt.Tests;

public sealed class CheatsTests : IDisposable
{
    readonly OpenPage _page = new("scene-nest");

    public void Dispose() => _page.Dispose();

    /// <summary>
    /// The panel counts as open while a root object with this name exists in the active scene.
    /// </summary>
    bool IsOpen => _page.World.Scenes.Active.Roots.Any(static root => root.Name == "Cheats panel");

    [Fact]
    public void The_code_opens_the_cheats_and_each_of_them_works()
    {
        var (hero, day) = (_page.Find<Player>(), _page.Find<DayNightCycle>());
        Assert.False(IsOpen);
        Type();
        Assert.True(IsOpen);

        Assert.Equal(100, Change("Add 100 coins", () => _page.User.resources.tryGetResourceCount("coins")));
        var counters = hero.Object.GetBelow<ResourceManager>()!;
        Assert.Equal(10, Change("Add 10 acorns", () => counters.acorns.Count));
        Assert.Equal(10, Change("Add 10 mushrooms", () => counters.mushrooms.Count));

        Press("Player Immortality");
        Assert.True(hero.IsImmortal);

        Press("Hurry the day");
        Assert.Equal(20, day.CurrentTick);
        Press("Set Normal time speed");
        Assert.Equal(1, day.CurrentTick);

        var waves = _page.Find<WaveMaster>();
        Press("Waves");
        Assert.False(waves.Enabled);
        // The same row switches the waves off and on again.
        Press("Waves");
        Assert.True(waves.Enabled);

        var quests = _page.World.Scenes.Active.FindAll<QuestUtilities>(includeInactive: true);
        // The quest is kept from before the press, as the giver may have a different CurrentQuest
        // afterwards.
        var quest = quests.Find(static giver => giver.CurrentQuest is not null)!.CurrentQuest!;
        Press("Skip Current Quest");
        Assert.Equal(QuestState.Ended, quest.State);

        Press("Get all upgrades");
        Assert.All(
            _page.World.Scenes.Active.FindAll<UpgradeHolder>(includeInactive: true),
            static upgrade => Assert.True(upgrade.isUpgraded, upgrade.Object.Name));

        // Collected before the press, so the check covers exactly the bars that were active at
        // that moment.
        var progress = _page.World.Scenes.Active.FindAll<BuildingWorkProgress>();
        Press("Set Fast Progress");
        Assert.All(progress, static bar => Assert.Equal(10, bar.TimeToProduce));

        // Also provides a zombie for the next cheat, which needs one nearby.
        Assert.Equal(1, Change("Spawn Zombie", () => _page.World.Scenes.Active.FindAll<Zombie>().Count));

        Press("Burst the nearest zombie's hand");
        Assert.Contains(_page.World.Scenes.Active.FindAll<Zombie>(), static zombie => zombie.body.LookOf("Hand") == "Blew_Hand");

        // Repeats the choice expected of the cheat: among idle buildings, the one with the
        // smallest horizontal distance to the hero. It is made before the press, while the
        // building is still unhurt.
        var nearest = _page.World.Scenes.Active.FindAll<Building>().Where(static building => building.state == Building.State.Idle)
            .MinBy(building => MathF.Abs(building.Position.X - hero.Position.X))!;
        var health = nearest.integrity.health;
        Press("Hurt the nearest building");
        Assert.True(nearest.integrity.health < health);

        var hall = _page.World.Scenes.Active.FindAll<Building>().Find(static building => building.buildingTypeID == DataStrings.Structures.townHall)!;
        // There must be a site before it can be finished, so the upgrade is started first.
        hall.StartUpgrade();
        Press("Finish all sites");
        Assert.Equal((2, Building.State.Idle), (hall.level, hall.state));

        Press("Win the day");
        Assert.Equal(DayOutcome.Won, _page.Find<LevelProgressStateHandler>().Outcome);

        Type();
        Assert.False(IsOpen);
    }

    /// <summary>Other changes of speed in between must not matter.</summary>
    [Fact]
    public void The_speed_cheat_restores_the_heros_speed()
    {
        var legs = _page.Find<Player>().movement;
        var speed = legs.MaxSpeed;
        Type();
        Press("SpeedHack");
        Assert.Equal(30, legs.MaxSpeed, 0.01f);
        // The sprint begins under the cheat and ends after it. The two changes are thus undone in
        // the order they were made, not in reverse, and the first speed must still come back.
        legs.Sprint();
        Press("SpeedHack");
        legs.UnSprint();
        Assert.Equal(speed, legs.MaxSpeed, 0.01f);
    }

    [Fact]
    public void Every_row_can_be_reached_by_keys()
    {
        Type();
        var rows = _page.World.Scenes.Active.Roots.Single(static root => root.Name == "Cheats panel").GetAllBelow<Selectable>();
        foreach (var row in rows)
        {
            // The first row has to be selected as soon as the panel opens, and each Down must lead
            // to the next row in the order of the objects. A skipped row fails here.
            Assert.Equal(OpenPage.TextOf(row), _page.Selected);
            _page.Tap(Key.Down);
        }
    }

    void Type()
    {
        foreach (var key in (Key[])[Key.T, Key.H, Key.O, Key.R, Key.N]) _page.Tap(key);
    }

    int Change(string row, Func<int> count)
    {
        var before = count();
        Press(row);
        return count() - before;
    }

    /// <summary>Uses keys, because the pointer would have to scroll.</summary>
    void Press(string title)
    {
        // Single throws if no row or more than one has this title, so a renamed or doubled row is
        // noticed at once.
        _page.World.Scenes.Active.FindAll<Selectable>().Single(row => OpenPage.TextOf(row) == title).Select();
        _page.Tap(Key.Enter);
    }
}
