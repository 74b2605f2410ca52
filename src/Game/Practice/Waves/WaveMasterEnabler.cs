/*
 * Runs the wave timetable as two nested routines. StartCycledWave sends the first two town waves,
 * enables the grenade quest, completes its own quest and shows a tutorial, then waits for
 * StartSmallWave. That one repeats a small wave until MainWaveProceed is set, and ends with a
 * series of the last town wave.
 */
namespace Fenholt.Practice;

/// <summary>Sends the enemies of the practice field: two waves, then small ones until the hero can use grenades, then the last ones.</summary>
public sealed class WaveMasterEnabler : QuestBinder
{
    const float BetweenSmallWaves = 20, Slower = 10;

    public required WaveMaster _waveMaster;
    public required WaveConfig[] _townWaveList;
    public required WaveConfig[] _townSmallWaveList;
    public required TutorialVideosBinder _tutBinder;
    public required ThrowGrenadeQuestBinder _throwGrenadeQuestBinder;
    public float _secBetweenWaves = 10;
    public int _lastWaveTimes = 10;

    /// <summary>Ends the small waves.</summary>
    public bool MainWaveProceed { get; set; }

    public void EnableWaveMaster() => StartRoutine(StartCycledWave());

    public IEnumerator<Wait> StartCycledWave()
    {
        // Copied before the field grows, so the waits in this routine stay equal: with the default
        // of 10 they last 10 seconds, while the field rises to 20 and then 30.
        var pause = _secBetweenWaves;
        yield return Wait.Seconds(pause);
        _secBetweenWaves += Slower;
        Send(_townWaveList[0]);
        yield return Wait.Seconds(pause);
        _secBetweenWaves += Slower;
        Send(_townWaveList[1]);
        _throwGrenadeQuestBinder.Enabled = true;
        CompleteBindedQuest();
        _tutBinder.ShowTutorial();
        yield return Wait.For(StartRoutine(StartSmallWave()));
        yield return Wait.Seconds(pause);
    }

    public IEnumerator<Wait> StartSmallWave()
    {
        yield return Wait.Seconds(BetweenSmallWaves);
        // The flag is read once per pause, so setting it can take up to 20 seconds to show.
        while (!MainWaveProceed)
        {
            Send(_townSmallWaveList[0]);
            yield return Wait.Seconds(BetweenSmallWaves);
        }
        _secBetweenWaves += Slower;
        // Read after the increase, unlike above: from 30 the field goes to 40, and the ten last
        // waves come 40 seconds apart.
        var pause = _secBetweenWaves;
        for (var i = 0; i < _lastWaveTimes; i++)
        {
            Send(_townWaveList[^1]);
            yield return Wait.Seconds(pause);
        }
    }

    void Send(WaveConfig wave) => _waveMaster.StartWave(wave, 0, aiMod: false);
}
