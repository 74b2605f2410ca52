/*
 * Plays the real level and checks the names of the audio clips that begin after an action. The
 * constructor starts a game on day 1, runs it for two seconds and then records the name of each
 * clip that begins in one shared list. Most checks go through Hear, which clears that list, acts,
 * lets the game run on and looks for a name with the given start. Steps within a test build on
 * each other, because the game carries its state from one to the next.
 */
namespace Fenholt.Tests;

/// <summary>Checks in the real level that each action of the player has its own sound.</summary>
public sealed class SoundsInPlayTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly List<string> _heard = [];

    public SoundsInPlayTests()
    {
        _game.Run(2);
        // Subscribed after the first two seconds, so sounds from the start of the level are not in
        // the list.
        _game.World.Audio.Began += clip => _heard.Add(clip.Name);
    }

    Player Hero => _game.Scene.Find<Player>()!;

    [Fact]
    public void Every_action_of_the_player_has_a_sound()
    {
        Hear("pigs/call", () => _game.Hold(Key.W, 0.1f));
        Hear("pigs/order", () => _game.Hold(Key.S, 0.1f));
        Hear("steps/sand", () => _game.Hold(Key.D, 1));
        Hear("items/equip", () => _game.Hold(Key.I, 0.1f));
        // The same key gives different sounds in these three steps, because each press meets the
        // state that the previous one left. Their order matters.
        Hear("items/equip", () => _game.Hold(Key.Escape, 0.1f));
        Hear("interface/paper", () => _game.Hold(Key.Escape, 0.1f));
        Hear("interface/paper", () => _game.Hold(Key.Escape, 0.1f));
        Hear("items/heal", () => Hero.Heal(20));
        Hear("pigs/hurt", () => Hero.ReceiveDamage(5, DamageType.Crushing));
        Hear("items/kindle", () => _game.GoToHour(16.5f));
        // Reads the list that the step above filled, as Hear clears it before acting and not
        // afterwards. One change of the hour must therefore give both sounds.
        Assert.Contains(_heard, static sound => sound.StartsWith("work/bell", StringComparison.Ordinal));
        Hear("items/hiss", Hero.Object.GetBelow<Torch>()!.DisableTorch);
    }

    [Fact]
    public void Events_in_the_settlement_have_sounds()
    {
        var scene = _game.Scene;
        var hall = scene.Find<TownHallModule>()!.attachedToBuilding!;
        Hear("work/repaired", () =>
        {
            // Half of the health is taken away first, so that the healing has something to
            // restore.
            hall.ReceiveDamage(hall.integrity.maxHp / 2, DamageType.Crushing);
            hall.integrity.HealToMaxHP();
        });
        var errand = new QuestConfiguration("errand", "A quest");
        Hear("interface/quest", () => scene.Find<QuestSystem>()!.EnableQuest(errand));
        Hear("interface/quest-done", () => scene.Find<QuestSystem>()!.EndQuest(errand));
        Hear("work/gather", () =>
        {
            var pig = scene.FindAll<WoodCutterAnimationController>().MinBy(pig => MathF.Abs(pig.Position.X - Hero.Position.X))!;
            var unit = pig.Object.GetAbove<UnitObject>()!;
            // The unit's own control is stopped, so that the calls below decide what the pig does.
            unit.stateManager.StopMachine();
            unit.Movement.Enabled = false;
            pig.Walk(false);
            pig.Require<Animator>().SetTrigger("StandUp");
            pig.Gather(true);
        });

        Hero.movement.Position = Hero.Position with { X = 30 };
        _game.Run(0.1f);
        var fence = scene.Find<AppearFromGroundOnStart>()!;
        Hear("work/fence-post", () =>
        {
            fence.Disable();
            fence.Enable(permanent: false);
        });
        Hear("nature/red-moon", scene.Find<BloodMoonController>()!.StartBloodMoon);
    }

    [Fact]
    public void A_farm_worker_is_heard_in_the_grove()
    {
        var grove = _game.Scene.Find<AcornTreeFarm>()!;
        Hero.movement.Position = Hero.Position with { X = grove.Position.X };
        _game.Scene.Find<UnitsGlobalManager>()!.spawner.CreateAndSpawnUnit(DataStrings.Units.villager_worker, grove.Position.X - 2);
        _game.Run(0.5f);
        _game.Hold(Key.W, 0.1f);
        _game.Run(1);
        // Drops what was heard on the way, so that both sounds must follow the order given next.
        // The list is not cleared between them, so a shovel heard while waiting for the leaves
        // counts too.
        _heard.Clear();
        _game.Hold(Key.S, 0.1f);
        foreach (var sound in new[] { "work/leaves", "work/shovel" })
            Assert.True(_game.RunUntil(() => _heard.Exists(heard => heard.StartsWith(sound, StringComparison.Ordinal)), limit: 90), sound);
    }

    [Fact]
    public void A_burning_lamp_is_heard_below_it()
    {
        _game.GoToHour(18);
        // The hero's own torch has the same sound.
        Hero.Object.GetBelow<Torch>()!.DisableTorchPermanent();
        var lamp = _game.Scene.FindAll<TimedLight>().First(static lamp => lamp.fireSounds is not null);
        Hero.movement.Position = Hero.Position with { X = lamp.Position.X };
        lamp.DisableLight();
        Hear("ambience/torch", lamp.EnableLight);
    }

    [Fact]
    public void A_purchase_has_a_sound()
    {
        _game.User.resources.tryIncreaseResourceCount("coins", 1000);
        Hear("interface/bought", () => _game.UseAt(_game.Scene.FindAll<BuyFunc>()[0]));
    }

    [Fact]
    public void A_distant_fire_is_not_heard()
    {
        // The distant fire comes first because the list is not cleared in between: a near one
        // would leave its name there.
        Light(300);
        Assert.DoesNotContain("ambience/fire", _heard);
        Light(6);
        Assert.Contains("ambience/fire", _heard);

        void Light(float distance)
        {
            _game.World.Container.Resolve<CommonAudioManager>().ContinueSoundPlaying(Hero.Position + new Vector3(distance, 0, 0));
            _game.Run(0.2f);
        }
    }

    public void Dispose() => _game.Dispose();

    void Hear(string name, Action act)
    {
        _heard.Clear();
        act();
        // Gives sounds that start with a delay 2.5 seconds to begin.
        _game.Run(2.5f);
        Assert.True(_heard.Exists(sound => sound.StartsWith(name, StringComparison.Ordinal)), $"{name} among {string.Join(", ", _heard.Distinct())}");
    }
}
