/*
 * Plays sounds with known sample values and compares the mixed output with numbers worked out by
 * hand. A constant tone shows the volume, and a rising one shows the position within the sound.
 * Hear stands in for the device: it steps the world by zero time, so that changes reach the mixer,
 * and then mixes one buffer. Many tests call it twice, because a change of volume is spread over
 * the first buffer and only the second one shows the settled value.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class AudioTests
{
    /// <summary>A second at half volume.</summary>
    static readonly AudioClip s_steady = new("steady", 1, AudioMixer.SampleRate, Enumerable.Repeat(0.5f, AudioMixer.SampleRate).ToArray());

    /// <summary>Rises steadily for a second, so that each sample tells the position in the sound.</summary>
    static readonly AudioClip s_climb = new("climb", 1, AudioMixer.SampleRate,
        Enumerable.Range(0, AudioMixer.SampleRate).Select(i => i / (float)AudioMixer.SampleRate * 0.7f).ToArray());

    readonly AudioSource _source = new() { Clip = s_steady, MinDistance = 5, MaxDistance = 15 };
    readonly SceneObject _ear = new() { Components = { new AudioListener() } };
    readonly World _world;

    public AudioTests() => _world = TestWorld.With(_ear, new SceneObject { Components = { _source } });

    /// <summary>
    /// The buffer holds left and right samples in turn, two for each frame. [0] is thus the first
    /// left sample and [^1] the last right one.
    /// </summary>
    float[] Hear(int frames = 480)
    {
        _world.Audio.HasOutput = true;
        _world.Step(0);
        var buffer = new float[frames * 2];
        _world.Audio.Mix(buffer);
        return buffer;
    }

    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(5, 0.5f)]
    [InlineData(10, 0.125f)]
    [InlineData(15, 0)]
    public void A_sound_fades_with_distance_and_is_panned_to_its_side(float distance, float loudness)
    {
        _source.Position = new Vector3(distance, 0, 0);
        _source.Play();
        var heard = Hear();

        var (left, right) = (heard[^2], heard[^1]);
        // The mean power of both sides is compared, since panning moves sound from one side to the
        // other without changing it. Distance 10 lies halfway between 5 and 15, and the expected
        // value is 0.5 x 0.5² = 0.125.
        Assert.Equal(loudness, MathF.Sqrt((left * left + right * right) / 2), 0.001f);
        // At distance 0 both sides are equal, and at 15 both are silent, so neither side is
        // louder.
        Assert.Equal(distance is > 0 and < 15, right > left);
    }

    [Fact]
    public void Sound_continues_while_the_game_is_paused_and_ends_even_without_a_device()
    {
        _world.Time.Hold(this);
        _source.Play();
        // HasOutput is not set here, so the steps alone move the sound on. The clip lasts one
        // second: it still plays after 0.9 and has ended after 1.1.
        _world.Run(0.9f);
        Assert.True(_source.IsPlaying);
        _world.Run(0.2f);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void A_paused_sound_continues_where_it_was_and_one_shots_mix_with_it()
    {
        _source.Everywhere = true;
        _source.Clip = s_climb;
        _source.Play();
        Hear(24000);
        _source.Pause();
        // This buffer holds the fade after the pause. Only the next one has to be silent.
        Hear();
        Assert.False(_source.IsPlaying);
        Assert.All(Hear(), sample => Assert.Equal(0, sample));

        _source.Play();
        Hear();
        // 24000 frames are half of the clip, where it has the value 0.35. The few buffers since
        // then add a little, while a start from the beginning would give almost 0.
        Assert.InRange(Hear()[0], 0.35f, 0.37f);

        _source.PlayOneShot(s_steady, volume: 0.5f);
        // The one-shot adds 0.5 x 0.5 = 0.25 to about 0.36, and does so from its first sample on.
        Assert.InRange(Hear()[0], 0.61f, 0.63f);

        _source.Pause();
        _source.Clip = s_steady;
        _source.Play();
        Assert.True(_source.IsPlaying);
    }

    [Fact]
    public void A_sound_that_was_paused_after_its_end_can_start_again()
    {
        _source.Play();
        _source.Stop();
        // Pausing a stopped sound must not count as a pause, or Play would try to continue
        // something that has ended. The second half repeats this with a clip that ran out by
        // itself.
        _source.Pause();
        _source.Play();
        Assert.True(_source.IsPlaying);
        _world.Run(1.5f);
        _source.Pause();
        _source.Play();
        Assert.True(_source.IsPlaying);
    }

    [Fact]
    public void A_new_clip_silences_the_old_one_without_a_click()
    {
        _source.Everywhere = true;
        _source.Play();
        Hear();
        _source.Clip = s_climb;
        Assert.False(_source.IsPlaying);

        var fading = Hear();
        // The old sound starts its fade at the level it had, 0.5, and reaches 0 within this
        // buffer. A sudden drop would be heard as a click.
        Assert.InRange(fading[0], 0.49f, 0.5f);
        Assert.InRange(fading[^1], 0, 0.01f);
        Assert.All(Hear(), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void A_loop_that_is_disabled_in_its_first_frame_is_silent_but_a_blow_starts_at_full_volume()
    {
        (_source.Everywhere, _source.Loop) = (true, true);
        _source.Play();
        // The device asks for sound in the middle of a long frame, too.
        var buffer = new float[960];
        // No step has run since Play, so the loop must not be heard yet. It is then disabled
        // before it ever was.
        _world.Audio.Mix(buffer);
        Assert.All(buffer, sample => Assert.Equal(0, sample));
        _source.Object.SetActive(false);
        Assert.All(Hear(), sample => Assert.Equal(0, sample));

        _source.Object.SetActive(true);
        _source.PlayOneShot(s_steady);
        Assert.InRange(Hear()[0], 0.49f, 0.51f);
    }

    [Fact]
    public void Repeated_sounds_allocate_nothing()
    {
        // Fifteen sounds are played first, so that whatever is allocated once or grows with use
        // exists before the measurement.
        for (var step = 0; step < 300; step++)
        {
            if (step % 20 == 0) _source.PlayOneShot(s_steady);
            _world.Step(TestWorld.Frame);
        }
        Assert.Equal(0, Garbage.Of(() => _source.PlayOneShot(s_steady)));
    }

    [Fact]
    public void A_loop_has_no_seam()
    {
        var wave = new AudioClip("wave", 1, AudioMixer.SampleRate, Enumerable.Range(0, 480).Select(i => 0.5f * MathF.Sin(i * MathF.Tau / 480)).ToArray());
        (_source.Clip, _source.Loop, _source.Everywhere, _source.Pitch) = (wave, true, true, 0.73f);
        _source.Play();
        // At a pitch of 0.73, 4800 frames cover 3504 samples of the clip, or 7.3 rounds, so the
        // end is crossed seven times and mostly between two samples.
        var heard = Hear(4800);

        var steepest = Enumerable.Range(1, 4799).Max(i => MathF.Abs(heard[i * 2] - heard[i * 2 - 2]));
        // The steepest step that the sine makes at normal pitch, about 0.0065. At 0.73 it stays
        // below that, and a jump at the seam would exceed it.
        Assert.InRange(steepest, 0, 0.5f * MathF.Tau / 480);
    }

    [Fact]
    public void A_group_at_minus_80_decibels_silences_all_groups_within_it()
    {
        (_source.Everywhere, _source.Group) = (true, "Birds");
        _source.Play();
        _world.Audio.Nest("Birds", within: "Sounds");

        _world.Audio.SetVolume("Birds", -6);
        Hear();
        // -6 decibels halve the amplitude, so 0.5 becomes 0.25.
        Assert.Equal(0.25f, Hear()[0], 0.002f);

        _world.Audio.SetVolume("Sounds", AudioMixer.Silence);
        Hear();
        Assert.Equal(0, Hear()[0]);
    }

    [Fact]
    public void Many_sounds_keep_the_loudest_stay_within_the_volume_limit_and_allocate_nothing()
    {
        var crowd = new SceneObject();
        _world.Scenes.Active.Add(crowd);
        for (var i = 0; i < 80; i++)
            crowd.Add(new AudioSource { Clip = s_steady, Everywhere = true, Volume = i < 40 ? 0.01f : 0.02f, Loop = true }).Play();

        Hear();
        // Only 32 sounds are mixed at a time. The 40 louder ones come last in the list, so taking
        // the first 32 would give 0.16 instead of 0.32.
        Assert.Equal(32 * 0.02f * 0.5f, Hear()[0], 0.005f);

        var buffer = new float[960];
        Assert.Equal(0, Garbage.Of(() => _world.Audio.Mix(buffer)));

        foreach (var source in crowd.GetAll<AudioSource>()) source.Volume = 1;
        Hear();
        // 32 sounds at full volume would add up to 16. The limiter has to bring that below 1.
        Assert.InRange(Hear()[0], 0.7f, 0.8f);
    }
}
