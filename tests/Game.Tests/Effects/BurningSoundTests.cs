/*
 * Follows CommonAudioManager through the life of one fire: silent without a flame, playing while a
 * Burn object is there, and silent again some seconds after that object is destroyed.
 */
namespace Fenholt.Tests;

public sealed class BurningSoundTests
{
    [Fact]
    public void One_sound_of_fire_continues_while_anything_burns()
    {
        // The source stands at 0 and the hero at 300, so a sound of the fire at 290 reaches him
        // only because it plays everywhere.
        var source = new AudioSource { Everywhere = true, MaxDistance = float.MaxValue };
        var manager = new AudioManager();
        var fires = new CommonAudioManager { _commonAudioPool = new AudioPool(Sounds.Fire), _audioManager = manager };
        using var world = TestLevel.With(
            bindings => bindings.Bind(fires),
            new SceneObject("Fires") { Components = { source, manager, fires } },
            new SceneObject("Hero") { Position = new(300, 0, 0), Components = { new AudioListener() } });
        world.Run(3);
        Assert.False(source.IsPlaying);

        var burning = world.Scenes.Active.Create(Templates.Burn, new Vector3(290, 0, 0));
        burning.Require<StateManager>().Run();
        burning.Require<Burn>().RenewTime();
        world.Run(2);
        Assert.True(source.IsPlaying);
        burning.Destroy();
        world.Run(5);
        Assert.False(source.IsPlaying);
    }
}
