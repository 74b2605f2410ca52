namespace Fenholt.Practice;

/// <summary>Whoever goes in comes out with a trade, and nobody knows with which.</summary>
public sealed class InstrumentsProductionBuilding : Component, IRecruitChangeable
{
    const float ChangeTime = 0.4f;

    /// <summary>The trades that it knows.</summary>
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
        var x = recruit.Position.X;
        recruit.BelongTo(null);
        recruit.Object.SetActive(false);
        yield return Wait.Seconds(ChangeTime);
        _units.EraseUnit(recruit);
        AnalyticsEvents.RecruitProduced(_units.spawner.CreateAndSpawnUnit(World.Random.Pick(recruitsToChangeTo), x));
    }
}
