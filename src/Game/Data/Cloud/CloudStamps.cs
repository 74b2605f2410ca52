namespace Fenholt.Data;

/// <summary>
/// The upload stamps of all cloud copies whose progress a document contains. A copy with one of these stamps may be replaced.
/// Any other copy has progress from another computer.
/// </summary>
readonly struct CloudStamps(UserFullData document)
{
    /// <summary>The stamp of a new player's document, which has no progress yet.</summary>
    const double NeverSent = 0;

    // The list is replaced instead of changed, because uploads read it on another thread.
    List<double> Known => document.known_cloud_stamps ??= [NeverSent, document.sync_timestamp];

    public bool Knows(double stamp) => Known.Contains(stamp);

    public void Add(double stamp) => document.known_cloud_stamps = [.. Known, stamp];

    /// <summary>Called if the copy has progress that the document does not contain.</summary>
    public void Forget(double stamp)
    {
        document.known_cloud_stamps = Known.FindAll(known => !known.Equals(stamp));
        if (document.sync_timestamp.Equals(stamp)) document.sync_timestamp = NeverSent;
    }

    /// <summary>Called when the cloud has this stamp. Older ones cannot return.</summary>
    public void ForgetAllBut(double stamp) => document.known_cloud_stamps = [NeverSent, stamp];

    /// <summary>Called when the document moves to another account, whose copies it does not contain.</summary>
    public void ForgetAll() => (document.sync_timestamp, document.known_cloud_stamps) = (NeverSent, [NeverSent]);
}
