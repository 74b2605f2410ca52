/*
 * Collects the cheats of a level and hands them to CheatsPanel, which puts them on one object.
 * Most need no set-up; the others get the hero's counters, the upgrade holders or an enemy
 * template here, so the hero and the upgrades must exist before Build is called.
 */
namespace Fenholt.Scenes;

/// <summary>The cheats for levels.</summary>
static class LevelCheats
{
    const float BeforeHero = 8, Hurry = 20;

    public static SceneObject Build(Player hero, UpgradesManager upgrades)
    {
        // As a child of the hero it moves along with him, so the spawn point stays 8 units to his
        // side.
        var ahead = new SceneObject("Ahead") { Position = new(BeforeHero, 0, 0) };
        hero.Object.Children.Add(ahead);
        var place = new CheatTransformPointProvider { _spawnPoint = ahead.Transform };
        // The three resource cheats change the hero's own counters, so a ResourceManager must be
        // somewhere below him, active or not.
        var counters = hero.Object.GetBelow<ResourceManager>(includeInactive: true)!;
        return CheatsPanel.Build([
            place, new CheatSpawnPointProviderInstaller(place),
            new AddResourceBut(),
            new ChangeResourceCheat { _resource = counters.acorns, _resourceName = "acorns", _term = 10 },
            new ChangeResourceCheat { _resource = counters.mushrooms, _resourceName = "mushrooms", _term = 10 },
            new ChangeResourceCheat { _resource = counters.grenades, _resourceName = "grenades", _term = 10 },
            new PlayerImmortalityCheat(), new PlayerSpeedCheat { _newMaxSpeed = 30 },
            new SetDayNightCycleTickCheat { _tick = 1 }, new SetDayNightCycleTickCheat { _tick = Hurry, _buttonTitle = "Hurry the day" },
            new WaveMastersActiveCheat { _buttonTitle = "Waves" },
            new SkipCurrentQuestCheat(),
            new UpgradeCheat { upgrades = upgrades.Object.GetAllBelow<UpgradeHolder>(includeInactive: true) },
            new OutcomeTools(), new SetFastProgressBarCheat(), new SiteHelper(), new NearHero(), new LearnMore(),
            .. Templates.Enemies.Values.Select(static enemy => new SpawnTemplateCheat { _template = enemy }),
            new ManualSaveLoad(), new TestDataSender(), new AccountTools(), new LessonTools(), new DebugCheat(),
        ]);
    }
}
