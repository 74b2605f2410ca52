/*
 * Connects each side of the town with its own view. Construct only registers for the ordered
 * start, and PerformInit then creates one visual per side, both sharing one model. Each visual
 * follows two events of its side: one changes the wall whose health is watched, the other updates
 * the number of walls.
 */
using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.UI;

/// <summary>Shows the state of the outermost wall on each side, wherever the hero is.</summary>
public sealed class BarricadeUIController : Component, IOrderedInitializable
{
    public required BarricadeUIView _leftBarricadeView;
    public required BarricadeUIView _rightBarricadeView;
    public Color _blinkColor = Color.Red;
    public float _blinkTime = 0.4f;
    public float _shakeStrength = 8;
    public int _shakeVibrato = 12;

    GameManager _gameManager = null!;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    public void Construct(GameManager gameManager, GlobalInitSystems initSys)
    {
        _gameManager = gameManager;
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        var model = new BarricadeUIModel(_blinkColor, _blinkTime, _shakeStrength, _shakeVibrato);
        _ = new SideBarricadeVisual(_gameManager.structures.leftSide, _leftBarricadeView, model);
        // The reference can be dropped because the side's event holds the visual through its
        // handler.
        _ = new SideBarricadeVisual(_gameManager.structures.rightSide, _rightBarricadeView, model);
    }

    sealed class SideBarricadeVisual
    {
        readonly BarricadeUIView _view;
        readonly BarricadeUIModel _model;
        BuildingBarricade? _displayingBarricade;

        public SideBarricadeVisual(TownSide side, BarricadeUIView view, BarricadeUIModel model)
        {
            (_view, _model) = (view, model);
            // Init stores the icon's normal colour, from which LerpColor mixes, so it must run
            // before the first Show.
            view.Init();
            side.onLastActiveBarricadeChanged += Show;
            side.onActiveBarricadesCountChanged += view.SetBarricadesCount;
            // The events report only later changes, so the present state is fetched once by hand.
            Show(side.furthestActiveBarricade);
            view.SetBarricadesCount(side.activeBarricadesCount);
        }

        void Show(BuildingBarricade? barricade)
        {
            if (barricade == _displayingBarricade) return;
            // Without this, hits on the previous wall would still shake and colour the icon.
            if (_displayingBarricade is { } before) before.integrity.onHealthChange -= HealthChanged;
            _displayingBarricade = barricade;
            if (barricade is null) return;
            barricade.integrity.onHealthChange += HealthChanged;
            // A change of 0 sets the colour for the new wall without shaking the icon.
            HealthChanged(barricade.integrity.hpPercent, 0);
        }

        void HealthChanged(float share, float change)
        {
            if (change < 0) _view.ShakeImage(_model.IndicatorBlinkTime, _model.IndicatorShakeStrength, _model.Vibrato);
            // The colour grows stronger as health falls: a share of 0.25 gives 0.75 of the way to
            // the indicator colour.
            _view.LerpColor(1 - share, _model.IndicatorColor);
        }
    }
}
