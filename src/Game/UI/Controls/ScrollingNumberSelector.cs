/*
 * Builds a column of ten digit cells between two empty cells and keeps scroll position and
 * selected digit in step. While the column can scroll, each frame derives the digit from the
 * position, pulls the wheel towards that digit unless the pointer holds it, and updates the
 * highlights. Setting Value goes the other way, from digit to position. Both paths report changes
 * through Choose.
 */
namespace Fenholt.UI;

/// <summary>An empty cell of the column.</summary>
public class Space : Component
{
    /// <summary>
    /// Looked up on first use and then kept, so the height can be set right after the cell is
    /// built.
    /// </summary>
    public UIRect RectTransform => field ??= Require<UIRect>();
    public float Height { get => RectTransform.Size.Y; set => RectTransform.Size = RectTransform.Size with { Y = value }; }
}

/// <summary>A cell with a digit, highlighted while it is selected.</summary>
public sealed class ScrollingNumber : Space
{
    public required Color _highlightColor;
    public required Image _highlightingBackground;
    public required Label _text;

    Color _startColor;

    public int Value
    {
        get;
        set
        {
            field = value;
            _text.Text = value.ToString();
        }
    }

    public bool IsHighlighted
    {
        get;
        set
        {
            field = value;
            _highlightingBackground.Color = value ? _highlightColor : _startColor;
        }
    }

    /// <summary>
    /// Remembers the normal colour before any highlight replaces it, so that switching the
    /// highlight off can bring it back.
    /// </summary>
    protected override void OnCreated() => _startColor = _highlightingBackground.Color;
}

/// <summary>
/// A wheel with the digits from 0 to 9. The digit in the middle is selected, and the wheel snaps to it when it is released.
/// </summary>
public sealed class ScrollingNumberSelector : Component, IPointerDown, IPointerUp
{
    const int Digits = 10;

    public required Template _spacePrefab, _scrollingNumberPrefab;
    public required ScrollView _scrollRect;
    public required UIRect _contentContainerTransform, _viewportTransform;
    public float _snappingForce = 1;

    readonly List<Space> _spaces = [];
    readonly List<ScrollingNumber> _scrollingNumbers = [];
    float _scrollingNumberHeight, _spaceHeight;
    bool _isSnappingEnabled = true;
    int _currentNumberId;

    public event Action<int>? ValueChanged;

    public int Value
    {
        get => _currentNumberId;
        set
        {
            Choose(value);
            // With cells 100 high and 900 hidden, digit 3 lies at 1 - 300 / 900, about 0.67.
            _scrollRect.NormalizedPosition = PositionOf(Math.Clamp(value, 0, Digits - 1));
        }
    }

    /// <summary>How far the column can be scrolled.</summary>
    float Hidden => _scrollRect.Hidden;

    /// <summary>
    /// While the pointer is down, the pull towards a digit would work against the drag.
    /// </summary>
    public void OnPointerDown(PointerEvent pointer) => _isSnappingEnabled = false;
    public void OnPointerUp(PointerEvent pointer) => _isSnappingEnabled = true;

    protected override void OnCreated()
    {
        var column = _contentContainerTransform.Object;
        // The loop runs over a copy, so removing children cannot disturb it.
        foreach (var child in column.Children.Reverse().ToArray()) child.Destroy();
        // A digit takes half the view and an empty cell a quarter. In a view 200 high, digit 0
        // then reaches from 50 to 150, so it is centred when the column is at the top. The last
        // empty cell does the same for 9 at the bottom.
        _scrollingNumberHeight = _viewportTransform.Height / 2;
        _spaceHeight = _scrollingNumberHeight / 2;
        AddSpace();
        for (var digit = 0; digit < Digits; digit++)
        {
            var cell = _scrollingNumberPrefab.Build();
            column.Children.Add(cell);
            var number = cell.Require<ScrollingNumber>();
            (number.Height, number.Value) = (_scrollingNumberHeight, digit);
            _scrollingNumbers.Add(number);
        }
        AddSpace();

        void AddSpace()
        {
            var cell = _spacePrefab.Build();
            column.Children.Add(cell);
            var space = cell.Require<Space>();
            space.Height = _spaceHeight;
            _spaces.Add(space);
        }
    }

    protected override void OnFrame()
    {
        // Without scrollable length, the position says nothing about the digit, so the choice
        // stays.
        if (Hidden <= 0) return;
        var offset = (1 - _scrollRect.NormalizedPosition) * Hidden;
        // Rounding picks the nearest cell: an offset of 260 with cells 100 high gives 2.6 and so
        // digit 3.
        Choose(Math.Clamp((int)MathF.Round(offset / _scrollingNumberHeight), 0, Digits - 1));
        if (_isSnappingEnabled)
        {
            var position = _scrollRect.NormalizedPosition;
            // The step is a share of the remaining distance, so the wheel slows down as it nears
            // the digit.
            var step = _snappingForce * (PositionOf(_currentNumberId) - position) * World.Time.Delta;
            _scrollRect.NormalizedPosition = position + Math.Clamp(step, -position, position);
        }
        foreach (var number in _scrollingNumbers) number.IsHighlighted = number.Value == _currentNumberId;
    }

    void Choose(int digit)
    {
        // Listeners hear only real changes, although OnFrame calls this every frame. Setting 0 on
        // a new wheel raises no event.
        if (digit == _currentNumberId) return;
        _currentNumberId = digit;
        ValueChanged?.Invoke(digit);
    }

    /// <summary>The scroll position that shows the digit in the middle. 1 is the top.</summary>
    float PositionOf(int digit) => Hidden > 0 ? 1 - digit * _scrollingNumberHeight / Hidden : 1;
}
