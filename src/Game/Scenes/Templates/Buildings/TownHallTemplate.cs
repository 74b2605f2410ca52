/*
 * Builds the town hall and two archers who share its balconies through all levels. Build creates
 * the archers once, adds an empty marker for each balcony place of each level, and gives both to
 * TownHallModule, which can place and activate them. An archer is a turret with two states: it
 * watches for enemies in its range, then shoots, and the arrow leaves at the release moment of the
 * animation.
 */
namespace Fenholt.Scenes;

/// <summary>The town hall, with archers on its balconies.</summary>
static class TownHallTemplate
{
    /// <summary>
    /// One row for each level of the hall, with the left place first, in the same order as the
    /// archers, of whom the first faces left. The third level is not symmetrical, so the right
    /// place cannot be derived from the left one.
    /// </summary>
    public static readonly Vector2[][] Balconies =
    [
        [new(-4.44f, 3.3f), new(4.44f, 3.3f)],
        [new(-4.8f, 3.76f), new(4.8f, 3.76f)],
        [new(-5.44f, 4.04f), new(3.76f, 4.44f)],
    ];

    /// <summary>
    /// ReloadSpeed starts at 1 and sets the speed of the shooting clip, so a faster reload also
    /// brings the release event earlier. Shoot leads back to Idle in two ways, on StopShoot or by
    /// Then.
    /// </summary>
    static readonly AnimatorController s_archer = new()
    {
        Triggers = ["Shoot", "StopShoot"],
        Floats = ["ReloadSpeed=1"],
        States =
        {
            new AnimatorState("Idle", PigClips.Idle).To("Shoot", "Shoot"),
            new AnimatorState("Shoot", PigClips.Shoot) { SpeedBy = "ReloadSpeed", Drops = ["Shoot"] }.To("Idle", "StopShoot").Then("Idle"),
        },
    };

    public static SceneObject Build(BuildingKind kind)
    {
        var building = new Building();
        var hall = BuildingTemplates.Build(building, kind);
        var archers = new[] { Archer(facing: -1), Archer(facing: 1) };
        hall.Add(new TownHallModule
        {
            attachedToBuilding = building,
            turrets = Array.ConvertAll(archers, static archer => archer.Require<UnitTurret>()),
            turretsPositionsByLevel = Array.ConvertAll(Balconies, places => new TownHallModule.TurretsPositions
            {
                awailablePositions = [.. places.Select(place =>
                {
                    // The module needs a transform, not a bare position, so each place becomes an
                    // empty object under the hall. The surrounding spread runs this at once, so
                    // all six markers exist when Build returns, whatever the level.
                    var balcony = new SceneObject("Balcony") { Position = new(place, 0) };
                    hall.Children.Add(balcony);
                    return balcony.Transform;
                })],
            }),
        });
        foreach (var archer in archers) hall.Children.Add(archer);
        return hall;
    }

    /// <summary>Disabled until the town hall activates it.</summary>
    static SceneObject Archer(int facing)
    {
        var bow = new SceneObject("Bow") { Position = new(0.6f, 1.4f, 0) };
        // The attack and the Sight object below share this box. Under the doubled scale its width
        // of 20 becomes 40, which is 20 to each side of the archer.
        var sight = new BoxCollider { IsTrigger = true, Size = new(20, 10, 1) };
        var attack = new RangedAttack
        {
            attackBox = sight, arrowContainer = Quivers.Arrows, initialPoint = bow.Transform, shootForce = 24, scatterValue = 0.6f, angleType = AngleType.Low,
            targetOffset = new(0, 1.6f), autoAssignGroundValue = false,
        };
        attack.SetGroundValue(Landscape.Ground);
        var sounds = new Effects.CharacterSounds { strike = Sounds.ArrowShot };
        var anim = new RecruitRangedAnimationController();
        // Two handlers on one event: the arrow and its sound both start when the clip lets go of
        // the string, not when the state begins.
        var animator = new Animator { Controller = s_archer, Events = { { "release", attack.TryShoot }, { "release", sounds.Strike } } };
        var rig = new Rig { Figure = "figures/pig+figures/archer", Layer = SortingLayer.Ground, HasRim = true };
        // A facing of -1 mirrors everything below, so the bow at 0.6 moves to -0.6 and arrows
        // start on the side the archer looks to.
        var figure = new SceneObject("Figure")
        {
            Scale = new(facing, 1, 1),
            Components = { rig, animator, anim },
            Children = { bow, BowTemplate.String(rig) },
        };

        var enemies = new LightWeightSpotRange { layers = [CollisionLayers.Enemy] };
        // Turns the figure alone. The range lies outside it and keeps its place when the archer
        // turns.
        var turn = new TurretOnEnemyRot { parentTransform = figure.Transform };
        var shoot = new ArchTurretAttackState { stateID = "attack", rangedAttack = attack, animController = anim, frontCheck = turn };
        var watch = new ArcherTurretIdleState { stateID = "idle", shootState = shoot, spot = enemies, ranged = attack, animationController = anim };
        // Closes the circle: the idle state was given the attack state above, and the attack state
        // can name the idle one only now that it exists.
        shoot.idleState = watch;
        var mind = Pieces.Mind(watch, shoot);
        return new SceneObject("Turret")
        {
            Active = false,
            Components = { new UnitTurret { stateManager = mind, range = attack }, attack, turn, mind, mind.allPossibleStates },
            Children =
            {
                new SceneObject("Size") { Scale = new(0.9f, 0.9f, 1), Children = { figure } },
                Pieces.Voice(sounds),
                // Doubles the width, because the range in the balance table is for one side.
                new SceneObject("Sight") { Scale = new(2, 1, 1), Layer = CollisionLayers.Sense, Components = { sight, enemies } },
            },
        };
    }
}
