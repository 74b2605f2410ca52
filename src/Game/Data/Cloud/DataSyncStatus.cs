namespace Fenholt.Data;

/// <summary>How the document in use compares with the cloud's copy, by the time of their last upload.</summary>
public enum DataSyncStatus { UpToDate, OlderThenDatabaseSave, YoungerThanDatabaseSave }
