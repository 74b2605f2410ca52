namespace Fenholt.Tests;

/// <summary>Somebody with closed eyes: each thing that the player does in the real level has its own sound.</summary>
public sealed class SoundsInPlayTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly List<string> _heard = [];

    public SoundsInPlayTests()
    {
        _game.Run(2);
        _game.World.Audio.Began += clip => _heard.Add(clip.Name);
    }

    Player Hero => _game.Scene.Find<Player>()!;

    [Fact]
    public void Every_action_answers()
    {
        Hear("pigs/call", () => _game.Hold(Key.W, 0.1f));
        Hear("pigs/order", () => _game.Hold(Key.S, 0.1f));
        Hear("steps/sand", () => _game.Hold(Key.D, 1));
        Hear("items/equip", () => _game.Hold(Key.I, 0.1f));
        Hear("items/equip", () => _game.Hold(Key.Escape, 0.1f));
        Hear("interface/paper", () => _game.Hold(Key.Escape, 0.1f));
        Hear("interface/paper", () => _game.Hold(Key.Escape, 0.1f));
        Hear("items/heal", () => Hero.Heal(20));
        Hear("pigs/hurt", () => Hero.ReceiveDamage(5, DamageType.Crushing));
        Hear("items/kindle", () => _game.GoToHour(16.5f));
        Hear("items/hiss", Hero.Object.GetBelow<Torch>()!.DisableTorch);
    }

    [Fact]
    public void A_fire_far_away_is_not_heard()
    {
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
        _game.Run(2.5f);
        Assert.True(_heard.Exists(sound => sound.StartsWith(name, StringComparison.Ordinal)), $"{name} among {string.Join(", ", _heard.Distinct())}");
    }
}
