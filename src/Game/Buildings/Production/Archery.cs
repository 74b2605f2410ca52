/*
 * Takes all its behaviour from the base class for two products.
 */
namespace Fenholt.Buildings;

public sealed class Archery : DualProductionBase;
