namespace Fenholt.Effects;

/// <summary>Gives characters the sound of steps on wood while they are on it.</summary>
public sealed class WoodenFloor : Component
{
    protected override void OnTriggerEnter(Collider other) => Tell(other, true);
    protected override void OnTriggerExit(Collider other) => Tell(other, false);

    static void Tell(Collider other, bool isOnWood)
    {
        if (other.Object.GetBelow<CharacterSounds>() is { } sounds) sounds.IsOnWood = isOnWood;
    }
}
