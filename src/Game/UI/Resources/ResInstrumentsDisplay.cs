/*
 * Writes counters such as 3/5 for the tools in stock. Init must come before SubToEvents, which
 * first fills every label and then registers its listener for that display's type. UnsubFromEvents
 * removes the same listeners, so the list should not change between the two calls.
 */
using System.Globalization;

namespace Fenholt.UI;

/// <summary>The tools in a map's stock.</summary>
public sealed class ResInstrumentsDisplay : Component
{
    public List<ResourceDisplay> resourcesDisplays = [];

    InstrumentsForUnitsAccessor _instruments = null!;

    public void Init(InstrumentsForUnitsAccessor instruments) => _instruments = instruments;

    public void SubToEvents()
    {
        foreach (var display in resourcesDisplays)
        {
            display.Show(_instruments);
            _instruments.AddOnChangeListener(display.Listener, display.displayType);
        }
    }

    public void UnsubFromEvents()
    {
        foreach (var display in resourcesDisplays) _instruments.RemoveOnChangeListener(display.Listener, display.displayType);
    }

    public sealed class ResourceDisplay(InstrumentForUnit displayType, Label dispText)
    {
        /// <summary>
        /// Set by Show before the listener is registered, because a change event carries only the
        /// new count.
        /// </summary>
        int _maxCount;

        public InstrumentForUnit displayType { get; } = displayType;

        internal void Show(InstrumentsForUnitsAccessor instruments)
        {
            _maxCount = instruments.getMaxAmountOf(displayType);
            Listener(instruments.GetResourceAmount(displayType));
        }

        internal void Listener(int count) => UpdateDisplay(count, _maxCount);

        public void UpdateDisplay(int resourceCount, int maxCount) =>
            dispText.Text = string.Create(CultureInfo.InvariantCulture, $"{resourceCount}/{maxCount}");
    }
}
