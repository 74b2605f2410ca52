/*
 * Gives access to a user's whole document. Simple values are read from the record and changed
 * through Set, while configs, currencies, progress and settings get accessors of their own, each
 * with its position below dataPos. These are built during construction and share the records of
 * the document, so a change made through them lands in it.
 */
namespace Fenholt.Data;

public sealed class UserFullDataAccessor(UserFullData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<UserFullData>(data, userID, dataPos)
{
    /// <summary>
    /// Property initializers run before the base constructor, so they must use the parameter data
    /// and not _data. The assignment puts a missing record into the document itself; otherwise
    /// changes would go to an object that nobody saves.
    /// </summary>
    public ConfigsDataAccessor configs { get; } = new(data.configs ??= new(), userID, Inside(dataPos, "configs"));

    /// <summary>
    /// One accessor per currency, under the same key as its record. The dictionary can be replaced
    /// as a whole, so look it up again instead of keeping it.
    /// </summary>
    public OrderedDictionary<string, GameCurrencyDataAccessor> resources { get; set; } =
        fillDataAccessorsDict(data.resources, "resources", dataPos, userID,
            (record, user, pos) => new GameCurrencyDataAccessor(record, user, pos));

    public UserProgressAccessor user_progress { get; } = new(data.user_progress ??= new(), userID, Inside(dataPos, "user_progress"));
    /// <summary>
    /// Unlike configs, a missing record is not created here. The accessor gets the possibly null
    /// settings together with the document they belong to.
    /// </summary>
    public SettingsDataAccessor user_settings { get; set; } = new(data.user_settings, data, userID, Inside(dataPos, "user_settings"));

    public int all_attempts_count { get => _data.all_attempts_count; set => Set(ref _data.all_attempts_count, value); }

    /// <summary>The number of items that the player has found outside the walls.</summary>
    public int finds_count { get => _data.finds_count; set => Set(ref _data.finds_count, value); }

    public int all_days_pass_count { get => _data.all_days_pass_count; set => Set(ref _data.all_days_pass_count, value); }

    public int all_days_pass_by_first_attempt_count
    {
        get => _data.all_days_pass_by_first_attempt_count;
        set => Set(ref _data.all_days_pass_by_first_attempt_count, value);
    }

    public float all_pass_duration { get => _data.all_pass_duration; set => Set(ref _data.all_pass_duration, value); }

    public int all_sets_pass_by_first_attempt_count
    {
        get => _data.all_sets_pass_by_first_attempt_count;
        set => Set(ref _data.all_sets_pass_by_first_attempt_count, value);
    }

    public int all_sets_pass_count { get => _data.all_sets_pass_count; set => Set(ref _data.all_sets_pass_count, value); }
    public int all_sets_stars_count { get => _data.all_sets_stars_count; set => Set(ref _data.all_sets_stars_count, value); }
    public string? app_version { get => _data.app_version; set => Set(ref _data.app_version, value); }
    public SavableTimestamp creationTime { get => _data.creationTime; set => Set(ref _data.creationTime, value); }
    public string? email { get => _data.email; set => Set(ref _data.email, value); }
    public SavableTimestamp last_update_time { get => _data.last_update_time; set => Set(ref _data.last_update_time, value); }
    public double sync_timestamp { get => _data.sync_timestamp; set => Set(ref _data.sync_timestamp, value); }
    public string? photoURL { get => _data.photoURL; set => Set(ref _data.photoURL, value); }
    /// <summary>
    /// Reads as empty when missing, while email, photoURL and app_version pass null on to the
    /// caller.
    /// </summary>
    public string uid { get => _data.uid ?? ""; set => Set(ref _data.uid, value); }
    public int updateToken { get => _data.updateToken; set => Set(ref _data.updateToken, value); }

    /// <summary>True once the player has started to play.</summary>
    public bool initialized => _data.initialized;

    /// <summary>
    /// Works in one direction, as nothing here sets the flag back. It writes the field directly and
    /// not through Set.
    /// </summary>
    public void SetInitTrue() => _data.initialized = true;
}
