namespace Fenholt.Units;

/// <summary>
/// What a worker has in its hand. A clip reaches for the other tool, and calls <see cref="ChangeWeapon"/> when it is there.
/// </summary>
public sealed class WorkerSpriteChanger : Component
{
    const string WEAPON_CATEGORY = "Weapon";

    /// <summary>Has the looks Fork, Shovel and Hammer.</summary>
    public required Rig weaponChanger;

    Animator _animator = null!;
    string _wanted = "Fork";

    protected override void OnCreated() => _animator = Require<Animator>();

    public void ChangeWeapon(string label) => weaponChanger.SetLook(WEAPON_CATEGORY, label);
    public void ChangeWeaponToFork() => ReachFor("Fork");
    public void ChangeWeaponToShovel() => ReachFor("Shovel");
    public void ChangeWeaponToHammer() => ReachFor("Hammer");

    void ReachFor(string tool)
    {
        if (_wanted == tool) return;
        _wanted = tool;
        _animator.SetTrigger(tool);
    }
}
