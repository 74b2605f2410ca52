namespace Fenholt.Data;

/// <summary>Compares the current document with the copy in the cloud, by their upload stamps.</summary>
public enum DataSyncStatus { UpToDate, OlderThenDatabaseSave, YoungerThanDatabaseSave }
