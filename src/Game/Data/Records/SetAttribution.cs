/*
 * Holds attempt and pass details of a set; SetData keeps one, SetProgress a keyed history.
 */
using Fenholt.Firestore;

namespace Fenholt.Data;

public sealed class SetAttribution : UpdatableData
{
    [CloudKey] public int attempts_count;
    [CloudKey] public bool is_locked;
    [CloudKey] public bool pass_by_first_attempt;
    [CloudKey] public float set_pass_duration; // seconds
    [CloudKey] public Timestamp pass_timestamp;
}
