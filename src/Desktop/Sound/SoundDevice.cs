using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Fenholt.Engine;
using SDL;
using static SDL.SDL3;

namespace Fenholt.Desktop;

/// <summary>Plays the output of the mixer. Without a sound device the game stays silent.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    readonly AudioMixer _mixer;
    readonly float[] _buffer = new float[8192];
    readonly SDL_AudioStream* _stream;
    GCHandle _self;

    public SoundDevice(AudioMixer mixer)
    {
        _mixer = mixer;
        // Without a sound card, the ALSA library would print errors to the player's terminal.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/proc/asound") && SDL_GetHint(SDL_HINT_AUDIO_DRIVER) is null)
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;

        _self = GCHandle.Alloc(this);
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioMixer.SampleRate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Fill, GCHandle.ToIntPtr(_self));
        mixer.HasOutput = _stream is not null && SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Dispose()
    {
        _mixer.HasOutput = false;
        if (_stream is not null) SDL_DestroyAudioStream(_stream);
        if (_self.IsAllocated) _self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>Called on a thread of SDL whenever the device needs more samples.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint self, SDL_AudioStream* stream, int bytesNeeded, int bytesAtMost)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(self).Target!;
        for (var left = bytesNeeded / sizeof(float); left > 0; left -= device._buffer.Length)
        {
            var part = device._buffer.AsSpan(0, Math.Min(left, device._buffer.Length));
            device._mixer.Mix(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }
}
