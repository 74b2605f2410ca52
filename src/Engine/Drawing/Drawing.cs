using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Turns the world's renderers, lights and cameras into a <see cref="Frame"/>.</summary>
public sealed class Drawing(ArtLibrary? art, StepMotion motion)
{
    /// <summary>The offset of the rim light on upper edges, in pixels of a screen 1080 high.</summary>
    static readonly Vector2 s_rimOffset = new(1.5f, 2);

    /// <summary>
    /// With more figures than this, the rims fade out. At twice as many they are gone, because a crowd hides them and they are slow to draw.
    /// </summary>
    const int CrowdOfRims = 40;

    /// <summary>Night haze begins above the first number of figures and is thickest at the second. A single hazy figure would look like a ghost.</summary>
    const int FewInHaze = 4, ManyInHaze = 14;

    /// <summary>Figures with more night haze than this stand in the back rows of a crowd and have no rims.</summary>
    const float HazeWithoutRims = 0.18f;

    Color _rim;
    int _rimmed, _inHaze;
    float _nightAir;

    public ArtLibrary? Art { get; } = art;

    public Sprite White => Fonts.Atlas.White;

    /// <summary>Measures texts even if nothing is drawn.</summary>
    public FontBook Fonts { get; } = art?.Fonts ?? new FontBook(new Atlas { KeepsPixels = false }, folder: null);

    /// <summary>The names of the quality levels, from the fastest to the best.</summary>
    public static IReadOnlyList<string> QualityLevels { get; } = ["Very low", "Low", "Medium", "High", "Very high"];

    /// <summary>
    /// An index of <see cref="QualityLevels"/>. Level 1 adds bloom and colour grading; level 2 adds full sharpness and the rims of
    /// ordinary moonlight. Renderers can ask for more.
    /// </summary>
    public int Quality { get; set; } = QualityLevels.Count - 1;

    /// <summary>Whether to draw names, prices, marks and speech above the world.</summary>
    public bool ShowsSigns { get; set; } = true;

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSize { get; set; } = new(1280, 720);

    public Camera? Camera
    {
        get
        {
            Camera? best = null;
            foreach (var camera in Cameras)
                if (best is null || camera.Depth > best.Depth)
                    best = camera;
            return best;
        }
    }

    /// <summary>The view in which renderers are drawn now: that of the world or of a canvas.</summary>
    internal View View { get; set; }

    internal DrawList List { get; } = new();
    internal List<Camera> Cameras { get; } = [];
    internal List<PointLight> Lamps { get; } = [];
    internal List<DayLight> DayLights { get; } = [];
    internal List<PostVolume> Volumes { get; } = [];

    internal void Compose(Frame frame)
    {
        using var shown = motion.Show();
        frame.Clear();
        (frame.Width, frame.Height) = ((int)ScreenSize.X, (int)ScreenSize.Y);
        var camera = Camera;
        View = camera?.View ?? new View(Projection.Flat(ScreenSize.X, ScreenSize.Y));
        var day = DayLights.Count > 0 ? DayLights[^1] : null;
        _nightAir = (day?.Rim.A ?? 0) * Math.Clamp((_inHaze - FewInHaze) / (float)(ManyInHaze - FewInHaze), 0, 1);
        _inHaze = 0;
        _rim = day is null || Quality < 2 && !day.RimsCrowds ? Color.Clear : day.Rim;
        if (day is { RimsCrowds: false }) _rim = _rim.WithAlpha(_rim.A * Math.Clamp(2 - (float)_rimmed / CrowdOfRims, 0, 1));
        _rimmed = 0;
        frame.Background = camera?.Background ?? Color.Black;
        frame.Ambient = day?.Color ?? Color.White;
        frame.Post = BlendVolumes();
        frame.Quality = Quality;
        AddLights(frame);

        var quads = frame.Quads;
        quads.Ambient = frame.Ambient;
        quads.Haze = day?.Haze ?? Color.White;
        (quads.PixelHeight, quads.PixelAspect) = (ScreenSize.Y, ScreenSize.X / ScreenSize.Y);
        DrawLayers(frame);
    }

    bool IsInBackRow(Renderer renderer) => _nightAir > 0.5f && renderer is PictureRenderer { NightHaze: > HazeWithoutRims };

    internal float HazeAt(float depth)
    {
        _inHaze++;
        return depth * _nightAir;
    }

    void DrawLayers(Frame frame)
    {
        var (quads, view) = (frame.Quads, View);
        var inWorld = true;
        foreach (var entry in List.Sort())
        {
            var layer = entry.Renderer.Layer;
            if (inWorld && !layer.IsWorld())
            {
                frame.EndWorld();
                inWorld = false;
            }
            if (!ShowsSigns && layer == SortingLayer.UI && entry.Renderer is not Canvas { CoversScreen: true }) continue;
            quads.LightFrom(layer);
            try { DrawOne(entry.Renderer, quads); }
            catch (Exception error)
            {
                Log.Exception(error, entry.Renderer);
                (quads.Tint, quads.Mask, View) = (Color.White, null, view);
            }
        }
        if (inWorld) frame.EndWorld();
        frame.End();
    }

    /// <param name="group">If it has a rim, the rim surrounds all its members at once.</param>
    internal void DrawOne(Renderer renderer, QuadBatch quads, SortingGroup? group = null)
    {
        if (renderer.LeastQuality > Quality || !renderer.IsSeen(View)) return;
        quads.ToScreen = View.ToScreen;
        var clip = quads.Mask;
        if (renderer.Mask is { } mask) quads.Mask = mask.Shape(View) ?? clip;
        var before = quads.Count;
        renderer.Draw(quads);
        if (renderer.HasRim && quads.IsLit && group is not { HasRim: true } && !IsInBackRow(renderer))
        {
            _rimmed++;
            if (_rim.A > 0) quads.AddRim(before, _rim, s_rimOffset * 2 / 1080 * new Vector2(ScreenSize.Y / ScreenSize.X, 1));
        }
        quads.Mask = clip;
    }

    /// <summary>Moves all renderers below an object to the draw list where they belong now.</summary>
    internal void Regroup(SceneObject root)
    {
        foreach (var component in root.ComponentList)
            if (component is Renderer { IsActiveAndEnabled: true, IsDestroyed: false } renderer)
                renderer.Join(this);
        foreach (var child in root.Transform.ChildList) Regroup(child.Object);
    }

    void AddLights(Frame frame)
    {
        // An insertion sort, because the order hardly changes between frames.
        for (var i = 1; i < Lamps.Count; i++)
            for (var at = i; at > 0 && Lamps[at].Order < Lamps[at - 1].Order; at--)
                (Lamps[at], Lamps[at - 1]) = (Lamps[at - 1], Lamps[at]);
        foreach (var lamp in Lamps)
            if (lamp.TrySpot(View, out var spot))
                frame.Lights.Add(spot);
    }

    PostValues BlendVolumes()
    {
        var (mixed, total) = (new PostValues(), 0f);
        foreach (var volume in Volumes)
        {
            if (volume.Weight <= 0) continue;
            total += volume.Weight;
            mixed = PostValues.Lerp(mixed, volume.Profile, volume.Weight / total);
        }
        var look = PostValues.Lerp(new PostValues(), mixed, MathF.Min(total, 1));
        // Saturation and tint are signals to the player, so they apply at every quality level.
        return Quality > 0 ? look : look with { Vignette = 0, Contrast = 0 };
    }
}
