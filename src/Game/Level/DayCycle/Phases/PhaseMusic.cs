namespace Fenholt.Level;

static class PhaseMusic
{
    const float _MUTE_TIME = 2;

    /// <summary>One track after the other, each of them fading in.</summary>
    public static void KeepPlaying(this AudioController music)
    {
        if (!music.AudioSource.IsPlaying) music.PlayAnyTrack();
    }

    public static void PlayAnyTrack(this AudioController music)
    {
        music.SetRandomSound();
        music.RestartSound(_MUTE_TIME);
    }

    public static void FadeOut(this AudioController music) => music.Mute(_MUTE_TIME);
}
