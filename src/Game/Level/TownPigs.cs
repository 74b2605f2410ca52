namespace Fenholt.Level;

/// <summary>The pigs of the settlement: how many there are, how many can live here, and how many have died.</summary>
public sealed class TownPigs
{
    SetTryProgressData? _setTry;
    UnitsOnMapManageInstruments? _onMap;
    int _fallenBefore;

    /// <summary>Raised with the position of a pig that has died.</summary>
    public event Action<Vector3>? onFell;

    public CountStoreObject RecruitCount { get; } = new();
    public CountStoreObject maxRecruitCount { get; } = new();

    /// <summary>Counts all pigs on the map, also those that are underground or away.</summary>
    public bool IsRecruitCapacityFull => (_onMap?.unitsCount ?? RecruitCount.Count) >= maxRecruitCount.Count;

    public int FallenToday { get; private set; }
    public int FallenOfSet => _fallenBefore + FallenToday;

    public void Open(UserDataAccessService? data)
    {
        _onMap = data?.CurrentMap?.units;
        _setTry = data?.progress?.CurrentTry;
        FallenToday = _setTry?.fallen_today ?? 0;
        _fallenBefore = (_setTry?.fallen_pigs ?? 0) - FallenToday;
        maxRecruitCount.OverwriteValue(_onMap?.maxUnitsCount ?? 0);
        _onMap?.onMaxRecruitsCountChange += maxRecruitCount.OverwriteValue;
    }

    public void Close()
    {
        _onMap?.onMaxRecruitsCountChange -= maxRecruitCount.OverwriteValue;
        RecruitCount.ChangeValue(-RecruitCount.Count);
    }

    public void CountFallen(Vector3 place)
    {
        FallenToday++;
        _setTry?.fallen_today = FallenToday;
        _setTry?.fallen_pigs = FallenOfSet;
        onFell?.Invoke(place);
    }
}
