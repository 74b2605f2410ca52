namespace Fenholt.UI;

/// <summary>Switches between the level's interface layers, and shows the windows at the end of a day.</summary>
public class GameUIController : Component
{
    public WinWindows WinWindows { get; set; } = null!;
    public LooseWindows looseWindows = null!;
    public SceneObject? inventoryCanvas;
    public SceneObject gameplayCanvas = null!;
    public BuildingInfoWindow? buildingInfoCanvas;

    UserInterface? _userUI;
    IRewardedAdsController? _rewardedAdsController;

    /// <summary>Both are null in a level that was opened directly.</summary>
    [Inject(Optional = true)]
    public void Construct(UserInterface? userUI, IRewardedAdsController? rewardedAdsController) =>
        (_userUI, _rewardedAdsController) = (userUI, rewardedAdsController);

    public void SwitchToInventory() => Switch(inventory: true, gameplay: false);
    public void SwitchToGameplay() => Switch(inventory: false, gameplay: true);

    public void ShowBuildingInfo(Building building)
    {
        Switch(inventory: false, gameplay: false);
        buildingInfoCanvas?.Setup(building);
        buildingInfoCanvas?.Open();
    }

    /// <param name="givePrizeCallback">Receives how many times the coins are paid.</param>
    public virtual void ShowWinForm(
        Action<int> givePrizeCallback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp)
    {
        CloseInventory();
        try { Switch(inventory: false, gameplay: false); }
        catch (Exception error) { throw new InvalidOperationException($"Other icons show failed due to: {error.Message}", error); }
        WinWindows.ShowDefaultWin(givePrizeCallback, reward, rewardModifier, xp);
    }

    /// <param name="reviveAction">Null if the hero cannot be revived.</param>
    public virtual void ShowLooseForm(LooseType loss, Action resetProgress, Action? reviveAction)
    {
        CloseInventory();
        _userUI?.DeactiveInterface();
        Switch(inventory: false, gameplay: false);
        if (loss == LooseType.TownHallDestroyed) looseWindows.ShowTownHallDestroyLoose(resetProgress, null);
        else looseWindows.ShowPlayerDeadLoose(resetProgress, reviveAction is null ? null : () => TryReviveAction(reviveAction));
    }

    public void TryReviveAction(Action reviveAction) =>
        _rewardedAdsController?.ShowRewardedVideo(() => RevardedVideoSuccess(reviveAction), null, null, forceShow: true);

    public void RevardedVideoSuccess(Action reviveAction)
    {
        gameplayCanvas.SetActive(true);
        _userUI?.ActiveInterface();
        looseWindows.CloseWindow();
        reviveAction();
    }

    /// <summary>Hiding the window is not enough, because the keys would still belong to it when the hero is revived.</summary>
    void CloseInventory()
    {
        if (inventoryCanvas is { Active: true }) InputEvents.OnInventoryClose?.Invoke();
    }

    void Switch(bool inventory, bool gameplay)
    {
        inventoryCanvas?.SetActive(inventory);
        gameplayCanvas.SetActive(gameplay);
        buildingInfoCanvas?.Close();
    }
}
