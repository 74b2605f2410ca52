/*
 * Builds one day of the map and later switches its look. Build shares objects between components:
 * the zone and the MapPlace hold the same picture list, and the picture and the stone each have a
 * MapTap with the same map and zone, so a tap on either leads to the same day. The stone has no
 * picture until Show runs, which Journey calls for its places.
 */
using System.Globalization;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>One day on the map, with a picture and a stone on the road. Only the next day can be selected.</summary>
public sealed class MapPlace : Component
{
    static readonly Color s_ahead = Color.Hex("#8c90b4"), s_next = Color.Hex("#ece4da");
    /// <summary>
    /// The order matters: Show picks the entry by the sign of its argument plus 1.
    /// </summary>
    static readonly string[] s_stones = ["map/stone/passed", "map/stone/next", "map/stone/ahead"];

    /// <summary>
    /// Index of the day whose picture has separate blades. It counts from 0, so this is the third
    /// day.
    /// </summary>
    const int Mill = 2;

    /// <summary>The area of the picture that can be clicked.</summary>
    static readonly Vector2[] s_outline = [new(-110, 0), new(-100, 60), new(-50, 160), new(50, 160), new(105, 70), new(110, 0)];

    /// <summary>Darker for days that are still to come.</summary>
    public required List<Image> pictures;
    public required Image stone;
    public required Label number;
    public required SceneObject beacon;
    public required Button button;

    public static SceneObject Build(int day, MapManager map, MapView hover)
    {
        var isLast = day == MapPlaces.Days.Length - 1;
        var rect = new UIRect { Pivot = Anchors.Bottom, AnchoredPosition = new(0, 14), Size = isLast ? new(320, 270) : new(240, 190) };
        var view = new Image { Picture = $"map/place-{day + 1}" };
        var blades = new Image { Picture = "map/mill-blades", TakesPointer = false };
        // At the mill the blades are a second image, and in this list they are tinted along with
        // the view. The view must stay first, because Show switches the pointer on pictures[0].
        List<Image> pictures = day == Mill ? [view, blades] : [view];
        var zone = new MapZone { activeState = rect, zoneImages = pictures };
        var onView = new MapTap { map = map, zone = zone };
        var number = Caption(new UIRect { AnchoredPosition = new(0, 4), Size = new(80, 60) }, (day + 1).ToString(CultureInfo.InvariantCulture), Look.Large);
        var (beacon, stone) = (Beacon(), Stone(new() { map = map, zone = zone }, number));
        return new SceneObject($"Day {day + 1}")
        {
            Components =
            {
                new UIRect { AnchoredPosition = MapPlaces.Days[day], Size = Vector2.Zero }, zone,
                new MapPlace
                {
                    pictures = pictures, stone = stone.Require<Image>(), number = number.Require<Label>(), beacon = beacon,
                    button = stone.Require<Button>(),
                },
            },
            Children =
            {
                beacon,
                new SceneObject("View")
                {
                    Components =
                    {
                        rect, view,
                        new CustomButton
                        {
                            polygon = s_outline, onClick = { onView.Tap },
                            onPointerEnter = { () => hover.ScaleAnimToUp(rect) }, onPointerExit = { () => hover.ScaleAnimToDown(rect) },
                        },
                        onView,
                    },
                    Children = { day == Mill ? Blades(blades, number.Require<UIRect>()) : [] },
                },
                stone,
            },
        };
    }

    /// <summary>Draws attention to the next day.</summary>
    static SceneObject Beacon() => new("Beacon")
    {
        Components =
        {
            new UIRect { Size = new(260, 150) },
            new Image { Picture = "effects/glow", Color = Color.Hex("#ffe9a8"), TakesPointer = false },
            Endless.Breathe(1.25f, 1.6f),
        },
    };

    /// <summary>
    /// The tap is both the button's handler and a component of the stone, so the same instance must
    /// be used for the two.
    /// </summary>
    static SceneObject Stone(MapTap tap, SceneObject number) => new("Stone")
    {
        Components =
        {
            new UIRect { Size = new(120, 120) },
            new Image(),
            new Button { onClick = { tap.Tap } },
            tap,
            new Liveliness { growth = 1.12f },
            new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button },
        },
        Children = { number },
    };

    /// <summary>
    /// Called for the mill alone. The image is the one from Build's picture list and not a new one,
    /// so that Show can tint it. The rect made here is the place of the blades and also what
    /// MapTowerAnim gets as blades.
    /// </summary>
    static SceneObject[] Blades(Image blades, UIRect number)
    {
        var place = new UIRect { AnchorMin = Anchors.Bottom, AnchorMax = Anchors.Bottom, AnchoredPosition = new(0, 116), Size = new(140, 140) };
        return [new("Blades") { Components = { place, blades, new MapTowerAnim { blades = place, textToStart = number, speedBlades = 14 } } }];
    }

    /// <param name="when">Below 0: a finished day. 0: the next one. Above 0: a later one.</param>
    public void Show(int when)
    {
        foreach (var picture in pictures) picture.Color = when < 0 ? Color.White : when == 0 ? s_next : s_ahead;
        // Turns -1, 0 and 1 into the indices 0, 1 and 2. Sign also brings larger values into
        // range: -5 gives the first entry.
        stone.Picture = s_stones[Math.Sign(when) + 1];
        number.Object.SetActive(when >= 0);
        beacon.SetActive(when == 0);
        // Closes both ways to choose a day, the stone's button and the picture. The blades need no
        // switch, as they ignore the pointer from the start.
        button.Interactable = pictures[0].TakesPointer = when == 0;
    }
}
