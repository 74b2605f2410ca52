/*
 * Checks how SoundsPlayer makes temporary AudioSources and takes them away again. The factory puts
 * them on _place after the pattern of its donor. The donor itself is not added to _place, so
 * Sources shows the temporary ones only.
 */
namespace Fenholt.Tests;

public sealed class SoundsPlayerTests : IDisposable
{
    readonly SceneObject _place = new();
    readonly SoundsPlayer _player;
    readonly World _world;

    public SoundsPlayerTests()
    {
        var factory = new AudioSourceFactory { _donor = new AudioSource { Everywhere = true, Volume = 0.4f, Group = "Sounds" } };
        _player = new SoundsPlayer { _audioSourceFactory = factory };
        _place.Add(factory);
        _place.Add(_player);
        _world = TestLevel.With(_place);
    }

    public void Dispose() => _world.Dispose();

    static SoundProvider Provider(params float[] lengths) =>
        new(lengths.Select(seconds => new Sound(new AudioClip($"{seconds}", 1, 1000, new float[(int)(seconds * 1000)]), 0.7f)));

    AudioSource[] Sources => _place.GetAll<AudioSource>().ToArray();

    [Fact]
    public void Sounds_overlap_and_each_source_is_removed_after_its_sound_in_game_time()
    {
        var played = 0;
        _player.PlayOneTime(Provider(1), () => played++);
        _player.PlayOneTime(Provider(1), () => played++);
        // The group comes from the donor, but the volume of 0.7 comes from the sound and replaces
        // the donor's 0.4.
        Assert.All(Sources, source => Assert.Equal((true, 0.7f, "Sounds"), (source.IsPlaying, source.Volume, source.Group)));

        // While game time is held, two seconds must neither end a sound of one second nor call
        // back. The test itself is the holder and releases the time later.
        _world.Time.Hold(this);
        _world.Run(2);
        Assert.Equal((0, 2), (played, Sources.Length));

        _world.Time.Release(this);
        _world.Run(1.1f);
        Assert.Equal((2, 0), (played, Sources.Length));
    }

    [Fact]
    public void A_loop_lasts_as_long_as_its_condition_and_may_change_its_sound()
    {
        var goesOn = true;
        _player.PlayLoopedWhileConditionTrue(Provider(0.3f, 0.3f), () => goesOn, getNewClipEveryCycle: true);
        var clips = new HashSet<AudioClip?>();
        for (var i = 0; i < 40; i++)
        {
            _world.Run(0.3f);
            Assert.True(Sources.Single().IsPlaying);
            clips.Add(Sources.Single().Clip);
        }
        // Both clips of the provider must turn up within these 12 seconds.
        Assert.Equal(2, clips.Count);

        goesOn = false;
        // The source must be gone within 0.1 seconds of the condition turning false.
        _world.Run(0.1f);
        Assert.Empty(Sources);
    }

    [Fact]
    public void An_empty_provider_leaves_nothing_behind()
    {
        _player.PlayOneTime(Provider());
        // The condition stays true, yet without a sound no source may remain.
        _player.PlayLoopedWhileConditionTrue(Provider(), () => true, getNewClipEveryCycle: true);
        Assert.Empty(Sources);
    }
}
