using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Counts the acorns and mushrooms of the current day, below the coins.</summary>
static class HarvestCounters
{
    const float Left = 304, Top = -122, Width = 112, Height = 60;

    static readonly ConversationLine[] s_onlyToday = [new(Phrase.Of("harvest.only-today"))];

    public static SceneObject Build(Player hero)
    {
        var harvest = hero.Object.GetBelow<ResourceManager>(includeInactive: true)!;
        var (acorns, mushrooms) = (Counter("acorn", 0), Counter("mushroom", 1));
        (harvest.acornText, harvest.mushroomText) = (acorns.Number, mushrooms.Number);
        harvest.acorns.OnValueChange += acorns.Number.Object.Add(new AcornCountUI()).SetTextToCount;
        // The first mushroom of a day explains what to do with the harvest, while there is time for it. Mushrooms cannot be kept until tomorrow.
        harvest.OnResourcePickUp.Bind(thing =>
        {
            if (thing is Mushroom && harvest.mushrooms.Count + harvest.MushroomsGiven == 0 && thing.Object.Scene!.Find<DayNightCycle>() is not { IsDark: true })
                thing.Object.Scene!.Find<AlertsQueueHolder>()?.QueueAlert(s_onlyToday);
        });
        return Area(new UIRect { Fills = true }, acorns.Plate, mushrooms.Plate);
    }

    static (SceneObject Plate, Label Number) Counter(string icon, int place)
    {
        var number = Caption(new UIRect { Fills = true, AnchoredPosition = new(16, 2), Size = new(-48, 0) }, "0", Look.Body);
        var picture = Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-26, 2), Size = new(62, 62) }, icon);
        var at = new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(Left + place * (Width + 40), Top), Size = new(Width, Height) };
        return (Plate(at, picture, number), number.Require<Label>());
    }
}
