/*
 * Checks how many particles a ParticleSystem keeps alive over time, with a smoke effect already
 * running in a fresh world for each test.
 */
namespace Fenholt.Engine.Tests;

public class ParticleTests
{
    readonly ParticleSystem _smoke = new() { Rate = 60, Life = 0.5f };
    readonly World _world;

    public ParticleTests() => _world = TestWorld.With(new SceneObject("Fire") { Components = { _smoke } });

    [Fact]
    public void Particles_live_out_their_time_after_a_stop()
    {
        _world.Run(1);
        // Sixty a second, each living half a second, makes about 30 alive.
        Assert.InRange(_smoke.Count, 27, 33);
        _smoke.Stop();
        _world.Run(0.25f);
        Assert.Equal((false, true), (_smoke.IsEmitting, _smoke.IsPlaying));
        // Half of the lifetime has passed without new ones, so about 15 remain.
        Assert.InRange(_smoke.Count, 10, 20);
        // Now 0.55 seconds since the stop, longer than any particle lives.
        _world.Run(0.3f);
        Assert.False(_smoke.IsPlaying);
    }

    [Fact]
    public void A_paused_game_freezes_particles()
    {
        _world.Run(0.3f);
        var before = _smoke.Count;
        _world.Time.Hold(this);
        _world.Run(1);
        Assert.Equal(before, _smoke.Count);
    }

    [Fact]
    public void An_effect_removes_itself_after_its_last_particle()
    {
        var sparks = new ParticleSystem { PlaysAtOnce = false, Life = 0.3f, RemovesItself = true };
        var effect = _smoke.Object.Scene!.Add(new SceneObject("Sparks") { Components = { sparks } });
        sparks.Emit(20);
        _world.Run(0.2f);
        Assert.Equal((false, 20), (effect.IsDestroyed, sparks.Count));
        // At 0.4 seconds the 0.3 second sparks are gone.
        _world.Run(0.2f);
        Assert.True(effect.IsDestroyed);
    }
}
