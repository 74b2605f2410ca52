namespace Fenholt.Tests;

public class HeroRecordTests
{
    static HeroDataAccessor Hero(HeroData? data = null) =>
        UserDocuments.Serve(UserDocuments.WithHero(data ?? new())).progress.getCurrentChoosedHero()!;

    static OrderedDictionary<string, ItemInfo> Wearing(params string[] items) =>
        new(items.Select(id => KeyValuePair.Create(id, new ItemInfo { item_id = id })));

    [Theory]
    [InlineData(90, 50.7f, 2, 40, 0.2f)]
    [InlineData(0, 350f, 3, 50, 0.1f)]
    [InlineData(0, 99.9f, 1, 99, 0.99f)]
    public void Experience_raises_the_level(int xp, float gain, int level, int rest, float done)
    {
        var hero = Hero(new() { level = 1, xp = xp });
        var levels = new List<int>();
        var progress = new List<(float, int)>();
        hero.levelManager.onLevelChange += levels.Add;
        hero.levelManager.onLevelProgressChange += (part, gained) => progress.Add((part, gained));

        hero.levelManager.AddXP(gain);
        hero.levelManager.AddXP(0);
        hero.levelManager.AddXP(-5);

        Assert.Equal((level, rest), (hero.level, hero.levelManager.xp));
        Assert.Equal(Enumerable.Range(2, level - 1), levels);
        Assert.Equal([(done, level - 1)], progress);
        Assert.Equal(300 + 20 * (level - 1), hero.stats.maxhealth);
    }

    [Fact]
    public void Levels_beyond_the_last_configured_one_use_its_values()
    {
        var hero = Hero(new() { level = 3, xp = 499 });
        hero.levelManager.AddXP(1);
        Assert.Equal((4, 500), (hero.level, hero.levelManager.xpToNextLevel));
    }

    [Fact]
    public void A_level_without_required_experience_is_the_last()
    {
        var document = UserDocuments.WithHero(new() { level = 1 });
        document.configs!.heroes!["warrior"].levels!["2"].required_xp = 0;
        var hero = UserDocuments.Serve(document).progress.getHero("warrior")!;

        hero.levelManager.AddXP(1000);

        Assert.Equal((2, 900), (hero.level, hero.levelManager.xp));
    }

    [Fact]
    public void Bonuses_shorten_the_pause_between_attacks()
    {
        var hero = Hero(new() { active_items = Wearing("axe") });
        hero.talents.attack_speed = 25;
        hero.perks.attack_speed = 25;

        hero.RecalculateStats();

        Assert.Equal(1 / 1.5f, hero.stats.attack_speed, 1e-5f);
        Assert.Equal((10f, 5f, 2f), (hero.stats.damage, hero.stats.crit_chance, hero.stats.attack_range));
    }

    [Fact]
    public void Armour_pieces_that_do_not_match_protect_less()
    {
        var hero = Hero(new() { active_items = Wearing("cap", "mail") });
        Assert.Equal((ArmorType.Unmatching, 22.5f), (hero.stats.equipped_armor, hero.stats.armorSum));

        hero.equipment.removeEquipment("cap");

        Assert.Equal((ArmorType.Medium, 20f), (hero.stats.equipped_armor, hero.stats.armorSum));
    }

    [Fact]
    public void Only_the_equipped_weapon_affects_attacks()
    {
        var hero = Hero(new() { active_items = Wearing("axe") });

        hero.equipment.addEquipment(new() { item_id = "fuel" });
        hero.equipment.removeEquipment("fuel");
        Assert.Equal(10, hero.stats.damage);

        hero.equipment.addEquipment(new() { item_id = "club" });
        hero.equipment.removeEquipment("axe");
        Assert.Equal(14, hero.stats.damage);

        hero.equipment.removeEquipment("club");
        Assert.True(hero.stats is { damage: > 0, attack_speed: > 0 }, "bare hands");
    }

    [Fact]
    public void Perks_add_up_and_can_be_removed_one_by_one()
    {
        var service = UserDocuments.Serve(UserDocuments.WithHero(new()));
        var hero = service.progress.getHero("warrior")!;
        var perk = service.configs.getPerk("hide")!;

        hero.hero_stats_upgrades.applyPerk(perk);
        hero.hero_stats_upgrades.applyPerk(perk);
        hero.hero_stats_upgrades.removePerk(perk);

        Assert.Equal(5, hero.perks.armor);
        Assert.Equal(["hide"], hero.hero_stats_upgrades.appliedPerksIds);
    }

    [Theory]
    [InlineData("attack_speed", 3)]
    [InlineData("crit_dmg", 4)]
    public void Temporary_talents_and_their_removal_are_saved(string id, int bonus)
    {
        var document = UserDocuments.WithHero(new());
        var (hero, talent) = Load();
        hero.hero_stats_upgrades.applyTempTalent(talent, "green", id);
        hero.hero_stats_upgrades.applyTempTalent(talent, "green", id);

        (hero, talent) = Load();
        Assert.Equal(2 * bonus, hero.tempTalents.getStatValueByName(id));
        hero.hero_stats_upgrades.removeTempTalent(talent, "green", id);

        (hero, _) = Load();
        Assert.Equal(bonus, hero.tempTalents.getStatValueByName(id));

        (HeroDataAccessor, TempStatUpgradeQualityConfgAccessor) Load()
        {
            var service = UserDocuments.Serve(document);
            return (service.progress.getHero("warrior")!, service.configs.getTempStatUpgradeConfigs().Single(config => config.id == id).qualities["green"]);
        }
    }

    [Fact]
    public void A_talent_is_not_raised_past_its_last_level()
    {
        var hero = Hero();
        var level = new ContiniousStatUpgradeLevelConfigAccessor(new() { bonus = 15 }, UserDocuments.User, new([], false));
        hero.hero_stats_upgrades.setTalentLevel("armor", 3, level);

        hero.hero_stats_upgrades.setTalentLevel("armor", 4, null);

        Assert.Equal((3, 15f), (hero.hero_stats_upgrades.getTalentLevel("armor"), hero.talents.armor));
    }

    [Fact]
    public void The_hero_in_the_scene_uses_the_stats_of_his_record()
    {
        var service = UserDocuments.Serve(UserDocuments.WithHero(new()));
        var controller = new CharacterStatsController();
        using var world = new World(new()
        {
            Install = bindings => bindings.Bind(service),
            Scenes = [new("level", scene => scene.Add(new SceneObject { Components = { new Player(), controller } }))],
        });
        world.Scenes.Load("level");
        world.Step(0.1f);

        var hero = service.progress.getHero("warrior")!;
        hero.equipment.addEquipment(new() { item_id = "axe" });

        Assert.Same(hero.stats, controller.stats);
        Assert.Equal(10, controller.stats.damage);
    }

    [Fact]
    public void A_bonus_view_changes_only_the_stats_that_it_has()
    {
        var stats = new HeroStatsDataAccessor(new() { ["armor"] = 7, ["crit_dmg"] = 1 });
        var changes = new List<(string, float)>();
        stats.onFieldChange += (stat, value) => changes.Add((stat, value));

        stats.armor = 7;
        Assert.False(stats.dataWasUpdated);
        stats.armor = 7.9f;
        stats.crit_damage = -2.5f;
        stats.regeneration = 4;

        Assert.Equal([("armor", 7.9f), ("crit_dmg", -2.5f)], changes);
        Assert.Equal((7f, -2f, 0f), (stats.armor, stats.crit_damage, stats.regeneration));
    }
}
