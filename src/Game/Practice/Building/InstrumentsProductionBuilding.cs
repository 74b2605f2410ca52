/*
 * Hides the pig that enters, waits 0.4 seconds while the effects play, then erases it and spawns a
 * new unit with a randomly picked trade at the same X.
 */
namespace Fenholt.Practice;

/// <summary>Gives each pig that enters a random trade.</summary>
public sealed class InstrumentsProductionBuilding : Component, IRecruitChangeable
{
    const float ChangeTime = 0.4f;

    /// <summary>The possible trades.</summary>
    public required string[] recruitsToChangeTo;
    public required ParticleSystem changeParticles;
    public required AudioManager audioMag;
    public required AudioPool changeClip;

    UnitsGlobalManager _units = null!;

    [Inject]
    void Construct(UnitsGlobalManager units) => _units = units;

    public void RecruitChange(UnitObject recruit) => StartRoutine(StartChange(recruit));

    public IEnumerator<Wait> StartChange(UnitObject recruit)
    {
        changeParticles.Play();
        audioMag.PlayAudio(changeClip);
        // Read now, because the old unit is erased before the new one is created.
        var x = recruit.Position.X;
        recruit.BelongTo(null);
        // The routine runs on this building, so deactivating the pig does not stop it.
        recruit.Object.SetActive(false);
        yield return Wait.Seconds(ChangeTime);
        _units.EraseUnit(recruit);
        AnalyticsEvents.RecruitProduced(_units.spawner.CreateAndSpawnUnit(World.Random.Pick(recruitsToChangeTo), x));
    }
}
