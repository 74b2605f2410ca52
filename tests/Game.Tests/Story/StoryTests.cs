/*
 * Plays the story in a simulated game and checks what the hero is asked to do, what he hears and
 * which progress is kept. The tests share one `StoryReader`, but xUnit builds a new instance of
 * the class for each case and disposes it afterwards, so nothing carries over between cases. A
 * test usually begins with `StartAtMorning`, sets hour, progress or quests directly, and then lets
 * `ReadUntil` carry the game forward until a condition holds. The assertions read `Asked`,
 * `Heard`, `Progress` and `Try`. The helpers at the end bring the game to common starting points:
 * a cleared crypt, an early monk, a resumed hunt or the last call.
 */
namespace Fenholt.Tests;

public sealed class StoryTests : IDisposable
{
    /// <summary>
    /// The expected days are computed from this value: with 4, a crypt cleared from ten o'clock
    /// gives red night 5, and from seventeen o'clock red night 6.
    /// </summary>
    const int DayOfHunt = 4;

    readonly StoryReader _player = new();

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// The hour at which the crypt is cleared decides the night: an early success announces the
    /// next one, a late success the one after it. On day 9 the red night stays at 9, so the hour
    /// cannot push it further.
    /// </summary>
    [Theory]
    [InlineData(DayOfHunt, 10, DayOfHunt + 1)]
    [InlineData(DayOfHunt, 17, DayOfHunt + 2)]
    [InlineData(9, 10, 9)]
    public void The_moon_is_red_on_the_announced_night(int day, int hour, int redNight)
    {
        _player.StartAtMorning(day);
        _player.Computer.Game.GoToHour(hour);
        ClearCrypt();
        // The night is compared once the end is armed, because clearing the crypt and arming the
        // end are separate steps and the story may still be speaking in between.
        _player.ReadUntil(() => _player.Progress.IsEndArmed);
        Assert.Equal(redNight, _player.Find<BloodMoonController>().bloodMoonNight);
        Assert.Contains(
            _player.World.Scenes.Active.FindAll<WorldText>(includeInactive: true), static sign => sign.Phrase == Phrase.Of("way.empty-crypt"));
        // The rest plays the days after the announcement, which the case of day 9 does not cover.
        if (day == 9) return;
        _player.WinDay();

        _player.StartAtMorning();
        // Winning a day advances the day by one and must leave the announced night alone: the
        // first case gives (5, 5), the second (5, 6).
        Assert.Equal((day + 1, redNight), (_player.Try.day_num, _player.Find<BloodMoonController>().bloodMoonNight));
        // The comparison includes the red night itself, so that night is also won. The first case
        // passes once and stops on day 6; the second passes for days 5 and 6 and stops on day 7.
        while (_player.Try.day_num <= redNight)
        {
            _player.WinDay();
            _player.StartAtMorning();
        }
        // Once the announced night has passed, the red moon falls back to night 9, while the
        // object that starts the end remains active.
        Assert.Equal(9, _player.Find<BloodMoonController>().bloodMoonNight);
        Assert.True(_player.Find<DemoEndSequenceEnabler>().Object.Active);

        // A loss must wipe the story completely: hunt step, armed end and the stored red night are
        // back at their zero values on the next morning.
        _player.Find<LevelProgressStateHandler>().invokeLoose();
        _player.StartAtMorning();
        Assert.Equal((0, false, 0), (_player.Progress.HuntStep, _player.Progress.IsEndArmed, _player.Try.blood_moon_night));
    }

    /// <summary>
    /// Unlike `ClearCrypt`, this fight is played out by a `Swordsman` and the hero stays mortal, so
    /// the result depends on equipment, potions and the monk.
    /// </summary>
    [Fact]
    public void A_well_equipped_hero_and_a_monk_can_beat_the_vampires()
    {
        _player.StartAtMorning(DayOfHunt);
        Swordsman.Equip(_player.Computer.User);
        _player.Find<UnitsGlobalManager>().spawner.CreateAndSpawnUnit(DataStrings.Units.Monk, xPos: 0);
        _player.Find<Crypt>().Break();
        _player.Call<Monk>();
        _player.GoIntoCrypt();
        _player.WakeVampires();
        var knight = new Swordsman(_player);
        // Each poll does one action. The monk is tried first, and the hero fights when `Banish`
        // returns false, which means that no free monk or no lying vampire was found.
        _player.ReadUntil(() =>
        {
            if (!knight.Banish()) knight.Fight();
            return _player.Progress.IsEndArmed;
        }, limit: 120);
        // Health of at least 1 shows that the hero survived, which the armed end alone would not
        // prove.
        Assert.InRange(_player.Find<Player>().Health, 1, 400);
    }

    [Fact]
    public void The_hunt_asks_for_another_monk_when_the_first_has_fallen()
    {
        // The monk's task is already open after this helper, so spawning a monk is enough to move
        // the request on to leading him.
        MeetMonkEarly();
        var monk = _player.Find<UnitsGlobalManager>().spawner.CreateAndSpawnUnit(DataStrings.Units.Monk, xPos: 0)!;
        _player.ReadUntil(() => _player.Asked == "Lead the monk to the vampires");
        // The damage is far beyond what a monk should withstand, so one blow ends him. The short
        // limit then demands that the request falls back promptly to stake or monk.
        monk.ReceiveDamage(1e6f, DamageType.Chopping);
        _player.ReadUntil(() => _player.Asked == "Fetch the stake from the hole, or bring a monk", limit: 2);
    }

    [Fact]
    public void A_monk_who_comes_early_does_not_skip_the_first_part_of_the_hunt()
    {
        MeetMonkEarly();
        // The open monk task must not count as progress: the step is still 0, and the next morning
        // begins with the elder's first task.
        Assert.Equal(0, _player.Progress.HuntStep);
        _player.WinDay();

        _player.StartAtMorning();
        _player.SeeElder(() => _player.Asked == "Find out who sleeps in the old crypt");
        // The later visit counts when its turn comes, and need not be repeated.
        var (context, quests) = (_player.Find<ChiefContext>(), new QuestCallBack(_player.Find<QuestSystem>()));
        // The second quest is finished before the first to test the order. The step stays at 1
        // because `hunt[0]` is still open; when that is done too, the step jumps from 1 to 3, past
        // the part already completed.
        quests.MarkAsDone(context.hunt[1].Quest);
        Assert.Equal(1, _player.Progress.HuntStep);
        quests.MarkAsDone(context.hunt[0].Quest);
        Assert.Equal(3, _player.Progress.HuntStep);
    }

    /// <summary>
    /// The two delays are the extremes of the timer: with 0 the call is due at once, with
    /// `float.MaxValue` it cannot come by waiting. Both must lead to the same ending after the
    /// early victory.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(float.MaxValue)]
    public void An_early_victory_in_the_last_night_waits_for_the_end_of_the_story(float secondsUntilCall)
    {
        _player.StartAtMorning(day: 9);
        _player.Progress.IsEndArmed = true;
        var (end, day) = (_player.Find<DemoEndSequenceEnabler>(), _player.Find<LevelProgressStateHandler>());
        // The end object is switched on and its delay set before the clock goes to 18, so the
        // night begins with the values of this case.
        end.Object.SetActive(true);
        end._secondsBeforeLastQuestStart = secondsUntilCall;
        _player.Find<Player>().IsImmortal = true;
        _player.Computer.Game.GoToHour(18);
        // `BeatsAll` stands on the left of the condition, so it is evaluated at each poll before
        // the speech is looked for. The call is accepted only together with a beaten night.
        _player.ReadUntil(() => _player.BeatsAll() && _player.Heard.Exists(static line => line.StartsWith("Hero! Hear how quiet")), limit: 300);
        // The victory is held back here: the outcome is still open although the enemies are
        // beaten, and the hero is sent to the hole first.
        Assert.Equal((DayOutcome.Open, "Go down into the hole"), (day.Outcome, _player.Asked));
        _player.GoIntoHole();
        _player.ReadUntil(() => _player.BeatsAll() && _player.IsThanked);
        _player.Computer.Game.Run(3);
        Assert.DoesNotContain("once more", _player.Find<GameOverView>()._farewell.Text);
        // Enter closes the farewell. After that the outcome changes from `Open` to `SetWon`, which
        // is the victory that was waiting.
        _player.Computer.Game.Tap(Key.Enter);

        // After that the village celebrates, and the reward comes last.
        var (dance, prize) = (_player.Find<LastNight>().cutscene, _player.Find<WinWindows>().background);
        Assert.Equal(DayOutcome.SetWon, day.Outcome);
        // The order matters: the dance has to be playing while the prize is still hidden, and the
        // prize may appear after that. Waiting for the prize alone would also pass if the dance
        // were skipped.
        _player.Computer.RunUntil(() => dance.CutsceneDirector is { State: PlayState.Playing });
        Assert.False(prize.Active);
        _player.Computer.RunUntil(() => prize.Active);
        // The count of 1 shows that the delayed victory was booked a single time, not once for the
        // night and again for the ending.
        Assert.Equal(1, _player.Computer.User.dataAccessor.all_sets_pass_count);
        Assert.Equal(Phrase.Of("win.what-stays"), _player.Find<WinWindows>().defaultWinWindow.losses!.Phrase);
    }

    [Fact]
    public void The_last_call_comes_before_a_village_without_walls_can_fall()
    {
        _player.StartAtMorning(day: 9);
        _player.Progress.IsEndArmed = true;
        // Leaving and starting again makes the armed end pass through the saved progress, so the
        // call has to work in a resumed game as well.
        _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        _player.StartAtMorning();
        _player.Find<Player>().IsImmortal = true;
        _player.Computer.Game.GoToHour(18);
        _player.ReadUntil(() => _player.Find<DayNightCycle>().CurrentPhase == DayPhase.Night);
        // The limit starts to count when night has fallen and bounds the time that an undefended
        // village has to hold out.
        _player.ReadUntil(() => _player.Asked == "Go down into the hole", limit: 20);
    }

    /// <summary>
    /// The elder has two continuations of his call: one while the night is still undecided and one
    /// when it is already won. Both must be spoken to the end with an enemy beside the hero.
    /// </summary>
    [Theory]
    [InlineData(false, "Go down and look it in the eye")]
    [InlineData(true, "Hero! Hear how quiet")]
    public void The_last_call_is_heard_completely_during_a_fight(bool isNightWon, string heard)
    {
        var (hero, _) = HearLastCall(isInFight: true);
        // A successful `TryHoldBack` tells the end sequence that the night is won. The callback is
        // empty because this test does not follow what happens after the delay.
        if (isNightWon) _player.Find<DemoEndSequenceEnabler>().TryHoldBack(static () => { });
        _player.ReadUntil(() => _player.Heard.Exists(line => line.StartsWith(heard)), limit: 15);
        // This guards the setup: if the enemy had gone, the line would have been heard in peace
        // and the test would prove nothing about fights.
        Assert.True(hero.EnemiesNear);
    }

    [Fact]
    public void The_elder_does_not_call_twice_if_the_last_enemy_falls_during_his_call()
    {
        HearLastCall();
        // The win arrives after the request to go down but before the elder has finished. The
        // return value must be true, meaning that the win was held back.
        Assert.True(_player.Find<DemoEndSequenceEnabler>().TryHoldBack(static () => { }));
        _player.ReadUntil(() => _player.Heard.Exists(static line => line.StartsWith("Hero! Hear how quiet")), limit: 15);
        // The line for an undecided night must be replaced by the one for a won night, not spoken
        // in addition to it. The request itself stays the same.
        Assert.DoesNotContain(_player.Heard, static line => line.StartsWith("Go down and look it in the eye"));
        Assert.Equal("Go down into the hole", _player.Asked);
    }

    [Fact]
    public void At_nightfall_the_elder_does_not_call_the_hero_away_from_the_walls()
    {
        _player.StartAtMorning(DayOfHunt);
        _player.ReadUntil(() => _player.Asked == "See the elder by the fire");
        // The elder's request is open by day. At half past six in the evening it has to be
        // withdrawn within one second of play.
        _player.Computer.Game.GoToHour(18.5f);
        _player.Computer.Game.Run(1);
        Assert.Equal("nothing", _player.Asked);
    }

    /// <summary>
    /// Both cases stake the vampires while they are still rising. In the first the scene plays to
    /// its end; in the second the day ends in the middle of it, and the next morning must make up
    /// for what was missed.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_hunt_ends_if_each_vampire_is_staked_before_it_gets_up(bool dayEndsDuringLordsVisit)
    {
        ComeBackToHunt(2);
        _player.Find<Player>().IsImmortal = true;
        _player.GoIntoCrypt();
        _player.ReadUntil(() => _player.Asked == "Strike the vampires down");
        _player.WakeVampires();
        // The state is set directly, so the vampires go to `Dead` without a fight and without
        // becoming `Live` first.
        foreach (var vampire in _player.Find<VampireDungeonContext>().Vampires) vampire.SetVampireState(VampireState.Dead);
        if (dayEndsDuringLordsVisit)
        {
            _player.Computer.Game.Run(8);
            // This proves that the day really ends too early: after eight seconds the hunt is not
            // yet counted as over.
            Assert.False(_player.Progress.IsHuntOver);
            // The event is posted straight to the bus of the active scene, which ends the day
            // without waiting for the clock. The second `StartAtMorning` then has to deliver the
            // warning of the red moon.
            _player.World.Scenes.Active.Container.Resolve<GameEventBus>().PostEvent(new WinRulePassedEvent(WinType.DayEnded, DateTime.Now));
            _player.Computer.Game.Run(1);
            _player.StartAtMorning();
            _player.ReadUntil(() => _player.Heard.Exists(static line => line.StartsWith("A red moon will rise")));
        }
        else
        {
            _player.ReadUntil(() => _player.Progress.IsHuntOver);
            _player.Computer.Game.Run(1);
        }
        Assert.Equal((true, true, "nothing"), (_player.Progress.IsHuntOver, _player.Progress.IsEndArmed, _player.Asked));
    }

    /// <summary>
    /// The request and the arrow are checked together, because one could remain while the other is
    /// cleared. Above ground at night both are empty; in the crypt both come back, even after going
    /// up and down again.
    /// </summary>
    [Fact]
    public void At_night_the_hunt_continues_only_below_ground()
    {
        ComeBackToHunt(1);
        _player.Find<Crypt>().Break();
        _player.Find<Player>().IsImmortal = true;
        _player.ReadUntil(() => _player.Asked == "Find out who sleeps in the old crypt");
        // The pointer object is kept, and its `Destination` is read anew at each check, so the
        // assertions see it being cleared and set.
        var arrow = _player.Find<QuestSystem>().QuestPointer;
        _player.Computer.Game.GoToHour(20);
        _player.ReadUntil(() => _player.Asked == "nothing", limit: 5);
        Assert.Null(arrow.Destination);
        _player.GoIntoCrypt();
        _player.ReadUntil(() => _player.Asked == "Strike the vampires down", limit: 5);
        Assert.NotNull(arrow.Destination);
        _player.ComeUp();
        _player.ReadUntil(() => _player.Asked == "nothing", limit: 5);
        _player.GoIntoCrypt();
        _player.ReadUntil(() => _player.Asked == "Strike the vampires down", limit: 5);
    }

    [Fact]
    public void A_monk_who_comes_after_the_hunt_does_not_mention_vampires()
    {
        _player.StartAtMorning(DayOfHunt);
        // The step is set past the values 1 to 3 with which the other tests resume the hunt, so
        // the monk arrives when it is already behind the hero.
        _player.Progress.HuntStep = 4;
        var temple = _player.Find<SacrificeQuestBinder>();
        temple.CompleteBindedQuest();
        temple.Greet();
        _player.ReadUntil(() => _player.Heard.Exists(static line => line.StartsWith("I was called")));
        // The extra three seconds give a following line the time to appear; without them the
        // checks for absence could pass too soon.
        _player.Computer.Game.Run(3);
        Assert.DoesNotContain(_player.Heard, static line => line.StartsWith("You have vampires"));
        Assert.DoesNotContain("vampire", _player.Asked);
    }

    /// <summary>
    /// Leaving and quitting keep the step reached in the crypt, death goes back to the task before
    /// it, and a loss clears the hunt so that nothing is asked.
    /// </summary>
    [Theory]
    [InlineData("leaves", "Strike the vampires down")]
    [InlineData("quits", "Strike the vampires down")]
    [InlineData("is killed", "Find out who sleeps in the old crypt")]
    [InlineData("loses", "nothing")]
    public void An_interrupted_hunt_continues_from_the_saved_step(string how, string askedThen)
    {
        _player.StartAtMorning(DayOfHunt);
        _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        _player.SeeElder(() => _player.Asked == "Find out who sleeps in the old crypt");
        _player.WinDay();

        _player.StartAtMorning();
        // The task is known, so the elder does not repeat it.
        _player.ReadUntil(() => _player.Asked == "Find out who sleeps in the old crypt");
        // `Heard` keeps the lines of both days, so a single match shows that the elder explained
        // the task on the first day and stayed silent about it on the second.
        Assert.Single(_player.Heard, static line => line.StartsWith("At night I hear lids"));
        _player.GoIntoCrypt();
        _player.ReadUntil(() => _player.Asked == "Strike the vampires down");
        Assert.Equal(DepthsValues.VampireSign, _player.Find<QuestSystem>().QuestPointer.Destination!.Position.X);
        // The case "quits" has no branch here: it goes straight to the next `StartAtMorning`,
        // without the orderly return to the menu that "leaves" uses.
        if (how == "leaves") _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        else if (how == "is killed") _player.Computer.Kill();
        else if (how == "loses") _player.Find<LevelProgressStateHandler>().invokeLoose();

        _player.StartAtMorning();
        _player.Computer.Game.Run(2);
        Assert.Equal(askedThen, _player.Asked);
    }

    [Fact]
    public void The_warning_of_the_red_moon_comes_again_until_the_player_has_read_it()
    {
        _player.StartAtMorning(DayOfHunt);
        _player.Progress.MoveRedMoon(isDark: false);
        // The dialogue is started directly, so the warning can be tested without clearing the
        // crypt.
        _player.Find<LastQuestDialogueController>().StartDialogueOnDraculaDissapear();
        _player.Computer.Game.Run(1);
        // The first departure comes one second into the dialogue, before it is read. The warning
        // therefore has to be heard again after the restart.
        _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        _player.StartAtMorning();
        _player.ReadUntil(HasHeard);
        _player.Computer.Game.Run(0.5f);
        // Hearing the beginning of the warning is not enough. The test waits until the teller is
        // silent, so that the second departure happens after the text was read to its end.
        _player.ReadUntil(() => !_player.Find<StoryTeller>().IsSpeaking);
        _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        // The lines of the earlier visits would still satisfy `HasHeard`, so they are removed
        // before checking that the warning stays away.
        _player.Heard.Clear();
        _player.StartAtMorning();
        _player.Computer.Game.Run(2);
        Assert.False(_player.Read() && HasHeard());

        bool HasHeard() => _player.Heard.Exists(static line => line.StartsWith("A red moon will rise tomorrow"));
    }

    [Fact]
    public void The_arrow_leads_to_the_stake_then_to_an_engineer_and_then_to_the_vampires()
    {
        ComeBackToHunt(3);
        _player.ReadUntil(() => _player.Asked == "Fetch the stake from the hole, or bring a monk");
        var (hero, pointer) = (_player.Find<Player>(), _player.Find<QuestSystem>().QuestPointer);
        hero.IsImmortal = true;
        // The first target is the door that leads to the hole; once the hero has used it, the
        // arrow must change to the place of the stake inside.
        LeadsTo(_player.Find<HoleDungeonController>().exitDoor.leadRoom!.Door.Position.X);
        _player.Use(_player.Find<HoleDungeonController>().exitDoor.leadRoom!.Door, seconds: 2);
        LeadsTo(_player.Find<HoleBury>().Position.X);
        // Setting this flag gives the hero the stake without digging for it. It is taken away
        // again further down to check the way back.
        hero.Object.GetBelow<VampireKiller>()!.SetCanKillVampires(true);
        var title = _player.Find<QuestSystem>().TextPlayer.Require<Label>();
        _player.ReadUntil(() => title.Text == "Stake in hand: drive it through each vampire", limit: 5);
        // The title on the screen and the text stored with the newest active quest must agree,
        // since both have to change when the stake is taken.
        Assert.Equal(title.Text, _player.Find<QuestSystem>().ActiveQuests[^1].ConversationLines.Single().Text.Words());
        _player.ComeUp();
        // With the stake in hand the crypt still needs an engineer, so the arrow goes to him first
        // and to the crypt after he has been called.
        LeadsTo(_player.Find<EngineerObject>().Position.X);
        _player.Call<EngineerObject>();
        LeadsTo(DepthsValues.VampireCrypt);
        hero.Object.GetBelow<VampireKiller>()!.SetCanKillVampires(false);
        _player.GoIntoCrypt();
        // The stake is in another room.
        _player.ReadUntil(() => hero.InDungeon, limit: 5);
        LeadsTo(_player.World.Scenes.Active.FindAll<Room>().First(room => room.Holds(hero)).Door.Position.X);

        // The arrow may need some time to turn, so this polls instead of asserting at once. A
        // distance below 2 counts as reached: for a target at 100, an arrow at 101.5 passes and
        // one at 102 does not.
        void LeadsTo(float place) => _player.ReadUntil(() => MathF.Abs(place - pointer.Destination!.Position.X) < 2, limit: 5);
    }

    /// <summary>
    /// The two cases follow different chains of tasks: with the lessons still open the bag leads to
    /// the grenade, and without them the sacks lead back to the elder.
    /// </summary>
    [Theory]
    [InlineData(false, "Look into your bag", "Throw a grenade")]
    [InlineData(true, "Have the lost sacks emptied", "Go back to the elder")]
    public void An_interrupted_errand_is_not_explained_twice(bool isTaught, string first, string then)
    {
        _player.StartAtMorning(DayOfHunt);
        _player.Progress.HuntStep = 4;
        if (isTaught) _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        _player.SeeElder(() => _player.Asked == first);
        ComeBack();
        _player.ReadUntil(() => _player.Asked == first);
        // The active quest is completed through the binder that holds it. `Single` makes the test
        // fail if no binder or more than one has this quest.
        _player.World.Scenes.Active.FindAll<QuestBinder>().Single(binder => binder._quest == _player.Find<QuestSystem>().ActiveQuests[0]).CompleteBindedQuest();
        _player.ReadUntil(() => _player.Asked == then);
        ComeBack();
        _player.ReadUntil(() => _player.Asked == then);
        // Equal sequences mean that no line occurs twice in what was heard over the three visits,
        // so neither task was explained again after a return.
        Assert.Equal(_player.Heard.Distinct(), _player.Heard);

        // An errand is not repeated after the thanks.
        if (!isTaught) return;
        _player.SeeElder(() => _player.Asked == "Have the archery built");
        ComeBack();
        _player.ReadUntil(() => _player.Asked == "Have the archery built");

        void ComeBack()
        {
            _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
            _player.StartAtMorning();
        }
    }

    /// <summary>
    /// Both buttons must lead back to the same nightfall. Coins gained since then are kept, while
    /// gems, walls, pigs and the position of the hero return to what they were.
    /// </summary>
    [Theory]
    [InlineData("Back to the night")]
    [InlineData("Main menu")]
    public void The_story_ends_in_the_hole_and_its_night_starts_again_without_the_call(string way)
    {
        var (hero, hall) = HearLastCall();
        // The hall can be hurt while the hero has not moved. After he is put halfway to the hole,
        // even a blow of 100000 is refused.
        Assert.True(hall.ReceiveDamage(1, DamageType.Default));
        hero.Position = hero.Position with { X = DepthsValues.Hole / 2 };
        Assert.False(hall.ReceiveDamage(100000, DamageType.Default));
        var coins = _player.Computer.Coins;
        _player.Computer.User.resources.tryIncreaseResourceCount("coins", 7);

        // The night costs a wall, a pig and gems, and the hero is revived far from home.
        var place = _player.Computer.User.progress.getCurrentChoosedHero()!.posX;
        // The state is saved before the losses below, so this save is what the night must return
        // to. Gems and pigs are noted at this moment for the later comparison.
        _player.Find<LevelProgressStateHandler>().SaveSceneStates(saveCurrentDayNightState: false);
        var gems = _player.Computer.User.resources.tryGetResourceCount("gems");
        Assert.True(_player.Computer.User.resources.tryDecreaseResourceCount("gems", 1));
        var pigs = _player.Computer.User.ReadLastSave()!.user_progress!.maps!["map-1"].user_units!.Keys;
        Wall().DestroyBuilding();
        // The pig is chosen among those with state data, since the comparison at the end is made
        // over the stored units.
        _player.World.Scenes.Active.FindAll<WoodCutterObject>().First(static pig => pig.stateData is not null).ReceiveDamage(10000, DamageType.Default);
        _player.GoIntoHole();

        // Another window hides the canvas that the last screen needs.
        var windows = _player.Find<GameUIController>();
        windows.ShowBuildingInfo(_player.World.Scenes.Active.Find<Building>()!);
        _player.Computer.Game.Run(3);
        // While the building window is open, the farewell must wait. It appears after the return
        // to gameplay, which the next steps allow time for.
        Assert.False(_player.IsThanked);
        windows.SwitchToGameplay();
        _player.Computer.Game.Run(2);
        Assert.Equal("nothing", _player.Asked);
        // The mark is set to true so that the check for false afterwards shows a real reset, not a
        // value that was never changed.
        _player.Try.barricade_revived = true;
        using var log = new LogRecord();
        // The old scene is remembered so that the wait can tell the new level from the one just
        // left, as both have the same scene name.
        var (level, sessions) = (_player.World.Scenes.Active, _player.World.Scenes.Find<PlayTimeManager>()!.SessionCount);
        _player.Computer.Game.Click(level.FindAll<GameOverButton>().Single(button => button.Object.GetBelow<Label>()!.Text == way)._thisButton);
        _player.Computer.RunUntil(() => _player.World.Scenes.Active != level && _player.Computer.Scene is SceneNames.Level or SceneNames.Menu);
        Assert.Equal(0, _player.World.Scenes.Find<UserResourcesView>(includeInactive: true)!.AnimCount);
        // Going back to the night opens a new session at once, whereas the main menu does not
        // count one yet.
        Assert.Equal(way == "Back to the night" ? sessions + 1 : sessions, _player.World.Scenes.Find<PlayTimeManager>()!.SessionCount);
        // From the menu the level still has to be entered, which `StartAtMorning` does; the other
        // button has already loaded it.
        if (way == "Back to the night") _player.Computer.Game.Run(1);
        else _player.StartAtMorning();

        Assert.Empty(log.Errors);
        Assert.Equal(
            (DayOfHunt, false, false, coins + 7, gems),
            (_player.Try.day_num, _player.Progress.IsEndArmed, _player.Try.barricade_revived, _player.Computer.Coins,
                _player.Computer.User.resources.tryGetResourceCount("gems")));
        Assert.Equal(place, _player.Find<Player>().Position.X, tolerance: 5f);
        // The clock must stand close to 18:00, with a small tolerance for the time played since
        // the load.
        Assert.InRange(_player.Find<DayNightCycle>().dayTime.ToHours(ignoreDays: true), 17.9f, 18.2f);
        Assert.True(Wall().state.Stands());
        Assert.Equal(pigs, _player.Computer.User.CurrentMap!.units.getAll().Keys);
        // The elder now refers to the earlier visit to the hole instead of calling the hero there
        // again.
        _player.ReadUntil(() => _player.BeatsAll() && _player.Heard.Exists(static line => line.StartsWith("You looked into that hole")));

        // The wall is searched again at each use because the level is loaded anew in between; a
        // stored reference would still point to the destroyed one.
        Building Wall() => _player.World.Scenes.Active.FindAll<BuildingBarricade>().Find(static wall => wall.buildingID == "barricade-left-1")!;
    }

    [Fact]
    public void The_night_after_the_story_starts_again_without_the_save_of_nightfall()
    {
        HearLastCall();
        _player.GoIntoHole();
        _player.Computer.Game.Run(5);
        _player.Try.barricade_revived = true;
        // A lone brace is not a complete save, so the restart has to manage without it. The day
        // must still be right, and both marks must be cleared.
        File.WriteAllText(_player.Computer.SavePath, "{");
        var level = _player.World.Scenes.Active;
        _player.Computer.Game.Click(level.Find<GameOverReplayButton>()!._thisButton);
        _player.Computer.RunUntil(() => _player.World.Scenes.Active != level && _player.Computer.Scene == SceneNames.Level);
        Assert.Equal((DayOfHunt, false, false), (_player.Try.day_num, _player.Progress.IsEndArmed, _player.Try.barricade_revived));
    }

    [Fact]
    public void The_town_hall_is_protected_only_while_the_hero_follows_the_call_or_is_in_the_hole()
    {
        var (hero, hall) = HearLastCall();
        hero.Position = hero.Position with { X = DepthsValues.Hole / 2 };
        // The hero stands still on his way: after 28 seconds the hall is still protected, after 32
        // it is not. Entering the hole brings the protection back.
        _player.Computer.Game.Run(28);
        Assert.False(hall.ReceiveDamage(1, DamageType.Default));
        _player.Computer.Game.Run(4);
        Assert.True(hall.ReceiveDamage(1, DamageType.Default));
        _player.GoIntoHole();
        Assert.False(hall.ReceiveDamage(1, DamageType.Default));
    }

    (Player Hero, Building Hall) HearLastCall(bool isInFight = false)
    {
        // The hunt is skipped by arming the end directly. The delay is set to 0 before the
        // sequence is enabled, so the call starts without waiting, and the method returns when the
        // request is shown, possibly before the elder has finished speaking.
        _player.StartAtMorning(DayOfHunt);
        _player.Progress.IsEndArmed = true;
        var (hero, end) = (_player.Find<Player>(), _player.Find<DemoEndSequenceEnabler>());
        hero.IsImmortal = true;
        _player.Computer.Game.GoToHour(20);
        if (isInFight)
        {
            // The zombie gets a million health and the place of the hero, so the fight is still
            // going on when the call is heard.
            var enemy = _player.Find<ObjectPool>().GetPooledObject("zombie")!;
            (enemy.Position, enemy.Health) = (hero.Position, 1e6f);
        }
        end.Object.SetActive(true);
        end._secondsBeforeLastQuestStart = 0;
        end.EnableLastDemoSequence();
        _player.ReadUntil(() => _player.Asked == "Go down into the hole");
        return (hero, _player.Find<TownHallModule>().attachedToBuilding!);
    }

    void ComeBackToHunt(int step)
    {
        // The step is written in a first visit and used in a second one, so the hunt resumes from
        // progress as it would for a returning player. The tutorial quest is disabled so that it
        // does not compete for the request.
        _player.StartAtMorning(DayOfHunt);
        _player.Progress.HuntStep = step;
        _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        _player.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        _player.StartAtMorning();
    }

    void MeetMonkEarly()
    {
        // This begins on day 3, one day before the hunt, and lets the monk greet at once. The
        // monk's request appears while the hunt step is still 0.
        _player.StartAtMorning(DayOfHunt - 1);
        _player.Find<ChiefInteractionBinder>().DisableTutorialQuest();
        _player.Find<SacrificeQuestBinder>().Greet();
        _player.ReadUntil(() => _player.Asked == "Fetch the stake from the hole, or bring a monk");
    }

    void ClearCrypt()
    {
        // The hero is made immortal so that the fight cannot end the test. The order has to be
        // kept: the vampires are woken, struck, awaited until all are `Live`, and then staked.
        _player.Find<Player>().IsImmortal = true;
        _player.GoIntoCrypt();
        _player.WakeVampires();
        _player.StrikeVampires();
        _player.ReadUntil(() => _player.Find<VampireDungeonContext>().Vampires.All(static vampire => vampire.VampireState == VampireState.Live));
        _player.StakeVampires();
    }
}
