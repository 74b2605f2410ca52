/*
 * Builds the thrown grenade, the effect of its explosion and a separate trigger area for the
 * shake. Build puts the visible model and a blast area under one body and gives the Grenade
 * component direct references to both, along with the explosion and shake from Templates.
 * Explosion layers particle clouds, a sound and a light under one root object. Its added clouds
 * pass through the private Cloud helper, which gives them the same timing, layer and height.
 */
namespace Fenholt.Scenes;

/// <summary>The grenade that the hero throws, and its explosion.</summary>
public static class GrenadeTemplate
{
    public static SceneObject Build()
    {
        // Held in a local because the same object is needed twice: as a child, so that it is
        // drawn, and as grenadeModel, so that the Grenade component can reach it.
        var model = new SceneObject("Model")
        {
            Components =
            {
                new SpriteRenderer { Picture = "effects/grenade/grenade", Layer = SortingLayer.Units, Order = 1 },
                new SpriteRenderer { Picture = "effects/grenade/glow-fuse", Layer = SortingLayer.Units, Order = 2, Glows = true },
            },
        };
        // One instance serves both the Blast child, where it sits beside the trigger box, and
        // Grenade.areaDamage. A second instance would cut the grenade off from that box, which
        // starts disabled.
        var blast = new AreaDamage
        {
            damage = 75, dmg_type = DamageType.Crushing, knockbackForce = 6, knockbackRandomMinMax = (0.8f, 1.2f), upwardForce = 2,
        };
        // The grenade's own collider, also passed on as _grenadeCollider. Unlike the much larger
        // box of the blast it is enabled from the start and not set up as a trigger.
        var shell = new BoxCollider { Size = new(0.4f, 0.4f, 1) };
        return new SceneObject("Grenade")
        {
            Layer = CollisionLayers.AllyHit,
            Components =
            {
                new Body(), new CustomGravity { gravity = 500 }, shell,
                new Grenade
                {
                    areaDamage = blast,
                    _grenadeCollider = shell,
                    grenadeModel = model,
                    explosionShake = Templates.ExplosionShake,
                    explosionParticles = Templates.Explosion,
                },
            },
            Children =
            {
                model,
                new SceneObject("Blast")
                {
                    Layer = CollisionLayers.AllyHit,
                    Components = { new BoxCollider { IsTrigger = true, Size = new(5, 6, 1), Enabled = false }, blast },
                },
            },
        };
    }

    public static SceneObject Explosion()
    {
        var sparks = Pieces.Burst("effects/particles/spark", count: 14, strength: 15);
        (sparks.Lit, sparks.Size, sparks.StartColor) = (0, (0.15f, 0.4f), Color.Hex("#ffc46e"));
        // The settings below replace those that the dust cloud came with; Cloud later replaces its
        // layer, order, rate, looping and duration as well.
        var smoke = DustTemplates.Cloud(14, (1.2f, 2.6f), new(2, 1));
        (smoke.StartColor, smoke.PlaysAtOnce, smoke.Speed, smoke.Drag) = (Color.Hex("#a3959c"), true, (1.5f, 6), 2.4f);
        // The sparks and the sound form the root. The other effects become its children and so
        // share its position.
        var explosion = Pieces.Spent(sparks, Sounds.Grenade);
        explosion.Children.Add([
            Cloud("Star", new ParticleSystem
            {
                Picture = "effects/particles/star", Burst = 1, Life = 0.15f, Size = 5.5f, Speed = 0, Angle = (0, 360), Growth = Curve.Line(0.6f, 1.15f),
                StartColor = Color.Hex("#fff1b8"), Lit = 0,
            }),
            Cloud("Wave", new ParticleSystem
            {
                Picture = "effects/particles/ring", Burst = 1, Life = 0.32f, Size = 9, Speed = 0, Growth = Curve.Line(0.2f, 1), Lit = 0.4f,
                Colors = new() { (0, Color.White.WithAlpha(0.7f)), (1, Color.White.WithAlpha(0)) },
            }),
            Cloud("Smoke", smoke),
            Cloud("Fire", new ParticleSystem
            {
                Picture = "effects/particles/smoke", Burst = 16, Life = (0.2f, 0.5f), Size = (0.8f, 2), Speed = (3, 13), Drag = 3.4f, Area = new(1.6f, 1),
                Direction = (-10, 190), Angle = (0, 360), Growth = Curve.Line(1, 0.4f), Lit = 0,
                Colors = new() { (0, Color.Hex("#fff0a0")), (0.35, Color.Hex("#ffb040")), (0.8, Color.Hex("#f0602c")), (1, Color.Hex("#c03a28").WithAlpha(0)) },
            }),
        ]);
        explosion.Children.Add(new SceneObject("Flash")
        {
            Position = new(0, 1, 0),
            Components = { new PointLight { OuterRadius = 10, Intensity = 1 }, new Flash() },
        });
        return explosion;
    }

    public static SceneObject Shake() => new("ExplosionShake")
    {
        Layer = CollisionLayers.Sense,
        Components = { new BoxCollider { IsTrigger = true, Size = new(24, 8, 1) }, new ShakeImpacter() },
    };

    /// <summary>
    /// Overwrites five settings of the given system, so a caller's values for them are lost. With a
    /// rate of 0 and no looping, particles come from Burst alone, such as the 16 of "Fire".
    /// </summary>
    static SceneObject Cloud(string name, ParticleSystem cloud)
    {
        (cloud.Layer, cloud.Order, cloud.Rate, cloud.Loops, cloud.Duration) = (SortingLayer.Units, 2, 0, false, 0.1f);
        return new SceneObject(name) { Position = new(0, 0.5f, 0), Components = { cloud } };
    }
}
