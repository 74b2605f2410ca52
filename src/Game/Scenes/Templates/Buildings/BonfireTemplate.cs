namespace Fenholt.Scenes;

/// <summary>The fire around which the pigs sit when nobody calls them.</summary>
public static class BonfireTemplate
{
    const float Reach = 9;

    /// <summary>On the right, the elder stands between the two, further from the first, which is taken sooner.</summary>
    static readonly float[] s_seats = [-2.2f, 1.7f, -4.4f, 4.4f];

    static readonly AnimatorController s_burning = new() { States = { new AnimatorState("Burn", FireClips.Burn) } };

    public static SceneObject Build()
    {
        var light = new PointLight { OuterRadius = 9 };
        var fire = new SceneObject("Fire")
        {
            Components =
            {
                new AudioSource { Clip = Sounds.Fire, Loop = true, PlayWhenEnabled = true, Volume = 0.5f, MaxDistance = 16, Group = SoundGroups.Sounds },
            },
            Children =
            {
                new SceneObject("Light")
                {
                    Position = new(0, 1.4f, 0),
                    Components = { light, new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker } },
                },
                new SceneObject("Sparks") { Position = new(0, 1, 0), Components = { Sparks() } },
            },
        };
        var seats = Array.ConvertAll(s_seats, static x => new SceneObject("Seat") { Position = new(x, 0, 0) });
        var bonfire = new Bonfire
        {
            bonfireSpots = Array.ConvertAll(seats, static seat => seat.Transform),
            bonfireLight = light,
            fire = fire,
            _recruitCountToAdd = GameMapDataAccessor.BedsAtFire,
        };
        var near = new SpotRange();
        var idle = new BonfireIdle { stateID = "idle" };
        var burning = new BonfireActive { stateID = "active", bonfire = bonfire, idleState = idle, spot = near, healValue = 5, startHealTime = 2 };
        idle.activeState = burning;
        var mind = Pieces.Mind(idle, burning);
        return new SceneObject("Bonfire")
        {
            Components =
            {
                bonfire, mind, mind.allPossibleStates,
                new Rig { Figure = "props/bonfire", Layer = SortingLayer.Ground, Order = 5, HasRim = true }, new Animator { Controller = s_burning },
            },
            Children = { fire, seats, Log(-2.9f), Log(2.9f), Pieces.Range("Warmth", near, Reach, height: 4) },
        };
    }

    static SceneObject Log(float x) => new("Log")
    {
        Position = new(x, 0.12f, 0),
        Components = { new SpriteRenderer { Picture = "props/seat", Layer = SortingLayer.Ground, Order = 4, HasRim = true } },
    };

    static ParticleSystem Sparks() => new()
    {
        Picture = "effects/particles/spark", Layer = SortingLayer.Ground, Order = 6, Rate = 7, Life = (1, 2.4f), Size = (0.05f, 0.13f),
        Speed = (1, 2.2f), Direction = (70, 110), Area = new(0.9f, 0.5f), Lit = 0, StartColor = Color.Hex("#ffb45a"),
    };
}
