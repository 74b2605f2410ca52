/*
 * Turns a figure file into an array of slots, poses them as a tree of joints and draws their
 * sprites. JoinSystem calls Build once art is available, and Build ends with Dress, which applies
 * the chosen looks and can run again later. Pose combines the animator's pose with what code set
 * on each part, and stores the result in _places. The arrays _slots, _places and _clipPose share
 * one index, where 0 is an added root and the rest are in drawing order. Whatever changes the pose
 * must clear _isPosed, or Pose returns early and the old places stay.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Draws a cut-out figure with moving parts. An <see cref="Animator"/> on the same object poses them. What code sets on a
/// <see cref="RigPart"/> is added to that pose.
/// </summary>
public sealed class Rig : PictureRenderer
{
    const int Root = 0;

    readonly Dictionary<string, RigPart> _parts = [];
    readonly Dictionary<string, string> _labels = [];
    readonly List<PartLink> _links = [];
    Slot[] _slots = [];
    Place[] _places = [];
    Vector4[] _clipPose = [];
    /// <summary>
    /// Slot indices sorted by depth, since a child may be drawn before its parent but must be posed
    /// after it.
    /// </summary>
    int[] _parentsFirst = [];
    /// <summary>
    /// Maps a number from NameTable to a slot, or to -1 if this figure has no such part.
    /// </summary>
    short[] _slotOfName = [];
    Matrix3x2 _root = Matrix3x2.Identity;
    Rect _area;
    Animator? _animator;
    bool _isPosed;
    internal int PlaceInList = -1;

    /// <summary>The figure's file and its clothes: <c>"figures/pig+figures/archer"</c>.</summary>
    public required string Figure { get; init; }

    /// <summary>Files with more parts, which stay hidden until code or a look shows them.</summary>
    public string[] Extras { get; init; } = [];

    /// <summary>Variations by category, such as the tool in a hand or the wounds of a death.</summary>
    public RigLooks Looks { get; init; } = [];

    public override Rect LocalBounds => _area;

    public RigPart this[string part]
    {
        get
        {
            // A part requested before the figure is built waits in _parts until Dress links it to
            // its slot.
            if (_parts.TryGetValue(part, out var known)) return known;
            return _parts[part] = new RigPart(this, part);
        }
    }

    /// <summary>All parts that the figure has or may show, back to front.</summary>
    public IEnumerable<RigPart> Parts => _slots.Skip(Root + 1).Select(slot => this[slot.Name]);

    /// <summary>Shows a label of a category instead of the previous one.</summary>
    public void SetLook(string category, string label)
    {
        _labels[category] = label;
        // Before Build there is nothing to dress; the stored label is applied when Build calls
        // Dress.
        if (_slots.Length > 0) Dress(World.Drawing.Art!);
    }

    /// <summary>The label that a category shows. Empty if none was set.</summary>
    public string LookOf(string category) => _labels.GetValueOrDefault(category, "");

    internal override IEnumerable<string> Pictures => [.. Figure.Split('+'), .. Extras];

    internal override void JoinSystem(World world)
    {
        if (_slots.Length == 0 && world.Drawing.Art is { } art) Build(art);
        base.JoinSystem(world);
        world.Animations.Join(this);
    }

    internal override void LeaveSystem(World world)
    {
        base.LeaveSystem(world);
        world.Animations.Leave(this);
    }

    internal void Join(PartLink link)
    {
        _links.Add(link);
        // The next Pose must run in full so that the new link is placed too.
        _isPosed = false;
    }

    internal void Leave(PartLink link) => _links.Remove(link);
    internal void ForgetPose() => _isPosed = false;
    internal void Follow(Animator animator) => _animator = animator;

    /// <summary>Poses the figure now if objects follow its parts, so that other code reads their new positions.</summary>
    internal void PoseForLinks()
    {
        // Without links, the work can wait until Draw or PoseOf needs it.
        if (_links.Count > 0) Pose();
    }

    /// <summary>Computes the place of every part, parents before children.</summary>
    internal void Pose()
    {
        if (_isPosed || _slots.Length == 0) return;
        // Set before the links follow, because their Follow calls PoseOf and so Pose again, which
        // would otherwise recurse without end.
        _isPosed = true;
        _animator?.FillPose(_clipPose, _slotOfName);
        // The root's pose is kept apart as a matrix over the whole figure, so its height squashes
        // all parts. A part's own height affects just its picture, as children take only position
        // and angle from their parent.
        var root = PoseAt(Root);
        _root = Matrix3x2.CreateScale(1, 1 + root.W) * Matrix3x2.CreateRotation(root.X) * Matrix3x2.CreateTranslation(root.Y, root.Z);
        foreach (var i in _parentsFirst)
        {
            ref readonly var slot = ref _slots[i];
            ref readonly var above = ref _places[slot.Parent];
            ref var place = ref _places[i];
            var pose = PoseAt(i);
            var (x, y) = (slot.Joint.X + pose.Y, slot.Joint.Y + pose.Z);
            // The joint's offset is turned by the parent's angle. With the parent at (2, 1) turned
            // by 90 degrees, an offset of (3, 0) leads to (2, 4).
            place.X = above.X + above.Cos * x - above.Sin * y;
            place.Y = above.Y + above.Sin * x + above.Cos * y;
            place.Height = 1 + pose.W;
            place.Angle = above.Angle + pose.X;
            (place.Sin, place.Cos) = pose.X == 0 ? (above.Sin, above.Cos) : MathF.SinCos(place.Angle);
        }
        foreach (var link in _links) link.Follow();
    }

    /// <summary>Converts from the part's coordinates, with its joint at (0, 0), to the figure's.</summary>
    internal Matrix3x2 PoseOf(string part)
    {
        Pose();
        // The name of the root slot yields the root's movement alone; an unknown part yields the
        // identity.
        return SlotOf(part) is >= Root and var slot ? _places[slot].Matrix * _root : Matrix3x2.Identity;
    }

    internal bool Shows(string part) => SlotOf(part) is > Root and var slot && _slots[slot].IsVisible;

    protected internal override void Draw(QuadBatch quads)
    {
        Pose();
        var surface = quads.SurfaceOf(Transform);
        if (!_root.IsIdentity) surface = surface.Then(_root);
        var (plain, glowing) = (PaintOf(glows: false), PaintOf(glows: true));
        var (ink, glow) = (quads.Ink(plain), quads.Ink(glowing));
        // Slots are in drawing order, so later parts cover earlier ones.
        for (var i = Root + 1; i < _slots.Length; i++)
        {
            ref readonly var slot = ref _slots[i];
            ref readonly var place = ref _places[i];
            if (slot.Sprite is null || place.Height == 0 || !slot.IsVisible) continue;
            // Parts without paint of their own share the two inks made above.
            var own = slot.Own is { HasPaint: true } part
                ? quads.Ink(part.PaintOver(slot.Glows ? glowing : plain))
                : slot.Glows ? glow : ink;
            quads.Add(slot.Sprite, surface.Then(place.Matrix), own);
        }
    }

    Vector4 PoseAt(int slot) => _slots[slot].Own is { } own ? _clipPose[slot] + own.Pose : _clipPose[slot];

    int SlotOf(string part)
    {
        for (var i = 0; i < _slots.Length; i++)
            if (_slots[i].Name == part)
                return i;
        return -1;
    }

    void Build(ArtLibrary art)
    {
        var figure = art.File(Figure);
        _area = figure.Area.Grown(2); // Clips can move parts beyond the drawing.
        var spares = Extras.SelectMany(extra => art.File(extra).Parts).Concat(Looks.PicturesIn(art));
        var hidden = new HashSet<string>();
        // Only names that the figure lacks get a new slot, and the first spare of a name wins. For
        // a part that exists already, Dress just swaps the picture.
        foreach (var spare in spares)
            if (figure.Find(spare.Name) is null && hidden.Add(spare.Name))
                figure = figure.Wearing(new ArtFile { Name = spare.Name, Parts = [spare] });

        _slots = [new Slot { Name = "root" }, .. figure.Parts.Select(part => new Slot
        {
            Name = part.Name,
            Original = part,
            StartsShown = !hidden.Contains(part.Name),
            Glows = part.Glows,
        })];
        for (var i = Root + 1; i < _slots.Length; i++)
            _slots[i].Parent = Math.Max(SlotOf(_slots[i].Original!.Parent ?? ""), Root);
        _parentsFirst = [.. Enumerable.Range(Root + 1, _slots.Length - 1).OrderBy(DepthOf)];
        // Angle, Sin, X and Y stay zero, so with these two values the root's place is the
        // identity.
        _places = new Place[_slots.Length];
        (_places[Root].Cos, _places[Root].Height) = (1, 1);
        _clipPose = new Vector4[_slots.Length];
        IndexNames();
        Dress(art);
    }

    /// <summary>
    /// The chain of parents must end at Root, where the recursion stops: a part on the root has
    /// depth 1, its child 2.
    /// </summary>
    int DepthOf(int slot) => slot == Root ? 0 : 1 + DepthOf(_slots[slot].Parent);

    void IndexNames()
    {
        var numbers = Array.ConvertAll(_slots, static slot => NameTable.NumberOf(slot.Name));
        // Numbers are shared by all figures, so the array can be longer than the slots: numbers 4,
        // 0 and 9 need ten entries, seven of them -1. Names numbered later lie beyond its end,
        // which Clip.AddTo checks.
        _slotOfName = new short[numbers.Max() + 1];
        Array.Fill(_slotOfName, (short)-1);
        for (var i = 0; i < numbers.Length; i++) _slotOfName[numbers[i]] = (short)i;
    }

    void Dress(ArtLibrary art)
    {
        var pivots = new Vector2[_slots.Length];
        for (var i = 0; i < _slots.Length; i++)
        {
            ref var slot = ref _slots[i];
            // Starting again from the original state undoes the previous label of a category.
            slot.IsShown = slot.StartsShown;
            slot.Sprite = slot.Original?.Sprite;
            slot.Own = _parts.GetValueOrDefault(slot.Name);
            pivots[i] = slot.Original?.Pivot ?? default;
        }
        foreach (var (category, label) in _labels)
        {
            foreach (var change in Looks.Find(category, label))
            {
                if (SlotOf(change.Part) is not (> Root and var i)) continue;
                _slots[i].IsShown = change.Shows;
                // A change without a picture only shows or hides the part.
                if (change.PictureIn(art) is not { } picture) continue;
                _slots[i].Sprite = picture.Sprite;
                pivots[i] = picture.Pivot;
            }
        }
        // Done after all looks, because a new pivot moves the part's joint and those of its
        // children. A pivot of (5, 8) under a parent's (5, 6) gives (0, 2).
        for (var i = Root + 1; i < _slots.Length; i++) _slots[i].Joint = pivots[i] - pivots[_slots[i].Parent];
        _isPosed = false;
    }

    internal void Adopt(RigPart part)
    {
        if (SlotOf(part.Name) is >= 0 and var slot) _slots[slot].Own = part;
    }

    struct Slot
    {
        public required string Name { get; init; }
        public ArtPart? Original { get; init; }
        public bool StartsShown { get; init; }
        public bool Glows { get; init; }
        public int Parent;
        public Vector2 Joint;
        public Sprite? Sprite;
        public bool IsShown;
        public RigPart? Own;
        /// <summary>
        /// What code sets on the part wins over the looks.
        /// </summary>
        public readonly bool IsVisible => Own?.Visible ?? IsShown;
    }

    struct Place
    {
        public float Angle, Cos, Sin, X, Y, Height;
        /// <summary>
        /// Height scales the picture along its own vertical axis, before the rotation.
        /// </summary>
        public readonly Matrix3x2 Matrix => new(Cos, Sin, -Sin * Height, Cos * Height, X, Y);
    }
}
