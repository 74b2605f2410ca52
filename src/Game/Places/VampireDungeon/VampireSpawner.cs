/*
 * Keeps the vampires' starting positions and brings the vampires back or wakes them. The dungeon
 * states choose a strategy with SetGetUpStrategy, and it stays in force until replaced.
 * GetUpVampires then applies it to those that are not dead, whether a state or the trigger zone
 * calls it.
 */
namespace Fenholt.Places;

/// <summary>Puts the vampires back into their coffins and wakes them.</summary>
public sealed class VampireSpawner : Component
{
    public required VampireDungeonContext _dungeonContext;

    Vector3[] _initialPositions = [];
    IVampireGetUpStrategy _getUpStrategy = new VampireGetUpFromCoffin();
    DayMemory _memory = null!;

    [Inject]
    void Construct(DayMemory memory) => _memory = memory;

    /// <summary>
    /// Recorded on creation, in the order of VampiresGO. The reset relies on Vampires having that
    /// same order to match positions by index.
    /// </summary>
    protected override void OnCreated() => _initialPositions = Array.ConvertAll(_dungeonContext.VampiresGO, static vampire => vampire.Transform.Position);

    /// <summary>Vampires that were staked today stay dead when the player returns to the day.</summary>
    protected override void OnFirstRun()
    {
        var vampires = _dungeonContext.Vampires;
        // The callback reports 1 for a dead vampire and 0 for others. With nothing recalled the
        // method ends here; otherwise [0, 1] marks only the second as dead.
        if (_memory.Recall("staked vampires", () => vampires.Select(static vampire => IsStaked(vampire) ? 1f : 0)) is not { } staked) return;
        for (var i = 0; i < vampires.Length; i++)
            if (staked[i] > 0)
                vampires[i].SetVampireState(VampireState.Dead);
    }

    public void SetGetUpStrategy(IVampireGetUpStrategy strategy) => _getUpStrategy = strategy;

    /// <summary>Restores all vampires and hides them.</summary>
    public void ResetVampiresToCoffins()
    {
        var vampires = _dungeonContext.Vampires;
        for (var i = 0; i < vampires.Length; i++)
        {
            Log.Info("RESET VAMPIRES TO COFFINS");
            vampires[i].Position = _initialPositions[i];
            vampires[i].ComeBack();
            vampires[i].Object.SetActive(false);
        }
    }

    public void GetUpVampires()
    {
        foreach (var vampire in _dungeonContext.Vampires)
            if (!IsStaked(vampire))
                _getUpStrategy.GetUp(vampire);
    }

    static bool IsStaked(Vampire vampire) => vampire.VampireState == VampireState.Dead;
}
