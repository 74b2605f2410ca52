/*
 * Takes one snapshot of the scene's audio sources during injection, then compares each source with
 * its last known state in every frame and logs the differences. The two arrays share their
 * indexes.
 */
namespace Fenholt.Developer;

/// <summary>Logs when a sound starts or ends, for sources that were in the scene from the start.</summary>
public sealed class AudioSourcesStatesTracker : Component
{
    AudioSource[] allAudioSources = [];
    bool[] prevAudioStates = [];

    [Inject]
    void Construct()
    {
        allAudioSources = [.. Object.Scene!.FindAll<AudioSource>()];
        prevAudioStates = Array.ConvertAll(allAudioSources, static source => source.IsPlaying);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < allAudioSources.Length; i++)
        {
            // A source that is no longer alive keeps its slot and is skipped, so the arrays stay
            // aligned.
            if (!allAudioSources[i].Alive() || allAudioSources[i].IsPlaying == prevAudioStates[i]) continue;
            prevAudioStates[i] = !prevAudioStates[i];
            Log.Info(
                $"Источник звука на объекте {allAudioSources[i].Object.Name} изменил состояние на {(prevAudioStates[i] ? "воспроизводится" : "остановлен")}");
        }
    }
}
