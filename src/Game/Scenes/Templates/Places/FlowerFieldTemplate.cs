/*
 * Builds the field of flowers and, separately, one flower that can be struck and burnt. In the
 * field a spawner gets the flower's template, a count and an interval, while four markers give
 * FlowerZone its outline. When the spawner reports that the flowers are dead, the purse pours the
 * coins. A second, wider range around the field drives the hissing warning. Sizes, counts and
 * damage come from WildsValues, so the collider, the markers, the spores and the bones follow the
 * same field width.
 */
namespace Fenholt.Scenes;

/// <summary>Poisonous flowers that guard some coins. Fire and attacks destroy them.</summary>
public static class FlowerFieldTemplate
{
    const float HalfWidth = WildsValues.FieldWidth / 2;
    /// <summary>
    /// Heights of the upper and the lower marker, which make the outline a shallow strip, 0.6 from
    /// near to far.
    /// </summary>
    const float Far = 0.1f, Near = -0.5f;

    static readonly Color s_poison = Color.Hex("#b58cff");

    public static SceneObject Build()
    {
        // Corners of a flat diamond, listed in order around it: right, far, left, near. FlowerZone
        // receives their transforms in this same order.
        SceneObject[] markers = [Marker(HalfWidth, 0), Marker(0, Far), Marker(-HalfWidth, 0), Marker(0, Near)];
        // "Tall" and "Low" are names of looks that the rig in Flower declares, so rename them in
        // both places. "Low" is listed twice, which gives it two chances in three when the pick is
        // even.
        var spawner = new FlowerSpawner_V2
        {
            deadFlower = Templates.DeadFlower, availableSprites = ["Tall", "Low", "Low"], count = WildsValues.FlowersInField, growInterval = 0.3f,
            minSpriteOrder = -3, maxSpriteOrder = 3,
        };
        // Shared by the warning's hiss and the coins' sound, and made audible by the "Purse"
        // child.
        var voice = new AudioManager();
        var purse = new Treasure { coin = Templates.Coin, voice = voice, sound = Sounds.Coin };
        // Its width below adds FlowersSnapWithin twice, once for each side, so the hero is noticed
        // that far outside either edge of the field.
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        // Ties the reward to the end of the whole field and not to single flowers, and pours it in
        // one call.
        spawner.AllFlowesDead.Bind(() => purse.Pour(WildsValues.CoinsInField));
        return new SceneObject("FlowerField")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(WildsValues.FieldWidth, 2, 1) },
                new FlowerInteractableZone { maxRecruits = 1, interactionPriority = 2 },
                new FlowerWarning { near = near, voice = voice, hiss = Sounds.Hiss, every = WildsValues.FlowersSnapEvery },
            },
            Children =
            {
                Pieces.Place(0),
                new SceneObject("Flowers")
                {
                    Components = { spawner, new FlowerZone { pointers = [.. markers.Select(static marker => marker.Transform)] } },
                    Children = { markers },
                },
                new SceneObject("Purse") { Components = { Pieces.Heard(voice), purse } },
                new SceneObject("Spores") { Position = new(0, 1.6f, 0), Components = { Spores() } },
                Pieces.Range("Near", near, WildsValues.FieldWidth + 2 * WildsValues.FlowersSnapWithin, height: 4),
                Remains("props/skull-pole", -HalfWidth + 0.6f), Remains("props/ribs", 0.8f), Remains("props/skull-pole", HalfWidth - 0.6f),
            },
        };
    }

    public static SceneObject Flower()
    {
        // "Low" swaps the stalk, head and glow-heart for those of the second figure. The part
        // names must therefore exist in both figures.
        var rig = new Rig
        {
            Figure = "nature/dead-flower-1", Layer = SortingLayer.Units, HasRim = true,
            Looks =
            {
                { "Kind", "Tall", "" },
                { "Kind", "Low", "stalk=nature/dead-flower-2/stalk head=nature/dead-flower-2/head glow-heart=nature/dead-flower-2/glow-heart" },
            },
        };
        // The one body is shared by the StruckProp, which reports hits, and the
        // DamageSourcesApplier, which acts on it, so their damage counts against the same health.
        var (body, fire) = (new DamageableObject { startHealth = WildsValues.FlowersHealth }, Pieces.Flames(width: 0.5f));
        var (struck, petals) = (new StruckProp { prop = body }, Pieces.Burst("effects/particles/leaf", 6, 4));
        (petals.StartColor, petals.Size) = (s_poison, (0.15f, 0.3f));
        // The petals burst on a reported hit. The flames are not started here, but are left to
        // BurnableDamageSource.
        struck.onReceiveDamage.Bind(() => petals.Play());
        return new SceneObject("DeadFlower")
        {
            Layer = CollisionLayers.Prop,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 0.8f, 0), Size = new(0.7f, 1.6f, 1) },
                new DeadFlower_V2
                {
                    growTime = 1.5f, _growSize = 1.3f, _attackParticles = petals, _damageToPlayer = WildsValues.FlowerHurtsHero,
                    _damageToUnits = WildsValues.FlowerHurtsPigs,
                },
                new PunchRotate(), body, struck, new DamageSourcesApplier { damageableObject = body }, new BurnableDamageSource { FireParticles = fire },
            },
            Children =
            {
                new SceneObject("Figure") { Components = { rig, new HitFlash { picture = rig } } },
                new SceneObject("Head") { Position = new(0, 1.5f, 0), Components = { petals } },
                new SceneObject("Fire") { Position = new(0, 0.8f, 0), Components = { fire } },
            },
        };
    }

    /// <summary>Visible from far away, especially at night.</summary>
    static ParticleSystem Spores() => new()
    {
        Picture = "effects/glow", Layer = SortingLayer.Units, Order = 4, Rate = 5, Area = new(WildsValues.FieldWidth, 2), Life = (2, 4), Size = (0.2f, 0.45f),
        Speed = (0.1f, 0.5f), Direction = (40, 140), Lit = 0, StartColor = s_poison,
        Colors = new() { (0, Color.White.WithAlpha(0)), (0.3, Color.White), (1, Color.White.WithAlpha(0)) },
    };

    /// <summary>Bones that warn the player of the flowers.</summary>
    static SceneObject Remains(string picture, float x) => new(picture)
    {
        Position = new(x, 0, 0), Components = { new SpriteRenderer { Picture = picture, Layer = SortingLayer.Ground, Order = -6, HasRim = true } },
    };

    /// <summary>
    /// An empty object that only carries a position, relative to the "Flowers" object it is put
    /// under.
    /// </summary>
    static SceneObject Marker(float x, float y) => new("Marker") { Position = new(x, y, 0) };
}
