namespace Fenholt.UI;

/// <summary>Shows short texts that rise from a place, such as the damage of a hit.</summary>
public sealed class PopupCreator : Component
{
    const int POPUP_PRELOAD_COUNT = 30;

    /// <summary>Fire damage within this time and distance is added up in one number, which is visible for longer than that.</summary>
    const double SameFire = 0.7;
    const float SideBySide = 1.6f;

    public Template _popupViewPrefab = null!;
    public Transform _popupRoot = null!;

    /// <summary>How far texts are moved aside from a button. Larger ones are moved further.</summary>
    public float besideButtons = 1.7f;

    readonly Collider[] _there = new Collider[8];
    readonly List<Fire> _fires = [];
    PoolBase<PopupView>? _popupPool;

    public int StartOrder { get; private set; }

    protected override void OnFirstRun()
    {
        _popupPool = new(
            Make, static popup => popup.Object.SetActive(true), static popup => popup.Object.SetActive(false), POPUP_PRELOAD_COUNT);
        StartOrder = _popupViewPrefab.Build().Require<PopupView>().Canvas.Order;
    }

    /// <param name="order">0 for the default order.</param>
    /// <param name="color">The default value means white.</param>
    /// <returns>Null before the level has started.</returns>
    public PopupView? ShowPopup(Vector3 position, Phrase text, float size, int order, bool isBold, Color color)
    {
        if (_popupPool is not { } pool) return null;
        var popup = pool.Get();
        popup.SetTextColor(color == default ? Color.White : color);
        popup.SetTextSize(size);
        popup.SetTextBold(isBold);
        popup.SetOrderInLayer(order == 0 ? StartOrder : order);
        popup.Show(ClearOfButtons(position, besideButtons * (1 + size) / 2), text, popup.GoBack);
        return popup;
    }

    PopupView Make()
    {
        var popup = Object.Scene!.Create(_popupViewPrefab, parent: _popupRoot).Require<PopupView>();
        popup.GoBack = () => _popupPool!.Return(popup);
        return popup;
    }

    /// <summary>Adds up the fire damage at one place, so that the numbers do not hide a burning crowd.</summary>
    public void ShowFireDamage(Vector3 position, float damage)
    {
        if (_popupPool is null) return;
        var now = World.Time.Now;
        _fires.RemoveAll(fire => now - fire.Since >= SameFire);
        var known = _fires.FindIndex(fire => Vector3.Distance(fire.Place, position) < SideBySide);
        if (known >= 0)
        {
            _fires[known] = _fires[known] with { Damage = _fires[known].Damage + damage };
            _fires[known].Number.SetText(Whole(_fires[known].Damage));
        }
        else if (ShowDamage(position, damage) is { } number) _fires.Add(new(number, position, damage, now));
    }

    public PopupView? ShowDamage(Vector3 position, float damage) =>
        ShowPopup(position, Whole(damage), size: 1.1f, order: 0, isBold: false, Color.Red);

    public static Phrase Whole(float damage) => Phrase.Number((int)MathF.Round(damage, MidpointRounding.AwayFromZero));

    Vector3 ClearOfButtons(Vector3 place, float distance)
    {
        var count = World.Physics.OverlapBox(place + new Vector3(0, distance, 0), new(distance, distance, 1), [CollisionLayers.None], _there);
        for (var i = 0; i < count; i++)
            if (_there[i].Get<WorldTarget>() is { } button)
            {
                var side = place.X < button.Position.X ? -1 : 1;
                place.X = button.Position.X + side * distance;
            }
        Array.Clear(_there, 0, count);
        return place;
    }

    readonly record struct Fire(PopupView Number, Vector3 Place, float Damage, double Since);
}

public sealed class PopupInstaller(PopupCreator popupCreator) : Installer<PopupCreator>(popupCreator, isEager: true);
