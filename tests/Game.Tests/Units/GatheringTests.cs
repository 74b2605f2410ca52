/*
 * Plays pigs at work in a simulated village and checks what their work yields and what interrupts
 * it. The usual path is to place a heap, grove or stall at a fixed position, bring the hero close,
 * spawn a pig, press W to gather it and S to give the order, then let game time run and read
 * coins, acorns, places or states. Send packs these steps for heaps. Nothing moves between calls
 * to Run, RunUntil or the other stepping helpers, so the order of key presses and waits is part of
 * each case.
 */
namespace Fenholt.Tests;

public class GatheringTests
{
    [Theory]
    [InlineData("fermer", nameof(Templates.Trash), 6)]
    [InlineData("fermer", nameof(Templates.Sacks), 4)]
    [InlineData("woodcutter", nameof(Templates.Sacks), 4)]
    [InlineData("woodcutter", nameof(Templates.Trash), 0)]
    [InlineData("archer", nameof(Templates.Sacks), 0)]
    public void Only_certain_trades_get_coins_from_a_heap(string type, string heap, int coins)
    {
        // Coins that drop only count once they are in the purse. After a minute of work the hero
        // therefore stops at fourteen places from -62 to -49, one apart, on both sides of the heap
        // at -55, and a last second lets the final pickups arrive. The rows with 0 prove that the
        // walk itself adds nothing.
        using var field = Village.InPeace();
        var purse = field.Data.resources.tryGetResourceCount("coins");
        Send(field, type, heap);
        field.Run(60);
        for (var x = -62f; x < -48; x++) field.GoTo(x);
        field.Run(1);
        Assert.Equal(purse + coins, field.Data.resources.tryGetResourceCount("coins"));
    }

    [Fact]
    public void A_heap_drops_its_first_coin_before_a_part_of_it_is_gone()
    {
        using var field = Village.InPeace();
        var heap = Send(field, "fermer", nameof(Templates.Trash));
        var parts = heap.resources.Count;
        // Stepping ends as soon as one coin exists, so the count of parts below is read at that
        // moment and not after further work.
        Assert.True(field.RunUntil(() => field.World.Scenes.Active.FindAll<Coin>().Count == 1, limit: 30));
        Assert.Equal(parts, heap.resources.Count);
    }

    [Fact]
    public void An_enemy_ends_the_work_and_frees_the_places_at_the_heap()
    {
        using var field = Village.InPeace();
        var heap = Send(field, "fermer", nameof(Templates.Trash));
        var zone = heap.Require<InteractionZone>();
        // Progress above zero proves that work has begun before the zombie comes. Without this the
        // places could be free merely because the pig had not arrived yet.
        Assert.True(field.RunUntil(() => heap.resources.Exists(static part => part.progress > 0), limit: 8));
        Assert.Equal(1, zone.RecruitsOnSpot);
        // Four to the right of the heap at -55, close enough for the worker to give up within the
        // 0.2 seconds that follow.
        field.Send("zombie", -51);
        field.Run(0.2f);
        Assert.Equal((0, zone.stayPoints.Length), (zone.RecruitsOnSpot, zone.FreeStayPoints));
        Assert.DoesNotContain(heap.resources, static part => part.Occupied);
    }

    /// <summary>
    /// The number is how far to the right of the heap the pig starts: 0 puts it at its work, 20
    /// leaves it on the road when the zombie appears.
    /// </summary>
    [Theory]
    [InlineData(0)]
    // The pig is still on its way to the heap.
    [InlineData(20)]
    public void The_player_is_told_when_a_pig_flees_from_its_work(float way)
    {
        using var stay = new Stay(day: 3, hour: 10);
        var (pig, words) = (stay.Scene.FindAll<WoodCutterObject>()[0], stay.Find<Aside>().words);
        var heap = stay.Scene.FindAll<AcornInteractionZone>().MinBy(static heap => heap.Position.X)!;
        pig.Movement.Position = pig.Position with { X = heap.Position.X + way };
        heap.Interact(pig);
        pig.SetDestination(heap.Position);
        stay.Run(0.5f);
        // The phrase must not be showing yet, otherwise the check after the zombie would pass
        // without any flight.
        Assert.NotEqual(Phrase.Of("hero.pigs-run-home"), words.Phrase);
        stay.Find<ObjectPool>().GetPooledObject("zombie")!.Position = pig.Position - new Vector3(8, 0, 0);
        stay.Run(1);
        Assert.Equal((true, Phrase.Of("hero.pigs-run-home")), (pig.DefendingWalls, words.Phrase));
    }

    [Fact]
    public void A_worker_waits_while_every_part_is_taken()
    {
        using var field = Village.InPeace();
        var heap = Send(field, "fermer", nameof(Templates.Trash));
        field.Run(6);
        while (heap.resources.Count > 1) heap.RemoveResource(heap.resources[^1]);
        // One part is left now, and the first worker is at it, so the second pig finds nothing
        // free.
        field.Run(1);
        field.GoTo(-60);
        var second = field.Spawn("fermer", -60);
        field.Press(Key.W);
        field.Run(0.5f);
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => second.stateManager.CurrentState is WorkerClearTrashState, limit: 2));
        field.Run(0.5f);
        // The heap must still stand, or the second pig would have no part for a different reason.
        // Keeping its work zone shows that it waits and has not been dismissed.
        Assert.True(heap.Object.Active && second.HasWorkZone);
    }

    [Fact]
    public void A_farm_worker_beside_a_grove_needs_no_order()
    {
        // No key is pressed here. Both pigs stand one away from the grove, and the count of 1
        // shows that only one of the two trades starts by itself.
        using var field = Village.InPeace();
        var grove = field.World.Scenes.Active.Container.Create(Templates.Grove, new Vector3(-57, -4, 0)).Require<AcornTreeFarm>();
        field.Spawn("fermer", -58);
        field.Spawn("woodcutter", -58);
        field.Run(3);
        Assert.Equal(1, grove.zone.RecruitsOnSpot);
    }

    [Fact]
    public void A_farm_worker_sells_bows_until_he_is_called()
    {
        using var field = Village.InPeace();
        var archery = field.Town["bow_production-1"];
        field.World.Scenes.Active.Add(BowStallTemplate.Build(archery, TroopValues.BesideArchery));
        archery.StartUpgrade();
        archery.upgradesModule.FinishBuilding();
        var stall = field.World.Scenes.Active.Find<ArcheryEquipInteractionZone>()!;
        var stock = field.Map.intstruments_for_units;
        // Two bows are the smallest stock from which one can be sold, because the last one stays:
        // after a minute 1 bow and 2 coins are left. A third bow then brings the stock back to 2,
        // and one more sale gives 1 bow and 4 coins.
        for (var i = 0; i < 2; i++) stock.AddInstrument(InstrumentForUnit.Bow);
        field.GoTo(stall.Position.X);
        var merchant = field.Spawn("fermer", stall.Position.X);
        field.Press(Key.W);
        field.Run(0.5f);
        field.Press(Key.S);
        // The hero leaves the stall, so that the coins stay on the ground, where they are counted
        // as objects in the scene.
        field.GoTo(40);
        field.Run(60);
        Assert.Equal((true, 1), (stall.workBase.Active, stock.GetResourceAmount(InstrumentForUnit.Bow)));
        Assert.Equal(2, field.World.Scenes.Active.FindAll<Coin>().Count);

        stock.AddInstrument(InstrumentForUnit.Bow);
        field.Run(30);
        Assert.Equal((1, 4), (stock.GetResourceAmount(InstrumentForUnit.Bow), field.World.Scenes.Active.FindAll<Coin>().Count));

        // Calling from the stall must undo three things together: the merchant is occupied by the
        // hero again, the stall stops working and its place is given up.
        field.GoTo(stall.Position.X);
        field.Press(Key.W);
        field.Run(0.2f);
        Assert.Equal((true, false, 0), (merchant.Occupied, stall.workBase.Active, stall.RecruitsOnSpot));
    }

    [Fact]
    public void A_second_order_at_the_stall_does_not_change_the_trade_of_an_archer()
    {
        using var field = Village.InPeace();
        var archery = field.Town["bow_production-1"];
        field.World.Scenes.Active.Add(BowStallTemplate.Build(archery, TroopValues.BesideArchery));
        archery.StartUpgrade();
        archery.upgradesModule.FinishBuilding();
        field.GoTo(field.World.Scenes.Active.Find<ArcheryEquipInteractionZone>()!.Position.X);
        var archer = field.Spawn("archer", field.Hero.Position.X);
        field.Spawn("fermer", field.Hero.Position.X);
        // Both pigs stand at the hero's position, so one call gathers the two of them, and the two
        // presses of S below give an order for each. The archer must come out alive and
        // unoccupied, whichever order would have reached him.
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        field.Press(Key.S);
        field.Run(10);
        Assert.Equal((true, false), (archer.Alive(), archer.Occupied));
    }

    [Fact]
    public void Each_worker_of_a_grove_tends_a_tree_of_his_own_until_it_bears()
    {
        using var field = Village.InPeace();
        var grove = field.World.Scenes.Active.Container.Create(Templates.Grove, new Vector3(-57, -4, 0)).Require<AcornTreeFarm>();
        field.GoTo(-60);
        // Five pigs for four places: the fifth order must find the grove full and leave the count
        // at 4.
        for (var i = 0; i < 5; i++) field.Spawn("fermer", -60 - i);
        field.Press(Key.W);
        field.Run(1);
        for (var i = 0; i < 5; i++) field.Press(Key.S);
        field.Run(2);
        Assert.Equal((4, true), (grove.zone.RecruitsOnSpot, grove.CheckIfFull()));
        field.GoTo(-40);
        // Twelve acorns from four workers are three for each place. The hero waits at -40
        // meanwhile, away from the crop that is being counted.
        Assert.True(field.RunUntil(() => field.World.Scenes.Active.FindAll<Acorn>().Count == 12, limit: 56));

        // The grove lies at -57, so calls from -60 and -54 reach its workers from three to either
        // side.
        foreach (var x in (float[])[-60, -54])
        {
            field.GoTo(x);
            field.Press(Key.W);
        }
        Assert.Equal((0, 4), (grove.zone.RecruitsOnSpot, grove.zone.FreeStayPoints));
        Assert.DoesNotContain(grove.trees, static tree => tree.isOccupied);
    }

    [Fact]
    public void A_wild_oak_drops_a_crop_at_a_time_and_bears_again()
    {
        using var field = Village.InPeace();
        field.World.Scenes.Active.Container.Create(Templates.WildOak, new Vector3(60, -4, 0)).Require<WildAcornTree>().replenishTime = 10;
        int[] lying = [0, 0, 0, 0];
        for (var i = 0; i < lying.Length; i++)
        {
            // The counts are taken 9.5, 12, 19.5 and 27 seconds after planting. With a replenish
            // time of 10 the first three acorns fall between the first two readings, nothing is
            // added by 19.5, and the second crop is down by 27.
            field.Run(i == 0 ? 9.5f : i == 1 ? 2.5f : 7.5f);
            lying[i] = field.World.Scenes.Active.FindAll<Acorn>().Count;
        }
        Assert.Equal([0, 3, 3, 6], lying);
    }

    [Fact]
    public void A_collected_coin_flies_into_the_purse_even_while_the_game_is_paused()
    {
        using var page = new OpenPage("window-play");
        var (hero, purse) = (page.Find<Player>(), page.Find<UserInterface>());
        var coins = page.User.resources.tryGetResourceCount("coins");
        var coin = page.World.Scenes.Active.Container.Create(Templates.Coin, hero.Position with { Y = -4 });
        page.Run(0.1f);
        page.World.Time.Hold(this);
        // Holds the last distance on screen at which the coin was still alive, since it is
        // measured before each step. Starting at infinity makes the range check fail if the coin
        // is gone before the loop begins. Sixty steps of 0.02 seconds give the flight 1.2 seconds.
        var fromPurse = float.PositiveInfinity;
        for (var frame = 0; frame < 60 && coin.Alive(); frame++)
        {
            fromPurse = Vector3.Distance(purse.canvas.FromWorld(coin.Transform.Position), new(purse.Coins!.GetIconPosition(), 0));
            page.Run(0.02f);
        }
        Assert.InRange(fromPurse, 0, 120);
        Assert.Equal((coins + 1, 0), (page.User.resources.tryGetResourceCount("coins"), purse.userResourcesView.AnimCount));
        Assert.False(coin.Alive());
    }

    /// <summary>
    /// Takes the template by name because attribute arguments must be constants and cannot hold a
    /// Template; callers pass nameof, so a renamed field breaks the build and not the lookup. The
    /// heap stands at -55, the hero at -60 and the pig at -61. The second between W and S gives the
    /// pig time to join before the order is given. On return the order is given, but the pig may
    /// still be walking.
    /// </summary>
    static FarmResources Send(Village field, string type, string heap)
    {
        var template = (Template)typeof(Templates).GetField(heap)!.GetValue(null)!;
        var place = field.World.Scenes.Active.Container.Create(template, new Vector3(-55, -4, 0));
        field.GoTo(-60);
        field.Spawn(type, -61);
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        return place.Require<FarmResources>();
    }
}
