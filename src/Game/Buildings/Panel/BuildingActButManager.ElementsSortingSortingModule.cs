/*
 * Arranges panel elements in a row around local x = 0 while they appear and disappear. Init
 * subscribes to the elements' show and hide events, but the handlers change the row only between
 * Activate and Deactivate. Each change of the row ends in Arrange, which stops the running moves
 * and computes all places anew from the widths.
 */
namespace Fenholt.Buildings;

partial class BuildingActButManager
{
    /// <summary>Keeps the visible elements centred in a row.</summary>
    public sealed class ElementsSortingSortingModule
    {
        public float centeringTime = 0.7f;

        readonly List<Tween> _centering = [];
        Pseudo3DUIObject[] _objectsToWorkWith = [];

        public List<Pseudo3DUIObject> activeElements { get; } = [];
        public bool active { get; private set; }

        /// <summary>
        /// Meant for one call per instance, since the handlers are not removed again. The order of
        /// the array becomes the order of the row.
        /// </summary>
        public void Init(Pseudo3DUIObject[] elements)
        {
            _objectsToWorkWith = elements;
            foreach (var element in elements)
            {
                element.onStartedToShow += () => Join(element);
                element.onStartedToHide += () => Leave(element);
            }
        }

        /// <summary>
        /// The given sequence is not sorted here, so it must already be in the order of the row.
        /// </summary>
        public void Activate(IEnumerable<Pseudo3DUIObject> shown)
        {
            activeElements.Clear();
            activeElements.AddRange(shown);
            active = true;
            Arrange(permanent: true);
        }

        public void Deactivate()
        {
            active = false;
            activeElements.Clear();
            StopCentering();
        }

        /// <summary>Every element has a fixed place in the order, so it does not matter when it appears.</summary>
        void Join(Pseudo3DUIObject element)
        {
            if (!active) return;
            activeElements.Add(element);
            activeElements.Sort((a, b) => Array.IndexOf(_objectsToWorkWith, a) - Array.IndexOf(_objectsToWorkWith, b));
            Arrange(permanent: false);
        }

        void Leave(Pseudo3DUIObject element)
        {
            // Remove returns false for an element that is not in the row, which spares a needless
            // rearrangement.
            if (active && activeElements.Remove(element)) Arrange(permanent: false);
        }

        void Arrange(bool permanent)
        {
            StopCentering();
            if (activeElements.Count == 0) return;
            // Centres the row: the outer edges of the first and the last element are equally far from the middle.
            var x = (activeElements[0].uiWidth + activeElements[^1].uiWidth) / 4 - activeElements.Sum(static element => element.uiWidth) / 2;
            // Widths 2, 4 and 6 start at (2 + 6) / 4 - 12 / 2 = -4. Each step adds half of both
            // neighbours' widths, giving -1 and 4, so the centres of the first and last elements
            // mirror each other around 0.
            for (var i = 0; i < activeElements.Count; i++)
            {
                if (i > 0) x += (activeElements[i - 1].uiWidth + activeElements[i].uiWidth) / 2;
                var place = activeElements[i].Transform;
                // Only a permanent arrangement of two or more elements is placed at once; a single
                // element glides even then.
                if (permanent && activeElements.Count > 1) place.LocalPosition = place.LocalPosition with { X = x };
                else _centering.Add(place.MoveLocalXTo(x, centeringTime));
            }
        }

        void StopCentering()
        {
            foreach (var move in _centering) move.Kill();
            _centering.Clear();
        }
    }
}
