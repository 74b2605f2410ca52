/*
 * Builds the projectiles of both sides, with their colliders, pictures and reactions to hitting
 * the ground. Arrow, Bolt and FireArrow differ in component and picture and share Shaft for the
 * rest. Spit has its own setup, since it bursts into a splash and vanishes at once. Splinters and
 * SpitSplash are the short effects for hits.
 */
namespace Fenholt.Scenes;

/// <summary>Arrows, bolts and spit.</summary>
public static class ProjectileTemplates
{
    const float TimeInGround = 5;

    public static SceneObject Arrow() => Shaft(new Projectile(), "effects/arrow");
    public static SceneObject Bolt() => Shaft(new CrossbowManProjectile(), "effects/bolt");
    public static SceneObject FireArrow() => Shaft(new FireArrow { burnObject = Templates.Burn }, "effects/arrow-fire", glows: true);

    public static SceneObject Spit()
    {
        var spit = new ZombieSpiderProjectile { hitParticles = Templates.SpitSplash };
        // The handler looks up the object and scene only on impact, as the spit has neither yet.
        // Dismissal comes last because the splash needs the scene and position first.
        spit.OnProjectileHitGround.Bind(() =>
        {
            spit.Object.Scene!.Create(Templates.SpitSplash, spit.Position);
            spit.Object.Dismiss();
        });
        return new SceneObject("Spit")
        {
            Layer = CollisionLayers.EnemyHit,
            Components =
            {
                new Body(), new BoxCollider { IsTrigger = true, Size = new(0.5f, 0.4f, 1) }, spit,
                new SpriteRenderer { Picture = "effects/spit/spit", Layer = SortingLayer.Units, Order = 1 },
                new SpriteRenderer { Picture = "effects/spit/glow-spit", Layer = SortingLayer.Units, Order = 2, Glows = true },
            },
        };
    }

    public static SceneObject SpitSplash()
    {
        var splash = Pieces.Burst("effects/particles/drop", 8, 5);
        splash.StartColor = Color.Hex("#c08aff");
        return Pieces.Spent(splash, Sounds.Splash);
    }

    public static SceneObject Splinters() => Pieces.Spent(Pieces.Burst("effects/particles/chip", 3, 4), Sounds.ArrowHit);

    /// <summary>
    /// The picture name also yields the other paths: "effects/arrow-fire" leads to
    /// "effects/arrow-fire-stuck" and, with glows, to "/glow-flame" below each of the two.
    /// </summary>
    static SceneObject Shaft(Projectile shaft, string picture, bool glows = false)
    {
        var (flying, stuck) = (Look(picture), Look(picture + "-stuck"));
        stuck.Active = false;
        // Flying comes first, stuck second; only the flying look is active at the start.
        shaft.looks = [flying, stuck];
        shaft.hitParticles = Templates.Splinters;
        shaft.OnProjectileHitGround.Bind(() => shaft.Object.Dismiss(TimeInGround));
        // Fire arrows are dismissed after the same delay but do not get Stick. The type needs its
        // qualifier because FireArrow is also a method here.
        if (shaft is not Actors.FireArrow) shaft.OnProjectileHitGround.Bind(shaft.Stick);
        return new SceneObject("Arrow")
        {
            Layer = CollisionLayers.AllyHit,
            Components = { new Body(), new BoxCollider { IsTrigger = true, Size = new(0.9f, 0.15f, 1) }, shaft },
            Children = { flying, stuck },
        };

        SceneObject Look(string name)
        {
            var look = new SceneObject(name) { Components = { new SpriteRenderer { Picture = name, Layer = SortingLayer.Units, Order = 1 } } };
            if (glows) look.Add(new SpriteRenderer { Picture = name + "/glow-flame", Layer = SortingLayer.Units, Order = 2, Glows = true });
            return look;
        }
    }
}
