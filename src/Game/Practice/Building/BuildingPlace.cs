namespace Fenholt.Practice;

/// <summary>Spare ground. Whoever stands there chooses what shall be built on it.</summary>
public sealed class BuildingPlace : Component, IPlayerTrigger
{
    public required Template[] buildings;

    /// <summary>The choice.</summary>
    public required SceneObject panel;

    Container _container = null!;

    public event Action<BuildZone>? OnPlaced;

    [Inject]
    void Construct(Container container) => _container = container;

    public void PlayerEnterTrigger()
    {
        panel.SetActive(true);
        panel.GetBelow<Button>()!.Select();
        InputEvents.OnSpareUse += PressChosen;
    }

    public void PlayerExitTrigger()
    {
        panel.SetActive(false);
        InputEvents.OnSpareUse -= PressChosen;
    }

    protected override void OnDisabled() => InputEvents.OnSpareUse -= PressChosen;

    public void PlaceBuildZone(int num)
    {
        var site = _container.Create(buildings[num], Position with { Z = 0 }).Require<BuildZone>();
        panel.SetActive(false);
        Object.SetActive(false);
        OnPlaced?.Invoke(site);
    }

    /// <summary>The arrows choose, as at the buildings of the village.</summary>
    void PressChosen()
    {
        if (World.Interface.Selection.Now is Button chosen && panel.GetAllBelow<Button>().Contains(chosen)) chosen.onClick.Invoke();
    }
}

/// <summary>Its scaffolds fly away, and what they hid stays for good.</summary>
public sealed class LaboratoryBuildZone : BuildZone
{
    protected override void FinishBuild()
    {
        scaffolds.Disassemble();
        AnalyticsEvents.BaseBuilt(Object.Name);
        base.FinishBuild();
    }
}

/// <summary>Lets the scene say what a finished site becomes.</summary>
public sealed class OnBuildFinishEventInvoker : Component
{
    public readonly SceneEvent _onFinishBuildEvents = [];

    BuildZone _buildZone = null!;

    protected override void OnCreated()
    {
        _buildZone = Require<BuildZone>();
        _buildZone.OnBuildFinish += Tell;
    }

    protected override void OnDisabled() => _buildZone.OnBuildFinish -= Tell;

    void Tell()
    {
        _onFinishBuildEvents.Invoke();
        _onFinishBuildEvents.RemoveAllListeners();
        Enabled = false;
    }
}
