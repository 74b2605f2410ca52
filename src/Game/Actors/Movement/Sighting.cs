namespace Fenholt.Actors;

/// <summary>That a range sees something. Whoever dies ends all sightings of himself, so each knows its place among them.</summary>
sealed class Sighting
{
    /// <summary>Whoever walks through a crowd comes and goes all the time.</summary>
    [ThreadStatic] static Stack<Sighting>? s_unused;

    int _place;

    public SpotRange Range { get; private set; } = null!;
    public BaseEntity? Entity { get; private set; }

    public static Sighting Of(Collider collider, SpotRange range)
    {
        var sighting = s_unused is not null && s_unused.TryPop(out var unused) ? unused : new Sighting();
        (sighting.Range, sighting.Entity) = (range, collider.Get<BaseEntity>());
        if (sighting.Entity is not { Sightings: var sightings }) return sighting;
        sighting._place = sightings.Count;
        sightings.Add(sighting);
        return sighting;
    }

    public void End()
    {
        if (Entity is { Sightings: var sightings })
        {
            (sightings[_place] = sightings[^1])._place = _place;
            sightings.RemoveAt(sightings.Count - 1);
        }
        (Range, Entity) = (null!, null);
        (s_unused ??= []).Push(this);
    }
}
