/*
 * Gives read-only access to a structure's state. A missing type reads as an empty text, so callers
 * need no null check.
 */
namespace Fenholt.Data;

public sealed class StructureStateConfigAccessor(StructureStateConfig data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<StructureStateConfig>(data, userID, dataPos)
{
    public string type => _data.type ?? "";
    public int level => _data.level;
    public int hp => _data.hp;
}
