namespace Fenholt.Buildings;

partial class ProductionBase
{
    /// <summary>A kind of tool and how many of it the settlement has.</summary>
    public sealed class ProductToMake
    {
        public InstrumentForUnit _productionType;

        InstrumentsForUnitsAccessor _instrumentsStorage = null!;

        public InstrumentForUnit Type => _productionType;

        /// <summary>Kept here, for the stock counts by names.</summary>
        public int CurrentCount { get; private set; }
        public bool IsFull { get; private set; }

        public void Init(InstrumentsForUnitsAccessor instrumentsStorage)
        {
            _instrumentsStorage = instrumentsStorage;
            Recount();
        }

        public void ChangeProduct(InstrumentForUnit type)
        {
            _productionType = type;
            Recount();
        }

        public void tryIncreaseProductCount()
        {
            _instrumentsStorage.AddInstrument(Type);
            Recount();
        }

        /// <summary>After somebody else has taken one.</summary>
        public void Recount()
        {
            CurrentCount = _instrumentsStorage.GetResourceAmount(Type);
            IsFull = CurrentCount >= _instrumentsStorage.getMaxAmountOf(Type);
        }
    }
}
