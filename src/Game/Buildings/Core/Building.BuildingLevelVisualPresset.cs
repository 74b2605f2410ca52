/*
 * Switches one level's objects on and off and keeps their damage and sorting order in step with
 * the building. Attach must come first, since the health is read from the building. Activate and
 * Deactivate belong in pairs, because they add and remove the same health listener.
 */
namespace Fenholt.Buildings;

partial class Building
{
    /// <summary>The look of the building at one level.</summary>
    public sealed class BuildingLevelVisualPresset
    {
        /// <summary>By how many sorting steps sprites move back while the next level is built around them.</summary>
        const int layerOrderChangeOnConstruction = 3;

        public SceneObject? visuals;
        public StagedDestructionObjects? destructionDependOnHPEffect;
        public PictureRenderer[] spritesThatChngSortLayerOnConstruct = [];

        Building building = null!;
        Shake? shakeEffect;
        State currentmode = State.NotConstructed;

        internal void Attach(Building building, Shake? shakeEffect) => (this.building, this.shakeEffect) = (building, shakeEffect);

        /// <summary>Restores the look of a saved building.</summary>
        public void Init(State state)
        {
            InitVisualByState(state);
            destructionDependOnHPEffect?.ChangeVisualDependOnHP(building.integrity.hpPercent);
        }

        public void Activate()
        {
            if (destructionDependOnHPEffect is { } damage)
            {
                // The event reports only later changes, so the present health has to be shown once
                // by hand.
                damage.ChangeVisualDependOnHP(building.integrity.hpPercent);
                building.integrity.onHealthChange += damage.ChangeVisualDependOnHP;
            }
            if (visuals is null) return;
            shakeEffect?.SetObjectToShake(visuals);
            visuals.SetActive(true);
        }

        public void Deactivate()
        {
            if (destructionDependOnHPEffect is { } damage) building.integrity.onHealthChange -= damage.ChangeVisualDependOnHP;
            visuals?.SetActive(false);
        }

        /// <summary>
        /// Shows the look of full health without touching the health itself.
        /// </summary>
        public void ResetVisualState() => destructionDependOnHPEffect?.ChangeVisualDependOnHP(1);
        public void InitVisualByState(State mode) => SetVisualByState(mode);

        public void SetVisualByState(State mode)
        {
            // The order is shifted relative to its present value, so repeating a mode must not
            // shift it again.
            if (mode == currentmode) return;
            // Entering construction gives -3 and leaving it gives +3, so the sprites end where
            // they began; changes between other states give 0.
            var step = (mode == State.InConstruction ? -layerOrderChangeOnConstruction : 0)
                + (currentmode == State.InConstruction ? layerOrderChangeOnConstruction : 0);
            currentmode = mode;
            foreach (var sprite in spritesThatChngSortLayerOnConstruct) sprite.Order += step;
        }
    }
}
