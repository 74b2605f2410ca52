/*
 * Builds the things pigs can gather from and the items they pick up. Heaps go through Heap, which
 * makes the parts with Part, lists them in a FarmResources component and returns the object. The
 * public methods then adjust the parts and mostly finish with Called, which hangs a sign over the
 * heap. Such adjustments must follow Heap, because the parts do not exist before it and Part sets
 * default numbers. Pickup is the shared path for coins, acorns and mushrooms.
 */
namespace Fenholt.Scenes;

/// <summary>Heaps and other objects on the ground that pigs can gather, and the items that come out of them.</summary>
public static class HeapTemplates
{
    /// <summary>
    /// Distance between the parts of a heap, and also the collider's width per part and the
    /// distance of the two side places from the middle.
    /// </summary>
    const float Spread = 2.3f;

    /// <summary>
    /// Picture names under props/heap-earth, from untouched to worst. The first is the one shown at
    /// the start.
    /// </summary>
    static readonly string[] s_moundLooks = ["whole", "damaged", "very-damaged"];

    /// <summary>Only workers with a shovel can clear it.</summary>
    public static SceneObject Trash() =>
        Heap(new TrashInteractionZone { maxRecruits = 2, interactionPriority = 3 }, "props/heap-trash/whole", parts: 3, size: 0.8f)
            .Called(Phrase.Of("place.rubbish"), Phrase.Of("place.rubbish.about"));

    /// <summary>Lost luggage with coins in it.</summary>
    public static SceneObject Sacks() =>
        Heap(new AcornInteractionZone { maxRecruits = 2, interactionPriority = 2 }, "props/sacks/whole", parts: 2, size: 0.9f)
            .Called(Phrase.Of("place.sacks"), Phrase.Of("place.sacks.about"));

    /// <summary>Goods from the caravan: coins, acorns and mushrooms.</summary>
    public static SceneObject Goods() => Unloaded(parts: 2, size: 1.1f);
    /// <summary>
    /// Three larger sacks instead of two, which also widens the collider from 4.6 to 6.9.
    /// </summary>
    public static SceneObject ManyGoods() => Unloaded(parts: 3, size: 1.3f);

    /// <summary>A squirrel's forgotten store.</summary>
    public static SceneObject Acorns()
    {
        var heap = Heap(
            new AcornInteractionZone { maxRecruits = 2, interactionPriority = 2 },
            "props/heap-acorns/whole",
            parts: 2,
            size: 0.9f,
            static () => new GatherBag { dropResource = Templates.Acorn });
        // Puts a smaller heap on top of each part and registers it with the bag as one of its
        // visual objects. The cast holds because the function given to Heap above makes
        // GatherBags.
        foreach (var part in heap.Require<FarmResources>().resources)
        {
            var top = new SceneObject("Top") { Position = new(0.1f, 0.55f, 0), Scale = new(0.6f, 0.6f, 1), Components = { Look("props/heap-acorns/whole") } };
            part.Object.Children.Add(top);
            ((GatherBag)part)._visualObjects.Add(top);
        }
        // Read from nearer than the default of 7, to keep neighbouring signs apart.
        return heap.Called(Phrase.Of("place.acorns"), Phrase.Of("place.acorns.about"), readWithin: 2);
    }

    /// <summary>A buried vampire. Workers dig up its head and the stake that killed it.</summary>
    public static SceneObject Mound()
    {
        // Created before the mound and passed in, so that Heap fills its resources instead of
        // creating a plain FarmResources.
        var heap = new HoleBuryWorkers();
        var mound = Heap(
            new TrashInteractionZone { maxRecruits = 2, interactionPriority = 3 },
            "props/heap-earth/ruined",
            parts: 1,
            size: 1,
            static () => new GatherBag { dropResource = Templates.Coin },
            heap);
        var bag = (GatherBag)heap.resources[0];
        // Replaces the 2 that Part has set, so the bag's number of drops matches the burial's
        // health.
        bag._timesToDrop = heap._buryHealth;
        // One object per look, with only "whole" active. They become children of the bag below and
        // so move and scale with it.
        heap._buryObjects = Array.ConvertAll(
            s_moundLooks,
            static look => new SceneObject(look) { Active = look == s_moundLooks[0], Components = { Look($"props/heap-earth/{look}") } });
        (heap._vampireHead, heap._stickItem) = (
            HoleTemplate.Loose("Head", "figures/vampire/head", 1.2f, 0.9f).Require<Body>(),
            HoleTemplate.Loose("Stake", "props/stake", 1.4f, 0.5f).Require<Body>());
        // Both handlers answer the same event, so a finished stage changes the burial and also
        // shakes the parts.
        heap.onStageComplete.Bind(heap.DestroyStageHoleBury);
        heap.onStageComplete.Bind(heap.ShakeResources);
        bag.Object.Children.Add([.. heap._buryObjects]);
        mound.Children.Add([heap._vampireHead.Object, heap._stickItem.Object]);
        return mound.Called(Phrase.Of("place.mound"), Phrase.Of("place.mound.about"));
    }

    /// <summary>A broken cart. Workers find potions in it.</summary>
    public static SceneObject Wreck()
    {
        // One body is shared by the heap's root and the gathering part, so work on the cart wears
        // down this health. Its death action is Nothing.
        var cart = new DamageableObject { startHealth = 250, deathAction = DeathAction.Nothing };
        var heap = Heap(
            new TrashInteractionZone { maxRecruits = 2, interactionPriority = 3 },
            "props/cart/whole",
            parts: 1,
            size: 1,
            () => new GatherDamager { dropResource = Templates.Potion, _dropResource = true, _damageableObject = cart });
        heap.Add(cart);
        // Tilts the one part and not the heap, so that the collider and the sign stay upright.
        heap.Require<FarmResources>().resources[0].Transform.LocalAngle = -5;
        return heap.Called(Phrase.Of("place.cart"), Phrase.Of("place.cart.about"));
    }

    /// <summary>Lets workers dig away a grave.</summary>
    public static SceneObject Over(DamageableObject grave) =>
        Heap(
            new TrashInteractionZone { maxRecruits = 2, interactionPriority = 3 },
            "props/heap-earth/ruined",
            parts: 1,
            size: 0.8f,
            () => new GatherDamager { _damageableObject = grave });

    public static SceneObject Coin() => Pickup(new Coin(), "props/pickup-coin/whole", Sounds.Coin);

    public static SceneObject Acorn() => Pickup(new Acorn(), "props/pickup-acorn/whole", Sounds.Acorn);

    /// <summary>Grows within seconds.</summary>
    public static SceneObject Mushroom()
    {
        var mushroom = Pickup(new Mushroom(), "props/pickup-mushroom/whole", Sounds.Acorn);
        // Added to the finished pickup, so coins and acorns do not grow.
        mushroom.Add(new GrowsUp { seconds = 2 });
        return mushroom;
    }

    static SceneObject Unloaded(int parts, float size)
    {
        var zone = new AcornInteractionZone { maxRecruits = 2, interactionPriority = 2 };
        // The two lists run in parallel: one coin, one acorn and one mushroom.
        var heap = Heap(zone, "props/goods/sack", parts, size, static () => new GatherBag_MultipleResources
        {
            _resources = [Templates.Coin, Templates.Acorn, Templates.Mushroom], _resourcesCount = [1, 1, 1],
        });
        // Overrides the 2 that Part gives to bags, and therefore has to come after Heap.
        foreach (var part in heap.Require<FarmResources>().resources) ((GatherBag)part)._timesToDrop = 1;
        heap.Add(new HeapInitialization { objectsToInitialize = [.. heap.Require<FarmResources>().resources.Select(static part => part.Object)] });
        return heap;
    }

    static SceneObject Pickup(Resource resource, string picture, AudioPool sound)
    {
        (resource._pickUpSound, resource._audioMag) = (sound, new AudioManager());
        // The voice created above belongs to this pickup alone and is shared by its resource and
        // Pieces.Heard.
        return new SceneObject("Pickup")
        {
            Layer = CollisionLayers.Pickup,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 0.3f, 0), Size = new(0.6f, 0.6f, 1) }, resource,
                new SpriteRenderer { Picture = picture, Layer = SortingLayer.Units, Order = 1, HasRim = true },
                Pieces.Heard(resource._audioMag),
            },
        };
    }

    /// <param name="part">Creates one part. Null: a bag of coins.</param>
    static SceneObject Heap(InteractionZone zone, string picture, int parts, float size, Func<GatherRes>? part = null, FarmResources? heap = null)
    {
        // A heap passed in is filled and used as it is, and with null a plain one is made. Either
        // way its splash and jump values are overwritten here.
        heap ??= new();
        (heap.maxSplash, heap.jumpCount) = (1.5f, 3);
        // A function and not a finished component, because it is called once per part and no two
        // parts may share one.
        part ??= static () => new GatherBag { dropResource = Templates.Coin };
        // Centres the row: three parts stand at -2.3, 0 and 2.3, two at -1.15 and 1.15, one at 0.
        // Dividing by 2f matters, as whole numbers would put two parts at 0 and 2.3. ToArray
        // matters too: the pieces are read twice, and a lazy query would build different parts for
        // the list and for the children.
        var pieces = Enumerable.Range(0, parts).Select(i => Part(heap, part(), picture, (i - (parts - 1) / 2f) * Spread, size)).ToArray();
        heap.resources = [.. pieces.Select(static piece => piece.Require<GatherRes>())];
        return new SceneObject("Heap")
        {
            Layer = CollisionLayers.Zone,
            Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(parts * Spread, 2, 1) }, zone, heap },
            Children =
            {
                pieces,
                Pieces.Place(-Spread), Pieces.Place(Spread),
            },
        };
    }

    /// <param name="readWithin">Less than the distance between heaps of the same kind, or their signs would overlap.</param>
    static SceneObject Called(this SceneObject heap, Phrase name, Phrase about, float readWithin = 7)
    {
        // Returns the heap it was given, so the call can end an expression.
        heap.Children.Add(PlaceSign.Build(name, about, readWithin));
        return heap;
    }

    /// <summary>
    /// Makes a new renderer on every call, as each one goes to a different object.
    /// </summary>
    static SpriteRenderer Look(string picture) => new() { Picture = picture, Layer = SortingLayer.Units, Order = -2, HasRim = true };

    static SceneObject Part(FarmResources heap, GatherRes part, string picture, float x, float size)
    {
        var look = Look(picture);
        (part.gather, part.shake, part.changeColor) = (heap, new Shake { shakeMagnifier = 0.08f }, new ChangeColor());
        // Defaults for bags, including kinds derived from GatherBag. Callers that need other
        // numbers set them once Heap has returned.
        if (part is GatherBag bag) (bag.numOfResources, bag._timesToDrop, bag.progressDivider) = (1, 2, 1);
        return new SceneObject("Part")
        {
            Position = new(x, 0, 0),
            Scale = new(size, size, 1),
            Components = { look, part.shake, part.changeColor, part },
        };
    }
}
