/*
 * Adds one volume to a pool's clips; subclasses may override it.
 */
namespace Fenholt.Effects;

public class AudioPoolWithVolume(float volume, params IEnumerable<AudioClip?> clips) : AudioPool(clips)
{
    public virtual float Volume => volume;
}
