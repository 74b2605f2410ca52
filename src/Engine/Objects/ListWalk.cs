namespace Fenholt.Engine;

/// <summary>For lists whose members may leave, move or add others while they are called.</summary>
static class ListWalk
{
    public static void Visit<T>(this List<T> all, Action<T> call) where T : class
    {
        for (var place = 0; place < all.Count;)
        {
            var one = all[place];
            call(one);
            place = all.After(one, place);
        }
    }

    /// <summary>Where to continue after a call: at the same place if another member is there now, otherwise at the next.</summary>
    public static int After<T>(this List<T> all, T called, int place) where T : class =>
        place < all.Count && all[place] == called ? place + 1 : place;
}
