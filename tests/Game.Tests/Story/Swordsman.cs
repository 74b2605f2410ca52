/*
 * Plays a fight in small steps, one per call, by pressing keys in the simulated game. `Equip`
 * prepares the user's hero beforehand; the test then repeats `Banish` and, when that returns
 * false, `Fight`. Between calls just the time of the next permitted potion is kept.
 */
namespace Fenholt.Tests;

/// <summary>
/// A hero with the best equipment of the market, who fights like a player: he walks towards an enemy with the keys, attacks automatically, and drinks
/// potions when he is hurt.
/// </summary>
sealed class Swordsman(StoryReader player)
{
    const float Reach = 2, Far = 6, Near = 30, Hurt = 0.5f, BetweenDraughts = 3;
    const int Potions = 9;

    /// <summary>
    /// Starts at 0, so the first potion may be drunk at once.
    /// </summary>
    double _drinksFrom;

    Player Hero => player.Find<Player>();

    public static void Equip(UserDataAccessService user)
    {
        var gear = user.progress.getHero("warrior")!.equipment;
        gear.removeEquipment("club-1");
        foreach (var piece in (string[])["knight_sword", "knight_helmet", "knight_armour", "knight_bracers"])
        {
            var item = Array.Find(InventoryItems.Gear, item => item.itemID == piece)!;
            gear.addEquipment(new() { item_id = piece, item_type = $"{item.equipType}", slot = $"{item.equipType}" });
        }
        // The inventory must already have an entry for the potion, because its count is
        // overwritten, not added.
        user.progress.inventory.FindItemData(InventoryItems.HealingPotion.itemID)!.count = Potions;
    }

    public void Fight()
    {
        var (hero, input) = (Hero, player.World.Input);
        var foe = player.World.Scenes.Active.FindAll<Enemy>().Where(IsMeant).MinBy(enemy => MathF.Abs(enemy.Position.X - hero.Position.X));
        if (foe is null) return;
        Drink(hero);
        var way = foe.Position.X - hero.Position.X;
        var key = way < 0 ? Key.A : Key.D;
        if (MathF.Abs(way) > Far) input.Press(Key.LeftShift);
        // The sign of the scale gives the facing. With `way` = -1.5 and scale 1 the product is
        // negative, so the hero taps A for 0.02 to turn; with `way` = 5 he walks for 0.2.
        if (MathF.Abs(way) > Reach || way * hero.Transform.LocalScale.X < 0)
        {
            input.Press(key);
            player.Computer.Game.Run(MathF.Abs(way) > Reach ? 0.2f : 0.02f);
        }
        input.ReleaseAll();

        bool IsMeant(Enemy enemy) => enemy is { Health: > 0 } and not Vampire { VampireState: not VampireState.Live }
            && System.Numerics.Vector3.Distance(enemy.Position, hero.Position) < Near;
    }

    /// <summary>Sends the monk to vampires that lie on the ground.</summary>
    public bool Banish()
    {
        var scene = player.World.Scenes.Active;
        if (scene.Find<Monk>() is not { HasWorkZone: false } monk) return false;
        if (scene.FindAll<Vampire>().FirstOrDefault(static vampire => vampire.VampireState == VampireState.Lay) is not { } lying) return false;
        player.GoTo(lying.Position.X);
        // An occupied monk gets S, a free one W, after the hero has gone to the vampire.
        player.Computer.Game.Tap(monk.Occupied ? Key.S : Key.W);
        return true;
    }

    void Drink(Player hero)
    {
        var now = player.World.Time.Now;
        if (now < _drinksFrom || hero.Health > Hurt * hero.stats.maxhealth) return;
        // Blocks the next potion for 3 seconds, giving this one time to work.
        _drinksFrom = now + BetweenDraughts;
        player.Computer.Game.Tap(Key.Digit2);
    }
}
