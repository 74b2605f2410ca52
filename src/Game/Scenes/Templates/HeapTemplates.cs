/*
 * Builds the heaps that workers gather from and the small pickups that lie on the ground. The
 * public methods choose the zone, picture, number of parts and size, and leave the assembly to
 * Heap or Pickup. Heap lines up its parts side by side, and each part holds a reference back to
 * the FarmResources that lists them.
 */
namespace Fenholt.Scenes;

/// <summary>What can be gathered by day, and what is found in it.</summary>
public static class HeapTemplates
{
    /// <summary>
    /// Distance between the centres of neighbouring parts. It also sets the trigger's width per
    /// part and how far out the two stay points are.
    /// </summary>
    const float Spread = 2.3f;

    /// <summary>Takes a worker's shovel.</summary>
    public static SceneObject Trash() => Heap(new TrashInteractionZone { maxRecruits = 2, _interactionPriority = 3 }, "props/heap-trash/whole", parts: 3, size: 0.8f);

    /// <summary>Lost by somebody who was in a hurry.</summary>
    public static SceneObject Sacks() => Heap(new AcornInteractionZone { maxRecruits = 2, _interactionPriority = 2 }, "props/sacks/whole", parts: 2, size: 0.9f);

    /// <summary>What the caravan can spare.</summary>
    public static SceneObject Goods() => Heap(new AcornInteractionZone { maxRecruits = 2, _interactionPriority = 2 }, "props/goods/sack", parts: 2, size: 1.1f);
    /// <summary>
    /// Three parts widen the trigger from the 4.6 of Goods to 6.9.
    /// </summary>
    public static SceneObject ManyGoods() => Heap(new AcornInteractionZone { maxRecruits = 2, _interactionPriority = 2 }, "props/goods/sack", parts: 3, size: 1.3f);

    public static SceneObject Coin() => Pickup(new Coin(), "props/pickup-coin/whole", Sounds.Coin);

    public static SceneObject Acorn() => Pickup(new Acorn(), "props/pickup-acorn/whole", Sounds.Acorn);

    /// <summary>
    /// The resource becomes a component of the new object, so each call needs a fresh one. Its
    /// AudioManager must be both assigned to it and added as a component.
    /// </summary>
    static SceneObject Pickup(Resource resource, string picture, AudioPool sound)
    {
        (resource._pickUpSound, resource._audioMag) = (sound, new AudioManager { playOutsideOfBuilding = false });
        return new SceneObject("Pickup")
        {
            Layer = CollisionLayers.Pickup,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 0.3f, 0), Size = new(0.6f, 0.6f, 1) }, resource,
                new SpriteRenderer { Picture = picture, Layer = SortingLayer.Units, Order = 1, HasRim = true },
                new AudioSource { Group = SoundGroups.Sounds }, resource._audioMag,
            },
        };
    }

    static SceneObject Heap(InteractionZone zone, string picture, int parts, float size)
    {
        // Created before the parts because each of them points to it. Its own list is filled
        // afterwards.
        var heap = new FarmResources { maxSplash = 1.5f, jumpCount = 3 };
        // Centres the row on the heap: three parts stand at -2.3, 0 and 2.3, two at -1.15 and
        // 1.15. Dividing by 2f matters, since whole-number division would put two parts at 0 and
        // 2.3.
        var pieces = Enumerable.Range(0, parts).Select(i => Part(heap, picture, (i - (parts - 1) / 2f) * Spread, size)).ToArray();
        // Require has to find the GatherBag that Part adds, so that type must remain a GatherRes.
        heap.resources = [.. pieces.Select(static piece => piece.Require<GatherRes>())];
        // There are two stay points whatever the number of parts, matching the maxRecruits of 2
        // set by the callers.
        return new SceneObject("Heap")
        {
            Layer = CollisionLayers.Zone,
            Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(parts * Spread, 2, 1) }, zone, heap },
            Children =
            {
                pieces,
                new SceneObject("Place") { Position = new(-Spread, 0, 0), Components = { new StayPoint() } },
                new SceneObject("Place") { Position = new(Spread, 0, 0), Components = { new StayPoint() } },
            },
        };
    }

    static SceneObject Part(FarmResources heap, string picture, float x, float size)
    {
        // The same renderer is given to the flash, and both flash and shake to the GatherBag, so a
        // part reacts to work on itself and not on its neighbours.
        var look = new SpriteRenderer { Picture = picture, Layer = SortingLayer.Units, Order = -2, HasRim = true };
        var shake = new Shake { shakeMagnifier = 0.08f };
        var flash = new HitFlash { picture = look, strength = 0.35f };
        return new SceneObject("Part")
        {
            Position = new(x, 0, 0),
            Scale = new(size, size, 1),
            Components = { look, shake, flash, new GatherBag { gather = heap, dropResource = Templates.Coin, numOfResources = 1, _timesToDrop = 2, progressDivider = 1, shake = shake, changeColor = flash } },
        };
    }
}
