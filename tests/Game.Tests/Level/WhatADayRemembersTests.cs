/*
 * Brings a Stay to some moment of a day, leaves the level through the map or by ending the
 * program, comes back and checks what is left. The moments are actions in s_moments, which the
 * theories look up by name. DayPicture turns scene and user into lines of text, and the theories
 * compare two such pictures. Intended differences are filtered out by Newcomer and s_meant. The
 * single facts check details that need their own course of events. Objects found before a return
 * belong to the level that was left, so the tests look them up again afterwards.
 */
namespace Fenholt.Tests;

/// <summary>Leaving a day and returning to it changes nothing that the player has.</summary>
public sealed class WhatADayRemembersTests
{
    const int Day = 3;
    /// <summary>
    /// Hours with fractions: 16.3 is 16:18 and 18.5 is 18:30. Night is also the limit from which
    /// the clock is no longer compared.
    /// </summary>
    const float Noon = 10, Dusk = 16.3f, Night = 18.5f;
    /// <summary>
    /// Names for the argument endsProgram, so that the rows of the theories can be read.
    /// </summary>
    const bool ByMap = false, ByEndOfProgram = true;

    /// <summary>
    /// The keys must match the strings in the InlineData rows, as an unknown one throws. An action
    /// runs in several fresh stays and has to give the same result each time, or the comparison
    /// reports differences that have nothing to do with the return.
    /// </summary>
    static readonly Dictionary<string, Action<Stay>> s_moments = new()
    {
        ["nothing"] = static _ => { },
        ["a building is bought"] = static stay => Buy(stay, "tower-left-1"),
        ["the grove is paid for"] = static stay => stay.Find<AcornTreeFarm>().buyFunc!.tryBuy(),
        ["a pig is bought from the caravan"] = static stay => stay.Find<Caravan>().buyFunc.tryBuy(),
        ["the pig in the stump is bought"] = static stay => stay.Find<PigStumpEventController>().buyFunc.tryBuy(),
        ["a potion lies on the ground"] = static stay => stay.Scene.Container.Create(Templates.Potion, new Vector3(200, -4, 0)),
        ["heaps are gathered"] = static stay =>
        {
            // Takes one part from each heap that has several, so the heaps are left begun and not
            // empty.
            foreach (var heap in stay.Scene.FindAll<FarmResources>().Where(static heap => heap.resources.Count > 1))
                ((GatherBag)heap.resources[0]).DropResource();
        },
        ["mushrooms are picked"] = static stay =>
        {
            // Only four are picked, so that mushrooms still standing can be compared as well.
            foreach (var mushroom in stay.Scene.FindAll<Mushroom>().Take(4)) mushroom.PickUp(0.8f, stay.Find<ResourceManager>());
        },
        ["the caravan's chest is opened"] = static stay => stay.Find<Caravan_Chest>().OpenChest(),
        ["pigs follow the hero"] = static stay =>
        {
            // The hero has to be near the pigs before he calls them.
            stay.GoTo(stay.Scene.FindAll<WoodCutterObject>()[0]);
            for (var calls = 0; calls < 2; calls++) stay.Press(Key.W);
        },
        ["builders are at work"] = static stay =>
        {
            Buy(stay, "tower-left-1");
            // The 3 seconds bring the builders to the site, so the level is left in the middle of
            // their work.
            stay.Send(stay.Building("tower-left-1"), [.. stay.Scene.FindAll<WoodCutterObject>().Take(2)]);
            stay.Run(3);
        },
        ["a pig works in the archery"] = static stay =>
        {
            stay.Send(stay.Build<Archery>("bow_production-1"), stay.Scene.FindAll<WoodCutterObject>()[0]);
            stay.Run(4);
        },
        ["a pig learns to shoot"] = static stay =>
        {
            var archery = stay.Build<Archery>("bow_production-1");
            // Training needs a bow in the store of the map, so it is added before the change.
            stay.User.CurrentMap!.intstruments_for_units.AddInstrument(InstrumentForUnit.Bow);
            archery.RecruitChanger!.RecruitChange(stay.Scene.FindAll<WoodCutterObject>()[0]);
        },
        ["a wall is manned"] = static stay =>
        {
            // Sends an archer and a woodcutter, so that both kinds have to find their place on the
            // wall again.
            stay.Send(stay.Building("barricade-left-1"), stay.Spawn<ArcherObject>("archer"), stay.Scene.FindAll<WoodCutterObject>()[0]);
            stay.Run(3);
        },
        ["a wall is damaged and another one falls"] = static stay =>
        {
            stay.User.progress.CurrentTry!.barricade_revived = true;
            // The first blow leaves the wall standing, the second is far more than a wall can
            // bear.
            stay.Building("barricade-left-1").ReceiveDamage(40, DamageType.Default);
            stay.Building("barricade-right-1").ReceiveDamage(100000, DamageType.Default);
        },
        ["a pig dies and the hero is hurt"] = static stay =>
        {
            stay.Scene.FindAll<WoodCutterObject>()[0].ReceiveDamage(1000, DamageType.Default);
            stay.Hero.Health = 77;
        },
        ["pigs are saved from the hole"] = static stay =>
        {
            stay.Find<HoleDungeonController>().StartEvent();
            stay.Run(1.5f);
        },
        ["the prisoner is freed"] = static stay =>
        {
            stay.Find<VampireDungeon_LockedUnitController>().ReleaseUnit();
            stay.Run(1);
        },
        ["coins in the den are picked up"] = static stay =>
        {
            // Leaves the first three coins on the ground, so that both taken and remaining coins
            // are compared.
            foreach (var coin in stay.Scene.FindAll<Coin>().Skip(3)) coin.PickUp(0.8f, stay.Find<ResourceManager>());
        },
        ["the broken cart is searched"] = static stay =>
            stay.Scene.FindAll<GatherDamager>().MinBy(static part => part.Position.X)!.AddProgress(1000),
        ["the vampires are staked"] = static stay =>
        {
            stay.User.progress.CurrentTry!.hunt_step = 4;
            stay.Find<VampireWakeUpTriggerZone>().EnterZone();
            // Lets the awakening play out before the states are set. The other vampire cases wait
            // equally long.
            stay.Run(12);
            foreach (var vampire in stay.Find<VampireDungeonContext>().Vampires) vampire.SetVampireState(VampireState.Dead);
            stay.Run(2);
        },
        ["the guards of the crypt are dead"] = static stay =>
        {
            var guards = MeetGuards(stay);
            // Without guards the loop below would do nothing, and the case would pass without
            // testing anything.
            Assert.Equal(2, guards.Length);
            foreach (var enemy in guards) enemy.ReceiveDamage(1000, DamageType.Default);
            stay.Run(3);
        },
        ["one vampire is staked"] = static stay =>
        {
            stay.Find<VampireWakeUpTriggerZone>().EnterZone();
            stay.Run(12);
            // Only one vampire dies, so the hunt is unfinished when the level is left. The entry
            // in s_meant covers the others.
            stay.Find<VampireDungeonContext>().Vampires[1].SetVampireState(VampireState.Dead);
            stay.Run(2);
        },
        ["a cocoon is torn"] = static stay => stay.Scene.FindAll<SpiderCocoon>()[0].SpawnSpiders(),
        ["flowers are burnt"] = static stay =>
        {
            // The fields need time to grow flowers. Without any, the lookup in the second field
            // would fail on null.
            stay.Run(10);
            var fields = stay.Scene.FindAll<FlowerSpawner_V2>();
            // The first field loses all its flowers and the second only one, which covers a bare
            // field and a thinned one.
            foreach (var flower in fields[0].Object.GetAllBelow<DeadFlower_V2>()) flower.Require<DamageableObject>().DealDamage(1000);
            fields[1].Object.GetBelow<DeadFlower_V2>()!.Require<DamageableObject>().DealDamage(1000);
        },
        ["a bridge is repaired"] = static stay => stay.Find<SpiderDungeon>().RestoreBridge(),
        ["a pig gathers"] = static stay =>
        {
            // After 2 seconds the pig is at work or on its way, so its order has to survive the
            // return.
            stay.Send(stay.Scene.FindAll<AcornInteractionZone>()[0], stay.Scene.FindAll<WoodCutterObject>()[0]);
            stay.Run(2);
        },
        ["the crypt is opened"] = static stay => stay.Find<Crypt>().Break(),
        ["a pig is seized in the den"] = static stay =>
        {
            var (ambush, den) = (stay.Find<AbductEvent>(), stay.Find<SpiderDungeon>()._enterRoom);
            // The ambush needs a pig behind the hero, so it joins him before he goes through the
            // door.
            stay.Hero.recruitSystem.TryAddToBack(stay.Scene.FindAll<WoodCutterObject>()[0]);
            // The door of the den leads to a room whose own door is the entrance outside. The hero
            // has to stand there before F takes him in.
            stay.GoTo(den.Door.leadRoom!.Door);
            stay.Press(Key.F, 2);
            // Allows the hero to walk from the left end of the den as far as the ambush.
            stay.Hero.movement.SetBounds(den.MinX, ambush.Position.X);
            stay.GoTo(ambush);
            stay.Run(8);
            // A seized pig is an inactive object, which the search skips unless told otherwise.
            // The check makes sure that the ambush has really happened.
            Assert.Contains(stay.Scene.FindAll<UnitObject>(includeInactive: true), static pig => !pig.Object.Active);
            // The hero goes out again, because a day left underground continues at the entrance
            // and would differ in his position. Another test covers that.
            stay.GoTo(den.Door);
            stay.Press(Key.F, 2);
            Assert.False(stay.Hero.InDungeon);
        },
        ["the town hall is upgraded"] = static stay => stay.Build<Building>("townhall-1"),
        ["coins fall from the withered flowers"] = static stay => stay.Scene.FindAll<Treasure>().First(static treasure => !treasure.isRefilled).Pour(9),
        ["a distant item is picked up"] = static stay => stay.Find<Item_PickUp>().PickUp(),
    };

    /// <summary>The new pig at the fire no longer waits for a call after a return. At dusk it goes to the walls with the others.</summary>
    const string Newcomer = "free, no work => WoodCutterObject, health 60, RecruitsStacking, no work";

    /// <summary>The differences that are intended, with their reasons.</summary>
    static readonly Dictionary<string, string> s_meant = new()
    {
        // The pig follows the hero only after it has seen him.
        ["the pig in the stump is bought"] = "RecruitmentSystem, no work => WoodCutterObject, health 60, free",
        // The pig has to walk a few steps again.
        ["a pig gathers"] = "heap Heap",
        // The other vampires sleep again.
        ["one vampire is staked"] = "vampires: ",
        // The enemies that would have followed the pigs do not come any more.
        ["pigs are saved from the hole"] = "hole: True => False",
    };

    /// <summary>
    /// The returned day is compared with a second stay that never left, not with its own picture
    /// from before. Time goes on after the moment: builders build and pigs walk, so only an
    /// undisturbed stay of the same length shows what to expect.
    /// </summary>
    [Theory]
    [InlineData("nothing", Noon, ByMap)]
    [InlineData("nothing", Dusk, ByEndOfProgram)]
    [InlineData("nothing", Night, ByMap)]
    [InlineData("a building is bought", Noon, ByMap)]
    [InlineData("the grove is paid for", Noon, ByEndOfProgram)]
    [InlineData("a pig is bought from the caravan", Noon, ByMap)]
    [InlineData("the pig in the stump is bought", Noon, ByMap)]
    [InlineData("a potion lies on the ground", Noon, ByEndOfProgram)]
    [InlineData("heaps are gathered", Noon, ByMap)]
    [InlineData("mushrooms are picked", Noon, ByMap)]
    [InlineData("the caravan's chest is opened", Noon, ByMap)]
    [InlineData("pigs follow the hero", Noon, ByMap)]
    [InlineData("builders are at work", Noon, ByMap)]
    [InlineData("builders are at work", Dusk, ByEndOfProgram)]
    [InlineData("a pig works in the archery", Noon, ByMap)]
    [InlineData("a pig learns to shoot", Noon, ByMap)]
    [InlineData("a wall is manned", Dusk, ByMap)]
    [InlineData("a wall is damaged and another one falls", Dusk, ByMap)]
    [InlineData("a pig dies and the hero is hurt", Dusk, ByEndOfProgram)]
    [InlineData("pigs are saved from the hole", Noon, ByMap)]
    [InlineData("the prisoner is freed", Noon, ByMap)]
    [InlineData("coins in the den are picked up", Noon, ByEndOfProgram)]
    [InlineData("the broken cart is searched", Noon, ByMap)]
    [InlineData("a distant item is picked up", Noon, ByMap)]
    [InlineData("the town hall is upgraded", Noon, ByMap)]
    [InlineData("the crypt is opened", Noon, ByMap)]
    [InlineData("the vampires are staked", Noon, ByMap)]
    [InlineData("one vampire is staked", Noon, ByEndOfProgram)]
    [InlineData("the guards of the crypt are dead", Noon, ByMap)]
    [InlineData("a bridge is repaired", Noon, ByEndOfProgram)]
    [InlineData("a cocoon is torn", Noon, ByMap)]
    [InlineData("flowers are burnt", Noon, ByMap)]
    [InlineData("a pig gathers", Noon, ByMap)]
    [InlineData("a pig is seized in the den", Noon, ByEndOfProgram)]
    [InlineData("coins fall from the withered flowers", Dusk, ByMap)]
    public void Leaving_and_returning_changes_nothing_when(string moment, float hour, bool endsProgram)
    {
        // Has to exist before the first play, since it hears only errors that are logged after its
        // creation.
        using var log = new LogRecord();
        // The clocks of the two plays may differ by up to 0.2 hours, which is 12 minutes of game
        // time.
        var (stayed, time) = Play(leaves: false);
        var (left, timeThen) = Play(leaves: true);
        // A night starts again at nightfall.
        if (hour < Night) Assert.Equal(time, timeThen, 0.2f);
        // Drops the lines that contain an intended difference. A moment without an entry in
        // s_meant falls back to a line break, which no single line contains, so nothing more is
        // dropped.
        var differences = DayPicture.Compare(stayed, left).Where(line => !line.Contains(Newcomer) && !line.Contains(s_meant.GetValueOrDefault(moment, "\n")));
        string[] wrong = [.. differences, .. log.Errors];
        // Puts all differences and errors into the message, so that one failed run shows the whole
        // extent.
        Assert.True(wrong.Length == 0, string.Join("\n", wrong));

        (SortedDictionary<string, string> Picture, float Hour) Play(bool leaves)
        {
            using var stay = new Stay(Day, hour);
            s_moments[moment](stay);
            if (leaves) stay.LeaveAndComeBack(endsProgram);
            // Both plays run on for the same 6 seconds, so that walking pigs and running work can
            // settle before the picture.
            stay.Run(6);
            return (DayPicture.Take(stay.Scene, stay.User), stay.Find<DayNightCycle>().dayTime.ToHours(ignoreDays: true));
        }
    }

    /// <summary>
    /// A night that is broken off starts anew, so whatever happened in it must leave no trace. Each
    /// moment is therefore compared with a night in which nothing happened.
    /// </summary>
    [Theory]
    [InlineData("a pig dies and the hero is hurt")]
    [InlineData("a wall is damaged and another one falls")]
    [InlineData("a building is bought")]
    [InlineData("a pig is bought from the caravan")]
    [InlineData("a pig learns to shoot")]
    [InlineData("coins fall from the withered flowers")]
    [InlineData("the vampires are staked")]
    public void A_night_restarts_without_its_changes_when_the_program_ends_after(string moment)
    {
        using var log = new LogRecord();
        string[] wrong = [.. DayPicture.Compare(Play("nothing"), Play(moment)), .. log.Errors];
        Assert.True(wrong.Length == 0, string.Join("\n", wrong));

        SortedDictionary<string, string> Play(string moment)
        {
            using var stay = new Stay(Day, Night);
            // The second time, the level itself starts with the night.
            for (var attempt = 0; attempt < 2; attempt++)
            {
                // Lets the night begin before the moment. This also gives the restarted level time
                // to set itself up in the second attempt.
                stay.Run(1.2f);
                // In the second attempt the moment has to be possible again. A building can be
                // bought once more only if the first purchase is forgotten.
                s_moments[moment](stay);
                stay.Run(3);
                stay.LeaveAndComeBack(ByEndOfProgram);
            }
            stay.Run(6);
            return DayPicture.Take(stay.Scene, stay.User);
        }
    }

    [Theory]
    [InlineData("a pig works in the archery")]
    [InlineData("pigs follow the hero")]
    public void A_night_started_from_the_map_keeps_the_state_of_the_day_when(string moment)
    {
        using var stay = new Stay(Day, Noon);
        s_moments[moment](stay);
        // The callback runs between leaving and returning, like a choice on the map. With skip_day
        // set, the level opens at night, while the pigs keep the work they had at noon.
        stay.LeaveAndComeBack(ByMap, () => stay.User.progress.CurrentTry!.skip_day = true);
        stay.Run(3);
        // Both pictures are taken 3 seconds after an entry into the level, so they show the same
        // point of the night.
        var before = DayPicture.Take(stay.Scene, stay.User);
        stay.LeaveAndComeBack(ByEndOfProgram);
        stay.Run(3);
        Assert.Empty(DayPicture.Compare(before, DayPicture.Take(stay.Scene, stay.User)));
    }

    [Fact]
    public void After_a_return_the_gift_can_be_chosen_again()
    {
        using var stay = new Stay(Day, Noon);
        Assert.Equal(GiftsValues.News, stay.Find<GiftChest>().news);
        // Opening the chest is not yet a choice. Nothing is taken before the level is left, so the
        // gift has to be on offer again.
        stay.Find<GiftChest>().Open();
        stay.LeaveAndComeBack(ByMap);
        stay.Run(1);
        Assert.Equal((GiftsValues.NewsOfReturn, true), (stay.Find<GiftChest>().news, stay.Find<GiftChest>().key.Object.Active));
    }

    [Fact]
    public void An_empty_chest_stays_open()
    {
        using var stay = new Stay(Day, Noon);
        stay.Find<Caravan_Chest>().OpenChest();
        stay.LeaveAndComeBack(ByMap);
        // A long wait, so that a chest that closes only after a while would be noticed too.
        stay.Run(15);
        Assert.False(stay.Find<Caravan_Chest>().anim.GetBool("Closed"));
    }

    [Fact]
    public void Fighting_pigs_still_belong_to_the_squad_after_a_return()
    {
        using var stay = new Stay(Day, Noon);
        var hole = stay.Find<HoleDungeonController>();
        stay.Hero.recruitSystem.TryAddToBack(stay.Scene.FindAll<WoodCutterObject>()[0]);
        // The hero enters through the outer door with one pig behind him, then goes to the spot
        // where the event of the hole begins.
        stay.GoTo(hole._room.Door.leadRoom!.Door);
        stay.Run(1);
        stay.Press(Key.F, 2);
        stay.GoTo(hole.playerSpot);
        // The two pigs from the hole follow him as well.
        stay.Run(4);
        // One pig came with the hero and two were in the hole.
        Assert.Equal(3, stay.Hero.recruitSystem.BackRecruits.Count);
        stay.GoTo(stay.Scene.FindAll<Enemy>()[0]);
        stay.Run(6);
        // Pigs in a fight leave the row behind the hero. The level is left at this very moment,
        // when the row alone would say that he has no squad.
        Assert.Empty(stay.Hero.recruitSystem.BackRecruits);
        stay.LeaveAndComeBack(ByMap);
        // Checked without running on, so the return itself has to restore the squad.
        Assert.Equal(3, stay.Hero.recruitSystem.BackRecruits.Count);
    }

    [Fact]
    public void A_pig_keeps_its_work_when_others_are_removed_before_the_return()
    {
        using var stay = new Stay(Day, Noon);
        // Takes the last pig, because the removal of another one can shift the places in the list.
        // Only pigs with stored data can be found again.
        var worker = stay.Scene.FindAll<WoodCutterObject>().Last(static pig => pig.stateData is not null);
        stay.Send(stay.Scene.FindAll<AcornInteractionZone>()[0], worker);
        stay.Run(2);
        // The ID is noted now, as the pig found after the return is another object.
        var name = worker.unitID;
        Assert.NotNull(worker.WorkZone);
        // Removes a free woodcutter while the level is closed. The worker is not free, so he has
        // to stay and keep his zone.
        stay.LeaveAndComeBack(ByMap, () => Assert.True(stay.User.CurrentMap!.units.tryRemoveFreeWoodcutters(1)));
        stay.Run(1);
        Assert.NotNull(stay.Scene.FindAll<WoodCutterObject>().Single(pig => pig.stateData is not null && pig.unitID == name).WorkZone);
    }

    [Fact]
    public void News_is_not_repeated_after_a_return()
    {
        using var stay = new Stay(Day, hour: 0);
        // The set compares the arrays of lines by reference, so a text that is visible for several
        // seconds counts once.
        Assert.Equal([CaravanValues.Arrived, GiftsValues.News], Hear());
        stay.LeaveAndComeBack(ByMap);
        Assert.Empty(Hear());

        HashSet<ConversationLine[]> Hear()
        {
            HashSet<ConversationLine[]> heard = [];
            // Looks once a second, so a text has to be visible at one of these moments to be
            // heard.
            for (var seconds = 0; seconds < 20; seconds++)
            {
                stay.Run(1);
                if (stay.Find<AlertsQueueHolder>().IsShowing) heard.Add(stay.Find<AlertsDialogueBox>().DialogueController.conversationLines!);
            }
            return heard;
        }
    }

    [Fact]
    public void The_hero_keeps_the_stake_until_a_new_set_begins()
    {
        using var stay = new Stay(Day, Noon);
        stay.Hero.Object.GetBelow<PlayerChangeHandler>()!.DoChange([new CanKillVampires()]);
        stay.LeaveAndComeBack(ByEndOfProgram);
        // The hero's stake and the place where one is found exclude each other: while he has it,
        // HoleBury is inactive.
        Assert.Equal((true, false), (stay.Hero.HasStake, stay.Find<HoleBury>().Object.Active));
        // Clears the story in the stored progress. The hero in the running level is not asked; the
        // return has to build him without the stake.
        stay.User.progress.CurrentTry!.ForgetStory();
        stay.LeaveAndComeBack(ByMap);
        Assert.Equal((false, true), (stay.Hero.HasStake, stay.Find<HoleBury>().Object.Active));
    }

    [Fact]
    public void A_worker_continues_after_the_upgrade_of_his_workplace()
    {
        using var stay = new Stay(Day, Noon);
        stay.Send(stay.Build<Archery>("bow_production-1"), stay.Scene.FindAll<WoodCutterObject>()[0]);
        stay.Run(4);
        // The upgrade begins while a pig works here, so the workplace turns into a building site
        // with its worker inside.
        stay.Building("bow_production-1").StartUpgrade();
        stay.Run(3);
        stay.LeaveAndComeBack(ByMap);
        stay.Run(2);
        var archery = (ProductionBase)stay.Building("bow_production-1");
        // During the upgrade the archery has no recruit, but the site has a build power of 1.
        Assert.Equal((false, 1f), (archery.HasRecruit, archery.upgradesModule.buildZone!.buildPower));
        // Completes the upgrade at once. The pig then has 5 seconds to take up its old work
        // without a new order.
        archery.upgradesModule.FinishBuilding();
        stay.Run(5);
        Assert.True(archery.HasRecruit);
    }

    [Fact]
    public void Growing_heaps_continue_to_grow_after_a_return()
    {
        using var stay = new Stay(Day, Noon);
        var heaps = stay.Scene.FindAll<AcornSpawnZone>()[0].spawnedObjects;
        // Empties the first heap part by part. The loop looks at the heap anew each time and ends
        // when no part is left.
        var heap = heaps[0].Require<FarmResources>();
        while (heap.resources is [var part, ..]) heap.RemoveResource(part);
        stay.Run(50);
        // After 50 seconds one heap is there, but no acorn yet, so the level is left during
        // growth.
        Assert.Equal((1, 0), (heaps.Count, stay.Scene.FindAll<Acorn>().Count));
        stay.LeaveAndComeBack(ByMap);
        stay.Run(12);
        // The second heap appears within 62 seconds altogether. If the return had reset the
        // growth, only 12 seconds would have counted.
        Assert.Equal(2, stay.Scene.FindAll<AcornSpawnZone>()[0].spawnedObjects.Count);
        stay.Run(16);
        Assert.Equal(6, stay.Scene.FindAll<Acorn>().Count);
    }

    [Fact]
    public void A_removed_grave_does_not_return()
    {
        using var stay = new Stay(day: 6, Noon);
        // Single also checks that this day has exactly one grave, so the empty list at the end
        // means something.
        stay.Scene.FindAll<Grave>().Single().DamageableObject.DealDamage(1000);
        stay.LeaveAndComeBack(ByMap);
        stay.Run(1);
        Assert.Empty(stay.Scene.FindAll<Grave>());
    }

    [Fact]
    public void A_quest_to_remove_a_grave_continues_after_a_return()
    {
        using var stay = new Stay(day: 6, Noon);
        var elder = stay.Find<ChiefInteractionBinder>();
        elder.DisableTutorialQuest();
        var errand = elder._context._availableQuests.Single(static errand => errand.Binder is ClearGravesQuestBinder);
        // Reads the user's data and not the scene, so the same object can be used after the
        // return.
        var progress = new StoryProgress(stay.User);
        // Otherwise the elder would give another task.
        progress.HuntStep = 4;
        // Notes the task as given without playing the conversation with the elder.
        progress.Note(errand.Quest, ErrandStage.Asked);
        stay.LeaveAndComeBack(ByMap);
        stay.Run(2);
        // The return must neither lose the task nor complete it while the grave still stands.
        Assert.Equal(ErrandStage.Asked, progress.StageOf(errand.Quest));
        stay.Scene.FindAll<Grave>().Single().DamageableObject.DealDamage(1000);
        // Closes the texts that appear.
        for (var i = 0; i < 4; i++) stay.Press(Key.Enter, 1.5f);
        Assert.Equal(ErrandStage.Done, progress.StageOf(errand.Quest));
    }

    [Fact]
    public void The_beaten_guards_of_the_crypt_do_not_return_if_other_enemies_were_alive()
    {
        using var stay = new Stay(Day, Noon);
        s_moments["the guards of the crypt are dead"](stay);
        // Puts a living enemy far away, so that the level is not free of enemies when it is left.
        stay.Find<ObjectPool>().GetPooledObject("zombie")!.Position = new(-200, 0, 0);
        stay.LeaveAndComeBack(ByMap);
        Assert.Empty(MeetGuards(stay));
    }

    [Fact]
    public void A_day_that_was_left_underground_continues_at_the_entrance()
    {
        using var stay = new Stay(Day, Noon);
        var pig = stay.Scene.FindAll<WoodCutterObject>()[0];
        stay.Hero.recruitSystem.TryAddToBack(pig);
        stay.GoTo(stay.Find<SpiderDungeon>()._enterRoom.Door.leadRoom!.Door);
        stay.Press(Key.F, 2);
        // Moves the hero away from the door, so that his position after the return cannot be right
        // by chance.
        stay.Hero.movement.Position += new Vector3(12, 0, 0);
        // Notes the position of the outer door and the ID of the pig, because both objects are
        // gone after the return.
        var (way, name) = (stay.Find<SpiderDungeon>()._enterRoom.Door.leadRoom!.Door.Position.X, pig.unitID);
        Assert.InRange(MathF.Abs(stay.Hero.Position.X - way), 4, 40);
        stay.LeaveAndComeBack(ByMap);
        // The hero stands exactly at the entrance, outside, before any time has passed. The pig
        // may be up to 4 away from it.
        Assert.Equal((way, false), (stay.Hero.Position.X, stay.Hero.InDungeon));
        Assert.Equal(way, stay.Scene.FindAll<UnitObject>().Single(unit => unit.unitID == name).Position.X, 4f);
        stay.Run(1);
        Assert.Equal(name, Assert.Single(stay.Hero.recruitSystem.BackRecruits)?.unitID);
    }

    /// <summary>The hunt ends with the visit. Otherwise the vampires would be back on the next day.</summary>
    [Fact]
    public void An_interrupted_visit_of_the_vampire_lord_is_repeated_and_does_not_wait_for_the_hero()
    {
        using var stay = new Stay(Day, Noon);
        // The door of the crypt exists only once it is broken open, and EnterCrypt needs it. The
        // hero can then neither die nor hit anything, so the vampires die only by StakeAll.
        stay.Find<Crypt>().Break();
        (stay.Hero.IsImmortal, stay.Hero.attack.targetLayers) = (true, []);
        EnterCrypt();
        stay.Find<VampireWakeUpTriggerZone>().EnterZone();
        stay.Run(12);
        StakeAll();
        // Makes sure that the visit has begun before the level is left.
        Assert.True(Lord().Active);

        stay.LeaveAndComeBack(ByMap);
        // As in a fight, where the hero cannot listen.
        stay.Find<StoryTeller>().Interruptions.Add(static () => true);
        // After 7 seconds the lord is there again, and after 15 he is gone and the end is armed,
        // although the interruption never stops.
        stay.Run(7);
        Assert.All(stay.Find<VampireDungeonContext>().Vampires, static vampire => Assert.Equal(VampireState.Dead, vampire.VampireState));
        Assert.True(Lord().Active);
        stay.Run(8);
        Assert.Equal((false, true), (Lord().Active, new StoryProgress(stay.User).IsEndArmed));

        // Looks the lord up on each call, since the return replaces the objects of the scene.
        SceneObject Lord() => stay.Find<DungeonInActiveState>()._draculaAppearence._vampireObject;

        void EnterCrypt()
        {
            stay.GoTo(stay.Find<Crypt>().door!.Door);
            stay.Press(Key.F, 2);
            Assert.True(stay.Hero.InDungeon);
        }

        void StakeAll()
        {
            foreach (var vampire in stay.Find<VampireDungeonContext>().Vampires) vampire.SetVampireState(VampireState.Dead);
            // The lord appears only some time after the last vampire is dead.
            stay.Run(7);
        }
    }

    /// <summary>
    /// Walks into the leftmost fog zone, which sends the guards, and returns the enemies in play.
    /// The pool also holds enemies that are not in use, so these are left out. An empty result
    /// after a return means that the zone sent nobody.
    /// </summary>
    static Enemy[] MeetGuards(Stay stay)
    {
        stay.GoTo(stay.Scene.FindAll<GreenFogZombiesTrigger>().MinBy(static zone => zone.Position.X)!);
        stay.Run(3);
        return [.. stay.Scene.FindAll<Enemy>().Where(static enemy => enemy.isUsed)];
    }

    /// <summary>
    /// Buys in the way of the player, by the first build button in the open window of the building.
    /// It throws if the building has no such window or button.
    /// </summary>
    static void Buy(Stay stay, string id)
    {
        var building = stay.Building(id);
        building.Require<BuildingInitializer>().buildingActsPanel!.currentWindow!.buttons.OfType<BuildBut>().First().ButtonClick();
    }
}
