using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The tab of the hero, with his talents and his stats.</summary>
static class HeroView
{
    const float Width = 1370, Height = 740;

    /// <summary>The width of a tab, and how much of it is visible. The rest stays behind the panel, even when the tab grows.</summary>
    const float TabWidth = 214, TabOut = 126;

    /// <summary>Centres the panel together with its side tabs.</summary>
    const float Left = -50;

    public static SceneObject Build()
    {
        var place = new UIRect { AnchoredPosition = new(Left, -2), Size = new(Width, Height) };
        var (talents, roulette) = TalentsTab.Build();
        var numbers = StatsTab.Build();
        numbers.Active = false;
        var (first, second) = (SideTab("star", Phrase.Of("name.talents"), 150), SideTab("sword", Phrase.Of("name.numbers"), 10));
        var tabs = new MetaHeroChoise
        {
            buttonList = [first.Require<Button>(), second.Require<Button>()], variantList = [talents, numbers],
            activeSprite = "interface/side-tab/chosen", deactiveSprite = "interface/side-tab/normal",
        };
        var screen = Screen("Hero", ScreenOrder.Level, MetaTabs.Dusk(), first, second, Panel(place, Phrase.Of("hero.title"), talents, numbers));
        screen.Add(tabs);
        return new SceneObject("Hero view") { Children = { screen, roulette } };
    }

    /// <summary>A tab that is partly hidden behind the panel.</summary>
    static SceneObject SideTab(string icon, Phrase name, float y)
    {
        var place = new UIRect { AnchoredPosition = new(Left + Width / 2 + TabOut - TabWidth / 2, y), Size = new(TabWidth, 120) };
        var tab = Pressable(place, "interface/side-tab/normal", null,
            Icon(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-38, 12), Size = new(56, 56) }, icon),
            Caption(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-20, 12), Size = new(92, 30) }, name, Look.Small));
        tab.Require<Liveliness>().growth = 1.04f;
        return tab;
    }
}
