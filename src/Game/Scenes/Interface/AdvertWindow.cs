using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The break that stands in for an advert. It covers everything and exists as long as the program.</summary>
public static class AdvertWindow
{
    /// <param name="servesPage">
    /// True on test pages, where this window serves all requests for adverts. In the game, they reach it through the adverts service.
    /// </param>
    public static SceneObject Build(bool servesPage = true)
    {
        var text = Text(new UIRect { AnchoredPosition = new(0, 70), Size = new(640, 200) }, "", Look.Large, TextAlign.Center);
        var close = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 70), Size = new(320, 90) },
            Phrase.Of("advert.refuse"),
            leaves: true);
        var window = Screen("Advert", ScreenOrder.Question, Backdrop(), Window(new UIRect { Size = new(820, 480) }, Phrase.Of("advert.title"), text, close));
        window.Require<Canvas>().Layer = SortingLayer.Top;
        window.Active = false;
        var player = new AdvertPlayer { window = window, text = text.Require<Label>(), close = close.Require<Button>() };
        var adverts = new SceneObject("Adverts") { Components = { player }, Children = { window } };
        if (servesPage) adverts.Add(new AdvertPlayerInstaller { player = player });
        return adverts;
    }
}
