namespace Fenholt.Engine;

/// <summary>The ear of the player; one hears at a time, the last that was switched on.</summary>
public sealed class AudioListener : Component
{
    internal override void JoinSystem(World world) => world.Audio.Listeners.Add(this);
    internal override void LeaveSystem(World world) => world.Audio.Listeners.Remove(this);
}
