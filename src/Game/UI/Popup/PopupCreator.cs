namespace Fenholt.UI;

/// <summary>Shows short texts that float up from where something happened, such as the damage of a blow.</summary>
public sealed class PopupCreator : Component
{
    const int POPUP_PRELOAD_COUNT = 30;

    public Template _popupViewPrefab = null!;
    public Transform _popupRoot = null!;

    PoolBase<PopupView>? _popupPool;

    public int StartOrder { get; private set; }

    protected override void OnFirstRun()
    {
        _popupPool = new(
            () => Object.Scene!.Create(_popupViewPrefab, parent: _popupRoot).Require<PopupView>(),
            static popup => popup.Object.SetActive(true),
            static popup => popup.Object.SetActive(false),
            POPUP_PRELOAD_COUNT);
        StartOrder = _popupViewPrefab.Build().Require<PopupView>()._canvas.Order;
    }

    /// <param name="order">0: that of all others.</param>
    /// <param name="color">Fully clear black: white.</param>
    public void ShowPopup(Vector3 position, Phrase text, float size, int order, bool isBold, Color color)
    {
        // Nobody looks at a level that has not begun.
        if (_popupPool is not { } pool) return;
        var popup = pool.Get();
        popup.SetTextColor(color == default ? Color.White : color);
        popup.SetTextSize(size);
        popup.SetTextBold(isBold);
        popup.SetOrderInLayer(order == 0 ? StartOrder : order);
        popup.Show(position, text, () => pool.Return(popup));
    }
}

public sealed class PopupInstaller : Installer
{
    public required PopupCreator _popupCreator;

    public override void InstallBindings() => Bindings.Bind(_popupCreator).Eagerly();
}
