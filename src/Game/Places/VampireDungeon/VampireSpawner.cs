namespace Fenholt.Places;

/// <summary>Puts the vampires back into their coffins and gets them up again.</summary>
public sealed class VampireSpawner : Component
{
    public required VampireDungeonContext _dungeonContext;

    Vector3[] _initialPositions = [];
    IVampireGetUpStrategy _getUpStrategy = new VampireGetUpFromCoffin();

    protected override void OnCreated() => _initialPositions = Array.ConvertAll(_dungeonContext.VampiresGO, static vampire => vampire.Transform.Position);

    public void SetGetUpStrategy(IVampireGetUpStrategy strategy) => _getUpStrategy = strategy;

    /// <summary>Whole, and out of sight.</summary>
    public void ResetVampiresToCoffins()
    {
        var vampires = _dungeonContext.Vampires;
        for (var i = 0; i < vampires.Length; i++)
        {
            Log.Info("RESET VAMPRIRES TO COFFINS");
            vampires[i].Position = _initialPositions[i];
            vampires[i].ComeBack();
            vampires[i].Object.SetActive(false);
        }
    }

    public void GetUpVampires()
    {
        foreach (var vampire in _dungeonContext.Vampires) _getUpStrategy.GetUp(vampire);
    }
}
