namespace Fenholt.Buildings;

/// <summary>Contains the level's upgrades, and lets the player choose between two of them while the game almost stands still.</summary>
public sealed class UpgradesManager : Component
{
    const float CrawlingTime = 0.001f;
    const float Darkness = 0.7f;
    const float DarkeningTime = 2;
    const float VolumeTime = 0.5f;

    /// <summary>Raised when a choice opens, for components that have to know that the player is busy.</summary>
    public readonly SceneEvent onShow = [];
    public readonly SceneEvent onHide = [];

    public ArrowContainer? arrowContainer;
    public ArrowContainer? boltContainer;
    public Image upgradeWindow = null!;
    public UpgradeTree? upgradeTree;
    public PostVolume volume = null!;
    public ScreenTransition sideSplash = null!;
    public AudioManager? _showTooltipMgr;
    public AudioPool? _showTooltipSound;

    UpgradeHolder[]? _allUpgrades;
    Template? _tooltip;

    public UpgradeHolder[] allUpgrades => _allUpgrades ??= [.. Object.GetAllBelow<UpgradeHolder>(includeInactive: true)];

    /// <summary>The next choice.</summary>
    public UpgradeBranch? currentBranch { get; private set; }
    public UpgradeTooltip? currentTooltip { get; private set; }

    /// <summary>Whether a choice is open.</summary>
    public bool SelectionProccess { get; private set; }
    public bool UpgradesAvailable => currentBranch?.LeftUpgrade is not null;

    protected override void OnCreated() => Object.Scene!.Ended += TakeBackArrows;

    protected override void OnEnabled()
    {
        StartSeries(from: 0);
        TakeBackArrows();
    }

    /// <summary>Starts with this branch. The branches before it follow at the end.</summary>
    public void StartSeries(int from)
    {
        if (upgradeTree is { branches: { Count: > 0 } branches } && from % branches.Count is > 0 and var passed)
            upgradeTree.branches = [.. branches[passed..], .. branches[..passed]];
        currentBranch = upgradeTree?.GetFirst();
        _tooltip = currentBranch?.ToolTipToCreate;
    }

    /// <summary>Finds only an upgrade of exactly this type, or null.</summary>
    public T? CheckForUpgrade<T>() where T : UpgradeHolder
    {
        foreach (var upgrade in allUpgrades)
            if (upgrade.GetType() == typeof(T))
                return (T)upgrade;
        return null;
    }

    public void ShowTooltips()
    {
        if (SelectionProccess || _tooltip is null || currentBranch is not { } branch) return;
        FadeVolume(1);
        sideSplash.FadeIn();
        SelectionProccess = upgradeWindow.TakesPointer = true;
        World.Tweens.Complete(upgradeWindow);
        upgradeWindow.Object.SetActive(true);

        currentTooltip = Object.Scene!.Create(_tooltip, upgradeWindow.Position, parent: upgradeWindow.Transform).Require<UpgradeTooltip>();
        currentTooltip.Init(branch.LeftUpgrade, branch.RightUpgrade);
        currentTooltip.onChoose += HideInfo;
        currentBranch = upgradeTree!.GetNext(branch);

        upgradeWindow.FadeTo(Darkness, DarkeningTime).Unscaled().OnUpdate(SlowDown);
        _showTooltipMgr?.PlayAudio(_showTooltipSound);
        onShow.Invoke();
    }

    /// <summary>Moves the selection between the cards.</summary>
    public void Navigate()
    {
        if (SelectionProccess) currentTooltip?.NavigateTooltips();
    }

    public void HideInfo()
    {
        FadeVolume(0);
        sideSplash.FadeOut();
        World.Tweens.Kill(upgradeWindow);
        SelectionProccess = upgradeWindow.TakesPointer = false;
        World.Time.Release(this);
        // Skips choices of which the player already has both upgrades.
        while (currentBranch is { LeftUpgrade.isUpgraded: true, RightUpgrade.isUpgraded: true }) currentBranch = upgradeTree!.GetNext(currentBranch);
        _tooltip = currentBranch?.ToolTipToCreate;
        upgradeWindow.FadeTo(0, DarkeningTime).Unscaled().OnComplete(() => upgradeWindow.Object.SetActive(false));
        onHide.Invoke();
    }

    // The game slows down with the darkening, so that a fight does not go on behind the cards.
    void SlowDown()
    {
        var left = 1 - upgradeWindow.Color.A / Darkness;
        World.Time.Hold(this, MathF.Max(left * left, CrawlingTime));
    }

    void FadeVolume(float weight)
    {
        World.Tweens.Kill(volume);
        World.Tweens.To(volume, () => volume.Weight, value => volume.Weight = value, weight, VolumeTime).Unscaled();
    }

    // The containers exist longer than the level.
    void TakeBackArrows()
    {
        arrowContainer?.ArrowsToDefault();
        boltContainer?.ArrowsToDefault();
    }
}
