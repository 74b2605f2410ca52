/*
 * Adds no fields to UpdatableData, only a type to derive from.
 */
namespace Fenholt.Data;

public class StatData : UpdatableData;
