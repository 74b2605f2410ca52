namespace Fenholt.Buildings;

/// <summary>Saves which resources and items lie on the ground, so that a player who returns to a day finds them in the same places.</summary>
public sealed class FallenPickups : Component, IOrderedInitializable
{
    /// <summary>The kinds of objects to save.</summary>
    public required Template[] things;

    /// <summary>The height of the floor in the rooms below ground.</summary>
    public required float depths;

    Container _diCont = null!;
    DayMemory _memory = null!;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit, DayMemory memory, Container diCont)
    {
        (_diCont, _memory) = (diCont, memory);
        globalInit.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        foreach (var thing in things)
        {
            if (_memory.Recall(thing.Name, () => PlacesOf(thing)) is not { } places) continue;
            // Replaces the objects that the scene has placed, because the player had already picked up some of them.
            foreach (var piece in AllOf(thing).ToArray()) piece.Destroy();
            foreach (var place in places.Chunk(2)) _diCont.Create(thing, new Vector3(place[0], place[1] > 0 ? depths : Position.Y, 0));
        }
    }

    /// <summary>Two numbers for each object: its position, and whether it is below ground.</summary>
    IEnumerable<float> PlacesOf(Template thing) =>
        from piece in AllOf(thing)
        let place = piece.Transform.Position
        from number in (float[])[place.X, place.Y < (Position.Y + depths) / 2 ? 1 : 0]
        select number;

    /// <summary>Leaves out the objects of spawn zones, because each zone saves its own.</summary>
    IEnumerable<SceneObject> AllOf(Template thing)
    {
        var scene = Object.Scene!;
        return scene.FindAll<Resource>().Where(static piece => !piece.IsPickedUp).Select(static piece => piece.Object)
            .Concat(scene.FindAll<Item_PickUp>().Where(static piece => !piece.IsPickedUp).Select(static piece => piece.Object))
            .Where(piece => piece.Template == thing)
            .Except(scene.FindAll<SpawnZone>().SelectMany(static zone => zone.spawnedObjects));
    }
}
