/*
 * Assembles the caravan as one tree of scene objects: three members, a chest, an empty spot for
 * the captive and two pay points. Build makes the pieces through the private helpers, then hands
 * their components to a single Caravan component on the root, which is the only place where they
 * are joined. Slave is separate from that tree: it turns a woodcutter into a captive. The members
 * start inactive, while the root, the chest and the pay points are left as they are created.
 */
using static Fenholt.Scenes.CaravanValues;

namespace Fenholt.Scenes;

/// <summary>A merchant with a guard, a donkey, a chest and captive pigs.</summary>
static class CaravanTemplate
{
    /// <summary>
    /// Used both for the pay points and for the key hint over the chest, so a change moves them
    /// together.
    /// </summary>
    const float AbovePig = 4.6f;

    /// <summary>
    /// Merchant and guard share this definition, but each gets its own Animator. IdleNumber starts
    /// at -1, which matches neither pastime, so a pig stays in Idle until the number becomes 0
    /// (LookAround) or 1 (Scratch).
    /// </summary>
    static readonly AnimatorController s_pig = new()
    {
        Bools = ["Walk"],
        Ints = ["IdleNumber=-1"],
        States =
        {
            new AnimatorState("Idle", PigClips.Idle).To("Walk", "Walk").To("LookAround", "IdleNumber = 0").To("Scratch", "IdleNumber = 1"),
            new AnimatorState("Walk", PigClips.Walk).To("Idle", "!Walk"),
            UnitParts.Pastime(PigClips.LookAround, "Walk"),
            UnitParts.Pastime(PigClips.Scratch, "Walk"),
        },
    };

    /// <summary>
    /// Has no pastimes, but keeps the same "Walk" switch as the pig's controller, because Member
    /// sets it by that name for whichever figure it gets.
    /// </summary>
    static readonly AnimatorController s_donkey = new()
    {
        Bools = ["Walk"],
        States = { new AnimatorState("Idle", DonkeyClips.Idle).To("Walk", "Walk"), new AnimatorState("Walk", DonkeyClips.Walk).To("Idle", "!Walk") },
    };

    public static SceneObject Build()
    {
        var merchant = new Caravan_Merchant();
        var animator = merchant.anim = new Animator { Controller = s_pig };
        // Must be added to the very animator that Member puts into the merchant's figure, since
        // the event is raised by the clips that play there.
        animator.Events.Add("pastime", merchant.StopIdleAnimation);
        SceneObject[] members =
        [
            Member(merchant, "figures/pig+figures/merchant", animator, MerchantStands, shadow: 1.8f),
            Member(new Caravan_Guardian(), "figures/pig+figures/guard", new Animator { Controller = s_pig }, GuardStands, shadow: 1.8f),
            Member(new Caravan_Donkey(), "figures/donkey", new Animator { Controller = s_donkey }, DonkeyStands, shadow: 2.6f),
        ];
        var (chest, place) = (Chest(), new SceneObject("Slave's place") { Position = new(SlaveStands, 0, 0) });
        // The first offer stands at the captive's spot, the second where the guard stands.
        var (first, second) = (Offer(SlaveStands), Offer(GuardStands));
        return new("Caravan")
        {
            Position = new(RestingPlace, Landscape.Ground, 0),
            Components =
            {
                new Caravan
                {
                    // Guard and donkey are fetched by index, so the order of the members array
                    // matters: 1 is the guard and 2 the donkey.
                    merchant = merchant,
                    guard = members[1].Require<Caravan_Guardian>(),
                    donkey = members[2].Require<Caravan_Donkey>(),
                    chest = chest.Require<Caravan_Chest>(),
                    slavePlace = place.Transform, slavePool = Templates.Slave, buyFunc = first, secondBuyFunc = second,
                    timesForSlaveToAppear = SlavesInDay, outOfScreenXPosition = OutOfSight,
                    _caravanTutorial = [new("Caravan", AboutSlaves, LessonClips.Caravan)],
                    _caravanArrivedLine = Arrived, _noSlavesLine = ArrivedWithLast, _fullRecruitsLine = NoBed,
                },
            },
            Children = { members, chest, place, first.Object, second.Object },
        };
    }

    public static SceneObject Slave()
    {
        // Starts from a complete woodcutter, so changes to that template reach the captives too.
        var pig = WoodcutterTemplate.Build();
        WoodcutterTemplate.Chain(pig, new WoodCutterSlaveObject(), new WoodCutterSlaveState { stateID = "slave" });
        return pig;
    }

    static BuyFunc Offer(float x)
    {
        // The returned component is stored in Caravan, and its Object has to be added to the
        // caravan's children as well.
        var offer = PayPoint.Build("slave", Phrase.Of("pay.free-pig"), AbovePig, reach: 3.4f);
        offer.Transform.LocalPosition = new(x, 0, 0);
        return offer;
    }

    static SceneObject Member(CaravanMember member, string figure, Animator animator, float x, float shadow)
    {
        // One Movement serves the member, the object's components and the RoadPlace of the figure,
        // so the three agree about where it walks.
        var movement = member.Movement = new Movement { MaxSpeed = Pace, Acceleration = 30, deceleration = 40, YOffset = Landscape.Ground };
        Pieces.OnSteps(movement, walks => animator.SetBool("Walk", walks));
        return new SceneObject(figure)
        {
            Active = false,
            Position = new(x, 0, 0),
            Components = { movement, member },
            Children = { Pieces.Figure(new Rig { Figure = figure }, animator, new RoadPlace { movement = movement, queues = false }, shadow) },
        };
    }

    static SceneObject Chest()
    {
        var hint = ActionsPanelTemplate.KeyHint(AbovePig, Phrase.Of("use.open"));
        var voice = new AudioManager();
        var (near, lid) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new Animator { Controller = GiftChestTemplate.Lid });
        var purse = new Treasure { coin = Templates.Coin, voice = voice, sound = Sounds.Coin };
        // Purse and chest share one voice, and Pieces.Heard receives that same voice below.
        var chest = new Caravan_Chest
        {
            spot = near, audioMag = voice, chestClip = Sounds.Door, treasure = purse, currencyAmount = CoinsInChest, _acornsToInstantiate = Templates.Goods,
            _acornsToInstantiate_Upgraded = Templates.ManyGoods, anim = lid, hint = hint,
        };
        // The lid's clip raises "open" at 0.5, just before its widest key at 0.55, so the coins
        // come out of a chest that is visibly open. Without this line the lid would move and
        // CurrencyDrop would not be called by it.
        lid.Events.Add("open", chest.CurrencyDrop);
        var box = new Rig { Figure = "props/chest", Layer = SortingLayer.Ground, Order = -3, HasRim = true };
        return new("Chest")
        {
            Position = new(ChestStands, 0, 0),
            Components =
            {
                chest, purse, box, lid, Pieces.Heard(voice),
            },
            Children = { hint, Pieces.Range("Near", near, width: 2, height: 3), Pieces.Beckons(width: 2, box) },
        };
    }
}
