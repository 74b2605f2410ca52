namespace Fenholt.Data;

/// <summary>
/// The stamps of the cloud's copies that a document grew from. A copy that bears one of them may be replaced, any other is
/// somebody's progress.
/// </summary>
readonly struct CloudStamps(UserFullData document)
{
    /// <summary>The stamp of the document that every newcomer gets: nobody's progress.</summary>
    const double NeverSent = 0;

    // Never changed but replaced, for an upload asks on its own thread.
    List<double> Known => document.known_cloud_stamps ??= [NeverSent, document.sync_timestamp];

    public bool Knows(double stamp) => Known.Contains(stamp);

    public void Add(double stamp) => document.known_cloud_stamps = [.. Known, stamp];

    /// <summary>The copy holds more than the document took from it.</summary>
    public void Forget(double stamp)
    {
        document.known_cloud_stamps = Known.FindAll(known => !known.Equals(stamp));
        if (document.sync_timestamp.Equals(stamp)) document.sync_timestamp = NeverSent;
    }

    /// <summary>The cloud bears the stamp now, and no older one will come back.</summary>
    public void ForgetAllBut(double stamp) => document.known_cloud_stamps = [NeverSent, stamp];

    /// <summary>The document goes to another account, from whose copies it has nothing.</summary>
    public void ForgetAll() => (document.sync_timestamp, document.known_cloud_stamps) = (NeverSent, [NeverSent]);
}
