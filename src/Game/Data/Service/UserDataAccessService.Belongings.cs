namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    /// <summary>Whoever outlives a scene and watches the records has to watch new ones.</summary>
    public event Action? WentBack;

    /// <summary>All that the player owns, and how far he is. His settings and his statistics are no part of it.</summary>
    public byte[] CopyBelongings() => RecordJson.Write(new Belongings
    {
        resources = userData!.resources, user_progress = userData.user_progress, finds_count = userData.finds_count,
    }).ToArray();

    /// <summary>Everything taken from the records before is stale.</summary>
    public void GoBackTo(byte[] belongings)
    {
        var before = RecordJson.Read<Belongings>(belongings);
        (userData!.resources, userData.user_progress, userData.finds_count) = (before.resources, before.user_progress, before.finds_count);
        var settings = getUserSettings();
        OpenRecords();
        dataAccessor.user_settings = settings;
        WentBack?.Invoke();
    }

    sealed class Belongings
    {
        public OrderedDictionary<string, GameCurrencyData>? resources;
        public UserProgressData? user_progress;
        public int finds_count;
    }
}
