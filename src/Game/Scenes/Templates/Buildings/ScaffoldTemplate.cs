/*
 * Builds the scaffolds that stand around a construction site, and whole sites for structures
 * outside the balance table. A Drawing lists where the pieces of one scaffold go; Build repeats it
 * at each given place and sorts the sprites into frame and furnishing for the Scaffolds component.
 * Build returns its root inactive, so the caller decides when it shows. Site switches it on at
 * once and joins it with a zone for two pigs and a build component chosen by the caller.
 */
namespace Fenholt.Scenes;

/// <summary>Scaffolds around a building site, assembled from single pieces.</summary>
public static class ScaffoldTemplate
{
    const float FinishVolume = 0.6f;

    /// <summary>The position of each piece.</summary>
    public static readonly Drawing Low = new("buildings/scaffold-low", FramePieces: 3,
        (-1.7f, 1.7f), (1.7f, 1.7f), (0, 0.9f), (0, 1.74f), (0, 3.1f), (0.9f, 1.2f), (-0.9f, 2.2f), (0.2f, 3.6f));

    /// <summary>
    /// The order matters twice: the index picks the picture, and the first FramePieces entries form
    /// the frame. Here the fourth entry, (0, 3.6), is scaffold-4 and the last of the frame, while
    /// the fifth is scaffold-5 and counts as furnishing. Inserting a piece shifts all pictures
    /// after it.
    /// </summary>
    public static readonly Drawing High = new("buildings/scaffold-high", FramePieces: 4,
        (-1.7f, 4.2f), (1.7f, 4.2f), (0, 1.1f), (0, 3.6f), (0, 2.2f), (0, 4.8f), (0, 7.4f), (0.9f, 1.2f), (-0.9f, 3.8f), (0.9f, 5.3f));

    /// <param name="places">Positions of the scaffolds. Wide buildings need several.</param>
    public static (SceneObject Object, Scaffolds Scaffolds) Build(Drawing drawing, params float[] places)
    {
        var source = new AudioSource { Clip = Sounds.Sawing, Group = SoundGroups.Sounds };
        var voice = new AudioManager();
        var root = new SceneObject("Scaffolds") { Active = false, Components = { source, voice } };
        var (frame, furnishing) = (new List<SpriteRenderer>(), new List<SpriteRenderer>());
        foreach (var x in places)
            for (var i = 0; i < drawing.Places.Length; i++)
            {
                // One sprite for each piece at each place. Low has eight pieces, three of them
                // frame, so two places give 16 sprites: six in the frame list and ten in the
                // furnishing list.
                var piece = new SpriteRenderer
                {
                    Picture = $"{drawing.Figure}/scaffold-{i + 1}", Layer = SortingLayer.Ground, Order = BuildingTemplates.ScaffoldOrder, HasRim = true,
                };
                // The place moves a piece sideways only; its height comes from the drawing alone.
                root.Children.Add(new SceneObject(piece.Picture) { Position = new(drawing.Places[i] + new Vector2(x, 0), 0), Components = { piece } });
                (i < drawing.FramePieces ? frame : furnishing).Add(piece);
            }
        return (root, new Scaffolds
        {
            flyOnTheEnd = true,
            scaffolds = [.. frame],
            nonAssembleSprites = [.. furnishing],
            constructionSource = source,
            audioMag = voice,
            scaffoldAudioPool = Sounds.Hammer,
            assembleAudioPool = Sounds.BlowOnWood,
            FinishAssembleSoundsPool = new AudioPoolWithVolume(FinishVolume, Sounds.Chop.clipsPool),
        });
    }

    /// <summary>A building site for structures that are not in the balance table. Pigs sent there build them.</summary>
    /// <param name="seconds">Building time with one pig.</param>
    public static SceneObject Site(float width, float seconds, params float[] places) =>
        Site(width, places, (zone, scaffolds) => new RestartableBuildZone { zone = zone, scaffolds = scaffolds, buildTime = seconds });

    /// <summary>
    /// The callback receives the zone and the scaffolds and returns the component that does the
    /// building, so callers can vary it and keep the rest. The finish sound is set after the
    /// callback and replaces one set there. The limit of two recruits matches the two standing
    /// places at -1 and 1.
    /// </summary>
    public static SceneObject Site(float width, float[] places, Func<BuildInteractionZone, Scaffolds, BuildZone> build)
    {
        var (scaffoldsObject, scaffolds) = Build(Low, places);
        scaffoldsObject.Active = true;
        var zone = new BuildInteractionZone { maxRecruits = 2, interactionPriority = 5 };
        var site = build(zone, scaffolds);
        site.finishSound = Sounds.Built;
        return new("Site")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                Pieces.Ground(width), zone, site,
            },
            Children = { scaffoldsObject, Pieces.Place(-1), Pieces.Place(1) },
        };
    }

    /// <param name="FramePieces">The first pieces, which are poles and braces. The others lie or stand on them.</param>
    public sealed record Drawing(string Figure, int FramePieces, params Vector2[] Places)
    {
        /// <summary>
        /// Lets the drawings above be written as plain number pairs, which are turned into vectors
        /// once, when the drawing is created.
        /// </summary>
        public Drawing(string Figure, int FramePieces, params (float X, float Y)[] places)
            : this(Figure, FramePieces, Array.ConvertAll(places, static place => new Vector2(place.X, place.Y)))
        {
        }
    }
}
