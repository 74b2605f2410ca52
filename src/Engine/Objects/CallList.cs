/*
 * Keeps components in an array, and each one's index in a field of the component itself, reached
 * through slotOf, with -1 for absent. Remove therefore only blanks an entry, and Call closes the
 * gaps before its loop. An exception from one component is logged and the loop goes on.
 */
namespace Fenholt.Engine;

/// <summary>Calls components in the order of joining. A component that leaves during a call leaves a gap, which the next call closes.</summary>
sealed class CallList(CallList.SlotOf slotOf)
{
    public delegate ref int SlotOf(Component component);

    Component?[] _items = new Component?[64];
    int _used;
    int _holes;

    public void Add(Component component)
    {
        ref var slot = ref slotOf(component);
        if (slot >= 0) return;
        if (_used == _items.Length) Array.Resize(ref _items, _used * 2);
        slot = _used;
        _items[_used++] = component;
    }

    public void Remove(Component component)
    {
        ref var slot = ref slotOf(component);
        if (slot < 0) return;
        _items[slot] = null;
        slot = -1;
        _holes++;
    }

    public void Call(Action<Component> call)
    {
        if (_holes > 0) Close();
        // Components that join during the loop land beyond this count and wait for the next call.
        var count = _used;
        for (var i = 0; i < count; i++)
        {
            if (_items[i] is not { } component) continue;
            try { call(component); }
            catch (Exception error) { Log.Exception(error, component); }
        }
    }

    void Close()
    {
        var to = Array.IndexOf(_items, null);
        for (var from = to + 1; from < _used; from++)
        {
            if (_items[from] is not { } component) continue;
            // The slot must follow its component, or a later Remove would blank another's entry.
            slotOf(component) = to;
            _items[to++] = component;
        }
        Array.Clear(_items, to, _used - to);
        _used = to;
        _holes = 0;
    }
}
