namespace Fenholt.Actors;

/// <summary>
/// The collision layers, and which of them meet. No other code separates friend and foe: only this table keeps an arrow from hurting the archer's own
/// side.
/// </summary>
public static class CollisionLayers
{
    /// <summary>The default layer, also for markers and click areas. Only queries find objects on it.</summary>
    public const int None = 0;

    /// <summary>Detection ranges, recruiting areas and pick-up areas.</summary>
    public const int Sense = 1;

    /// <summary>Attack boxes, arrows, grenades and explosions of the hero's side.</summary>
    public const int AllyHit = 2;
    public const int EnemyHit = 3;
    public const int Player = 4;
    public const int Unit = 5;
    public const int Enemy = 6;
    public const int Structure = 7;

    /// <summary>Acorns and items that lie on the ground.</summary>
    public const int Pickup = 8;

    /// <summary>Work zones, posts, defence lines, doors and areas.</summary>
    public const int Zone = 9;

    /// <summary>Graves, heaps, flowers and tar.</summary>
    public const int Prop = 10;

    /// <summary>Body parts and dropped goods.</summary>
    public const int Loose = 11;

    /// <summary>The ground, the ends of the map and everything else that stops the hero.</summary>
    public const int Wall = 12;

    /// <summary>The ranges of enemies. They do not notice other enemies, because that would cost much time in a crowd.</summary>
    public const int EnemySense = 13;

    /// <summary>The ranges of units. They notice enemies and places, but not other units.</summary>
    public const int UnitSense = 14;

    public static void Apply(LayerTable layers)
    {
        layers.Clear();
        layers.Meet(Sense, [Player, Unit, Enemy, Structure, Pickup, Zone, Prop]);
        layers.Meet(EnemySense, [Player, Unit, Structure]);
        layers.Meet(UnitSense, [Enemy, Zone]);
        layers.Meet(EnemyHit, [Player, Unit, Structure]);
        layers.Meet(Zone, [Player, Unit, Enemy]);
        layers.Meet(Prop, [Player, Unit, Enemy]);
        layers.Block(AllyHit, [Enemy, Prop]);
        layers.Block(Wall, [Player, AllyHit, Loose]);
    }
}
