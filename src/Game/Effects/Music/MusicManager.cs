/*
 * Fades one audio controller out while the other fades in, over the same three seconds; both
 * public methods call Change with the pair in opposite order.
 */
namespace Fenholt.Effects;

/// <summary>Switches between the music of the town and of the battle.</summary>
public sealed class MusicManager : Component
{
    const float FadeTime = 3;

    public required AudioController townMusicSource;
    public required AudioController battleMusicSource;

    public void PlayBattleMusic(int number = 0) => Change(townMusicSource, battleMusicSource);
    public void PlayTownMusic(int number = 0) => Change(battleMusicSource, townMusicSource);

    static void Change(AudioController from, AudioController to)
    {
        // A repeated request for music that is already playing does not start the fades again.
        if (to.AudioSource.IsPlaying) return;
        from.Mute(FadeTime);
        to.ResumeSound(FadeTime);
    }
}
