namespace Fenholt.Meta;

/// <summary>The number of tools that a woodcutter needs to learn a trade.</summary>
public sealed record UnitInstrPrice(InstrumentForUnit InstrumentType, int amount = 1);
