/*
 * Checks the statistics and the progress within one set of days. The constructor builds a document
 * with a hero, one map and one set of two days, and serves it. The tests change it through the
 * accessors, the recorder or the state module, and read the results from the accessors or from the
 * document itself. xUnit creates a new instance for each test, so no progress is carried over.
 */
namespace Fenholt.Tests;

public class SetProgressTests
{
    /// <summary>
    /// A fixed start makes the durations exact, without a real clock.
    /// </summary>
    static readonly DateTime s_start = new(2030, 5, 1, 20, 0, 0);

    readonly UserFullData _document = UserDocuments.WithHero(new());
    readonly UserDataAccessService _service;
    readonly SetDataAccessor _set;

    public SetProgressTests()
    {
        // The keys count from 1, but getDay counts from 0: getDay(1) is "day-2".
        var days = Enumerable.Range(1, 2).Select(day => KeyValuePair.Create($"day-{day}", new DayDataProgress()));
        _document.user_progress!.maps = new() { ["map-1"] = new() { sets = new() { ["set-1"] = new() { days = new(days) } } } };
        _service = UserDocuments.Serve(_document);
        _set = _service.tryGetSetData("map-1", "set-1")!;
    }

    /// <summary>
    /// Records one whole attempt with a recorder of its own. Attempts add up because the recorders
    /// share the service and the set.
    /// </summary>
    void Play(int day, bool won, int seconds)
    {
        var recorder = new UserPlayStatisticsRecorder(_service, _set, _set.getDay(day)!);
        recorder.LevelPlayAttemptPerformed(s_start);
        var end = s_start.AddSeconds(seconds);
        if (won) recorder.LevelAttemptFinishedWinPerformed(new(WinType.DayEnded, end));
        else recorder.LevelAttemptFinishedLoosePerformed(new(LooseType.PlayerDied, end, this));
    }

    [Fact]
    public void Only_the_first_win_of_a_day_is_counted()
    {
        Play(day: 1, won: false, seconds: 30);
        Play(day: 1, won: false, seconds: 30);
        Play(day: 1, won: true, seconds: 60);
        Play(day: 1, won: true, seconds: 10);

        var day = _document.user_progress!.maps!["map-1"].sets!["set-1"].days!["day-2"];
        // The four attempts count with their time, including those after the first win: 30 + 30 +
        // 60 + 10 = 130 seconds. The second win does not raise the number of passed days, which
        // stays 1.
        Assert.True(day is { count_of_attempts: 4, passed: true, pass_by_first_attempt: true, day_pass_attempts_duration: 130 });
        Assert.True(_document is { all_attempts_count: 4, all_days_pass_count: 1, all_days_pass_by_first_attempt_count: 1, all_pass_duration: 130 });
    }

    [Fact]
    public void A_completed_set_keeps_the_time_of_its_first_pass()
    {
        // Used only to collect the result of the set. Play creates its own recorders for the
        // attempts.
        var recorder = new UserPlayStatisticsRecorder(_service, _set, _set.getDay(0)!);
        Play(day: 0, won: true, seconds: 50);
        recorder.SetPassedCollectAttribution();
        Assert.Equal((1, false, 50f), (_set.attribution.AttemptsCount, _set.attribution.PassByFirstAttepmt, _set.attribution.SetPassDuration));

        Play(day: 1, won: true, seconds: 70);
        recorder.SetPassedCollectAttribution();
        recorder.SetPassedCollectAttribution();

        // Three collections give three passes, but the duration stays at the 50 seconds known at
        // the first one, although another 70 seconds were played since.
        Assert.Equal((3, true, 50f), (_set.attribution.AttemptsCount, _set.attribution.PassByFirstAttepmt, _set.attribution.SetPassDuration));
        Assert.Equal((3, 1), (_document.all_sets_pass_count, _document.all_sets_pass_by_first_attempt_count));
    }

    [Fact]
    public void A_perk_is_given_once_to_each_target()
    {
        var state = _service.progress.getSetProgressStateModule("map-1", "set-1")!;
        var perk = _service.configs.getPerk("hide")!;

        Assert.True(state.ApplyPerk(perk, DataStrings.PerkTargetType.Hero, "warrior"));
        // The same perk for the same target is refused. The key made of perk, kind of target and
        // target is already in the set, and the armor stays as the first call left it.
        Assert.False(state.ApplyPerk(perk, DataStrings.PerkTargetType.Hero, "warrior"));

        Assert.Equal(["hide_Hero_warrior"], _set.progress.data.appliedPerks!.Keys);
        Assert.Equal(5, _service.progress.getHero("warrior")!.perks.armor);
    }

    [Fact]
    public void A_temporary_talent_is_stored_with_the_hero_and_the_set()
    {
        var state = _service.progress.getSetProgressStateModule("map-1", "set-1")!;
        var talent = _service.configs.getTempStatUpgradeConfigs()[0].qualities["green"];

        state.applyTempTalent(talent, "green", "attack_speed");
        // The same talent may be applied repeatedly, unlike a perk. After two applications and one
        // removal, one entry remains in the set, and the hero keeps an attack speed of 3.
        state.applyTempTalent(talent, "green", "attack_speed");
        state.removeTempTalent(talent, "green", "attack_speed");

        Assert.Equal(["attack_speed_green"], _set.progress.data.applied_temp_talents_data!);
        Assert.Equal(3, _service.progress.getHero("warrior")!.tempTalents.attack_speed);
    }

    [Fact]
    public void The_current_day_cannot_be_read_without_its_set()
    {
        // The day is not stored with the overall progress but read from the current try of the
        // set.
        _set.progress.curren_set_try = new() { day_num = 4 };
        Assert.Equal(4, _service.progress.current_active_day);

        // An empty document has neither the map nor the set, so the getter throws and names both
        // instead of returning a day.
        var error = Assert.Throws<InvalidOperationException>(() => UserDocuments.Serve(new()).progress.current_active_day);
        Assert.Equal("current_active_day get failed. set \"set-1\" or map \"map-1\" not found", error.Message);
    }
}
