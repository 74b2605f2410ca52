/*
 * Behaves just as its base class does, with one or two products.
 */
namespace Fenholt.Buildings;

public sealed class Forge : DualProductionBase;
