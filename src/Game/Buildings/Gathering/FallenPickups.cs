namespace Fenholt.Buildings;

/// <summary>Whoever leaves a day and comes back finds everything where it lay, and nothing where he has picked it up.</summary>
public sealed class FallenPickups : Component, IOrderedInitializable
{
    /// <summary>The kinds of things that lie about.</summary>
    public required Template[] things;

    /// <summary>The floor of the rooms below the strip.</summary>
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
            // The hoards below are as full as on the first visit.
            foreach (var piece in AllOf(thing).ToArray()) piece.Destroy();
            foreach (var place in places.Chunk(2)) _diCont.Create(thing, new Vector3(place[0], place[1] > 0 ? depths : Position.Y, 0));
        }
    }

    /// <summary>For each where it lies, and whether that is below.</summary>
    IEnumerable<float> PlacesOf(Template thing) =>
        from piece in AllOf(thing)
        let place = piece.Transform.Position
        from number in (float[])[place.X, place.Y < (Position.Y + depths) / 2 ? 1 : 0]
        select number;

    /// <summary>Without what is strewn: that is kept by whoever strews it.</summary>
    IEnumerable<SceneObject> AllOf(Template thing)
    {
        var scene = Object.Scene!;
        return scene.FindAll<Resource>().Where(static piece => !piece.IsPickedUp).Select(static piece => piece.Object)
            .Concat(scene.FindAll<Item_PickUp>().Where(static piece => !piece.IsPickedUp).Select(static piece => piece.Object))
            .Where(piece => piece.Template == thing)
            .Except(scene.FindAll<SpawnZone>().SelectMany(static zone => zone.spawnedObjects));
    }
}
