/*
 * Plays the game step by step by turning the words on the screen into actions. PlayUntil repeats a
 * short step: it looks at the current scene, lets GoOn act on the map or Play in the level, and
 * then runs the game. Both try IsTaught first, which turns a page or passes the text to Do, and Do
 * looks for a matching deed in a table. Longer tasks are carried out by the shared StoryReader,
 * which can run much game time within one step.
 */
namespace Fenholt.Tests;

/// <summary>
/// Plays like a newcomer who starts on the first evening: reads every lesson, and does what the screen says. Walking and fighting are much faster than
/// normal, to save time.
/// </summary>
sealed class Newcomer
{
    /// <summary>
    /// Look is the game time of one step and Patience the pause after a deed for a quest, both in
    /// seconds. Reach is the distance within which Fight strikes enemies.
    /// </summary>
    const float Look = 0.2f, Reach = 5, Patience = 12;

    readonly StoryReader _player;
    /// <summary>
    /// The first entry whose words occur in the text wins, with upper and lower case distinguished.
    /// A changed text in the game needs the same change here, or the player no longer knows what to
    /// do.
    /// </summary>
    readonly (string Words, Action Deed)[] _deeds;
    /// <summary>
    /// The last lesson stays here after its frame has closed, because Play and GoOn may still act
    /// on it. Both texts also appear in the message of a failed run.
    /// </summary>
    string _lesson = "", _done = "";
    /// <summary>
    /// Starts at 0, so the first quest is tackled at once. Patience sets it to 12, and at 0.2 per
    /// step the next deed for a quest follows after about 60 steps.
    /// </summary>
    float _waits;

    public Newcomer(StoryReader player)
    {
        _player = player;
        _deeds =
        [
            ("Walk with", () => Hold(Key.D)), ("call him with", () => Call()), ("to our left wall", () => BringTo(-22)),
            ("Send him with", () => BringTo(-22, works: true)),
            ("this hourglass", Hurry), ("The right wall has suffered", () => BringTo(23, works: true)),
            ("when you pass him", () => BringTo(33)), ("Pay for it", () => Buy("barricade-right-2")), ("to the scaffold", () => BringTo("barricade-right-2")),
            ("Have the archery built", () => { Buy("bow_production-1"); BringTo("bow_production-1"); }),
            ("make bows", () => BringTo("bow_production-1")),
            ("hire pigs", () => Click(Find<MetaInterfaceView>().buttons[^2])), ("Have another one come", () => Click(Find<MetaArmyView>().buyButton)),
            ("Coins or gems", () => Click(Find<MetaArmyView>().currentBuyModal!.buyCoins)),
            ("Back to the map", () => Click(Find<MetaInterfaceView>().buttons[^1])),
            ("left wall rebuilt", () => Restore("barricade-left-1")), ("right wall rebuilt", () => Restore("barricade-right-1")),
            ("Go back to the elder", () => _player.Use(Find<ChiefInteractionBinder>())),
            ("See the elder", () => _player.Use(Find<ChiefInteractionBinder>())),
            ("Look into your bag", () => { Tap(Key.I); Tap(Key.I); }), ("Throw a grenade", () => Tap(Key.Digit1)),
            ("guard the left wall", () => BringTo(-23, works: true)), ("who sleeps in the old crypt", _player.GoIntoCrypt), ("Strike the vampires", Strike),
            ("Fetch the stake", Stake), ("Lead the monk", Stake), ("into the hole", MeetLord),
        ];
    }

    /// <summary>
    /// Looked up anew on each use, because deeds can change the scene in the middle of a step.
    /// </summary>
    Scene Scene => _player.World.Scenes.Active;

    /// <summary>Whether to leave the level now and come back. At night this is only possible by ending the program.</summary>
    public Func<bool> Leaves { get; init; } = static () => false;

    /// <param name="limit">In game seconds.</param>
    public void PlayUntil(Func<bool> isSo, float limit)
    {
        // Only the steps of this loop are taken from the limit. Time that a deed runs by itself is
        // not counted.
        for (; !isSo(); limit -= Look)
        {
            Assert.True(limit > 0, $"Goal not reached. Told: {_lesson}. Done: {_done}. Heard: {string.Join(" / ", _player.Heard.TakeLast(3))}");
            if (Scene.Name == SceneNames.Meta) GoOn();
            else if (Scene.Name == SceneNames.Level) Play();
            _player.Computer.Game.Run(Look);
            _waits -= Look;
        }
    }

    void Play()
    {
        if (Leaves())
        {
            if (Find<LevelProgressStateHandler>().SavesOnExit) Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
            else _player.StartAtMorning();
            return;
        }
        // Set in each step, since entering the level again may bring a new hero.
        Find<Player>().IsImmortal = true;
        // One thing per step, in order of urgency: each check returns true if it has acted, and
        // the rest then waits for the next step. These checks stand before the pause below, so a
        // lesson or an attack is answered even while a quest has to wait.
        if (IsTaught() || Find<WinWindows>() is { } won && TakePrize(won) || BeginsAnew() || _player.Read() || Fight()) return;
        if (_waits > 0) return;
        // During a lesson its last text counts, even if the frame is hidden at the moment.
        // Otherwise the latest quest is followed.
        var words = Find<TutorialManager>().CurrentState is not (null or SkipNightTutorialState) ? _lesson : _player.Asked;
        // Only words with a matching deed start the pause. Without one the hero leaves the dungeon
        // or skips the day, and the words are tried again in the next step.
        if (Do(words)) _waits = Patience;
        else if (Find<Player>().InDungeon) _player.ComeUp();
        else Hurry();
    }

    void GoOn()
    {
        if (IsTaught() || Scene.Find<MetaArmyView>() is { currentBuyModal.IsDestroyed: false } && Do(_lesson)) return;
        // The question covers the buttons that open it.
        var ways = Scene.FindAll<Button>();
        // The spaces are part of the search, so "Next day" alone would not match, as nothing
        // follows it. If no such button exists, the last tab leads back to the map.
        Click(ways.Find(static way => Label(way) == "Start") ?? ways.Find(LeadsToLevel) ?? Find<MetaInterfaceView>().buttons[^1]);

        static bool LeadsToLevel(Button way) => Label(way).Contains(" day ") || Label(way).Contains(" night ");
        static string Label(Button button) => button.Object.GetBelow<Label>()?.Text ?? "";
    }

    /// <summary>Reads a lesson, or does what it asks for.</summary>
    bool IsTaught()
    {
        if (Scene.Find<TutorialManager>()?.UIElements is not { mainFrame.Object.ActiveInHierarchy: true } lesson) return false;
        _lesson = lesson.mainText.Require<Label>().Text;
        // A lesson with a Next button only has to be read. One without it waits for a deed, which
        // is repeated in each step until the text changes, as no pause is set here.
        if (lesson.NextButton.IsActiveAndEnabled) Tap(Key.Enter);
        else return Do(_lesson);
        return true;
    }

    bool Do(string words)
    {
        // Without a match Array.Find returns an empty tuple whose Deed is null, so the pattern
        // fails and the method returns false.
        if (Array.Find(_deeds, deed => words.Contains(deed.Words)) is not { Deed: { } deed }) return false;
        _done = words;
        // The day can end in the middle of a task. The deed still counts as done, and the quest is
        // tried again after the pause if it is still asked for.
        try { deed(); }
        catch (StoryReader.DayIsOver) { }
        return true;
    }

    bool TakePrize(WinWindows won)
    {
        if (!won.background.ActiveInHierarchy) return false;
        // A prize has to be taken before the normal window is left, so the two roulettes are
        // checked first.
        if (won.perkRoulette!.windowHolder.Active) Click(won.perkRoulette.nextBut);
        else if (won.tempTalentRoulette!.windowHolder.Active) Click(won.tempTalentRoulette.roulette.slots[0].SlotButton);
        else Click(won.defaultWinWindow.nextButton);
        return true;
    }

    /// <summary>The hero is immortal, but his town may fall while he is away.</summary>
    bool BeginsAnew()
    {
        if (Find<LooseWindows>() is not { townHallDestroyed: { windowHolder.Active: true, goToMetaBut: var button } }) return false;
        Click(button);
        return true;
    }

    bool Fight()
    {
        var hero = Find<Player>();
        if (hero.InDungeon) return false;
        // Half of the floor's depth separates the town from the dungeons. Enemies below it are
        // left to the deeds for the crypt and the hole.
        var enemies = Scene.FindAll<Enemy>().Where(static enemy => enemy.Health > 0 && enemy.Position.Y > DepthsValues.Floor / 2).ToArray();
        if (enemies.Length == 0) return false;
        _player.GoTo(enemies.MinBy(enemy => MathF.Abs(enemy.Position.X - hero.Position.X))!.Position.X - 1);
        // Distances are measured again after the walk. With the nearest enemy at 30 the hero goes
        // to 29; one standing at 33 is struck too, one at 35 is not.
        foreach (var enemy in enemies.Where(enemy => MathF.Abs(enemy.Position.X - hero.Position.X) < Reach)) enemy.ReceiveDamage(10000, DamageType.Natural);
        return true;
    }

    void Strike()
    {
        if (!Find<Player>().InDungeon) _player.GoIntoCrypt();
        _player.WakeVampires();
        _player.StrikeVampires();
    }

    void Stake()
    {
        // Takes two rounds: without a monk the fire is prepared and lit, and only a later call
        // finds him and leads him to the vampires.
        if (Find<Monk>() is null)
        {
            _player.ComeUp();
            // At night the hero is needed at the walls.
            if (Find<DayNightCycle>().IsDark) return;
            if (!Find<Temple>().Object.Active) _player.RebuildTemple();
            _player.LightFire();
            return;
        }
        _player.ComeUp();
        // The monk has to join the squad in the town before the hero enters the crypt.
        _player.Call<Monk>();
        _player.GoIntoCrypt();
        _player.WakeVampires();
        _player.StakeVampires();
    }

    void MeetLord()
    {
        if (!Find<Player>().InDungeon) _player.GoIntoHole();
        // BeatsAll returns true even if it finds nobody, so the wait ends only with IsThanked,
        // while each look strikes the enemies in the depths again.
        _player.ReadUntil(() => _player.BeatsAll(static enemy => enemy.Position.Y < DepthsValues.Floor / 2) && _player.IsThanked);
    }

    void Buy(string building) => _player.Use(Building(building));

    void Restore(string building)
    {
        // Only a destroyed wall has to be paid for first. A pig is brought in either case, to do
        // the work.
        if (Building(building).state == Fenholt.Buildings.Building.State.Destroyed) Buy(building);
        BringTo(building);
    }

    void BringTo(string building) => BringTo(Building(building).Position.X, works: true);

    void BringTo(float place, bool works = false)
    {
        _player.Bring<WoodCutterObject>(place);
        if (works) Tap(Key.S);
    }

    void Call() => _player.Call<WoodCutterObject>();

    /// <summary>Skips the rest of the day when there is nothing left to do.</summary>
    void Hurry()
    {
        // Does nothing while the button is hidden or locked, so Play can call it whenever there is
        // no other deed.
        if (Find<SkipNightModule>().skipDay is { IsActiveAndEnabled: true, Interactable: true } button) Click(button);
    }

    void Hold(Key key)
    {
        _player.World.Input.Press(key);
        _player.Computer.Game.Run(0.5f);
        _player.World.Input.Release(key);
    }

    void Tap(Key key) => _player.Computer.Game.Tap(key);
    void Click(Button button) => _player.Computer.Game.Click(button);
    T Find<T>() where T : class => _player.Find<T>();
    /// <summary>
    /// Single throws if the id is missing or occurs twice, so a wrong id in the table is noticed at
    /// once.
    /// </summary>
    Building Building(string id) => Scene.FindAll<Building>().Single(building => building.buildingID == id);
}
