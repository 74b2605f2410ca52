namespace Fenholt.Units;

/// <summary>
/// Sends the pigs back to their heap, grove, grave or stall when the player returns to a day.
/// Builders and pigs in workplaces keep their work in their own records.
/// </summary>
public sealed class TodaysWork : Component
{
    const float SamePlace = 0.5f;

    /// <summary>The index is saved: add new types at the end.</summary>
    static readonly Type[] s_kinds =
    [
        typeof(AcornInteractionZone), typeof(TrashInteractionZone), typeof(FarmInteractionZone), typeof(ClearBuryInteractionZone),
        typeof(ArcheryEquipInteractionZone), typeof(CryptInteractionZone), typeof(FlowerInteractableZone),
    ];

    DayMemory _memory = null!;

    [Inject]
    void Construct(DayMemory memory) => _memory = memory;

    // Delayed, because pigs and heaps are created in the same frame.
    protected override void OnFirstRun()
    {
        if (_memory.Recall("work", Keep) is { Count: > 0 } kept) Delay(0, () => SendAgain(kept));
        if (_memory.Recall("hands", KeepHands) is { Count: > 0 } hands) Delay(0, () => Expect(hands));
    }

    /// <summary>Three numbers for each pig: its own number, the kind of work and the place.</summary>
    IEnumerable<float> Keep()
    {
        foreach (var pig in Object.Scene!.FindAll<UnitObject>())
        {
            if (pig is not { Health: > 0, WorkZone: { } place, stateData: { isBusy: false } record }) continue;
            if (Array.IndexOf(s_kinds, place.GetType()) is not (>= 0 and var kind)) continue;
            yield return record.Number;
            yield return kind;
            yield return place.Position.X;
        }
    }

    void SendAgain(List<float> kept)
    {
        var places = Object.Scene!.FindAll<InteractionZone>();
        foreach (var work in kept.Chunk(3))
        {
            var pig = PigOf(work[0]);
            var place = places.Find(place => place.GetType() == s_kinds[(int)work[1]] && MathF.Abs(place.Position.X - work[2]) < SamePlace);
            if (pig is not null && place is not null && place.Interact(pig)) pig.SetDestination(place.Position);
        }
    }

    /// <summary>Two numbers for each pig that builds or repairs its own workplace: the pig's number and the place.</summary>
    IEnumerable<float> KeepHands() =>
        from building in Object.Scene!.FindAll<ProductionBase>()
        from pig in building.Hands
        where pig is { Health: > 0, stateData: not null }
        from number in (float[])[pig.stateData!.Number, building.Position.X]
        select number;

    void Expect(List<float> kept)
    {
        var buildings = Object.Scene!.FindAll<ProductionBase>();
        foreach (var hand in kept.Chunk(2))
            if (PigOf(hand[0]) is { } pig)
                buildings.Find(building => MathF.Abs(building.Position.X - hand[1]) < SamePlace)?.Hands.Add(pig);
    }

    UnitObject? PigOf(float number) => Object.Scene!.FindAll<UnitObject>().Find(pig => pig.stateData?.Number == number);
}
