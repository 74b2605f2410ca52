namespace Fenholt.Scenes;

/// <summary>Tells the player where to get more grenades or potions when he has used the last one, once a day for each kind.</summary>
sealed class Supplies : Component
{
    readonly List<(ExpendableItem Item, Action Told)> _watched = [];

    protected override void OnEnabled()
    {
        foreach (var (item, lines) in GoodsValues.WhereToGetMore)
        {
            var isTold = false;
            void Tell()
            {
                if (isTold || item.Count > 0) return;
                isTold = true;
                Object.Scene!.Find<AlertsQueueHolder>()?.QueueAlert(lines);
            }
            item.onUse += Tell;
            _watched.Add((item, Tell));
        }
    }

    protected override void OnDisabled()
    {
        foreach (var (item, tell) in _watched) item.onUse -= tell;
        _watched.Clear();
    }
}
