/*
 * Plays a day with random events and checks after each one that groups and pigs agree about who
 * belongs to whom. Town picks and carries out a wish and lets half a second pass; Headcount then
 * compares the lists of the keepers with the pigs' own records and reports contradictions as text.
 * After the day comes a quiet spell without enemies, and only then are distances checked. Both
 * helpers work on the same running game, and Headcount remembers pigs between checks, so one
 * instance must last for a whole seed.
 */
namespace Fenholt.Tests;

/// <summary>A busy day, in which random orders, buildings and attacks interrupt each other.</summary>
public sealed class KeeperTests
{
    /// <summary>
    /// The day runs from 9 to 21 o'clock and is spread over two minutes of waiting. At half a
    /// second for each wish that makes about 240 wishes.
    /// </summary>
    const int Day = 6, Minutes = 2, Morning = 9, Hours = 12;
    const float BetweenWishes = 0.5f, UntilQuiet = 30;

    [Fact]
    public void Pigs_always_belong_to_one_group_that_knows_them_and_follow_their_orders()
    {
        for (var seed = 1; seed <= (TestRun.IsLong ? 10 : 1); seed++)
        {
            // The seed feeds both the game and the choice of wishes, and it stands in each
            // message, so a failing day can be played again.
            using var game = new PlayedGame(Day, seed: seed);
            var (town, count) = (new Town(game, seed), new Headcount(game));
            // Only the waits count towards the day. Walks, calls and doors take time of their own,
            // so more than two minutes of game time pass.
            for (var passed = 0f; passed < 1 && town.Goes; passed += BetweenWishes / 60 / Minutes)
            {
                var wish = town.WantSomething(hour: Morning + Hours * passed);
                Assert.Empty(count.Faults().Select(fault => $"seed {seed}, {passed:p0} of the day, after {wish}: {fault}"));
            }
            for (var rest = UntilQuiet; rest > 0 && town.Goes; rest -= BetweenWishes) town.Rest();
            // Distances are judged only here, since pigs on their way are rightly far off during
            // the day. An archer post allows 8; other groups allow 6 plus 2 for each listed pig,
            // so 16 for a group of five.
            if (town.Goes) Assert.Empty(count.Strays().Select(pig => $"seed {seed}, {pig}"));
        }
    }

    sealed class Town(PlayedGame game, int seed)
    {
        const int MostPigs = 24;

        readonly Random _random = new(seed);
        readonly Player _hero = game.Scene.Find<Player>()!;
        readonly LevelProgressStateHandler _rules = game.Scene.Find<LevelProgressStateHandler>()!;

        public bool Goes => _rules.Outcome == DayOutcome.Open;

        public string WantSomething(float hour)
        {
            (_hero.IsImmortal, game.Try.barricade_revived) = (true, true);
            // Both are drawn before the wish is known, even if it needs neither. Adding, dropping
            // or moving a draw changes the whole day that a seed produces.
            var (place, pig) = (AnyOf<Building>()!, AnyOf<UnitObject>()!);
            // The bounds add up and are tried from the top, so the width of each step is its
            // weight out of 26. A 12 passes the first bound and becomes an order; orders have
            // seven chances, calls six and a zombie one.
            var wish = _random.Next(26) switch
            {
                < 6 => Call(pig.Position.X),
                < 13 => Order(place),
                < 14 => Walk(),
                < 16 => GoThroughDoor(),
                < 18 => Grow(place),
                < 19 => Finish(place),
                < 20 => Strike(place),
                < 22 => Welcome(place.Position.X),
                < 23 => GoToHour(hour),
                < 24 => TakeDown(place),
                < 25 => SendZombie(),
                _ => MakePeace(),
            };
            Wait();
            return wish;
        }

        /// <summary>
        /// Enemies are removed again in each rest, so that no attack keeps the pigs from settling.
        /// </summary>
        public void Rest()
        {
            MakePeace();
            Wait();
        }

        /// <summary>
        /// A paused game would leave the pigs standing through the following wishes and make them
        /// look disobedient. Enter is tapped until time runs again or the day is decided.
        /// </summary>
        void Wait()
        {
            game.Run(BetweenWishes);
            // Answers everything that has paused the game.
            while (Goes && game.World.Time.IsPaused) game.Session.Tap(Key.Enter);
        }

        /// <summary>
        /// Gives null if nothing fits, and then draws no random number either.
        /// </summary>
        T? AnyOf<T>(Func<T, bool>? isMeant = null) where T : Component
        {
            var all = game.Scene.FindAll<T>().Where(isMeant ?? (static _ => true)).ToArray();
            return all.Length == 0 ? null : all[_random.Next(all.Length)];
        }

        void GoTo(float x)
        {
            // In a dungeon he stays where he is, because a position taken from the surface has no
            // meaning there. The short run happens in both cases.
            if (!_hero.InDungeon) _hero.movement.Position = _hero.Position with { X = x };
            game.Run(0.1f);
        }

        string Call(float x)
        {
            GoTo(x);
            game.Hold(Key.W, 0.25f);
            return "a call";
        }

        string Order(Building place)
        {
            // Next excludes its upper bound, so he stops between 3 to the left and 3 to the right
            // of the building.
            GoTo(place.Position.X + _random.Next(-3, 4));
            game.Hold(Key.S, 0.25f);
            return $"an order at {place.buildingID}";
        }

        string Walk()
        {
            game.Hold(_random.Next(2) == 0 ? Key.A : Key.D, 2);
            return "a walk";
        }

        string GoThroughDoor()
        {
            var isBelow = _hero.InDungeon;
            // Above ground only entrances qualify. Below, only exits do, and just those less than
            // 3 above or below him, which keeps him from leaving through a door on another level.
            var door = AnyOf<Door>(door => door.isEnter != isBelow && (!isBelow || MathF.Abs(door.Position.Y - _hero.Position.Y) < 3));
            if (door is not null) game.UseAt(door, 0.1f);
            return "a door";
        }

        static string Grow(Building place)
        {
            place.StartUpgrade();
            return $"the growth of {place.buildingID}";
        }

        static string Finish(Building place)
        {
            // A site can be finished only while one is open; otherwise nothing happens and the
            // wish still uses up its turn.
            if (place.state is Building.State.InConstruction or Building.State.InReconstruction) place.upgradesModule.FinishBuilding();
            return $"the end of the site at {place.buildingID}";
        }

        string Strike(Building place)
        {
            // Places not yet built and the town hall are spared. The text is the same whether or
            // not a blow fell.
            if (place is { level: > 0, buildingID: not "townhall-1" }) place.ReceiveDamage(_random.Next(50, 600), DamageType.Crushing);
            return $"blows at {place.buildingID}";
        }

        string Welcome(float x)
        {
            // The trade is drawn before the limit is checked, so a full town uses the same number
            // of draws as one with room.
            var trade = KnownIds.Units[_random.Next(KnownIds.Units.Length)];
            if (game.Scene.FindAll<UnitObject>().Count < MostPigs) game.Scene.Find<UnitsGlobalManager>()!.spawner.CreateAndSpawnUnit(trade, x);
            return $"a new {trade}";
        }

        string GoToHour(float hour)
        {
            if (!_hero.InDungeon) game.GoToHour(hour);
            return $"{hour:0} o'clock";
        }

        static string TakeDown(Building place)
        {
            place.archerDefencePos?.UnequipShooterFromDefencePost();
            return $"a shooter less on {place.buildingID}";
        }

        string SendZombie()
        {
            // It appears 12 to the right of the hero. If the pool hands out none, the wish passes
            // without effect.
            if (game.Scene.Find<ObjectPool>()!.GetPooledObject("zombie") is { } zombie) zombie.Position = _hero.Position + new Vector3(12, 0, 0);
            return "a zombie";
        }

        string MakePeace()
        {
            foreach (var enemy in game.Scene.FindAll<Enemy>()) enemy.ReceiveDamage(1e6f, DamageType.Default);
            return "peace";
        }
    }

    /// <summary>Compares what the groups know of their pigs with what the pigs know.</summary>
    sealed class Headcount(PlayedGame game)
    {
        readonly Player _hero = game.Scene.Find<Player>()!;
        /// <summary>
        /// Remembers for each pig since when its present patience and job have held.
        /// </summary>
        readonly Dictionary<UnitObject, (double Since, float Patience, Job? Job)> _watched = [];

        public IEnumerable<string> Faults()
        {
            // Pigs without a record do not belong to the settlement yet.
            var pigs = game.Scene.FindAll<UnitObject>(includeInactive: true).Where(static pig => pig.Health > 0 && pig.stateData is not null).ToArray();
            // Taken once as a list, because it is searched again for each pig below.
            var kept = Kept().ToArray();
            // An entry needs a living pig that names this very keeper; an empty slot in a list
            // counts as a fault too.
            foreach (var (pig, keeper) in kept)
                if (pig?.Keeper != keeper || !pig.Alive()) yield return $"{keeper} still lists {Describe(pig)}";
            foreach (var pig in pigs)
            {
                // A pig with a keeper must be listed exactly once over all groups, and one without
                // a keeper not at all. This finds pigs kept by two groups and pigs listed twice by
                // one.
                if (kept.Count(entry => entry.Pig == pig) != (pig.Keeper is null ? 0 : 1)) yield return $"{Describe(pig)} is not listed by its keeper alone";
                if (HasWaitedTooLong(pig)) yield return $"{Describe(pig)} does not follow its order";
            }
            foreach (var zone in game.Scene.FindAll<InteractionZone>(includeInactive: true))
            {
                // Three numbers must agree: the pigs that hold an occupied place in this zone, the
                // zone's own counter and its places marked as taken.
                var hands = pigs.Count(pig => pig.WorkZone == zone && pig.GetStayPoint is { Occupied: true });
                if (zone.RecruitsOnSpot != hands || zone.stayPoints.Count(static place => place.Occupied) != hands)
                    yield return $"{zone} counts {zone.RecruitsOnSpot}, and {hands} are there";
            }
        }

        /// <summary>Pigs that stand too far away from their group.</summary>
        public IEnumerable<string> Strays() =>
            from entry in Kept()
            let pig = entry.Pig!
            let way = pig.Position - ((Component)entry.Keeper).Position
            let longest = entry.Keeper is ArcherDefencePost ? 8 : 6 + 2 * Kept().Count(other => other.Keeper == entry.Keeper)
            where pig.Movement.Direction == MovementDirection.Stand && way.Length() > longest
            select $"{Describe(pig)} is {way.Length():0.0} away from its keeper";

        /// <summary>
        /// Yields one entry for each listing, so a pig listed twice appears twice, which Faults
        /// relies on. Empty slots of squads, lines and posts come through as null; at a fire,
        /// OfType drops them along with anything that is not a pig.
        /// </summary>
        IEnumerable<(UnitObject? Pig, IKeeper Keeper)> Kept()
        {
            var squad = _hero.recruitSystem;
            foreach (var pig in squad.FrontRecruits.Concat(squad.BackRecruits)) yield return (pig, squad);
            foreach (var line in game.Scene.FindAll<RecruitsStacking>())
                foreach (var pig in line.frontRecruits.Concat(line.backRecruits).Concat(line.fighters))
                    yield return (pig, line);
            foreach (var post in game.Scene.FindAll<ArcherDefencePost>())
                foreach (var pig in post.shooters)
                    yield return (pig, post);
            foreach (var fire in game.Scene.FindAll<Bonfire>())
                foreach (var pig in fire.recruitsWarming.OfType<UnitObject>())
                    yield return (pig, fire);
        }

        /// <summary>
        /// Restarts the clock whenever the pig's patience or job differs from the last check, so
        /// only an unchanged situation can run out. A pig first seen waiting for an order at second
        /// 100 is reported by the first check after 145. Infinite patience is never exceeded. The
        /// call writes to _watched, so it belongs in each round of checks.
        /// </summary>
        bool HasWaitedTooLong(UnitObject pig)
        {
            var patience = PatienceWith(pig);
            if (!_watched.TryGetValue(pig, out var watched) || watched.Patience != patience || watched.Job != pig.Job)
                _watched[pig] = watched = (game.World.Time.Now, patience, pig.Job);
            return game.World.Time.Now - watched.Since > patience;
        }

        /// <summary>Seconds after which the pig should have done what it is meant to do.</summary>
        float PatienceWith(UnitObject pig) => pig switch
        {
            { GetStayPoint: not null, stateManager.CurrentState: not (WorkState or LastWayState) } => 1.5f,
            { Occupied: true } when pig.InDungeon != _hero.InDungeon => 1.5f,
            { Object.ActiveInHierarchy: false } when !game.Scene.FindAll<ProductionBase>().Exists(place => place.Houses(pig)) => 3,
            // The way may be long.
            { WaitForOrder: true } => 45,
            _ => float.PositiveInfinity,
        };

        /// <summary>
        /// Accepts null, since an empty slot in a keeper's list has to be reported as well.
        /// </summary>
        static string Describe(UnitObject? pig) =>
            pig is null ? "no pig" : $"{pig.unitID} of {pig.Keeper}, sent to {pig.WorkZone}, in {pig.stateManager.CurrentState} at {pig.Position}";
    }
}
