/*
 * Completes or speeds up work on a building in return for gems or a video. Init settles the way to
 * pay once and shows the matching visual. A click first checks that the building's state still
 * suits actionType, then either pays and calls Perform directly, or hands Perform to the advert
 * controller as a callback. Perform checks the state again and calls the building's modules. The
 * end of each fade starts or stops the visual's animation.
 */
namespace Fenholt.Buildings;

/// <summary>Shortens or skips the work of builders, for gems or for watching a video.</summary>
public sealed class PayedActionButton : PricedBut
{
    const int speedUpPrice = 10;

    public enum PayType { WatchAdd, Resources }

    public enum ActionType { InstantBuild, ConstructionSpeedUp, InstantRepair, InstantRestore }

    public PayType payType;
    public ActionType actionType;
    public ActionVisual BuyForMoneyVisual = new();
    public PayWithAdVisual BuyWithAdVisual = new();

    /// <summary>Chooses the way to pay at random when the level starts. Without adverts it is always gems.</summary>
    public bool randomizePayAction;
    public float chankeOfAdPrice;

    UserDataAccessService _dataAccessor = null!;
    IRewardedAdsController? _rewardedAdsController;

    public ActionVisual activeVisual { get; private set; } = new();

    /// <summary>Gems are rare, so the player has to choose this button himself.</summary>
    public override bool OffersItself => false;

    [Inject]
    void Construct(UserDataAccessService dataAccessor) => _dataAccessor = dataAccessor;

    [Inject(Optional = true)]
    void Construct(IRewardedAdsController? rewardedAdsController) => _rewardedAdsController = rewardedAdsController;

    public override void Init()
    {
        // A speed-up deactivates the button, and an inactive element cannot be shown. The next
        // change of state makes it available again.
        building.onStateChanged.AddListener(_ => Activate());
        onAppearStateChangedAnimEnds += Animate;
        // Both visuals are turned off before the choice, so that objects of the unused way to pay
        // do not stay visible.
        foreach (var visual in (ActionVisual[])[BuyForMoneyVisual, BuyWithAdVisual])
        {
            visual.Init();
            visual.TurnOff();
        }
        if (randomizePayAction)
            payType = _rewardedAdsController is { IsOn: true } && World.Random.Value <= chankeOfAdPrice ? PayType.WatchAdd : PayType.Resources;
        activeVisual = payType == PayType.WatchAdd ? BuyWithAdVisual : BuyForMoneyVisual;
        activeVisual.TurnOn();
        base.Init();
        // Every actionType costs the same. The price is also set for the video, but only the gem
        // branch of ButtonClick takes it.
        SetPrice(DataStrings.Resources.gems, speedUpPrice);
    }

    public override void ButtonClick()
    {
        if (!on || !active) return;
        base.ButtonClick();
        if (!CanPerform) Refuse();
        else if (payType == PayType.Resources)
        {
            if (TryPay()) Perform();
        }
        else
        {
            // The view is counted at the click, before the video is requested, and so does not
            // depend on Perform being called.
            CountVideo();
            _rewardedAdsController?.ShowRewardedVideo(Perform, null, null, forceShow: true);
        }
    }

    /// <summary>Prevents payment for work that is already done.</summary>
    bool CanPerform => actionType switch
    {
        ActionType.InstantRepair => building.state == Building.State.Repearing,
        ActionType.InstantRestore => building.state == Building.State.Destroyed,
        _ => building.state is Building.State.InConstruction or Building.State.InReconstruction,
    };

    void Animate(bool isShown)
    {
        if (isShown) activeVisual.StartAnimation();
        else activeVisual.StopAnimation();
    }

    void CountVideo()
    {
        var progress = _dataAccessor.progress;
        var set = _dataAccessor.tryGetSetData(progress.current_active_map, progress.current_active_set);
        // Nothing is counted if the current set or day cannot be found.
        if (set?.getDay(progress.current_active_day) is { } day) day.Statistics.RewardedVideoView++;
    }

    // The building may have changed while the video was playing.
    void Perform()
    {
        if (!CanPerform) return;
        var upgrades = building.upgradesModule;
        switch (actionType)
        {
            case ActionType.InstantBuild:
                upgrades.FinishBuilding();
                break;
            case ActionType.ConstructionSpeedUp:
                upgrades.SpeedUpBuilding();
                // TurnOff starts the fade and blocks further clicks. Deactivate then keeps the
                // button hidden when the hero leaves and returns, as the group would otherwise
                // turn it on again.
                TurnOff(permanent: false);
                Deactivate();
                break;
            case ActionType.InstantRepair:
                building.integrity.HealToMaxHP();
                break;
            case ActionType.InstantRestore:
                building.ReconstructDestroyedBuilding();
                upgrades.FinishBuilding();
                break;
        }
    }

    /// <summary>The objects that are shown for one way to pay.</summary>
    public class ActionVisual
    {
        public SceneObject[] visualObjects = [];

        public virtual void Init() { }
        public virtual void TurnOn() => Show(true);
        public virtual void TurnOff() => Show(false);
        /// <summary>
        /// These hooks are empty here, so the gem visual stands still and Animate need not know
        /// which visual is active.
        /// </summary>
        public virtual void StartAnimation() { }
        public virtual void StopAnimation() { }

        void Show(bool shown)
        {
            foreach (var part in visualObjects) part.SetActive(shown);
        }
    }

    public sealed class PayWithAdVisual : ActionVisual
    {
        const float Growth = 1.12f, HalfBeat = 1;

        public Transform? ButtonParentTransform;

        Vector3 _defaultButLocalScale;
        Tween? _beat;

        /// <summary>
        /// The scale is stored before any beat changes it, because growth is measured from it and
        /// StopAnimation returns to it.
        /// </summary>
        public override void Init() => _defaultButLocalScale = ButtonParentTransform?.LocalScale ?? Vector3.One;

        /// <summary>
        /// From a scale of 0.5, the button grows to 0.56 in one HalfBeat and shrinks back in the
        /// next, without end, until StopAnimation kills the tween.
        /// </summary>
        public override void StartAnimation() =>
            _beat = ButtonParentTransform?.ScaleTo(_defaultButLocalScale * Growth, HalfBeat).Eased(Ease.OutQuad).Forever(LoopKind.Yoyo);

        public override void StopAnimation()
        {
            _beat?.Kill();
            // Killing the tween can leave the button between two sizes, so the stored scale is put
            // back.
            ButtonParentTransform?.LocalScale = _defaultButLocalScale;
        }
    }
}
