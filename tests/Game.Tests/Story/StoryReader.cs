namespace Fenholt.Tests;

/// <summary>Plays the whole game in its own session, reads all texts, and carries out the quests.</summary>
sealed class StoryReader : IDisposable
{
    const float Look = 0.1f;

    public Computer Computer { get; } = new();
    public World World => Computer.World;
    public StoryProgress Progress => new(Computer.User);
    public SetTryProgressData Try => Computer.User.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;
    public string Asked => Find<QuestSystem>().ActiveQuests.Select(static quest => quest.QuestDescription.Words()).LastOrDefault("nothing");

    public bool IsElderFree => Find<ChiefInteractionBinder>().Now != ChiefInteractionBinder.Elder.Waits;

    /// <summary>Whether the story is over.</summary>
    public bool IsThanked => World.Scenes.Active.Find<GameOverView>() is not null;

    /// <summary>The lines that the story's dialogue box has shown.</summary>
    public List<string> Heard { get; } = [];

    public T Find<T>() where T : class => World.Scenes.Active.Find<T>(includeInactive: true)!;

    /// <param name="day">Counted from 0. Null: the day that the player has reached.</param>
    public void StartAtMorning(int? day = null)
    {
        Computer.StartToMenu();
        var today = Computer.User.PrepareSetTry("map-1", "set-1");
        if (day is { } number) today.BeginDay(number);
        EnterLevel();
    }

    public void EnterLevel()
    {
        Computer.Game.GoTo(SceneNames.Level);
        Computer.Game.Run(0.2f);
        // Lessons are covered by other tests.
        Find<TutorialManager>().SetNewState(null);
    }

    public void WinDay()
    {
        Find<LevelProgressStateHandler>().invokeWin();
        Computer.Game.Run(0.5f);
    }

    public void ReadUntil(Func<bool> isSo, float limit = 60)
    {
        for (; !isSo(); limit -= Look)
        {
            Assert.True(limit > 0, $"The expected event does not happen. Asked: {Asked}. Heard last: {string.Join(" / ", Heard.TakeLast(4))}");
            EndWithDay();
            Computer.Game.Run(Look);
            Read();
        }
    }

    void EndWithDay()
    {
        if (Find<LevelProgressStateHandler>().Outcome != DayOutcome.Open) throw new DayIsOver();
    }

    /// <summary>Thrown when the day ends during a task, which has to wait until the next day.</summary>
    public sealed class DayIsOver() : Exception("The day is over");

    /// <param name="which">Null: all enemies.</param>
    public bool BeatsAll(Func<Enemy, bool>? which = null)
    {
        foreach (var enemy in World.Scenes.Active.FindAll<Enemy>().Where(which ?? (static _ => true)).ToArray()) enemy.ReceiveDamage(10000, DamageType.Natural);
        return true;
    }

    public void GoTo(float x) => Computer.Game.GoToPlace(x);

    public void Use(Component place, float seconds = 0.8f)
    {
        GoTo(place.Position.X);
        Computer.Game.Run(0.1f);
        // The key turns pages first, and is blocked for a moment afterwards.
        while (Read() || UseKey.IsTaken) Computer.Game.Run(Look);
        Computer.Game.Tap(Key.F);
        Computer.Game.Run(seconds);
    }

    /// <summary>Waits until the elder calls, goes to him, and listens to his task.</summary>
    public void SeeElder(Func<bool> isSo)
    {
        GoTo(ErrandsValues.ElderPlace - 0.8f);
        ReadUntil(() => IsElderFree);
        Computer.Game.Run(0.3f);
        Computer.Game.Tap(Key.F);
        ReadUntil(isSo);
    }

    public void ComeUp()
    {
        var hero = Find<Player>();
        // After a page, the way out is blocked for a moment.
        for (var presses = 0; presses < 4 && hero.InDungeon; presses++)
            Use(World.Scenes.Active.FindAll<Room>().First(room => room.Holds(hero)).Door, seconds: 1.2f);
        Assert.False(hero.InDungeon);
    }

    /// <summary>Gets a pig of this trade into the squad.</summary>
    public T Call<T>() where T : UnitObject
    {
        var squad = Find<Player>().recruitSystem;
        for (var tries = 0; tries < 9; tries++)
        {
            if (squad.BackRecruits.Concat(squad.FrontRecruits).OfType<T>().FirstOrDefault() is { } pig) return pig;
            // Another one may arrive on the next day.
            GoTo((World.Scenes.Active.FindAll<T>().Find(static pig => pig.Health > 0) ?? throw new DayIsOver()).Position.X);
            Computer.Game.Run(0.2f);
            while (Read()) Computer.Game.Run(Look);
            EndWithDay();
            Computer.Game.Tap(Key.W);
        }
        throw new Xunit.Sdk.XunitException($"No {typeof(T).Name} joins the squad");
    }

    /// <summary>Brings a pig of this trade to a place. If it dies or flees on the way, another one is called.</summary>
    public void Bring<T>(float place) where T : UnitObject
    {
        var squad = Find<Player>().recruitSystem;
        for (var isThere = false; !isThere;)
        {
            var pig = Call<T>();
            GoTo(place);
            ReadUntil(() => (isThere = IsStopped() || MathF.Abs(pig.Position.X - place) < 8) || !squad.BackRecruits.Concat(squad.FrontRecruits).Contains(pig));
        }

        bool IsStopped() => Find<TutorialManager>().UIElements.mainFrame.Object.ActiveInHierarchy;
    }

    public void RebuildTemple()
    {
        Use(Find<TempleRuin>());
        ReadUntil(() => Find<Temple>().IsActiveAndEnabled);
    }

    /// <summary>Sacrifices a pig and lights the fire.</summary>
    public void LightFire()
    {
        var temple = Find<Temple>();
        Bring<WoodCutterObject>(temple.Position.X);
        ReadUntil(() =>
        {
            Computer.Game.Tap(Key.S);
            return temple.RecruitOnPole;
        });
        ReadUntil(() => temple.hint.Active);
        Computer.Game.Tap(Key.F);
        ReadUntil(() => !temple.RecruitOnPole);
    }

    /// <summary>Goes to the pigs that have fallen into the hole.</summary>
    public void GoIntoHole()
    {
        var hole = Find<HoleDungeonController>();
        Use(hole.exitDoor.leadRoom!.Door);
        GoTo(hole.unitAppearPoint.Position.X);
    }

    public void GoIntoCrypt()
    {
        var door = Find<Crypt>();
        if (!door.door!.Object.Active)
        {
            Bring<EngineerObject>(door.Position.X);
            Computer.Game.Tap(Key.S);
            ReadUntil(() => door.door.Object.Active);
        }
        Use(door.door.Door);
    }

    public void WakeVampires()
    {
        var crypt = Find<VampireDungeonContext>();
        if (crypt.Vampires.All(static vampire => vampire.Object.Active)) return;
        GoTo(crypt.TriggerZone.Position.X);
        ReadUntil(() => crypt.Vampires.All(static vampire => vampire.Object.Active));
    }

    public void StrikeVampires()
    {
        foreach (var vampire in Find<VampireDungeonContext>().Vampires) vampire.ReceiveDamage(100000, DamageType.Default);
        Computer.Game.Run(0.5f);
    }

    public void StakeVampires()
    {
        var (hero, crypt) = (Find<Player>(), Find<VampireDungeonContext>());
        hero.Object.GetBelow<VampireKiller>()!.SetCanKillVampires(true);
        for (var tries = 0; crypt.Vampires.Any(static vampire => vampire.VampireState != VampireState.Dead); tries++)
        {
            Assert.True(tries < 30, "The vampires always get up again");
            if (Array.Find(crypt.Vampires, static vampire => vampire.VampireState == VampireState.Lay) is { } lying) Use(lying, 5.2f);
            else StrikeVampires();
        }
    }

    public void Dispose() => Computer.Dispose();

    /// <returns>Whether there was anything to read.</returns>
    public bool Read()
    {
        var box = Find<MajorDialogueBox>();
        if (Find<TwoOptionsModal>() is { Object.Active: true } question) question.NoButton.onClick.Invoke();
        else if (Find<TutorialVideoController>().ShowingTutorial) Computer.Game.Tap(Key.Enter);
        else if (!box.DialogueAppearer.panelOpened) return false;
        else if (box.DialogueController is { _dialoguePlayer.IsPlaying: false, conversationLines: { } lines, conversationIndex: var page })
        {
            Heard.Add(lines[Math.Min(page, lines.Length - 1)].Text.Words());
            Computer.Game.Tap(Key.Right);
        }
        return true;
    }
}
