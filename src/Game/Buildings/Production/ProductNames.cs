namespace Fenholt.Buildings;

/// <summary>Texts about the products of workplaces. A product without texts in content/texts is named by its id.</summary>
static class ProductNames
{
    public static Phrase Name(this InstrumentForUnit product) => Phrase.Of($"tool.{product}").Or(ItemNumbers.StringFormat($"{product}"));
    public static Phrase InStore(this InstrumentForUnit product) => Phrase.Of($"store.{product}").Or(product.Name());
    public static Phrase Make(this InstrumentForUnit product) => Phrase.Of($"make.{product}").Or(product.Name());
}
