/*
 * Covers what the day offers outside the workshops: groves, mushrooms, heaps, mounds, wrecks and
 * chests. Most tests create the object from its template at a fixed place, let time pass, and then
 * drive it by key presses, by direct calls on the component or by sending a unit. Where a saved
 * state matters, it is prepared before the level is entered or written and loaded again within the
 * test.
 */
namespace Fenholt.Tests;

/// <summary>Resources that grow or lie on the ground, and are gathered by day.</summary>
public class HarvestTests
{
    [Fact]
    public void An_upgraded_grove_bears_more_and_is_limited_by_the_town_hall()
    {
        using var field = Village.InPeace(static field => field.Map.structures.findStructureByID("townhall-1")!.level = 3);
        var grove = field.World.Scenes.Active.Container.Create(Templates.Grove, new Vector3(-79, -4, 0)).Require<AcornTreeFarm>();
        // The two upgrades together use up exactly these 35 coins, as the check after the loop
        // shows.
        field.Data.resources.getResource("coins")!.value = 35;
        field.GoTo(-79);
        field.Run(0.2f);
        // Both lists are indexed by the level of the grove. The first upgrade adds no tree but
        // raises the acorns from 3 to 4.
        int[] trees = [4, 4, 6], acorns = [3, 4, 5];
        for (var level = 0; level < 3; level++)
        {
            Assert.Equal((level, trees[level]), (grove.farmLevel, grove.trees.Count(static tree => tree.IsActiveAndEnabled)));
            Assert.Equal(acorns[level], grove.trees[0].AcornsToGrow);
            Assert.True(grove.visualLevels[level].Active);
            field.Press(Key.F);
            if (level == 2) break;
            // The upgrade is paid, but no unit works on it.
            field.Run(5);
            var saws = grove.Object.GetBelow<RestartableBuildZone>()!.scaffolds.constructionSource!;
            Assert.Equal((level, 0), (grove.farmLevel, saws.Volume));
            // One woodcutter is enough for both upgrades, so he is spawned in the first round
            // only. The keys pressed next put him to work, which the sound of the saws confirms.
            if (level == 0) field.Spawn("woodcutter", -80);
            field.Press(Key.W);
            field.Run(1);
            field.Press(Key.S);
            Assert.True(field.RunUntil(() => saws.Volume > 0.1f, limit: 10));
            Assert.True(field.RunUntil(() => grove.farmLevel == level + 1, limit: 25));
            field.Run(1);
        }
        Assert.Equal(0, field.Data.resources.tryGetResourceCount("coins"));

        // The player leaves the day and continues it.
        field.Save();
        field.Load();
        // The grove is created anew at the same place after loading, so its level 2 can only come
        // from the saved day.
        grove = field.World.Scenes.Active.Container.Create(Templates.Grove, new Vector3(-79, -4, 0)).Require<AcornTreeFarm>();
        field.Run(0.1f);
        Assert.Equal((2, 6, 5), (grove.farmLevel, grove.trees.Count(static tree => tree.IsActiveAndEnabled), grove.trees[0].AcornsToGrow));
    }

    [Fact]
    public void Only_the_first_mushroom_of_a_day_explains_what_mushrooms_are_for()
    {
        using var game = new PlayedGame(day: 4);
        game.GoToHour(9);
        var hero = game.Scene.Find<Player>()!;
        var news = game.Scene.Find<AlertsDialogueBox>(includeInactive: true)!.DialogueController;
        List<bool> told = [];
        for (var i = 0; i < 2; i++)
        {
            game.Scene.Create(Templates.Mushroom, hero.Position + new Vector3(0, 0.5f, 0));
            var isTold = false;
            // The message is looked for after every second and remembered, since it may be gone
            // again by the end of the wait.
            for (var seconds = 0; seconds < 25; seconds++)
            {
                game.Run(1);
                isTold |= news.conversationLines is [var line] && line.Text.Words().Contains("alchemy stand today");
            }
            told.Add(isTold);
            // Without this, the text for the first mushroom could still be there and be counted
            // for the second.
            news.conversationLines = null;
        }
        Assert.Equal([true, false], told);
    }

    [Fact]
    public void New_heaps_appear_when_there_is_room_for_them()
    {
        var zone = new AcornSpawnZone { objectToSpawn = Templates.AcornHeap, maxObjectsCount = 2 };
        using var world = TestLevel.With(new SceneObject("Zone") { Position = new(50, -4, 0), Components = { new BoundZone { size = new(10, 1, 1) }, zone } });
        for (var i = 0; i < 3; i++) zone.SpawnObject();
        Assert.Equal(2, zone.spawnedObjects.Count);
        // The zone is 10 wide around x = 50, which gives 45 to 55.
        Assert.All(zone.spawnedObjects, static heap => Assert.InRange(heap.Transform.Position.X, 45, 55));
        var heap = zone.spawnedObjects[0].Require<FarmResources>();
        // The copy is needed because removing a part changes the list being walked. An emptied
        // heap leaves the zone's list and so makes room for another.
        foreach (var part in heap.resources.ToArray()) heap.RemoveResource(part);
        Assert.Single(zone.spawnedObjects);
        zone.SpawnObject();
        Assert.Equal(2, zone.spawnedObjects.Count);
    }

    [Fact]
    public void Nine_strokes_uncover_the_stake_and_the_vampire_in_the_mound()
    {
        using var field = Village.InPeace();
        var mound = field.World.Scenes.Active.Container.Create(Templates.Mound, new Vector3(60, -4, 0)).Require<HoleBuryWorkers>();
        field.Run(0.1f);
        var bag = mound.resources[0];
        List<int> looks = [];
        for (var stroke = 0; stroke < 9; stroke++)
        {
            Assert.False(mound._stickItem.Object.Active);
            // Each stroke adds three times 100/9, about 33, so three strokes make 100 and all nine
            // 300.
            for (var i = 0; i < 3; i++) bag.AddProgress(100 / 9f);
            field.Run(0.2f);
            looks.Add(Array.FindIndex(mound._buryObjects, static look => look.Active));
        }
        // The look changes with the third and the sixth stroke, at about 100 and 200. FindIndex
        // gives -1 after the ninth, when no look is active any more.
        Assert.Equal([0, 0, 1, 1, 1, 2, 2, 2, -1], looks);
        Assert.Equal((true, true, false), (mound._stickItem.Object.Active, mound._vampireHead.Object.Active, mound.Object.Active));
    }

    [Fact]
    public void A_wreck_is_broken_up_and_gives_what_it_carried()
    {
        using var field = Village.InPeace();
        var wreck = field.World.Scenes.Active.Container.Create(Templates.Wreck, new Vector3(-57, -4, 0)).Require<FarmResources>();
        field.GoTo(-60);
        field.Spawn("fermer", -61);
        field.Press(Key.W);
        field.Run(1);
        // The two key presses with a second between them send the farmer to the wreck. Nothing
        // strikes it directly in this test.
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => !wreck.Object.Active, limit: 40));
        Assert.Equal("healing_potion", Assert.Single(field.World.Scenes.Active.FindAll<Item_PickUp>())._item.itemID);
    }

    /// <summary>The number of won days does not grow any more after the first set.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_chests_beyond_the_walls_continue_in_the_second_set(int wonSets, bool isThere)
    {
        using var game = new NewcomersGame(day: 4, SceneNames.Menu);
        var (user, bag) = (game.User.dataAccessor, game.User.progress.inventory);
        (user.all_days_pass_count, user.all_sets_pass_count, user.finds_count) = (10, wonSets, 11);
        // The first eleven finds are already owned, in line with finds_count, so the next one in
        // the order is due. This must be set before the level is entered, and only the number of
        // won sets differs between the two cases.
        foreach (var (item, _) in FindsValues.Order[..11]) bag.FindItemData(item)!.count = 1;
        game.GoTo(SceneNames.Level);
        Assert.Equal(isThere, game.World.Scenes.Active.FindAll<Item_PickUp>().Exists(static find => find._item.itemID == "knight_armour"));
    }

    [Fact]
    public void An_engineer_cannot_gather_heaps()
    {
        using var field = Village.InPeace();
        field.World.Scenes.Active.Container.Create(Templates.Sacks, new Vector3(-57, -4, 0));
        var engineer = field.World.Scenes.Active.Container.Create(Trades.Of(DataStrings.Units.Engineer).Pig, new Vector3(-61, -4, 0)).Require<UnitObject>();
        var zone = field.World.Scenes.Active.FindAll<AcornInteractionZone>()[0];
        Assert.False(zone.Interact(engineer));
        // The same zone accepts another unit right after the refusal, so it was the engineer's
        // trade that was turned away and not a zone without room.
        Assert.True(zone.Interact(field.Spawn("fermer", -62)));
    }
}
