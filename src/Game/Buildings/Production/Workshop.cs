/*
 * Takes all its behaviour from DualProductionBase and adds only a type.
 */
namespace Fenholt.Buildings;

public sealed class Workshop : DualProductionBase;
