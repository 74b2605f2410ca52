namespace Fenholt.Actors;

/// <summary>
/// The collision layers and what each one meets. No code asks who is friend and who is foe:
/// this table alone keeps an arrow from hurting the archer's own side.
/// </summary>
public static class CollisionLayers
{
    /// <summary>Markers and click areas, which only queries find; every object stands here unless told otherwise.</summary>
    public const int None = 0;

    /// <summary>Every detection range, recruit window and pick-up box.</summary>
    public const int Sense = 1;

    /// <summary>What the hero and his side strike with: attack boxes, arrows, grenades and their blast.</summary>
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

    /// <summary>The ground, the ends of the map and whatever else stops the hero.</summary>
    public const int Wall = 12;

    /// <summary>The ranges of enemies: they notice their prey alone, or a crowd would be busy with itself.</summary>
    public const int EnemySense = 13;

    /// <summary>The ranges of units, which look for enemies and for places, and not at each other.</summary>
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
