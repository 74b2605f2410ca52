namespace Fenholt.Scenes;

/// <summary>
/// A room below the strip, with walls, light, sound, an entrance and an exit. Add objects that only matter while the room is visible to <see
/// cref="Contents"/>, and all others to <see cref="Root"/>.
/// </summary>
sealed class Chamber
{
    const float Piece = 12, Height = 12;

    /// <summary>The width of the exit. It is wide, so that a fleeing player does not miss the ladder.</summary>
    const float Reach = 4;

    /// <summary>The distance from the end of the walkable area to the rock, and the width of the visible rock.</summary>
    const float Margin = 4, RockSeen = 1.2f;

    /// <summary>The field of view. The camera is a little closer than outdoors, and the floor is low in the picture.</summary>
    public const float View = 34;
    const float EyeAboveFloor = 4.7f;

    /// <param name="style">Part of the names of the pictures: crypt, den or pit.</param>
    /// <param name="entrance">Position on the strip, above the room.</param>
    /// <param name="wayOut">Position of the exit, relative to the middle of the room.</param>
    /// <param name="hintHeight">Height of the key at the entrance, above the objects that stand there.</param>
    public Chamber(string style, Player hero, float entrance, float width, float wayOut, ChamberLight light, float hintHeight = 4.9f, Room? room = null)
    {
        var middle = entrance - wayOut;
        Room = room ?? new();
        Room.RoomCollider ??= new BoxCollider { IsTrigger = true, Center = new(0, Height / 2, 0), Size = new(width, Height, 1) };
        Room.Camera = new()
        {
            Follow = hero.Transform, TrackedOffset = new(0, -EyeAboveFloor, Camera.UsualDistance), Damping = 0.12f, FieldOfView = View,
            Ends = (middle - width / 2 - Margin - RockSeen, middle + width / 2 + Margin + RockSeen),
        };
        Exit = new() { Camera = hero.PlayerCamera, Door = new() { isEnter = true, leadRoom = Room } };
        Room.Door = new() { leadRoom = Exit };
        Contents = new("Contents")
        {
            Components = { new DayLight { Color = light.Dark, Haze = light.Haze, Rim = light.Rim } },
            Children =
            {
                Walls(style, -width / 2 - Margin, width / 2 + Margin),
                new SceneObject("Sound")
                {
                    Components = { new AudioSource { Clip = Sounds.Cave, Loop = true, Everywhere = true, PlayWhenEnabled = true, Group = SoundGroups.Sounds } },
                },
            },
        };
        Root = new(style)
        {
            Position = new(middle, DepthsValues.Floor, 0),
            Components = { new ContainerScope(), new RoomInstaller(Room), Room, Room.RoomCollider },
            Children =
            {
                Contents,
                new SceneObject("Eye") { Components = { Room.Camera } },
                Doorway(Room.Door, wayOut, 3.6f, Phrase.Of("way.out")),
                Ground(width),
            },
        };
        Entrance = new("Entrance")
        {
            Position = new(entrance, Landscape.Ground, 0),
            Components = { Exit },
            Children = { Doorway(Exit.Door, 0, hintHeight, Phrase.Of($"way.{style}")) },
        };
    }

    public Room Room { get; }
    public Exit Exit { get; }
    public SceneObject Root { get; }

    /// <summary>The entrance on the strip. Callers can add a building to it.</summary>
    public SceneObject Entrance { get; }
    public SceneObject Contents { get; }

    /// <summary>The light of a lamp, a candle or a glowing plant.</summary>
    public static SceneObject Lamp(float x, float y, Color color, float reach, float strength = 0.9f) => new("Lamp")
    {
        Position = new(x, y, 0),
        Components =
        {
            new PointLight { Color = color, OuterRadius = reach, Intensity = strength },
            new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker },
        },
    };

    /// <summary>Daylight that falls in at the exit.</summary>
    public static SceneObject Daylight(float x, SceneObject? sky = null) => new("Daylight")
    {
        Position = new(x, 3.5f, 0),
        Components =
        {
            new PointLight { Color = new(1.1f, 1.12f, 1.02f), OuterRadius = 6.5f, InnerRadius = 1, Air = 0.16f },
            new WayToDay { sky = sky, moonlight = new(0.6f, 0.75f, 1.15f, 0.55f) },
        },
    };

    /// <summary>A floor for falling objects. It is lower than the figures' feet, so that the objects lie in front of them.</summary>
    static SceneObject Ground(float width) => new("Ground")
    {
        Position = new(0, -1.45f, 0),
        Layer = CollisionLayers.Wall,
        Components = { new BoxCollider { Size = new(width + 10, 2, 1) } },
    };

    static SceneObject Doorway(Door door, float x, float hintHeight, Phrase words)
    {
        var voice = new AudioManager();
        door.onDoorOpen.Bind(() => voice.PlayAudio(Sounds.Door));
        return new("Door")
        {
            Position = new(x, 0, 0),
            Layer = CollisionLayers.Zone,
            Components =
            {
                Pieces.Ground(Reach),
                door,
                Pieces.Heard(voice),
            },
            Children = { Pieces.UseRange("Near", new LightWeightSpotRange(), width: Reach, hintHeight, words: words) },
        };
    }

    static SceneObject Walls(string style, float left, float right)
    {
        var walls = new SceneObject("Walls");
        var pieces = (int)MathF.Ceiling((right - left) / Piece) + 1;
        for (var i = 0; i < pieces; i++)
        {
            var x = i * Piece + left - 3;
            foreach (var (part, order) in s_parts) walls.Children.Add(Picture($"backdrop/{style}-{i % 2 + 1}/{part}", x, order, SortingLayer.Default));
        }
        foreach (var (x, side) in ((float, int)[])[(left, -1), (right, 1)])
        {
            var end = Picture($"backdrop/{style}-end", x, order: 50, SortingLayer.Near);
            end.Transform.LocalScale = new(side, 1, 1);
            walls.Children.Add(end);
        }
        return walls;
    }

    static readonly (string, int)[] s_parts = [("wall", -90), ("floor", -88), ("ceiling", -86)];

    static SceneObject Picture(string picture, float x, int order, SortingLayer layer) => new(picture)
    {
        Position = new(x, 0, 0),
        Components = { new SpriteRenderer { Picture = picture, Layer = layer, Order = order } },
    };
}

/// <param name="Dark">The colour of everything that no lamp lights.</param>
readonly record struct ChamberLight(Color Dark, Color Haze, Color Rim);
