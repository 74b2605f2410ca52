/*
 * Builds a burst from three particle systems: a root of 26 flying stars with a glow and a ring as
 * its children. Build passes each system through Once, which gives it the same one-shot timing and
 * an object of zero size. Burst is the ready template whose root removes itself.
 */
namespace Fenholt.Scenes;

/// <summary>Particles that fly up behind a rare prize. Their sizes are in units of the interface.</summary>
static class Sparks
{
    public static readonly Template Burst = new("Sparks", static () => Build(removesItself: true));

    /// <summary>The caller starts them.</summary>
    public static SceneObject Build(bool removesItself)
    {
        // The stars live up to 1.1 seconds, longer than the glow (0.7) and the ring (0.45), so the
        // root that carries RemovesItself is the last to finish.
        var root = Once(new ParticleSystem
        {
            Picture = "effects/particles/star", Burst = 26, Life = (0.5f, 1.1f), Size = (22, 54), Speed = (260, 620), Spin = (-200, 200), Drag = 1.6f,
            Pull = new(0, -380), Growth = Curve.Line(1, 0.3f), Lit = 0, RemovesItself = removesItself,
        });
        root.Children.Add(Once(new ParticleSystem
        {
            Picture = "effects/glow", Burst = 1, Life = 0.7f, Size = 620, Speed = 0, Growth = Curve.Line(0.5f, 1.2f), Lit = 0, Additive = 1,
            Colors = new() { (0, Color.White.WithAlpha(0.9f)), (1, Color.White.WithAlpha(0)) },
        }));
        root.Children.Add(Once(new ParticleSystem
        {
            Picture = "effects/particles/ring", Burst = 1, Life = 0.45f, Size = 480, Speed = 0, Growth = Curve.Line(0.2f, 1), Lit = 0, Additive = 1,
            Colors = new() { (0, Color.White.WithAlpha(0.6f)), (1, Color.White.WithAlpha(0)) },
        }));
        return root;
    }

    /// <summary>
    /// Overwrites these five settings, whatever the caller's initialiser gave. With Rate 0,
    /// particles come from Burst alone.
    /// </summary>
    static SceneObject Once(ParticleSystem system)
    {
        (system.Rate, system.Duration, system.Loops, system.PlaysAtOnce, system.IsUnscaled) = (0, 0.1f, false, false, true);
        return new SceneObject("Sparks") { Components = { new UIRect { Size = Vector2.Zero }, system } };
    }
}
