namespace Fenholt.Data;

/// <summary>In which directions a field travels between a record and the cloud document.</summary>
[Flags]
public enum FieldVisibility { ReadFromFirestoreData = 1, WriteToFirestoreData = 2 }
