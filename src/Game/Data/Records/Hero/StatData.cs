/*
 * Declares a record type that adds no fields to UpdatableData.
 */
namespace Fenholt.Data;

public sealed class StatData : UpdatableData;
