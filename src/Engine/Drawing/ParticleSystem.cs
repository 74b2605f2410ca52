using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A range for a random value of each particle. A single number gives all particles the same value.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float Min, float Max) range) => new(range.Min, range.Max);

    internal float Draw(GameRandom chance) => Min == Max ? Min : chance.Range(Min, Max);
}

/// <summary>Smoke, sparks, leaves, fog: many small pictures that are born, drift and vanish.</summary>
public sealed class ParticleSystem : Renderer
{
    Particle[] _particles = new Particle[16];
    Sprite? _sprite, _shade;
    float _owed;
    bool _emits;
    bool _paused;
    bool _hasPlayed;

    public string Picture { get; init; } = "effects/glow";

    /// <summary>A second picture of each particle, drawn below all particles. Together they look like one cloud with a single edge.</summary>
    public string? Shade { get; init; }

    /// <summary>New particles per second while it emits.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Particles that appear at once at the start of each round.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds of one round. After it, the next one starts or the effect ends.</summary>
    public float Duration { get; set; } = 1;
    public bool Loops { get; set; } = true;
    public bool PlaysAtOnce { get; set; } = true;

    public Spread Life { get; set; } = 1;
    public Spread Size { get; set; } = 0.2f;
    public Spread Speed { get; set; } = 1;

    /// <summary>The direction of flight in degrees, counter-clockwise from the right.</summary>
    public Spread Direction { get; set; } = (0, 360);
    public Spread Angle { get; set; } = 0;
    public Spread Spin { get; set; } = 0;

    /// <summary>The change of speed per second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>The fraction of speed lost per second.</summary>
    public float Drag { get; set; }

    /// <summary>The size of the box around the object in which particles appear.</summary>
    public Vector2 Area { get; set; }

    public Color StartColor { get; set; } = Color.White;
    public Gradient Colors { get; set; } = new() { (0, Color.White), (0.7, Color.White), (1, Color.White.WithAlpha(0)) };

    /// <summary>The size over a particle's life, as a factor.</summary>
    public Curve Growth { get; set; } = Curve.Line(1, 1);

    /// <summary>How much the scene's light affects the particles. At 0 they add to the bloom.</summary>
    public float Lit { get; set; } = 1;

    /// <summary>1 brightens the background instead of covering it.</summary>
    public float Additive { get; set; }

    /// <summary>Particles move with the object instead of staying behind it.</summary>
    public bool StaysOnObject { get; set; }

    /// <summary>Continues while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Dismisses the object after the last particle.</summary>
    public bool RemovesItself { get; set; }

    public int Count { get; private set; }
    public float Time { get; set; }

    /// <summary>Whether it emits or still shows particles.</summary>
    public bool IsPlaying => !_paused && (_emits || Count > 0);
    public bool IsEmitting => _emits && !_paused;

    public override Rect LocalBounds => Rect.Around(Vector2.Zero, Area).Grown(Size.Max + Speed.Max * Life.Max + Pull.Length() * Life.Max * Life.Max / 2);

    public void Play(bool withChildren = true)
    {
        _paused = false;
        if (!_emits)
        {
            (_emits, Time, _owed) = (true, 0, 0);
            Emit(Burst);
        }
        if (withChildren) ForChildren(static child => child.Play(withChildren: false));
    }

    public void Pause(bool withChildren = true)
    {
        _paused = true;
        if (withChildren) ForChildren(static child => child.Pause(withChildren: false));
    }

    /// <summary>Creates no more particles. Those that exist live out their time.</summary>
    public void Stop(bool withChildren = true)
    {
        _emits = false;
        if (withChildren) ForChildren(static child => child.Stop(withChildren: false));
    }

    public void Clear(bool withChildren = true)
    {
        Count = 0;
        if (withChildren) ForChildren(static child => child.Clear(withChildren: false));
    }

    public void Emit(int count)
    {
        for (var i = 0; i < count; i++) Bear();
    }

    /// <summary>Advances the effect, so that a fire for example is already burning when it is first shown.</summary>
    public void Simulate(float seconds)
    {
        const float Step = 1 / 30f;
        for (; seconds > 0; seconds -= Step) Advance(MathF.Min(Step, seconds));
    }

    internal override IEnumerable<string> Pictures => Shade is null ? [Picture] : [Picture, Shade];

    internal override void JoinSystem(World world)
    {
        _sprite ??= world.Drawing.Art?.Sprite(Picture) ?? world.Drawing.White;
        if (Shade is not null) _shade ??= world.Drawing.Art?.Sprite(Shade);
        base.JoinSystem(world);
    }

    internal override bool IsSeen(in View view) => Count > 0 && base.IsSeen(view);

    protected override void OnEnabled()
    {
        if (PlaysAtOnce) Play(withChildren: false);
    }

    protected override void OnDisabled() => (_emits, Count) = (false, 0);

    protected override void OnFrame()
    {
        var seconds = IsUnscaled ? World.Time.UnscaledDelta : World.Time.Delta;
        if (!_paused && seconds > 0) Advance(seconds);
        if (RemovesItself && _hasPlayed && !_emits && Count == 0) Object.Dismiss();
    }

    protected internal override void Draw(QuadBatch quads)
    {
        var surface = StaysOnObject
            ? quads.SurfaceOf(Transform)
            : Surface.Of(Matrix4x4.CreateTranslation(0, 0, Transform.Position.Z), quads.ToScreen);
        var bounds = _sprite!.Bounds;
        var scale = 1 / MathF.Max(bounds.Width, bounds.Height);
        if (_shade is not null) Draw(quads, _shade, surface, scale);
        Draw(quads, _sprite, surface, scale);
    }

    void Draw(QuadBatch quads, Sprite sprite, in Surface surface, float scale)
    {
        foreach (ref readonly var particle in _particles.AsSpan(0, Count))
        {
            var share = particle.Age / particle.Life;
            var paint = new Paint
            {
                Tint = particle.Color * Colors.At(share),
                Lit = Lit,
                Additive = Additive,
                Bloom = Lit == 0 ? 0.9f : 0,
            };
            var size = particle.Size * Growth.At(share) * scale;
            var pose = Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation(particle.Angle * MathF.PI / 180);
            pose.Translation = particle.At;
            quads.Add(sprite, surface.Then(pose), quads.Ink(paint));
        }
    }

    void Advance(float seconds)
    {
        if (_emits)
        {
            _owed += Rate * seconds;
            for (; _owed >= 1; _owed--) Bear();
            Time += seconds;
            if (Time >= Duration) EndRound();
        }
        for (var i = 0; i < Count;)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                _particles[i] = _particles[--Count];
                continue;
            }
            particle.Velocity = (particle.Velocity + Pull * seconds) * MathF.Max(0, 1 - Drag * seconds);
            particle.At += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            i++;
        }
    }

    void EndRound()
    {
        Time = 0;
        if (Loops) Emit(Burst);
        else _emits = false;
    }

    void Bear()
    {
        if (Count == _particles.Length) Array.Resize(ref _particles, Count * 2);
        var chance = World.Random;
        var at = Area == Vector2.Zero
            ? Vector2.Zero
            : new Vector2(chance.Range(-Area.X, Area.X), chance.Range(-Area.Y, Area.Y)) / 2;
        var (sin, cos) = MathF.SinCos(Direction.Draw(chance) * MathF.PI / 180);
        var velocity = new Vector2(cos, sin) * Speed.Draw(chance);
        var size = Size.Draw(chance);
        if (!StaysOnObject)
        {
            var pose = Transform.ToWorld;
            at = Vector2.Transform(at, pose);
            velocity = Vector2.TransformNormal(velocity, pose);
            size *= MathF.Abs(Transform.Scale.Y);
        }
        _hasPlayed = true;
        _particles[Count++] = new Particle
        {
            At = at,
            Velocity = velocity,
            Life = MathF.Max(Life.Draw(chance), 0.001f),
            Size = size,
            Angle = Angle.Draw(chance),
            Spin = Spin.Draw(chance),
            Color = StartColor,
        };
    }

    void ForChildren(Action<ParticleSystem> action)
    {
        if (Object.IsSwitchedOn) ForAllBelow(Object, action);
    }

    void ForAllBelow(SceneObject place, Action<ParticleSystem> action)
    {
        foreach (var component in place.ComponentList)
            if (component is ParticleSystem system && system != this)
                action(system);
        foreach (var child in place.Transform.ChildList)
            if (child.Object.Active)
                ForAllBelow(child.Object, action);
    }

    struct Particle
    {
        public Vector2 At, Velocity;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
    }
}
