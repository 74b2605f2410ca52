namespace Fenholt.Units;

/// <summary>The tool in a worker's hand. To change it, a clip starts and calls <see cref="ChangeWeapon"/> when the hand has reached the new tool.</summary>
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
