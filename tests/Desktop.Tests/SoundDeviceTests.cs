/*
 * Plays a short sound through a SoundDevice with SDL's silent driver and with a driver that does
 * not exist, and expects it to end either way.
 */
using System.Diagnostics;
using Fenholt.Engine;
using SDL;

namespace Fenholt.Desktop.Tests;

public class SoundDeviceTests
{
    [Theory]
    [InlineData("dummy", true)]
    [InlineData("none such", false)]
    public void A_sound_ends_with_and_without_a_device(string driver, bool hasOutput)
    {
        // Has to be set before the device is created, which is when the driver is chosen.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, driver);
        // 4800 samples at 48000 per second last 0.1 seconds.
        var source = new AudioSource { Everywhere = true, Clip = new AudioClip("short", 1, 48000, new float[4800]) };
        var world = new World(new WorldOptions());
        using var device = new SoundDevice(world.Audio);
        Assert.Equal(hasOutput, world.Audio.HasOutput);

        world.Scenes.Lasting.Add(new SceneObject { Components = { source } });
        source.Play();
        Assert.True(source.IsPlaying);

        var clock = Stopwatch.StartNew();
        // Game time and real time advance together by about 10 ms, since a device consumes sound
        // by the real clock. The limit of ten seconds turns a sound that does not end into a
        // failure instead of a hang.
        while (source.IsPlaying && clock.Elapsed.TotalSeconds < 10)
        {
            world.Step(0.01f);
            Thread.Sleep(10);
        }
        Assert.False(source.IsPlaying);
    }
}
