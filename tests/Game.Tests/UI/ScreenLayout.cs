using Vector2 = System.Numerics.Vector2;

namespace Fenholt.Tests;

/// <summary>Lists what the screen shows, from back to front, and finds texts that cannot be read.</summary>
sealed class ScreenLayout
{
    /// <summary>Letters have space around them, and frames have soft edges.</summary>
    const float Slack = 6;

    /// <summary>A picture with a lower opacity is only a glow or a shadow.</summary>
    const float Solid = 0.45f;

    /// <summary>A text that shrinks below this fraction of its size is too long for its place.</summary>
    const float SmallestShare = 0.7f;

    /// <summary>Anything taller is a window, which may hide everything behind it.</summary>
    const float HeightOfWindow = 300;

    /// <summary>The shapes in these pictures are smaller than their rectangles, and texts may lie on them.</summary>
    static readonly string[] s_scenery = ["effects/", "map/", "backdrop/", "interface/clock/", "interface/focus"];

    /// <summary>The part of a pig that should be visible, in world units from its feet.</summary>
    static readonly Rect s_pig = new(-0.8f, 0.5f, 1.6f, 2.3f);

    readonly List<Thing> _things = [];
    readonly World _world;
    readonly Rect _screen;

    public ScreenLayout(World world)
    {
        (_world, _screen) = (world, Rect.Around(Vector2.Zero, world.Interface.Size));
        var scenes = world.Scenes.Open.Append(world.Scenes.Lasting).ToArray();
        foreach (var figure in scenes.SelectMany(static scene => scene.FindAll<Rig>()))
            if (IsPig(figure) && figure.Object.GetAbove<Canvas>() is null)
                Add(new(OnScreen(BoundsOf(figure, s_pig)), "", 1, figure.Object), _screen);
        foreach (var sign in scenes.SelectMany(static scene => scene.FindAll<WorldText>()))
            if (sign.Text.Length > 0 && sign.Color.A > 0.1f) Add(new(OnScreen(sign), sign.Text, 1, sign.Object), _screen);
        var canvases = scenes.SelectMany(static scene => scene.FindAll<Canvas>()).Where(static canvas => canvas.IsActiveAndEnabled);
        foreach (
            var canvas in canvases.OrderBy(static canvas => !IsInWorld(canvas)).ThenBy(static canvas => canvas.Layer).ThenBy(static canvas => canvas.Order))
            Add(canvas.Object, canvas, _screen, 1);
    }

    public IEnumerable<string> Faults()
    {
        var shown = _things.Where((thing, i) => !_things.Skip(i + 1).Any(later => later.Hides(thing))).ToArray();
        for (var i = 0; i < shown.Length; i++)
        {
            var words = shown[i];
            if (words.Text.Length == 0) continue;
            if (words.Share < SmallestShare) yield return $"{words} shrinks to {words.Share:0.00}";
            for (var j = 0; j < shown.Length; j++)
            {
                var other = shown[j];
                if (i == j || !Overlap(words.Place, other.Place) || other.Text.Length > 0 && j > i || words.IsKeyOf(other)) continue;
                // A text may lie on a plate.
                if (other.Text.Length == 0 && j < i && !other.IsFigure && (Holds(other.Place, words.Place) || other.IsWindow)) continue;
                yield return $"{words} {(j < i ? "lies on" : "lies below")} {other}";
            }
        }
    }

    static bool IsInWorld(Canvas canvas) => canvas.InWorld || canvas.Transform.Parent?.Object.GetAbove<Canvas>() is { } above && IsInWorld(above);
    static bool Holds(Rect outer, Rect inner) => outer.Grown(Slack) is var room && room.Contains(inner.Min) && room.Contains(inner.Max);
    static bool Overlap(Rect one, Rect other) => one.Grown(-Slack).Overlaps(other.Grown(-Slack));

    void Add(SceneObject branch, Canvas canvas, Rect clip, float alpha)
    {
        if (!branch.Active || branch.Get<Canvas>() is { } own && own != canvas) return;
        if (branch.Get<CanvasGroup>() is { IsActiveAndEnabled: true } group) alpha *= group.Alpha;
        foreach (var renderer in branch.GetAll<Renderer>())
        {
            if (!renderer.IsActiveAndEnabled) continue;
            switch (renderer)
            {
                case Label { Text.Length: > 0 } label when label.Color.A * alpha > 0.1f:
                    var (place, share) = label.Written;
                    Add(new(On(label, place, canvas), label.Text, share, branch), clip);
                    break;
                case Image image when image.Color.A * alpha > Solid && !s_scenery.Any(image.Picture.StartsWith):
                    Add(new(On(image, image.LocalBounds, canvas), "", 1, branch), clip);
                    break;
                case Rig figure when IsPig(figure):
                    Add(new(On(figure, s_pig, canvas), "", 1, branch), clip);
                    break;
            }
        }
        if (branch.Get<ClipArea>() is { } hole) clip = Common(clip, On(hole, hole.Require<UIRect>().Rect, canvas));
        foreach (var child in branch.Transform.Children) Add(child.Object, canvas, clip, alpha);
    }

    void Add(Thing thing, Rect clip)
    {
        var seen = Common(clip, thing.Place);
        if (seen.Width > 0 && seen.Height > 0) _things.Add(thing with { Place = seen });
    }

    Rect On(Component what, Rect rect, Canvas canvas)
    {
        var bounds = BoundsOf(what, rect);
        return IsInWorld(canvas) ? OnScreen(bounds) : Rect.Between(new(bounds.MinX, bounds.MinY), new(bounds.MaxX, bounds.MaxY));
    }

    static Bounds BoundsOf(Component what, Rect rect) => Bounds.Of(new(rect.Center, 0), new(rect.Size, 0), what.Transform.ToWorld);

    static bool IsPig(Rig figure) =>
        figure.IsActiveAndEnabled && (figure.Figure.StartsWith("figures/pig") || figure.Figure.StartsWith("figures/hero"));

    Rect OnScreen(Renderer renderer) => OnScreen(renderer.Bounds);

    /// <summary>The area of the screen that an object of the world covers.</summary>
    Rect OnScreen(Bounds bounds)
    {
        var camera = _world.Drawing.Camera!;
        return Rect.Between(_world.Interface.FromPixels(camera.WorldToScreen(bounds.Min)), _world.Interface.FromPixels(camera.WorldToScreen(bounds.Max)));
    }

    static Rect Common(Rect one, Rect other) => Rect.Between(Vector2.Max(one.Min, other.Min), Vector2.Min(one.Max, other.Max));

    /// <param name="Text">Empty for a picture.</param>
    sealed record Thing(Rect Place, string Text, float Share, SceneObject Object)
    {
        public bool IsWindow => Place.Height > HeightOfWindow && !IsFigure;
        public bool IsFigure => Object.Get<Rig>() is not null;

        /// <summary>The picture of a key lies on the edge of its button.</summary>
        public bool IsKeyOf(Thing other) => Object.Transform.Parent is { Object.Name: "Key" } key && key.Parent?.Object == other.Object;

        public bool Hides(Thing other) => IsWindow && Text.Length == 0 && Holds(Place, other.Place);
        public override string ToString() =>
            Text.Length > 0 ? $"\"{Text}\"" : $"{Object.Transform.Parent?.Object.Name}/{Object.Name} {Object.Get<Image>()?.Picture}";
    }
}
