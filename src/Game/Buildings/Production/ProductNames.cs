namespace Fenholt.Buildings;

/// <summary>What is said of the things that workplaces make. A new one is called by its id until content/texts knows it.</summary>
static class ProductNames
{
    public static Phrase Name(this InstrumentForUnit product) => Phrase.Of($"tool.{product}").Or(ItemNumbers.StringFormat($"{product}"));
    public static Phrase InStore(this InstrumentForUnit product) => Phrase.Of($"store.{product}").Or(product.Name());
    public static Phrase Make(this InstrumentForUnit product) => Phrase.Of($"make.{product}").Or(product.Name());
}
