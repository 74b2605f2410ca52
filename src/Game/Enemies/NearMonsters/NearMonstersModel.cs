/*
 * Starts the left or the right wave with no delay and with aiMod set. The waves given at
 * construction can be replaced, and a new one is used from the next start on.
 */
namespace Fenholt.Enemies;

public sealed class NearMonstersModel(WaveMaster gameWaveMaster, WaveConfig leftWaveToSpawn, WaveConfig rightWaveToSpawn)
{
    WaveConfig _leftWaveToSpawn = leftWaveToSpawn;
    WaveConfig _rightWaveToSpawn = rightWaveToSpawn;

    public void StartLeftWave() => gameWaveMaster.StartWave(_leftWaveToSpawn, delay: 0, aiMod: true);
    public void StartRightWave() => gameWaveMaster.StartWave(_rightWaveToSpawn, delay: 0, aiMod: true);
    public void SetLeftWave(WaveConfig wave) => _leftWaveToSpawn = wave;
    public void SetRightWave(WaveConfig wave) => _rightWaveToSpawn = wave;
}
