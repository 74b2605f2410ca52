namespace Fenholt.Tests;

/// <summary>
/// Somebody who knows nothing and does what the screen says, from the first evening on: he skips no lesson, and whatever he is
/// asked for he does himself. Only his ways are short, so that nobody has to wait for him.
/// </summary>
sealed class Newcomer
{
    const float Look = 0.2f, Patience = 12;

    readonly StoryReader _player;
    readonly Swordsman _sword;
    readonly (string Words, Action Deed)[] _deeds;
    string _lesson = "", _done = "";
    float _waits;
    Scene? _hiredOn;

    public Newcomer(StoryReader player)
    {
        (_player, _sword) = (player, new(player));
        _deeds =
        [
            ("Walk with", () => Hold(Key.D)), ("call him with", () => Call()), ("to our left wall", () => BringTo(-22)),
            ("Send him with", () => BringTo(-22, works: true)),
            ("this hourglass", Hurry), ("The right wall has suffered", () => BringTo(23, works: true)),
            ("when you pass him", () => BringTo(58)), ("Pay for it", () => Buy("barricade-right-2")), ("to the scaffold", () => BringTo("barricade-right-2")),
            ("Have the archery built", () => { Buy("bow_production-1"); BringTo("bow_production-1"); }),
            ("make bows", () => BringTo("bow_production-1")),
            ("hire pigs", () => Click(Find<MetaInterfaceView>().buttons[^2])), ("no tools", () => Click(Find<MetaArmyView>().buyButton)),
            ("Coins or gems", () => Click(Find<MetaArmyView>().currentBuyModal!.buyCoins)),
            ("Back to the map", () => Click(Find<MetaInterfaceView>().buttons[^1])),
            ("See the elder", () => _player.Use(Find<ChiefDay>())),
            ("Look into your bag", () => { Tap(Key.I); Tap(Key.I); }), ("Throw a grenade", () => Tap(Key.Digit1)),
            ("guard the left wall", () => BringTo(-23, works: true)), ("who sleeps in the old crypt", _player.GoIntoCrypt), ("Strike the vampires", Strike),
            ("Drive a stake", Stake), ("into the hole", () => _player.Use(Find<HoleDungeonController>().exitDoor.leadRoom!.Door)),
        ];
    }

    Scene Scene => _player.World.Scenes.Active;

    /// <summary>A scripted scene.</summary>
    bool IsWatching => _player.World.Scenes.Lasting.Find<UserInterface>() is { userInterface.Active: false };

    /// <summary>Whether he has had enough for now. He goes back to the map, and on with the day from there.</summary>
    public Func<bool> Leaves { get; init; } = static () => false;

    /// <param name="limit">Seconds of the game.</param>
    public void PlayUntil(Func<bool> isSo, float limit)
    {
        for (; !isSo(); limit -= Look)
        {
            Assert.True(limit > 0, $"Day {_player.Try.day_num + 1}: he does not get there. Told: {_lesson}. Done: {_done}. Heard: {string.Join(" / ", _player.Heard.TakeLast(3))}");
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
            Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
            return;
        }
        if (IsWatching || IsTaught() || Find<WinWindows>() is { } won && TakePrize(won) || _player.Read() || GetUp() || Banish() || _sword.Fight()) return;
        if (_waits > 0) return;
        var words = Find<TutorialManager>().CurrentState is not (null or SkipNightTutorialState) ? _lesson : _player.Asked;
        if (Do(words)) _waits = Patience;
        else if (Find<Player>().InDungeon) _player.ComeUp();
        else Hurry();
    }

    void GoOn()
    {
        if (IsTaught()) return;
        Hire();
        // The question lies over the buttons that ask it.
        var ways = Scene.FindAll<Button>();
        Click(ways.Find(static way => Label(way) == "Start") ?? ways.Find(static way => Label(way).Contains(" day "))!);

        static string Label(Button button) => button.Object.GetBelow<Label>()?.Text ?? "";
    }

    /// <summary>Somebody has to build and to kneel, however many have fallen.</summary>
    void Hire()
    {
        var (units, army, views) = (_player.Computer.User.GetMapData("map-1")!.units, Find<MetaArmyView>(), Find<MetaInterfaceView>());
        if (_hiredOn == Scene || _player.Try.day_num < 3) return;
        _hiredOn = Scene;
        Click(views.buttons[^2]);
        for (var most = 6; most > 0 && units.getCountOfFreeWoodcutters() < 6 && units.unitsCount < units.maxUnitsCount; most--)
        {
            Click(army.woodcutter.button);
            Click(army.buyButton);
            _player.Computer.Game.Run(1);
            if (army.currentBuyModal is not { IsDestroyed: false } offer) break;
            Click(offer.buyCoins);
            _player.Computer.Game.Run(1.5f);
        }
        Click(views.buttons[^1]);
        _player.Computer.Game.Run(1);
    }

    /// <summary>A lesson wants to be read, or to see him do something at once.</summary>
    bool IsTaught()
    {
        if (Scene.Find<TutorialManager>()?.UIElements is not { mainFrame.Object.ActiveInHierarchy: true } lesson) return false;
        _lesson = lesson.mainText.Require<Label>().Text;
        if (lesson.NextButton.IsActiveAndEnabled) Tap(Key.Enter);
        else if (_done != _lesson) Do(_lesson);
        else return false;
        return true;
    }

    bool Do(string words)
    {
        if (Array.Find(_deeds, deed => words.Contains(deed.Words)) is not { Deed: { } deed }) return false;
        _done = words;
        try { deed(); }
        catch (StoryReader.DayIsOver) { }
        return true;
    }

    bool TakePrize(WinWindows won)
    {
        if (!won.background.ActiveInHierarchy) return false;
        if (won.perkRoulette!.windowHolder.Active) Click(won.perkRoulette.nextBut);
        else if (won.tempTalentRoulette!.windowHolder.Active) Click(won.tempTalentRoulette.roulette.slots[0].SlotButton);
        else Click(won.defaultWinWindow.nextButton);
        return true;
    }

    void Strike()
    {
        if (!Find<Player>().InDungeon) _player.GoIntoCrypt();
        _player.WakeVampires();
    }

    void Stake()
    {
        if (Find<Monk>() is null)
        {
            _player.ComeUp();
            if (!Find<Temple>().Object.Active) _player.RebuildTemple();
            _player.LightFire();
            return;
        }
        if (Find<Player>().InDungeon) return;
        _player.Call<Monk>();
        Strike();
    }

    /// <summary>He has fallen, and is asked whether he wants to go on.</summary>
    bool GetUp()
    {
        if (!_player.World.Time.IsPaused) return false;
        Tap(Key.Enter);
        return true;
    }

    /// <summary>Those who lie on the ground are the monk's.</summary>
    bool Banish()
    {
        if (!Find<Player>().InDungeon || Scene.Find<Monk>() is not { InDungeon: true, HasWorkZone: false } monk) return false;
        if (Scene.FindAll<Vampire>().FirstOrDefault(static vampire => vampire.VampireState == VampireState.Lay) is not { } lying) return false;
        _player.GoTo(lying.Position.X);
        Tap(monk.Occupied ? Key.S : Key.W);
        return true;
    }

    void Buy(string building) => _player.Use(Building(building));

    void BringTo(string building) => BringTo(Building(building).Position.X, works: true);

    void BringTo(float place, bool works = false)
    {
        _player.Bring<WoodCutterObject>(place);
        if (works) Tap(Key.S);
    }

    void Call() => _player.Call<WoodCutterObject>();

    /// <summary>There is nothing left to do by day.</summary>
    void Hurry()
    {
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
    Building Building(string id) => Scene.FindAll<Building>().Single(building => building.buildingID == id);
}
