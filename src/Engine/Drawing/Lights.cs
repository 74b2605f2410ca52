using System.Numerics;

namespace Fenholt.Engine;

/// <summary>The common values of lamps and daylight.</summary>
public abstract class SceneLight : Component, IColored
{
    /// <summary>Multiplies what it shines on; useful up to 1.25. The alpha of a lamp scales its intensity.</summary>
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;

    /// <summary>The area within this radius, in units, is fully lit.</summary>
    public float InnerRadius { get; set; }
    public float OuterRadius { get; set; } = 8;

    /// <summary>Where lights overlap, a higher order is on top.</summary>
    public int Order { get; set; }
}

/// <summary>A lamp, torch or fire on the play plane.</summary>
public sealed class PointLight : SceneLight
{
    /// <summary>The warm light of the settlement.</summary>
    public static readonly Color Warm = new(1.2f, 0.95f, 0.68f);

    public PointLight()
    {
        Color = Warm;
        Intensity = 0.93f;
    }

    /// <summary>How much the air around it glows.</summary>
    public float Air { get; set; } = 0.07f;

    internal bool TrySpot(in View view, out LightSpot spot)
    {
        var at = Transform.Position;
        var middle = view.Project(at);
        var reach = view.Project(at + new Vector3(OuterRadius, OuterRadius, 0)) - middle;
        var strength = Intensity * MathF.Min(Color.A, 1);
        spot = new LightSpot(
            middle, reach, Color.WithAlpha(Math.Clamp(strength, 0, 1)),
            OuterRadius > 0 ? Math.Clamp(InnerRadius / OuterRadius, 0, 1) : 0, Air * strength);
        return strength > 0 && reach.X > 0 && MathF.Abs(middle.X) < 1 + reach.X && MathF.Abs(middle.Y) < 1 + reach.Y;
    }

    internal override void JoinSystem(World world) => world.Drawing.Lamps.Add(this);
    internal override void LeaveSystem(World world) => world.Drawing.Lamps.Remove(this);
}

/// <summary>The light of the time of day. Its colour multiplies everything outdoors that no lamp reaches.</summary>
public sealed class DayLight : SceneLight
{
    /// <summary>The colour into which distant objects fade.</summary>
    public Color Haze { get; set; } = Color.White;

    /// <summary>The colour of the rim light on upper edges. Clear: no rims.</summary>
    public Color Rim { get; set; } = Color.Clear;

    /// <summary>Draws rims even in crowds and at low quality, for nights in which figures would be invisible without them.</summary>
    public bool RimsCrowds { get; set; }

    internal override void JoinSystem(World world) => world.Drawing.DayLights.Add(this);
    internal override void LeaveSystem(World world) => world.Drawing.DayLights.Remove(this);
}
