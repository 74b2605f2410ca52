/*
 * Checks which sounds an AudioManager lets through and when they end. Each test places managers
 * with their own AudioSource on the x axis, at a distance from _ear in the origin, and plays
 * silent clips of a known length. The managers enter what they play in _running, whose AudioClips
 * and Vector3s are parallel lists, so limits for a whole crowd show there, while currentClips
 * shows one manager's own sounds. Time passes only through _world.Run.
 */
namespace Fenholt.Tests;

public sealed class AudioManagerTests : IDisposable
{
    const float Range = 20;

    readonly AudioClip _clip = Clip("blow", seconds: 1);
    readonly SceneObject _ear = new() { Components = { new AudioListener() } };
    readonly SoundGlobalSettings _running = new();
    readonly World _world;

    public AudioManagerTests() => _world = TestLevel.With(
        bindings => bindings.Bind(_running), _ear, new SceneObject { Components = { _running } });

    public void Dispose() => _world.Dispose();

    static AudioClip Clip(string name, float seconds) => new(name, 1, 1000, new float[(int)(seconds * 1000)]);

    /// <summary>
    /// Under a parent x is relative: 5 below a parent at 100 ends up at 105.
    /// </summary>
    AudioManager Place(float x, SceneObject? parent = null)
    {
        var manager = new AudioManager();
        var place = new SceneObject { Position = new(x, 0, 0), Components = { new AudioSource { MaxDistance = Range }, manager } };
        if (parent is null) _world.Scenes.Active.Add(place);
        else parent.Children.Add(place);
        return manager;
    }

    /// <summary>
    /// The bound is exclusive: at exactly MaxDistance nothing is entered.
    /// </summary>
    [Theory]
    [InlineData(19.9f, 1)]
    [InlineData(20, 0)]
    public void Only_what_the_player_can_hear_is_played(float distance, int played)
    {
        Place(distance).PlayAudio(_clip);
        Assert.Equal(played, _running.AudioClips.Count);
    }

    [Fact]
    public void A_manager_plays_at_most_eleven_sounds_but_calls_back_for_the_twelfth_too()
    {
        var manager = Place(0);
        var other = Clip("other", 1);
        // Two clips alternate, six calls each, so the eleven count for the manager as a whole and
        // not for each clip.
        for (var i = 0; i < 12; i++) manager.PlayAudio(i % 2 == 0 ? _clip : other);
        Assert.Equal(11, manager.currentClips.Count);

        var answered = false;
        // The manager is full and drops this sound, yet its callback must still come by the time
        // the clip would have ended.
        manager.PlayAudio(_clip, pitch: null, isLooped: null, () => answered = true);
        _world.Run(1.1f);
        Assert.True(answered);
        Assert.Empty(manager.currentClips);
        Assert.Empty(_running.AudioClips);
    }

    [Fact]
    public void A_crowd_plays_at_most_eleven_of_the_same_sound_in_one_place()
    {
        // Twelve managers with one sound each stay below their own limit. The limit met here is
        // that of the shared list for one clip in one place.
        for (var i = 0; i < 12; i++) Place(0).PlayAudio(_clip);
        Assert.Equal(11, _running.AudioClips.Count);

        Place(0).PlayAudio(Clip("other", 1));
        // The ear moves along, as a sound at 30 would be out of range from the origin. Another
        // clip and another place each add one: 11 + 1 + 1 = 13.
        _ear.Transform.Position = new(30, 0, 0);
        Place(30).PlayAudio(_clip);
        Assert.Equal(13, _running.AudioClips.Count);
    }

    [Fact]
    public void Simultaneous_steps_are_heard_as_one_except_those_of_the_hero()
    {
        var steps = new AudioPool(_clip);
        // Only walker 0 is the hero. The other seven are one of many and share one sound, which
        // makes 2 for each round of steps.
        CharacterSounds[] walkers = [.. Enumerable.Range(0, 8).Select(x => new CharacterSounds { steps = steps, isOneOfMany = x > 0 })];
        foreach (var walker in walkers) Place(1).Object.Add(walker);
        var heard = 0;
        _world.Audio.Began += _ => heard++;
        foreach (var walker in walkers) walker.Step();
        Assert.Equal(2, heard);
        _world.Run(0.1f);
        foreach (var walker in walkers) walker.Step();
        Assert.Equal(4, heard);
    }

    [Fact]
    public void Cries_of_a_crowd_that_is_hit_at_once_are_heard_as_one_except_the_hero()
    {
        var cries = new AudioPool(_clip);
        CharacterSounds[] crowd = [.. Enumerable.Range(0, 8).Select(x => new CharacterSounds { hurt = cries, isOneOfMany = x > 0 })];
        foreach (var sounds in crowd) Place(1).Object.Add(sounds);
        _world.Run(0.1f);
        foreach (var sounds in crowd) sounds.Hurt();
        Assert.Equal(2, _running.AudioClips.Count);
    }

    [Fact]
    public void Every_sound_is_removed_from_the_list_with_its_own_position()
    {
        // The short sound is added last but ends first, and it has the same place as the first
        // one. Removal by position alone would take entry 0 and leave the places 2 and 1.
        var shortest = Clip("short", 0.5f);
        Place(1).PlayAudio(_clip);
        Place(2).PlayAudio(_clip);
        Place(1).PlayAudio(shortest);
        _world.Run(0.7f);

        Assert.Equal([_clip, _clip], _running.AudioClips);
        Assert.Equal([new Vector3(1, 0, 0), new Vector3(2, 0, 0)], _running.Vector3s);
    }

    [Fact]
    public void A_sound_from_a_pool_is_detached_from_a_parent_that_disappears()
    {
        var building = _world.Scenes.Active.Add(new SceneObject { Position = new(100, 0, 0) });
        var manager = Place(5, building);
        manager.Object.SetActive(false);
        manager.playOutsideOfBuilding = true;
        // Playing takes the inactive object out of its parent, wakes it and keeps its place in the
        // world.
        manager.PlayAudio(new AudioPool(_clip));

        Assert.Null(manager.Transform.Parent);
        Assert.True(manager.Object.ActiveInHierarchy);
        Assert.Equal(105, manager.Position.X);
    }

    [Fact]
    public void A_new_sound_ends_a_fade_and_plays_at_full_volume()
    {
        var manager = Place(0);
        var source = manager.Require<AudioSource>();
        // Looped, since a clip of one second would otherwise end before the fade of two.
        manager.PlayAudio(_clip, pitch: 1, isLooped: true, playedCallback: null);
        manager.StopCurrentSmoothly(2);
        _world.Run(1);
        Assert.InRange(source.Volume, 0.05f, 0.6f);

        manager.PlayAudio(_clip);
        _world.Run(0.5f);
        Assert.Equal(1, source.Volume);
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Fires_share_one_sound_that_continues_for_a_while_after_the_last_damage()
    {
        var manager = Place(0);
        var source = manager.Require<AudioSource>();
        var single = _world.Scenes.Active.Add(new SceneObject());
        var fires = new CommonAudioManager { _commonAudioPool = new AudioPool(_clip), _audioManager = manager, _disabledWhenPlaying = [single] };
        manager.Object.Add(fires);

        // Each call renews the sound, which holds full volume until the next. Three seconds after
        // the last call it is fading and the single object is back; after five it has stopped.
        for (var second = 0; second < 4; second++)
        {
            fires.ContinueSoundPlaying(default);
            _world.Run(1);
            Assert.True(source.IsPlaying && source.Volume == 1 && !single.Active);
        }
        _world.Run(2);
        Assert.True(single.Active);
        Assert.InRange(source.Volume, 0.01f, 0.99f);
        _world.Run(2);
        Assert.False(source.IsPlaying);
    }
}
