/*
 * Builds a hanging scroll with one row for each day, and a second window that asks before the set
 * begins anew. Row stores the labels, sign and button of a day in a list, and OnEnabled fills them
 * from the player's progress and the configuration when the scroll is shown. A click on today's
 * row calls the action for starting the day; the button below the rows opens the question. Both
 * screens begin inactive under one active root, which carries the reset button's component.
 */
using System.Globalization;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A window with the days of the set and their rewards. The player can also restart the set here.</summary>
public sealed class SetOverview : Component
{
    const float Width = 560, RowHeight = 48, FirstRow = -84;

    /// <summary>
    /// The index is the day, counted from zero. OnEnabled relies on this, so rows must be added in
    /// the order of the days.
    /// </summary>
    readonly List<(Label Coins, Label Gems, Image Sign, Button Row)> _rows = [];
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    /// <param name="startDay">Asks the player whether to start the next day.</param>
    public static SceneObject Build(Action startDay, Action showAnew)
    {
        var overview = new SetOverview();
        var reset = new SetResetButton { window = new SetResetWindow() };
        // The rectangle is placed by its centre, so half its width and half its rolled height are
        // added to the margins: x is -60 - 280 = -340.
        var place = new UIRect
        {
            AnchorMin = Anchors.TopRight,
            AnchorMax = Anchors.TopRight,
            AnchoredPosition = new(-60 - Width / 2, -172 - ScrollSheet.Rolled / 2),
            Size = new(Width, ScrollSheet.Rolled),
        };
        // This query is lazy and runs once, where the scroll is laid out. Row also adds to _rows,
        // so going through the query a second time would store the days twice.
        var rows = MapPlaces.Days.Select((_, day) => overview.Row(day, startDay));
        // The button hangs below the last row. With ten days, its y would be -84 - 480 - 14 =
        // -578, and the sheet would be 580 long.
        var anew = Button(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, FirstRow - SetData.DayCount * RowHeight - 14), Size = new(320, 86) },
            Phrase.Of("loss.begin-anew"),
            reset.OpenResetSetModal);
        var screen = Screen("Set overview", ScreenOrder.Level + 1);
        new ScrollSheet { Place = place, Length = SetData.DayCount * RowHeight + 100, HangsDown = true }.LayOn(screen, [.. rows, anew]);
        screen.Add(overview);
        screen.Active = false;
        return new SceneObject("Set") { Components = { reset }, Children = { screen, Question(reset.window, showAnew) } };
    }

    /// <summary>
    /// Reads the progress again at each activation, so the rows are up to date after a day or a
    /// reset.
    /// </summary>
    protected override void OnEnabled()
    {
        var (map, set) = (_data.progress.current_active_map, _data.progress.current_active_set);
        var today = _data.progress.current_active_day;
        for (var day = 0; day < _rows.Count; day++)
        {
            var (coins, gems, sign, row) = _rows[day];
            // A day without configuration gives null, which Amount turns into "0".
            var reward = _data.configs.getDayConfigData(map, set, day)?.reward;
            coins.Text = Amount(reward, DataStrings.Resources.coins);
            gems.Text = Amount(reward, DataStrings.Resources.gems);
            // If today is 2, rows 0 and 1 show a check, row 2 shows the play sign and can be
            // pressed, and later rows have no sign and do not react.
            sign.Object.SetActive(day <= today);
            sign.Picture = day < today ? "icons/check" : "icons/play";
            row.Interactable = day == today;
        }
    }

    /// <summary>
    /// A missing reward, a missing currency and an empty entry all count as 0.
    /// </summary>
    static string Amount(OrderedDictionary<string, ResourceDataAccessor>? reward, string currency) =>
        (reward?.GetValueOrDefault(currency)?.resource_count ?? 0).ToString(CultureInfo.InvariantCulture);

    SceneObject Row(int day, Action startDay)
    {
        var (coins, gems) = (Number(300), Number(410));
        var sign = Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(52, 0), Size = new(44, 44) }, "check");
        // The rows share one action that knows no day. This works because OnEnabled leaves just
        // today's row open to presses.
        var row = new Button { onClick = { startDay } };
        _rows.Add((coins.Require<Label>(), gems.Require<Label>(), sign.Require<Image>(), row));
        // Rows go down in steps of 48: day 0 is at -49, day 1 at -97. The text shows the day plus
        // one.
        var area = Area(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, FirstRow - day * RowHeight + 35), Size = new(Width, RowHeight) },
            sign,
            Text(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(108, 0), Size = new(150, RowHeight) }, Phrase.Of("days.day", ("day", day + 1))),
            Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(254, 0), Size = new(42, 42) }, "coin"), coins,
            Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(364, 0), Size = new(42, 42) }, "gem"), gems);
        area.Components.Add([new HitArea(), row, new Liveliness { rim = 4 }, new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button }]);
        return area;
    }

    static SceneObject Number(float x)
    {
        var number = Text(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(x, 0), Size = new(90, RowHeight) }, "");
        number.Require<Label>().Color = Look.Crimson;
        return number;
    }

    static SceneObject Question(SetResetWindow window, Action showAnew)
    {
        var stay = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(160, 70), Size = new(280, 96) },
            Phrase.Of("common.go-on"),
            window.No,
            leaves: true);
        var panel = Window(new UIRect { Size = new(820, 480) }, Phrase.Of("anew.title"), stay,
            Text(new UIRect { AnchoredPosition = new(0, 34), Size = new(640, 170) },
                Phrase.Of("anew.text"), Look.Body, TextAlign.Center),
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-160, 70), Size = new(280, 96) }, Phrase.Of("anew.yes"), () =>
            {
                // The reset comes first, because showAnew initialises the levels again and should
                // find the new progress.
                window.Yes();
                showAnew();
            }));
        // The entrance gets the button for staying as its first one, not the button that gives up
        // the progress. The key for leaving also leads to staying.
        panel.Require<WindowEntrance>().first = stay.Require<Button>();
        var screen = Screen("Begin anew", ScreenOrder.Menu, Backdrop(), panel);
        screen.Add(window);
        screen.Active = false;
        return screen;
    }
}
