/*
 * Assembles the buildings whose products end up in the hero's bag, and the objects he picks up. A
 * building method makes its workplace component, has BuildingTemplates.Build turn it into a house,
 * then adds production states that hold references to each other, so the last links are set after
 * all of them exist. Build goes first because later steps read what WorkplaceTemplate.Equip and
 * Make store on the workplace, such as the product list and the dust effect. The laboratory and
 * the feeder hand out items through Shelf, the lab shop sells two goods through Offer, and the
 * alchemy stand takes mushrooms at a desk that shows while it is idle.
 */
namespace Fenholt.Scenes;

/// <summary>Workplaces that make items for the hero's bag: laboratory, lab shop, alchemy stand and feeder.</summary>
static class GoodsTemplates
{
    /// <summary>Within this width, the use key takes finished items instead of pressing a button of the building.</summary>
    const float ShelfWithin = 5;

    /// <summary>
    /// TakenWithin is the width of the ranges at the laboratory sign and the alchemy desk, and the
    /// reach of the shop offers. The other three are heights above the ground; KeyHeight also
    /// places the popup that counts taken items.
    /// </summary>
    const float TakenWithin = 2.6f, KeyHeight = 4.1f, CounterSign = 3.9f, DeskSign = 4;

    /// <summary>Seconds for one item with two workers.</summary>
    const float BrewedByTwo = 16;

    public static readonly AnimatorController Brews = new()
    {
        Bools = ["Production"],
        States =
        {
            new AnimatorState("Wind", BuildingClips.Wind).To("Brew", "Production"),
            new AnimatorState("Brew", BuildingClips.Brew).To("Wind", "!Production"),
        },
    };

    /// <summary>
    /// Steps up and down one worker at a time. With both flags set, Wind goes to Brew and then to
    /// Hurry, which plays the same clip at 1.7 times the speed. Hurry has no direct way to Wind:
    /// when both workers leave, it falls back to Brew first, and Brew then sees that FirstWorker is
    /// off.
    /// </summary>
    public static readonly AnimatorController BrewsFaster = new()
    {
        Bools = ["Production", "FirstWorker", "SecondWorker"],
        States =
        {
            new AnimatorState("Wind", BuildingClips.Wind).To("Brew", "FirstWorker"),
            new AnimatorState("Brew", BuildingClips.Brew).To("Hurry", "SecondWorker").To("Wind", "!FirstWorker"),
            new AnimatorState("Hurry", BuildingClips.Brew) { Speed = 1.7f }.To("Brew", "!SecondWorker"),
        },
    };

    /// <summary>
    /// The transitions follow Write, not Production, so the building can be in production while it
    /// still plays Wind.
    /// </summary>
    public static readonly AnimatorController Writes = new()
    {
        Bools = ["Production", "Write"],
        States =
        {
            new AnimatorState("Wind", BuildingClips.Wind).To("Write", "Write"),
            new AnimatorState("Write", BuildingClips.Write).To("Wind", "!Write"),
        },
    };

    static readonly Template
        s_forShop = Hints.Line("BrewsHint", Phrase.Of("workplace.brews-for-shop"), x: -250, width: 480),
        s_grenades = Hints.Line("GrenadesHint", Phrase.Of("workplace.makes-grenades"), x: -250, width: 480);

    public static SceneObject Laboratory(BuildingKind kind)
    {
        // Production and bomb production refer to each other and both return to idle. Each
        // constructor call can name only states that exist already, so the two forward links, idle
        // to production and production to bombs, are set afterwards.
        var laboratory = new Laboratory();
        var house = BuildingTemplates.Build(laboratory, kind);
        var idle = new Laboratory_IdleState { stateID = "idle", prodBase = laboratory };
        // One hint bar is shared by both working states and by the range below, so they all act on
        // the same two lines: the first for shop goods, the second for grenades.
        var tells = new SwitchableHintBar { panel = [s_forShop], secondaryPanel = [s_grenades] };
        var work = new Laboratory_ProductionState { stateID = "production", prodBase = laboratory, idleState = idle, _hintBar = tells };
        var bombs = new Laboratory_BombProductionState { stateID = "bombs", prodBase = laboratory, idleState = idle, _shopState = work, _hintBar = tells };
        (idle.productionState, work._bombState) = (work, bombs);
        Think(house, idle, work, bombs);
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        near.OnEnter += tells.PlayerEnterTrigger;
        near.OnExit += tells.PlayerExitTrigger;
        // Hints start disabled, because the handler below turns them on only when production
        // begins.
        tells.DisableHints();
        laboratory.onProdStateChange += works =>
        {
            if (works) tells.EnableHints();
            else tells.DisableHints();
            // A hero who already stands in the range when work starts causes no new OnEnter, so
            // the entry is reported by hand. Without this he would have to walk out and back to
            // see the hint. It follows EnableHints, so the bar is already enabled when it hears of
            // him.
            if (works && near.CollidedWithObstacle) tells.PlayerEnterTrigger();
        };
        var sign = Pieces.Range("Work", near, TakenWithin, height: 3);
        sign.Add(tells);
        house.Children.Add([Shelf(laboratory), sign]);
        return house;
    }

    public static SceneObject Feeder(BuildingKind kind)
    {
        // Needs no states of its own and takes the common idle and production pair. The shelf
        // comes after Build because it reads the first product of the workplace.
        var feeder = new Feeder();
        var house = BuildingTemplates.Build(feeder, kind);
        WorkplaceTemplate.Think(house, feeder);
        house.Children.Add(Shelf(feeder));
        return house;
    }

    public static SceneObject LabShop(BuildingKind kind)
    {
        // The controller is given to the shop before Build, because WorkplaceTemplate.Equip keeps
        // one that is already set and fills in its animators. Set later, it would miss them, and
        // the states would drive a different controller from the one on the house.
        var moves = new LabShop_AnimationController();
        var shop = new LabShop { animController = moves };
        var house = BuildingTemplates.Build(shop, kind);
        // Both offers hang under one inactive parent, so the idle and one-worker states can show
        // or hide the whole counter through a single object.
        var counter = new SceneObject("Counter") { Active = false, Children = { Offer(shop, shop.MainType, -1.35f), Offer(shop, shop.AlternateType, 1.35f) } };
        var idle = new LabShop_IdleState { stateID = "idle", prodBase = shop, _anim = moves, _itemBuyCollider = counter };
        var one = new LabShop_ProductionState_OneWorker
        {
            stateID = "production", prodBase = shop, idleState = idle, _anim = moves, _itemBuyCollider = counter,
        };
        // Reached from the one-worker state, which gets its link below. The effect is read from
        // the shop at this moment, so the state has to be made after Build, when Equip has stored
        // the dust there.
        var two = new LabShop_ProductionState_TwoWorkers
        {
            stateID = "production-2", prodBase = shop, idleState = idle, _anim = moves, _firstProdState = one,
            _activateFX = shop.beginProdVFX, _spedUpProdTime = BrewedByTwo,
        };
        (idle.productionState, one._secondProdState) = (one, two);
        Think(house, idle, one, two);
        house.Children.Add(counter);
        return house;
    }

    public static SceneObject AlchemyStand(BuildingKind kind)
    {
        var moves = new AlchemyStandAnimationController();
        // The same object is the stand's check mark and a child of the hints below, so it is
        // visible only while both it and the hints are active.
        var ready = Ready();
        var stand = new AlchemyStand
        {
            animController = moves, checkMark = ready, researchConfig = "research", _readyLines = GoodsValues.FoundSomething,
        };
        // The stand makes its own progress bar, since the far-away view needs a registrar that
        // knows the stand. WorkplaceTemplate.Make would replace Progress, but Equip calls it only
        // for kinds that list products.
        stand.Progress = stand.progressBar = WorkplaceTemplate.Progress(
            "icons/star",
            work => new AlchemyWorkProgressViewRegistrar
            {
                _workProgress = work,
                _workProgressViewTemplate = FarWork.View("icons/mushroom"),
                _alchemyStand = stand,
            });
        var house = BuildingTemplates.Build(stand, kind);
        // The hint that asks for a pig starts visible and the offer starts hidden. The idle state
        // holds both and can swap them.
        var (asks, offer) = (Asks(), new SceneObject("Offer") { Active = false });
        var idle = new AlchemyStand_IdleState { stateID = "idle", prodBase = stand, _assignHint = asks, _beginResearchHint = offer };
        var active = new AlchemyStand_ActiveState { stateID = "active", prodBase = stand, idleState = idle, _alchemyStand = stand };
        // The active state stands between idle and research: idle leads to it, it leads to
        // research, and research refers back to it instead of to idle.
        var research = new AlchemyStandProductionState { stateID = "production", _alchemyStand = stand, _activeState = active, _animController = moves };
        (idle.productionState, active._alchemyProdState) = (active, research);
        Think(house, idle, active, research);

        var sign = new PayPoint.Sign("mushroom", Phrase.Of("pay.alchemist"), DeskSign);
        sign.Object.Active = false;
        offer.Children.Add(sign.Object);
        // The price is passed as a function, so it can be read from the stand when it is needed
        // and need not be fixed while the scene is built.
        var (key, price) = (new KeyboardInteractable { hint = sign.Key }, sign.Ask(() => stand.Price));
        price.currency = stand.mushroomsName;
        var hints = new SceneObject("Hints")
        {
            Components = { price, new MushroomDesk { stand = stand, key = key, sign = sign.Object, price = price } },
            Children = { asks, offer, ready, Near("Desk", key) },
        };
        // Takes the desk, the offer and the check mark away in every building state but Idle. The
        // progress bar is added beside the hints, not under them, so this does not hide it.
        stand.onStateChanged.Bind(state => hints.SetActive(state == Building.State.Idle));
        house.Children.Add([stand.progressBar.Object, hints]);
        return house;
    }

    /// <summary>Collected when the hero walks over it.</summary>
    public static SceneObject Potion() => PickUp(InventoryItems.HealingPotion);
    public static SceneObject Fuel() => PickUp(InventoryItems.FuelRefill);

    /// <summary>Finished items wait at the door. The use key takes them all.</summary>
    static SceneObject Shelf(ProductionBase workplace)
    {
        // Only the first product gets a shelf. The list must not be empty here;
        // WorkplaceTemplate.Make fills it during Build.
        var product = workplace.productsThatBuildingCanMake[0].Type;
        var (near, voice, hint) = (
            new LightWeightSpotRange { layers = [CollisionLayers.Player] },
            new AudioManager(),
            ActionsPanelTemplate.KeyHint(KeyHeight, Phrase.Of("use.take")));
        var shelf = Pieces.Range("Shelf", near, ShelfWithin, height: 3);
        var taking = new ProductionBase_AddItemOnUse { workplace = workplace, item = Goods.Of(product), playerSpot = near, hint = hint };
        // The scene is looked up when items are taken, because the shelf belongs to no scene yet
        // while it is being built. Without a PopupCreator the popup is skipped and the items are
        // taken all the same. Taking three items shows a single "+3".
        taking.onTaken.Bind(count => shelf.Scene!.Find<PopupCreator>()?.ShowPopup(
            shelf.Transform.Position + new Vector3(0, KeyHeight, 0),
            $"+{count}",
            size: 1,
            order: 0,
            isBold: true,
            Look.Gold));
        taking.onTaken.Bind(_ => voice.PlayAudio(Sounds.Equip));
        shelf.Components.Add([taking, .. Pieces.Heard(voice)]);
        shelf.Children.Add(hint);
        // The shelf follows the building's state, so nothing can be taken while the building does
        // not stand.
        workplace.onStateChanged.Bind(state => shelf.SetActive(state.Stands()));
        return shelf;
    }

    /// <summary>One of the two goods on a counter.</summary>
    static SceneObject Offer(ProductionBase shop, InstrumentForUnit product, float x)
    {
        // The item supplies the id, the label and the icon of the pay point, so an offer needs
        // nothing but its product and its place on the counter.
        var item = Goods.Of(product);
        var price = PayPoint.Build(
            item.itemID,
            Phrase.Of($"item.{item.itemID}"),
            CounterSign,
            reach: TakenWithin,
            seenFrom: TakenWithin,
            goods: Path.GetFileName(item.image));
        return new("Offer")
        {
            Position = new(x, 0, 0),
            Components =
            {
                new PickUpItemBuyZone
                {
                    // Any product other than FuelRefill is handed over as a potion. A third kind
                    // of goods needs its own case here, or the hero pays for one thing and
                    // receives another.
                    shop = shop,
                    product = product,
                    item = product == InstrumentForUnit.FuelRefill ? Templates.Fuel : Templates.Potion,
                    _buyFunc = price,
                },
            },
            Children = { price.Object },
        };
    }

    static SceneObject PickUp(Item item)
    {
        // The sound hangs on the pick-up event, so it plays when the item is really collected and
        // not at each touch of the trigger.
        var (find, voice) = (new Item_PickUp { _item = item }, new AudioManager());
        find.onPickUp.Bind(() => voice.PlayAudio(Sounds.Equip));
        return new("PickUp")
        {
            Layer = CollisionLayers.Pickup,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 0.5f, 0), Size = new(1, 1, 1) },
                find,
                Pieces.Heard(voice),
            },
            // Icons are drawn from their upper left corner.
            Children =
            {
                new SceneObject("Item")
                {
                    // Half a unit left and one unit up makes the 1 by 1 icon cover x from -0.5 to
                    // 0.5 and y from 0 to 1, the same area as the trigger box above.
                    Position = new(-0.5f, 1, 0),
                    Components = { new SpriteRenderer { Picture = item.image, Layer = SortingLayer.Units, Order = 1, HasRim = true, Size = new(1, 1) } },
                },
            },
        };
    }

    /// <summary>Shows that a pig is needed here.</summary>
    static SceneObject Asks() => new("Asks")
    {
        Position = new(0, DeskSign, 0),
        Components =
        {
            new SpriteRenderer { Picture = "icons/pig", Layer = SortingLayer.UI, Order = 2, Size = new(0.9f, 0.9f) },
            Endless.Sway(new(0, 0.2f, 0), 1.6f),
        },
    };

    /// <summary>Shows that the player can choose something here.</summary>
    static SceneObject Ready()
    {
        // The key is active in itself, so it shows whenever its parent does. The parent's scale
        // applies to its offset: -0.9 times 1.25 puts it 1.125 below the star, at a height of
        // about 2.9.
        var key = ActionsPanelTemplate.KeyHint(sign: Rect.Between(new(-0.6f, -0.3f), new(0.6f, 1.5f)));
        (key.Active, key.Transform.LocalPosition) = (true, new(0, -0.9f, 0));
        return new("Ready")
        {
            Active = false,
            Position = new(0, DeskSign, 0),
            Scale = new(1.25f, 1.25f, 1),
            Components =
            {
                new SpriteRenderer { Picture = "icons/star", Layer = SortingLayer.UI, Order = 2, Size = new(1.2f, 1.2f) },
                Endless.Sway(new(0, 0.2f, 0), 1.6f),
            },
            Children = { key },
        };
    }

    static SceneObject Near(string name, KeyboardInteractable key)
    {
        var near = Pieces.Range(name, new LightWeightSpotRange { layers = [CollisionLayers.Player] }, TakenWithin, height: 3);
        near.Add(key);
        return near;
    }

    /// <summary>
    /// The same states go to the mind, which switches between them, and onto the house as
    /// components. A state that others link to but that is left out here would reach neither.
    /// </summary>
    static void Think(SceneObject house, params State[] states) => house.Components.Add([Pieces.Mind(states), .. states]);
}
