/*
 * Ties one product type to the shared stock. Counts and limits are read from the storage at each
 * call, so a changed Type takes effect at once.
 */
namespace Fenholt.Buildings;

partial class ProductionBase
{
    /// <summary>The current product, and how much of it the settlement has.</summary>
    public sealed class ProductToMake
    {
        public InstrumentForUnit Type { get; set; }

        InstrumentsForUnitsAccessor _instrumentsStorage = null!;

        public int CurrentCount => _instrumentsStorage.GetResourceAmount(Type);
        public bool IsFull => CurrentCount >= _instrumentsStorage.getMaxAmountOf(Type);

        /// <summary>
        /// Must run before any count is read or changed, as the storage is null until then.
        /// </summary>
        public void Init(InstrumentsForUnitsAccessor instrumentsStorage) => _instrumentsStorage = instrumentsStorage;
        public void ChangeProduct(InstrumentForUnit type) => Type = type;
        public void tryIncreaseProductCount() => _instrumentsStorage.AddInstrument(Type);
        public bool DecreaseProductCount(int amount = 1) => _instrumentsStorage.RemoveInstrumentAmount(Type, amount);
    }
}
