using Fenholt.Practice;

namespace Fenholt.Tests;

/// <summary>The older road, from its menu by the practice field to the village, as a player walks it.</summary>
public sealed class PracticeFieldTests : IDisposable
{
    readonly TempFolder _folder = new();
    readonly GameSession _game;

    public PracticeFieldTests()
    {
        _game = new(new GameSetup { ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"), DataFolder = _folder.Path, Seed = 1 });
        _game.GoTo(SceneNames.OldMenu);
        Run(1);
    }

    Scene Scene => _game.World.Scenes.Active;
    Player Hero => Scene.Find<Player>()!;

    public void Dispose()
    {
        _game.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void The_field_is_played_from_the_menu_to_the_signpost()
    {
        Press<StartGameButton>();
        Press<PlayTutorialButton>();
        Arrive(SceneNames.Practice);
        var village = _game.World.Container.Resolve<UserDataAccessService>();
        var coins = village.resources.tryGetResourceCount(DataStrings.Resources.coins);
        Hero.IsImmortal = true;

        var (wall, tower) = (Place<Barricade>(), Place<Tower>());
        Build(wall);
        Build(tower);
        Assert.True(wall.CurrentBase.Object.ActiveInHierarchy && tower.CurrentBase.Object.ActiveInHierarchy);
        SendAt(tower, Scene.FindAll<ArcherObject>()[0]);
        Assert.True(Until(() => Scene.FindAll<ArcherObject>().Exists(static archer => archer.OnBase), 20));
        Assert.True(Until(() => IsAsked("guard"), 60), string.Join(", ", Scene.Find<QuestSystem>()!.ActiveQuests.Select(static quest => quest.Name)));
        SendAt(wall, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(() => Scene.FindAll<Enemy>().Count > 0, 40));

        Assert.True(Until(() => Scene.Find<SceneTransferInteractionZone>() is not null, 150));
        Assert.True(Until(() =>
        {
            if (Scene.Find<SceneTransferInteractionZone>() is not { } exit) return true;
            GoTo(exit.Position.X);
            Use();
            return _game.World.Scenes.Find<SceneLoaderService>()!.sceneIsLoading;
        }, 20));
        Arrive(SceneNames.Level);
        Assert.Equal(coins, village.resources.tryGetResourceCount(DataStrings.Resources.coins));
        Assert.NotEmpty(Scene.FindAll<Building>());

        Scene.Find<PauseToMenuButton>()!.OnClick();
        Arrive(SceneNames.Menu);
    }

    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= TestLevel.Frame) _game.StepPatiently();
    }

    BuildPlace Place<T>() where T : Base => Scene.FindAll<BuildPlace>().First(static place => place.CurrentBase is T);

    bool IsAsked(string quest) => Scene.Find<QuestSystem>()!.ActiveQuests.Any(active => active.Name == $"practice {quest}");

    /// <summary>Pays, and sends a pig to build.</summary>
    void Build(BuildPlace place)
    {
        // While the elder speaks, the key turns his pages.
        Assert.True(Until(() =>
        {
            GoTo(place.Position.X);
            Use();
            return place.CurrentBaseBuildZone is not null;
        }, 20));
        SendAt(place, Scene.FindAll<WoodCutterObject>()[0]);
        Assert.True(Until(place.CheckIfActive, 40));
    }

    void SendAt(Component place, UnitObject pig)
    {
        GoTo(place.Position.X);
        pig.movement.Position = Hero.movement.Position;
        Run(0.2f);
        var squad = Scene.Find<RecruitmentSystem>()!;
        squad.TryAddToBack(pig);
        Run(0.5f);
        squad.GiveOrder();
        Run(0.5f);
    }

    void GoTo(float x)
    {
        Hero.movement.Position = Hero.Position with { X = x };
        Run(0.3f);
    }

    /// <summary>Whoever still speaks has the key first.</summary>
    void Use()
    {
        for (var pages = 9; pages > 0 && Scene.Find<MajorDialogueBox>() is { DialogueAppearer.panelOpened: true }; pages--) PressUse();
        PressUse();
    }

    void PressUse()
    {
        _game.World.Input.Press(Key.F);
        Run(0.05f);
        _game.World.Input.Release(Key.F);
        Run(0.5f);
    }

    void Press<T>() where T : UIButton
    {
        Scene.Find<T>()!.Require<Button>().onClick.Invoke();
        Run(0.3f);
    }

    void Arrive(string scene)
    {
        Assert.True(
            Until(() => _game.World.Scenes.Open is [var only] && only.Name == scene && !_game.World.Scenes.Find<SceneLoaderService>()!.sceneIsLoading, 30),
            scene);
        Run(0.5f);
    }

    /// <summary>Pages on in whatever the elder says meanwhile.</summary>
    bool Until(Func<bool> isSo, float seconds)
    {
        for (var left = seconds; left > 0 && !isSo(); left -= 0.6f)
        {
            var key = Scene.Find<TutorialVideoController>() is { ShowingTutorial: true } ? Key.Enter : Key.Right;
            _game.World.Input.Press(key);
            Run(0.1f);
            _game.World.Input.Release(key);
            Run(0.5f);
        }
        return isSo();
    }
}
