namespace Fenholt.Engine;

/// <summary>The player's ear. Of several, the one that was enabled last is used.</summary>
public sealed class AudioListener : Component
{
    internal override void JoinSystem(World world) => world.Audio.Listeners.Add(this);
    internal override void LeaveSystem(World world) => world.Audio.Listeners.Remove(this);
}
