/*
 * Plays the village in a NewcomersGame and checks which task the elder gives, when he speaks and
 * where the arrow of the quest leads. Most tests share one path: Greet walks to the elder and
 * hears his first words, HearOut pages through a dialogue until it closes, and Asked reads the
 * current task from QuestSystem. The finished tutorial, the hunt step, the coins and the list of
 * available quests decide what he asks for, so tests set them before they greet him. Whatever
 * takes time is awaited with RunUntil and a limit.
 */
using Elder = Fenholt.Story.ChiefInteractionBinder.Elder;

namespace Fenholt.Tests;

public class ErrandTests
{
    /// <summary>
    /// On day 2, which has lessons, the elder does not talk; tests that need his silence use that
    /// day instead.
    /// </summary>
    const int DayWithoutLessons = 4;
    /// <summary>
    /// The X coordinate at which the use key reaches the elder. Tests go to 2 to be out of his
    /// hearing.
    /// </summary>
    const float ByElder = -5.8f;

    [Fact]
    public void The_elder_gives_newcomers_one_task_after_another()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (quests, box) = (game.Find<QuestSystem>(), game.Find<MajorDialogueBox>().DialogueAppearer);

        // The elder stops speaking when the hero walks away, and greets him when he comes back.
        LeaveHimTalking();
        Assert.Equal((false, "See the elder by the fire"), (box.panelOpened, Asked(quests)));
        Greet(game);
        HearOut(game);
        Assert.Equal("Look into your bag", Asked(quests));
        // QuestSystem knows the task at once, but its text is typed letter by letter, so the label
        // is compared only after a while.
        game.Run(2);
        Assert.Equal("Look into your bag", quests.TextPlayer.Require<Label>().Text);

        // Opening and closing the bag completes the task, after which the elder calls again.
        game.Tap(Key.I);
        game.Run(0.5f);
        game.Tap(Key.I);

        // The elder sends for the hero, and the arrow leads back to him from everywhere.
        Assert.True(game.RunUntil(() => box.panelOpened, 10));
        game.GoTo(2);
        game.Run(0.5f);
        Assert.Equal((false, "See the elder by the fire"), (box.panelOpened, Asked(quests)));
        Assert.Equal(ErrandsValues.ElderPlace, quests.QuestPointer.Destination!.Position.X);
        Assert.True(quests.QuestPointer._image.Enabled);
        game.GoTo(58);
        game.Run(0.5f);
        Assert.True(quests.QuestPointer._image.Enabled);
        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        HearOut(game);
        Assert.Equal("Throw a grenade", Asked(quests));
        game.Tap(Key.Digit1);
        HearOut(game);
        Assert.Equal("Have a pig guard the left wall", Asked(quests));
        game.GoTo(-22);
        game.Run(2);
        var (arrow, canvas) = (quests.QuestPointer._image.Transform, quests.QuestPointer.Object.GetAbove<Canvas>()!);
        // The arrow lives on the canvas and its destination in the world, so the destination is
        // converted before the two are compared, with a tolerance of 20 canvas units.
        Assert.InRange(arrow.Position.X - canvas.FromWorld(quests.QuestPointer.Destination!.Position).X, -20, 20);

        Assert.False(game.Find<ChiefInteractionBinder>().IsTaught);
        // Completes the quest through its binder, which spares the test from leading a pig to the
        // wall.
        game.World.Scenes.Active.FindAll<QuestBinder>().Single(binder => binder._quest == quests.ActiveQuests[0]).CompleteBindedQuest();
        // Two dialogues follow: the first ends the teaching, and only the second gives the task of
        // the hunt.
        HearOut(game);
        Assert.True(game.Find<ChiefInteractionBinder>().IsTaught);
        HearOut(game);
        Assert.Equal("Find out who sleeps in the old crypt", Asked(quests));

        // A hero who lets the elder repeat his task and leaves still sees the way.
        var crypt = quests.QuestPointer.Destination;
        LeaveHimTalking();
        Assert.Equal((false, crypt), (box.panelOpened, quests.QuestPointer.Destination));

        // Opens a dialogue and walks off without turning its pages. The half seconds let the game
        // notice where the hero stands before the next step.
        void LeaveHimTalking()
        {
            game.GoTo(ByElder);
            game.Run(0.5f);
            game.Tap(Key.F);
            Assert.True(game.RunUntil(() => box.panelOpened, 3));
            game.GoTo(2);
            game.Run(0.5f);
        }
    }

    /// <summary>
    /// The states are the one at the start, the one after the hero has left and the one after he
    /// has asked again. An interrupted greeting falls back to Calls and is then repeated, while an
    /// interrupted task becomes Listens and is spoken once more on request.
    /// </summary>
    [Theory]
    [InlineData(false, Elder.Waits, Elder.Waits, Elder.Waits)]
    [InlineData(false, Elder.Calls, Elder.Calls, Elder.Greets)]
    [InlineData(false, Elder.Greets, Elder.Calls, Elder.Greets)]
    [InlineData(false, Elder.Speaks, Elder.Listens, Elder.Speaks)]
    [InlineData(false, Elder.Listens, Elder.Listens, Elder.Speaks)]
    [InlineData(true, Elder.Calls, Elder.Calls, Elder.Greets)]
    [InlineData(true, Elder.Greets, Elder.Calls, Elder.Greets)]
    [InlineData(true, Elder.Speaks, Elder.Listens, Elder.Speaks)]
    [InlineData(true, Elder.Listens, Elder.Listens, Elder.Speaks)]
    public void The_elder_changes_his_state_when_the_hero_leaves_and_asks_again(bool isTaught, Elder from, Elder whenAway, Elder whenAsked)
    {
        // Waits can be reached only on a day with lessons.
        using var game = new NewcomersGame(from == Elder.Waits ? 2 : DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(isTaught);
        new StoryProgress(game.User).HuntStep = 4;
        var elder = game.Find<ChiefInteractionBinder>();
        game.GoTo(ByElder);
        game.Run(1);
        // These comparisons rely on the order in which the states are declared: Greets must come
        // after Calls, and Speaks and Listens after Greets. For Speaks, for example, both steps
        // run: the key starts the greeting, and hearing it out leads to the task.
        if (from > Elder.Calls) game.ReadOn(Key.F);
        if (from > Elder.Greets) HearOut(game);
        // Listens is reached by way of Speaks, so the test first waits for that and then hears the
        // task out.
        Assert.True(game.RunUntil(() => elder.Now == (from == Elder.Listens ? Elder.Speaks : from), 5));
        if (from == Elder.Listens) HearOut(game);
        Assert.Equal(from, elder.Now);

        game.GoTo(2);
        game.Run(0.5f);
        Assert.Equal((whenAway, false), (elder.Now, game.Find<MajorDialogueBox>().DialogueAppearer.panelOpened));
        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        Assert.Equal(whenAsked, elder.Now);
    }

    [Fact]
    public void A_quest_that_ends_while_its_text_is_typed_does_not_hide_the_next_one()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var quests = game.Find<QuestSystem>();
        // Lets any earlier text finish, so that only the two quests of this test compete for the
        // label.
        Assert.True(game.RunUntil(() => !quests.TextPlayer.IsPlaying, 5));
        // The first text must be long enough to be still in the middle of typing after 0.1 s, or
        // the test would prove nothing.
        var (first, next) = (new QuestConfiguration("first", "Something that takes its time to be written"), new QuestConfiguration("next", "Next"));
        quests.EnableQuest(first);
        game.Run(0.1f);
        new QuestCallBack(quests).MarkAsDone(first);
        quests.QuestCompleteTextBehaviour();
        quests.EnableQuest(next);
        // Long enough for leftovers of the first text to overwrite or hide the second, if there
        // were any.
        game.Run(4);
        Assert.Equal("Next", quests.TextPlayer.Require<Label>().Text);
    }

    /// <summary>
    /// Six acorns are gathered on the first day. If the quest had been given, 10 - 6 = 4 remain; if
    /// not, they do not count and all ten are still wanted.
    /// </summary>
    [Theory]
    [InlineData(ErrandStage.Asked, "Gather 4 more acorns under the old oaks")]
    [InlineData(ErrandStage.New, "Gather ten acorns under the old oaks")]
    public void Acorns_of_earlier_days_count_only_after_the_quest_was_given(ErrandStage stage, string tomorrow)
    {
        using var reader = new StoryReader();
        reader.StartAtMorning(DayWithoutLessons);
        // The stage must be noted before gathering, because it decides whether these acorns count.
        reader.Progress.Note(reader.Find<ResourceManager>()._acornsQuest!, stage);
        Gather(6);
        reader.WinDay();

        reader.StartAtMorning();
        var purse = reader.Find<ResourceManager>();
        Assert.Equal((0, tomorrow), (purse.acorns.Count, purse._acornsQuest!.QuestDescription.Words()));
        // Gives the quest in both cases, so that from here on acorns count in either. One fewer
        // than wanted must leave it open, and the last one must complete it.
        reader.Progress.Note(purse._acornsQuest, ErrandStage.Asked);
        Gather(purse.AcornsWanted - 1);
        Assert.Equal(ErrandStage.Asked, reader.Progress.StageOf(purse._acornsQuest));
        Gather(1);
        Assert.Equal(ErrandStage.Done, reader.Progress.StageOf(purse._acornsQuest));

        void Gather(int count)
        {
            var (scene, purse) = (reader.World.Scenes.Active, reader.Find<ResourceManager>());
            // Created far from the hero and picked up by code, so that nothing else can collect
            // them.
            for (; count > 0; count--) scene.Create(Templates.Acorn, new Vector3(200, -4, 0)).Require<Acorn>().PickUp(0.1f, purse);
            reader.Computer.Game.Run(1.5f);
        }
    }

    [Fact]
    public void Experienced_players_get_each_task_from_the_elder_himself()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(true);
        // At step 1 the elder would send the hero to the crypt; at step 4 he gives ordinary
        // errands.
        new StoryProgress(game.User).HuntStep = 4;
        var quests = game.Find<QuestSystem>();
        Greet(game);
        game.Run(2);
        Assert.Empty(quests.ActiveQuests);

        // A task that was interrupted by another story has not been given.
        game.Find<BuyFuncEventExtender>().Buy();
        // Entering this zone starts another story, which gets in the way of the elder's task.
        game.GoTo(game.Find<DialogueToTriggerZoneBinder>().Position.X);
        game.Run(0.2f);
        HearOut(game);
        Assert.Empty(quests.ActiveQuests);
        Assert.True(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 3));
        game.ReadOn();
        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        HearOut(game);
        Assert.Equal("Have the lost sacks emptied", Asked(quests));
        var first = quests.ActiveQuests[0];
        // A task that has just been given is not repeated when the hero asks again.
        game.ReadOn(Key.F);
        Assert.False(game.RunUntil(() => game.Find<MajorDialogueBox>().DialogueAppearer.panelOpened, 2));

        var sacks = quests.QuestPointer.Destination!.Require<FarmResources>();
        // Iterates over a copy, because removing a resource changes the collection.
        foreach (var part in sacks.resources.ToArray()) sacks.RemoveResource(part);
        // After the task comes a tutorial clip.
        Assert.True(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 3));
        game.ReadOn();
        // Comparing with the first quest makes sure that a new one is active, and not the old one
        // still waiting to be removed.
        Assert.True(game.RunUntil(() => quests.ActiveQuests.Count == 1 && quests.ActiveQuests[0] != first, 10));
        Assert.Equal("Go back to the elder", Asked(quests));
        Assert.Equal(game.Find<ChiefInteractionBinder>().Position.X, quests.QuestPointer.Destination!.Position.X);

        // The elder thanks him with a few coins, and then gives the next task that can be done.
        int Coins() => game.World.Scenes.Active.FindAll<Coin>().Count(static coin => coin.Position.Y > DepthsValues.Floor / 2);
        // Counted before the talk, so that the reward shows as a difference. Coins that lie deeper
        // than half the floor's depth are left out.
        var coins = Coins();
        game.ReadOn(Key.F);
        Assert.True(game.RunUntil(() => Coins() == coins + ErrandsValues.Reward, 2));
        // The first dialogue is the thanks, the second the next task.
        HearOut(game);
        HearOut(game);
        Assert.Equal("Have the archery built", Asked(quests));
        Assert.Single(quests.ActiveQuests);
    }

    [Fact]
    public void The_alchemy_stand_first_needs_a_worker_and_then_mushrooms()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(true);
        new StoryProgress(game.User).HuntStep = 4;
        var (quests, elder, stand) = (game.Find<QuestSystem>(), game.Find<ChiefContext>(), game.Find<AlchemyStand>());
        // Keeps only the last two quests, which have to be the ones for the alchemy stand. Anyone
        // who appends a quest to the list must adapt this range.
        elder._availableQuests = elder._availableQuests[^2..];
        // Builds the stand without waiting for workers, since both quests need it finished.
        stand.StartUpgrade();
        stand.upgradesModule.FinishBuilding();
        Greet(game);
        HearOut(game);
        Assert.Equal("Send a pig to the alchemy stand", Asked(quests));
        Assert.Equal(stand.Position.X, quests.QuestPointer.Destination!.Position.X);

        game.GoTo(stand.Position.X);
        var pig = game.Find<WoodCutterObject>();
        // Places the pig beside the hero at the stand, where the two keys below turn it into the
        // worker that is asked for.
        pig.Position = pig.Position with { X = stand.Position.X + 1 };
        game.Run(0.2f);
        game.Tap(Key.W);
        game.Run(0.5f);
        game.Tap(Key.S);
        Assert.True(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 10));
        game.ReadOn();
        Assert.True(game.RunUntil(() => Asked(quests) == "Go back to the elder", 5));

        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        HearOut(game);
        HearOut(game);
        Assert.Equal("Bring mushrooms to the alchemist", Asked(quests));
        // Exactly the price of one purchase, so the desk can be used without gathering first.
        game.Find<ResourceManager>().mushrooms.OverwriteValue(stand.Price);
        game.GoTo(game.Find<MushroomDesk>().Position.X);
        game.ReadOn(Key.F);
        // Both remaining quests are done, so no task is left and Asked returns its default.
        Assert.True(game.RunUntil(() => Asked(quests) == "nothing", 10));
    }

    /// <summary>Unless the player cannot pay for it, or the hunt is going on.</summary>
    [Theory]
    [InlineData("barricade-left-1", 4, 100, "Have the lost sacks emptied", "First have the left wall rebuilt")]
    [InlineData("barricade-right-2", 4, 100, "Have the lost sacks emptied", "First have the right wall rebuilt")]
    [InlineData("barricade-left-1", 4, 0, "Have the lost sacks emptied", "Have the lost sacks emptied")]
    [InlineData("barricade-left-1", 1, 100, "Find out who sleeps in the old crypt", "Find out who sleeps in the old crypt")]
    public void A_destroyed_wall_comes_before_other_tasks(string fallen, int huntStep, int coins, string usual, string wanted)
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(true);
        new StoryProgress(game.User).HuntStep = huntStep;
        game.User.resources.getResource(DataStrings.Resources.coins)!.value = coins;
        Greet(game);
        // In some cases the task is already there after the greeting; in the others the elder
        // speaks once more before he gives it.
        if (!game.RunUntil(() => Asked(game.Find<QuestSystem>()) == usual, 2)) HearOut(game);
        Assert.Equal(usual, Asked(game.Find<QuestSystem>()));

        game.User.progress.CurrentTry!.barricade_revived = true;
        if (Wall().level == 0)
        {
            // The elder does not ask for a wall that has never stood.
            Wall().StartUpgrade();
            game.Run(1);
            Assert.False(game.World.Scenes.Active.FindAll<RuinQuestBinder>().Single(binder => binder._building == Wall()).IsDue);
            Wall().upgradesModule.FinishBuilding();
        }
        Wall().DestroyBuilding();
        // Going through the menu loads the level again, so the ruin has to be recognised from the
        // saved progress. Objects found earlier belong to the old scene and must be looked up
        // again.
        game.GoTo(SceneNames.Menu);
        game.GoTo(SceneNames.Level);
        var quests = game.Find<QuestSystem>();
        game.Run(3);
        Assert.Equal(wanted, Asked(quests));
        // In these cases the wall does not come first, and there is no repair to follow.
        if (wanted == usual) return;
        Assert.Equal(Wall().Position.X, quests.QuestPointer.Destination!.Position.X);

        Wall().ReconstructDestroyedBuilding();
        Wall().upgradesModule.FinishBuilding();
        // After the repair the elder wants to see the hero once, and then the usual task returns.
        Assert.True(game.RunUntil(() => Asked(quests) == "Go back to the elder", 10));
        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        HearOut(game);
        Assert.True(game.RunUntil(() => Asked(quests) == usual, 10));
        Assert.True(game.RunUntil(() => !game.Find<StoryTeller>().IsSpeaking, 10));
        // The task is already known, so another press must not make the elder repeat it.
        game.ReadOn(Key.F);
        Assert.False(game.RunUntil(() => game.Find<StoryTeller>().IsSpeaking, 1));

        // Searches on every call, because the test changes the scene in between and a stored
        // building would belong to the old one.
        Building Wall() => game.World.Scenes.Active.FindAll<Building>().Single(building => building.buildingID == fallen);
    }

    /// <summary>This happens in a fight, after which all answers would follow.</summary>
    [Fact]
    public void Repeated_questions_get_a_single_answer()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(true);
        new StoryProgress(game.User).HuntStep = 4;
        // Without quests to give, the elder can only answer, so no new task is mistaken for an
        // answer.
        game.Find<ChiefContext>()._availableQuests = [];
        Greet(game);
        var (story, isBusy) = (game.Find<StoryTeller>(), true);
        game.RunUntil(() => !story.IsSpeaking, 2);
        // Holds the story back while the key is pressed three times, so that the questions could
        // pile up. The lambda reads the variable itself, so setting it to false below releases the
        // story.
        story.Interruptions.Add(() => isBusy);
        for (var i = 0; i < 3; i++) game.Tap(Key.F);
        isBusy = false;
        HearOut(game);
        // Only the news of the day may follow.
        Assert.False(game.RunUntil(() => game.Find<MajorDialogueBox>().DialogueAppearer.panelOpened, 10));
        // Another question must get an answer again; dropping the repeated ones may not silence
        // the elder for good.
        game.Tap(Key.F);
        Assert.True(story.IsSpeaking);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(0)]
    public void Tasks_that_were_done_before_the_first_meeting_are_skipped(int grenadesLeft)
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        // There are two ways to be past the grenade task: it has been completed, here even twice,
        // or no grenade is left to throw. In both cases the elder goes on from the bag to the
        // wall.
        if (grenadesLeft > 0)
            for (var i = 0; i < 2; i++)
                game.Find<ThrowGrenadeQuestBinder>().CompleteBindedQuest();
        game.User.progress.inventory.FindItemData("grenade")!.count = grenadesLeft;
        // Loads the level again, so that the elder starts from the progress prepared above.
        game.GoTo(SceneNames.Menu);
        game.GoTo(SceneNames.Level);
        var quests = game.Find<QuestSystem>();
        Assert.True(game.RunUntil(() => Asked(quests) == "See the elder by the fire", 3));
        Greet(game);
        HearOut(game);
        game.Tap(Key.I);
        game.Run(0.5f);
        game.Tap(Key.I);
        HearOut(game);
        Assert.Equal("Have a pig guard the left wall", Asked(quests));
    }

    /// <summary>
    /// The saved progress stands for a village that was played elsewhere. A hunt at step 1 or an
    /// errand that was asked decides the first task; only the last case falls back to the call to
    /// the elder.
    /// </summary>
    [Theory]
    [InlineData(1, null, "Find out who sleeps in the old crypt")]
    [InlineData(4, "sacks right", "Have the lost sacks emptied")]
    // The warning of the red moon is not an errand of the elder.
    [InlineData(4, "go down into the hole", "See the elder by the fire")]
    public void A_village_with_an_errand_or_the_hunt_gets_no_first_quests_on_another_computer(int huntStep, string? errand, string asked)
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var progress = new StoryProgress(game.User) { HuntStep = huntStep };
        // The errand is noted with an empty description, so the expected text has to come from the
        // game's own quest with that id.
        if (errand is not null) progress.Note(new(errand, ""), ErrandStage.Asked);
        game.GoTo(SceneNames.Menu);
        game.GoTo(SceneNames.Level);
        Assert.True(game.RunUntil(() => Asked(game.Find<QuestSystem>()) == asked, 5));
    }

    /// <summary>No pig can stay at a ruin.</summary>
    [Fact]
    public void The_quest_to_guard_a_fallen_wall_asks_to_have_it_rebuilt_first()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var quests = game.Find<QuestSystem>();
        var wall = game.World.Scenes.Active.FindAll<Building>().Single(static wall => wall.buildingID == "barricade-left-1");
        // Enabled directly from its binder, so the elder need not be heard first.
        quests.EnableQuest(game.Find<LeftDefenceLineAsignQuestBinder>()._quest);
        game.User.progress.CurrentTry!.barricade_revived = true;
        Assert.True(game.RunUntil(() => Shown() == "Have a pig guard the left wall", 5));
        wall.DestroyBuilding();
        Assert.True(game.RunUntil(() => Shown() == "First have the left wall rebuilt", 5));
        // This only begins the repair. Three seconds later the text must still ask for it, and it
        // changes back only when the building is finished.
        wall.ReconstructDestroyedBuilding();
        game.Run(3);
        Assert.Equal("First have the left wall rebuilt", Shown());
        wall.upgradesModule.FinishBuilding();
        Assert.True(game.RunUntil(() => Shown() == "Have a pig guard the left wall", 5));

        // Reads the label on the screen instead of the quest, since this test is about the text
        // that the player sees.
        string Shown() => quests.TextPlayer.Require<Label>().Text;
    }

    [Fact]
    public void A_hero_who_left_the_elder_talking_is_not_sent_back_to_him_at_night()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var quests = game.Find<QuestSystem>();
        Greet(game);
        HearOut(game);
        game.Tap(Key.I);
        game.Run(0.5f);
        game.Tap(Key.I);
        // The elder calls as soon as the bag is closed, and the hero walks away from this
        // dialogue.
        Assert.True(game.RunUntil(() => game.Find<MajorDialogueBox>().DialogueAppearer.panelOpened, 10));
        game.GoTo(2);
        game.Run(0.5f);
        Assert.Equal("See the elder by the fire", Asked(quests));
        var day = game.Find<DayNightCycle>();
        // Jumps to 20:00 of the same day; the second that follows lets the game react to the
        // night. Both the quest and its arrow must then be gone.
        day.dayTime = new DayTime(day.dayTime.D, 20, 0, 0);
        game.Run(1);
        Assert.Equal((0, null), (quests.ActiveQuests.Count, quests.QuestPointer.Destination));
    }

    [Fact]
    public void On_the_way_to_the_elder_the_use_key_does_not_pay_for_the_town_hall()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        // Enough money to pay, so that an unchanged sum shows that no payment was tried, and not
        // that the coins were lacking.
        game.User.resources.getResource(DataStrings.Resources.coins)!.value = 500;
        Assert.True(game.RunUntil(() => Asked(game.Find<QuestSystem>()) == "See the elder by the fire", 3));
        game.Run(1);
        // Walks in steps of half a unit from -0.6 to -6.6 and presses the key at each stop, which
        // covers the whole way past the elder.
        for (var x = -0.6f; x > -7; x -= 0.5f)
        {
            game.GoTo(x);
            game.Run(0.2f);
            game.Tap(Key.F);
        }
        Assert.Equal(500, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
        // Shows that the key did work on the way: one of the presses has reached the elder, who no
        // longer calls.
        Assert.NotEqual(Elder.Calls, game.Find<ChiefInteractionBinder>().Now);
    }

    [Fact]
    public void The_elder_cannot_be_spoken_to_on_days_with_lessons()
    {
        using var game = new NewcomersGame(day: 2);
        game.GoTo(ByElder);
        game.Run(0.5f);
        game.Tap(Key.F);
        game.Run(1);
        Assert.False(game.Find<MajorDialogueBox>().DialogueAppearer.panelOpened);
    }

    /// <summary>
    /// Needs an elder who is ready to talk, because HearOut fails if no dialogue opens. It returns
    /// once the greeting is closed, and his next dialogue may follow at once.
    /// </summary>
    static void Greet(NewcomersGame game)
    {
        game.GoTo(ByElder);
        game.ReadOn(Key.F);
        HearOut(game);
    }

    static void HearOut(NewcomersGame game)
    {
        var box = game.Find<MajorDialogueBox>();
        Assert.True(game.RunUntil(IsOpen, 10));
        // Turns at most nine pages, so a dialogue that never closes fails the check below instead
        // of blocking the test.
        for (var pages = 9; pages > 0 && box.DialogueAppearer.panelOpened; pages--) game.Tap(Key.Right);
        Assert.False(box.DialogueAppearer.panelOpened);

        // The hero may come near a sign, which starts a tutorial clip.
        bool IsOpen()
        {
            if (game.Find<TutorialVideoController>().ShowingTutorial) game.ReadOn();
            return box.DialogueAppearer.panelOpened;
        }
    }

    /// <summary>
    /// Looks only at the first active quest; tests that care about the number check ActiveQuests
    /// themselves.
    /// </summary>
    static string Asked(QuestSystem quests) => quests.ActiveQuests.Select(static quest => quest.QuestDescription.Words()).FirstOrDefault("nothing");
}
