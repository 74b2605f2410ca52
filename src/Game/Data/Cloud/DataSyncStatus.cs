namespace Fenholt.Data;

/// <summary>How the document in use compares with the cloud's copy, by the stamps of their uploads.</summary>
public enum DataSyncStatus { UpToDate, OlderThenDatabaseSave, YoungerThanDatabaseSave }
