/*
 * Holds what the dungeon's states and its spawner share: the vampires, the trigger zone and
 * whether the hero is inside. The move zone's enter and exit events keep PlayerInside current
 * while this component is enabled, and SetPlayerInside can also set it directly.
 */
namespace Fenholt.Places;

/// <summary>The vampires of the crypt, and whether the hero is inside.</summary>
public sealed class VampireDungeonContext : Component
{
    public SceneObject[] VampiresGO { get; set; } = [];
    public VampireWakeUpTriggerZone TriggerZone { get; set; } = null!;
    public required MoveZone _moveZone;

    /// <summary>
    /// Built on first read and then kept, in the order of VampiresGO, so later changes to that
    /// array have no effect here.
    /// </summary>
    public Vampire[] Vampires => field ??= Array.ConvertAll(VampiresGO, static vampire => vampire.GetBelow<Vampire>(includeInactive: true)!);
    public bool PlayerInside { get; private set; }

    protected override void OnEnabled()
    {
        _moveZone.OnEnterPlayer += Enter;
        _moveZone.OnExitPlayer += Leave;
    }

    protected override void OnDisabled()
    {
        _moveZone.OnEnterPlayer -= Enter;
        _moveZone.OnExitPlayer -= Leave;
    }

    public void SetPlayerInside(bool value) => PlayerInside = value;

    void Enter() => SetPlayerInside(true);
    void Leave() => SetPlayerInside(false);
}
