/*
 * Drives one moving object of a given layer past a solid box of each layer and compares what it
 * met, and whether it got past the row, with a table. The traveller starts at the origin at 10
 * units per second, and its Diary writes into the list that the test reads after the run. A bare
 * name in the table stands for a trigger callback, a name after a bar for a contact that must also
 * stop the traveller.
 */
using static Fenholt.Actors.CollisionLayers;

namespace Fenholt.Tests;

public class CollisionLayersTests
{
    /// <summary>One solid object of each layer stands in a row, and the tested object moves through all of them.</summary>
    [Theory]
    [InlineData(AllyHit, true, "Enemy Prop Wall")]
    [InlineData(EnemyHit, true, "Player Unit Structure")]
    [InlineData(Sense, true, "Player Unit Enemy Structure Pickup Zone Prop")]
    [InlineData(CollisionLayers.Player, false, "Sense EnemyHit Zone Prop |Wall")]
    [InlineData(CollisionLayers.Enemy, true, "Sense AllyHit Zone Prop")]
    [InlineData(Loose, false, "|Wall")]
    public void Layers_meet_and_stop_only_certain_others(int layer, bool isTrigger, string expected)
    {
        (string Name, int Layer)[] kinds =
        [
            ("Sense", Sense), ("AllyHit", AllyHit), ("EnemyHit", EnemyHit), ("Player", CollisionLayers.Player), ("Unit", Unit),
            ("Enemy", CollisionLayers.Enemy),
            ("Structure", Structure), ("Pickup", Pickup), ("Zone", Zone), ("Prop", Prop), ("Loose", Loose), ("Wall", Wall),
        ];
        var met = new List<string>();
        var traveller = new SceneObject
        {
            Layer = layer,
            Components =
            {
                new BoxCollider { IsTrigger = isTrigger },
                new Body { UseGravity = false, Velocity = new Vector3(10, 0, 0) },
                new Diary(met),
            },
        };
        // The boxes stand 3 apart, from Sense at 3 to Wall at 3 + 3 * 11 = 36, so the expected
        // names have to follow the order of kinds.
        var row = kinds.Select((kind, i) => new SceneObject(kind.Name)
        {
            Position = new Vector3(3 + 3 * i, 0, 0),
            Layer = kind.Layer,
            Components = { new BoxCollider() },
        });
        using var world = TestLevel.With([traveller, .. row]);
        world.Run(5);

        Assert.Equal(expected, string.Join(' ', met));
        // Unhindered, the traveller gets to 10 * 5 = 50 and so passes 36.
        Assert.Equal(!expected.Contains('|'), traveller.Position.X > 3 * kinds.Length);
    }

    sealed class Diary(List<string> met) : Component
    {
        protected override void OnTriggerEnter(Collider other) => met.Add(other.Object.Name);
        protected override void OnContactEnter(Collider other) => met.Add("|" + other.Object.Name);
    }
}
