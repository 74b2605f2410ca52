namespace Fenholt.Engine;

/// <summary>For lists whose members may leave, move or bring others while they are called.</summary>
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

    /// <summary>Where the walk goes on once somebody has been called: at his own place, if another one stands there now.</summary>
    public static int After<T>(this List<T> all, T called, int place) where T : class =>
        place < all.Count && all[place] == called ? place + 1 : place;
}
