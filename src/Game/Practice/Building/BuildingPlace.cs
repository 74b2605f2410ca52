namespace Fenholt.Practice;

/// <summary>Free ground where the player can choose a building.</summary>
public sealed class BuildingPlace : Component, IPlayerTrigger
{
    public required Template[] buildings;

    /// <summary>Shows the buildings to choose from.</summary>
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

    /// <summary>The player selects with the arrow keys, as at the buildings of the village.</summary>
    void PressChosen()
    {
        if (World.Interface.Selection.Now is Button chosen && panel.GetAllBelow<Button>().Contains(chosen)) chosen.onClick.Invoke();
    }
}

/// <summary>Removes its scaffolds at the end and shows the finished building.</summary>
public sealed class LaboratoryBuildZone : BuildZone
{
    protected override void FinishBuild()
    {
        scaffolds.Disassemble();
        AnalyticsEvents.BaseBuilt(Object.Name);
        base.FinishBuild();
    }
}

/// <summary>Lets the scene define what happens when a site is finished.</summary>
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
