/*
 * Registers the town's buildings and splits them by their position relative to the town hall. Add
 * files a building once in the common list and once in its TownSide, which also keeps the
 * barricades sorted by distance. Each barricade reports changes of its availability, and the side
 * then recounts which ones stand and raises its events. The town hall's position is read from the
 * GameManager, so the hall or its defence line must be known before the first Add.
 */
namespace Fenholt.Level;

partial class GameManager
{
    /// <summary>All buildings that stand or have stood, on both sides of the town hall.</summary>
    public sealed class Structures(GameManager game)
    {
        public List<Building> allBuildings { get; } = [];
        public TownSide leftSide { get; } = new(game);
        public TownSide rightSide { get; } = new(game);

        /// <summary>A rebuilt building is added again and must not be counted twice.</summary>
        public void Add(Building building)
        {
            if (allBuildings.Contains(building)) return;
            allBuildings.Add(building);
            (isOnTheLeftSide(building) ? leftSide : rightSide).AddBuilding(building);
        }

        /// <summary>
        /// Evaluated anew on each enumeration, so a building added during a loop over it makes the
        /// loop throw.
        /// </summary>
        public IEnumerable<Building> Ruins => allBuildings.Where(static building => building.state == Building.State.Destroyed);
        public int FallenWalls => Ruins.OfType<BuildingBarricade>().Count();
        public Building? Find(string buildingID) => allBuildings.Find(building => building.buildingID == buildingID);

        /// <summary>True if no wall was ever built further out than the building. Destroyed walls count, because they can be rebuilt.</summary>
        public bool IsOutsideWalls(Building building)
        {
            // With walls at distance 10 (level 1) and 20 (level 0), a building at 15 is outside,
            // because the wall at 20 was never built; one at 5 is inside.
            var side = isOnTheLeftSide(building) ? leftSide : rightSide;
            return building is not BuildingBarricade
                && !side.barricades.Any(wall => wall.Key > side.getDistanceToTownHall(building) && wall.Value.level > 0);
        }

        public bool isOnTheLeftSide(Building building) => building.Position.X <= game.TownHallX;
        public List<Building> getBuildingsOfType(string type) => allBuildings.FindAll(building => building.buildingTypeID == type);

        /// <summary>One side of the town with its walls, the nearest to the town hall first.</summary>
        public sealed class TownSide(GameManager game)
        {
            readonly List<Building> _allBuildings = [];

            public event Action? onRegisteredBarricadesCountChanged;
            public event Action<int>? onActiveBarricadesCountChanged;
            public event Action<BuildingBarricade?>? onLastActiveBarricadeChanged;

            /// <summary>Sorted by their distance to the town hall.</summary>
            public SortedList<float, BuildingBarricade> barricades { get; } = [];
            public int barricadesCount => barricades.Count;
            public int activeBarricadesCount { get; private set; }
            public BuildingBarricade? furthestActiveBarricade { get; private set; }

            public void AddBuilding(Building building)
            {
                if (_allBuildings.Contains(building)) return;
                _allBuildings.Add(building);
                if (building.buildingTypeID != DataStrings.Structures.barricade || building is not BuildingBarricade barricade) return;

                // SortedList throws on a duplicate key. A second wall at the same distance
                // therefore moves to the next larger float, which sorts it just behind the first.
                var distance = getDistanceToTownHall(barricade);
                while (barricades.ContainsKey(distance)) distance = MathF.BitIncrement(distance);
                barricades.Add(distance, barricade);
                // The argument is ignored, since the whole side is recounted.
                barricade.onBarricadeAwailabilityChange.AddListener(_ => CountActive());
                // The wall may already stand when it is registered, and then no change need follow
                // that would count it.
                CountActive();
                onRegisteredBarricadesCountChanged?.Invoke();
            }

            public BuildingBarricade? getFurthestBarricade() => barricadesCount > 0 ? barricades.GetValueAtIndex(barricadesCount - 1) : null;
            /// <summary>
            /// The list runs outwards, so the last standing wall is the furthest; null if none
            /// stands.
            /// </summary>
            public BuildingBarricade? getFurthestActiveBarricade() => barricades.Values.LastOrDefault(isBarricadeActive);
            public List<BuildingBarricade> getActiveBarricades() => [.. barricades.Values.Where(isBarricadeActive)];
            public List<BuildingBarricade> getBarricades() => [.. barricades.Values];
            public float getDistanceToTownHall(Building building) => MathF.Abs(building.Position.X - game.TownHallX);
            public bool isBarricadeActive(Building building) => building.state.Stands();

            void CountActive()
            {
                var furthest = getFurthestActiveBarricade();
                if (furthest != furthestActiveBarricade)
                {
                    // Stored before the event, so that a handler reading the property sees the new
                    // wall, or null if none stands.
                    furthestActiveBarricade = furthest;
                    onLastActiveBarricadeChanged?.Invoke(furthest);
                }
                var count = getActiveBarricades().Count;
                if (count == activeBarricadesCount) return;
                onActiveBarricadesCountChanged?.Invoke(count);
                activeBarricadesCount = count;
            }
        }
    }
}
