/*
 * Puts at most one chest into the level when the component first runs, and tells the player about
 * it once. OnFirstRun takes the first item of Order that the inventory lacks, provided that the
 * player's wins allow another find. Chest builds the object and attaches what happens on pick-up,
 * including the count that OnFirstRun compares next time. TellOf runs as a routine beside the
 * game, queues the hint at a quiet moment and withdraws it when the day ends.
 */
using static Fenholt.Scenes.FindsValues;

namespace Fenholt.Scenes;

/// <summary>
/// Puts a piece of equipment far beyond the walls. The player finds one at the start, one for each day that he wins for the first time, and one for
/// each won set.
/// </summary>
public sealed class Finds : Component
{
    UserDataAccessService _data = null!;
    DayNightCycle _cycle = null!;
    DayMemory _memory = null!;
    /// <summary>
    /// Set by TellOf and read by the memory through a function, so that the hint is not repeated.
    /// </summary>
    bool _isTold;

    public static (float From, float To)[] Grounds => [.. Order.Select(static find => (find.X - HalfWidth, find.X + HalfWidth))];

    bool IsDay => _cycle.CurrentPhase is DayPhase.Morning or DayPhase.Day;

    [Inject]
    void Construct(UserDataAccessService data, DayNightCycle cycle, DayMemory memory) => (_data, _cycle, _memory) = (data, cycle, memory);

    protected override void OnFirstRun()
    {
        // An item with no entry or with a count of zero is missing. FindAll keeps the sequence of
        // Order, so the first element is the next find.
        var missing = Array.FindAll(Order, find => _data.progress.inventory.FindItemData(find.Item) is not { count: > 0 });
        var user = _data.dataAccessor;
        // At the start all counts are 0, and 0 > 0 is false, so a chest appears. After its pick-up
        // 1 > 0 is true, and there is no further chest until a day or a set has been won.
        if (missing.Length == 0 || user.finds_count > user.all_days_pass_count + user.all_sets_pass_count) return;
        var (id, x) = missing[0];
        // Each name in Order must be the itemID of something in InventoryItems.Gear, otherwise
        // there is no item for the chest.
        var find = Object.Scene!.Add(Chest(Array.Find(InventoryItems.Gear, item => item.itemID == id)!, x)).GetBelow<Item_PickUp>();
        // Hands over a function instead of a value, because TellOf changes _isTold only later.
        _isTold = _memory.IsTold("the find", () => _isTold);
        // The middle of the settlement is at zero, so a negative X lies to the left.
        if (!_isTold) StartRoutine(TellOf(find!, x < 0 ? ToTheLeft : ToTheRight));
    }

    /// <summary>Waits until the player can pay attention: by day, above the ground, and without lessons or enemies.</summary>
    IEnumerator<Wait> TellOf(Item_PickUp find, Phrase news)
    {
        yield return Wait.Seconds(SecondsToHint);
        var (hero, lessons) = (Object.Scene!.Find<Player>(), Object.Scene.Find<TutorialManager>());
        // A level without a TutorialManager counts as free of lessons, and a missing hero does not
        // block the hint either.
        yield return Wait.Until(() => IsDay && lessons?.CurrentState is null && hero is not ({ InDungeon: true } or { EnemiesNear: true }));
        // The player may have taken the item during the wait; then the hint would be pointless,
        // and _isTold stays false.
        if (!find.Alive() || Object.Scene.Find<AlertsQueueHolder>() is not { } alerts) yield break;
        // Kept in a variable because QueueAlert and TakeBack must get the same array.
        ConversationLine[] lines = [new(news)];
        alerts.QueueAlert(lines);
        _isTold = true;
        // Takes the hint back, because the way would be dangerous at nightfall.
        yield return Wait.Until(() => !IsDay);
        alerts.TakeBack(lines);
    }

    SceneObject Chest(Item item, float x)
    {
        var chest = new Rig { Figure = "props/chest", Layer = SortingLayer.Units, Order = -2, HasRim = true };
        chest["lid"].Angle = 24;
        var find = new Item_PickUp { _item = item };
        find.onPickUp.Add(() => Object.Scene!.Find<PopupCreator>()?.ShowPopup(
            new(x, Landscape.Ground + 3.6f, 0), ItemNumbers.NameOf(item.itemID), size: 1, order: 0, isBold: true, Look.Gold));
        find.onPickUp.Add(() => Aside.Say(this, Phrase.Of("find.in-bag")));
        // Without an inventory window the assignment is skipped.
        find.onPickUp.Add(() => Object.Scene!.Find<InventoryWindow>()?.found = item);
        // Uses up one of the finds that the wins allow. Without it the next missing item would
        // appear without another win.
        find.onPickUp.Add(() => _data.dataAccessor.finds_count++);
        find.onPickUp.Add(() => find.Require<AudioManager>().PlayAudio(Sounds.Equip));
        return new SceneObject("Chest")
        {
            Position = new(x, Landscape.Ground, 0),
            Components = { chest },
            Children =
            {
                new SceneObject("Find")
                {
                    // The object floats 1.9 above the ground, so the collider is moved down by 1.
                    // At rest it reaches from -0.1 to 1.9 and a walking hero touches it.
                    Layer = CollisionLayers.Pickup,
                    Position = new(0, 1.9f, 0),
                    Components =
                    {
                        new BoxCollider { IsTrigger = true, Center = new(0, -1, 0), Size = new(1.4f, 2, 1) }, find,
                        Pieces.Heard(new AudioManager()),
                        new PointLight { OuterRadius = 5, Intensity = 0.7f }, Endless.Sway(new(0, 0.3f, 0), 2.4f),
                        new ParticleSystem
                        {
                            Picture = "effects/particles/spark", Layer = SortingLayer.Units, Order = 1, Rate = 5, Life = (0.8f, 1.4f),
                            Size = (0.08f, 0.2f), Speed = (0.3f, 0.9f),
                            Direction = (60, 120), Area = new(1.4f, 0.8f), Lit = 0, StartColor = Color.Hex("#ffe27a"),
                        },
                    },
                    Children =
                    {
                        new SceneObject("Glow")
                        {
                            Scale = new(2.6f, 2.6f, 1),
                            Components =
                            {
                                new SpriteRenderer
                                {
                                    // Drawn between the chest at -2 and the sparks at 1.
                                    Picture = "effects/glow", Layer = SortingLayer.Units, Order = -1,
                                    Color = Color.Hex("#ffe27a").WithAlpha(0.5f),
                                },
                            },
                        },
                        // Icons are drawn from their upper left corner.
                        new SceneObject("Item")
                        {
                            Position = new(-0.6f, 0.6f, 0),
                            Scale = new(1.2f, 1.2f, 1),
                            Components = { new SpriteRenderer { Picture = item.image, Layer = SortingLayer.Units, HasRim = true } },
                        },
                    },
                },
            },
        };
    }
}
