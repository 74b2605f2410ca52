/*
 * Wraps one requirement of a structure upgrade for reading and editing. Setters go through Set,
 * and null strings read as empty ones.
 */
namespace Fenholt.Data;

public sealed class StructUpgrdeReqirmntDataAccessr(StructureUpgradeRequirementData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<StructureUpgradeRequirementData>(data, userID, dataPos)
{
    public string id { get => _data.id ?? ""; set => Set(ref _data.id, value); }
    public string type { get => _data.type ?? ""; set => Set(ref _data.type, value); }
    public int value { get => _data.value; set => Set(ref _data.value, value); }
}
