/*
 * Picks random sounds for an AudioController and starts or mutes them, with one shared fade time.
 */
namespace Fenholt.Level;

static class PhaseMusic
{
    const float _MUTE_TIME = 2;

    /// <summary>Plays one track after another. Each fades in.</summary>
    public static void KeepPlaying(this AudioController music)
    {
        if (!music.AudioSource.IsPlaying) music.PlayAnyTrack();
    }

    public static void PlayAnyTrack(this AudioController music)
    {
        // Chosen before the restart, so that the restart plays the new sound.
        music.SetRandomSound();
        music.RestartSound(_MUTE_TIME);
    }

    public static void FadeOut(this AudioController music) => music.Mute(_MUTE_TIME);
}
