/*
 * Drives one audio source for looped music and keeps two volumes apart: fades move that of the
 * source, while the player's steps set that of the music mixer group. Init has to run first,
 * because it fetches the source that the other methods use. Play then assigns clip, group and
 * loop.
 */
namespace Fenholt.Effects;

/// <summary>Plays looped music whose volume the player can change in tenths.</summary>
public sealed class AmbientAudioPlayer : Component
{
    const int Steps = 10;

    public AudioClip? _clip;

    /// <summary>The mixer group of the music.</summary>
    public string? _mixer;

    AudioSource _thisAudioSource = null!;
    int _step = Steps;

    public float initialVolume => _step / (float)Steps;

    public void Init() => _thisAudioSource = Require<AudioSource>();

    /// <summary>Prepares the source. <see cref="PlaySound"/> starts the music.</summary>
    public void Play()
    {
        _step = Steps;
        (_thisAudioSource.Clip, _thisAudioSource.Group, _thisAudioSource.Loop) = (_clip, _mixer, true);
        if (_thisAudioSource.PlayWhenEnabled) StopSound();
    }

    public void PlaySound() => _thisAudioSource.Play();
    public void StopSound() => _thisAudioSource.Stop();

    public void FadeVolume(float startVolume, float endVolume, float duration)
    {
        // Ends an earlier fade, so that two routines do not write the volume in turn.
        StopAllRoutines();
        StartRoutine(Fade(startVolume, endVolume, duration));
    }

    public void IncreaseAudioVolume() => SetStep(_step + 1);
    public void DecreaseAudioVolume() => SetStep(_step - 1);

    IEnumerator<Wait> Fade(float from, float to, float duration)
    {
        // With a duration of 0 the loop is skipped, so nothing is divided by zero and the end
        // volume applies at once.
        for (var passed = 0f; passed < duration; passed += World.Time.UnscaledDelta)
        {
            _thisAudioSource.Volume = float.Lerp(from, to, passed / duration);
            yield return Wait.EndOfFrame;
        }
        _thisAudioSource.Volume = to;
    }

    void SetStep(int step)
    {
        // A step beyond either end is ignored, which keeps _step from 0 to 10.
        if (step is < 0 or > Steps) return;
        _step = step;
        // Turns the fraction into decibels: step 10 gives 0, step 5 gives 80 * log10(0.5), about
        // -24. Step 0 needs its own value, because its logarithm is minus infinity.
        World.Audio.SetVolume(SoundGroups.Music, step == 0 ? AudioMixer.Silence : 80 * MathF.Log10(initialVolume));
    }
}
