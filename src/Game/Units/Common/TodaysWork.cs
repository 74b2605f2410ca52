namespace Fenholt.Units;

/// <summary>
/// When the player comes back to a day, everybody returns to the heap, grove, grave or stall where he was at work.
/// Builders and those who work indoors have it in their own records.
/// </summary>
public sealed class TodaysWork : Component
{
    const float SamePlace = 0.5f;

    /// <summary>Saves know them by number.</summary>
    static readonly Type[] s_kinds =
    [
        typeof(AcornInteractionZone), typeof(TrashInteractionZone), typeof(FarmInteractionZone), typeof(ClearBuryInteractionZone),
        typeof(ArcheryEquipInteractionZone), typeof(CryptInteractionZone), typeof(FlowerInteractableZone),
    ];

    DayMemory _memory = null!;
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(DayMemory memory, UserDataAccessService data) => (_memory, _data) = (memory, data);

    // Pigs and heaps come in the same frame.
    protected override void OnFirstRun()
    {
        if (_memory.Recall("work", Keep) is { Count: > 0 } kept) Delay(0, () => SendAgain(kept));
    }

    /// <summary>Three numbers each: who, what for, and where.</summary>
    IEnumerable<float> Keep()
    {
        var records = _data.CurrentMap!.units.getAll().Values.ToList();
        foreach (var pig in Object.Scene!.FindAll<UnitObject>())
        {
            if (pig is not { Health: > 0, WorkZone: { } place, stateData: { isBusy: false } record }) continue;
            if (Array.IndexOf(s_kinds, place.GetType()) is not (>= 0 and var kind)) continue;
            yield return records.IndexOf(record);
            yield return kind;
            yield return place.Position.X;
        }
    }

    void SendAgain(List<float> kept)
    {
        var records = _data.CurrentMap!.units.getAll().Values.ToList();
        var (pigs, places) = (Object.Scene!.FindAll<UnitObject>(), Object.Scene!.FindAll<InteractionZone>());
        foreach (var work in kept.Chunk(3))
        {
            var pig = pigs.Find(pig => pig.stateData is { } record && records.IndexOf(record) == (int)work[0]);
            var place = places.Find(place => place.GetType() == s_kinds[(int)work[1]] && MathF.Abs(place.Position.X - work[2]) < SamePlace);
            if (pig is not null && place is not null && place.Interact(pig)) pig.SetDestination(place.Position);
        }
    }
}
