/*
 * Builds the screens at the end of a day and hands their controls to the components that run them.
 * Win and the public Loss each lay out a screen, fill a WinWindows or LooseWindows with references
 * to its parts, add that component to the screen and return it. The holders made here start
 * inactive, so their windows stay hidden until something activates them. Prize, Triumph and the
 * private Loss build the repeated and decorative parts.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The windows at the end of a day, for a won and for a lost one.</summary>
static class OutcomeWindows
{
    /// <summary>
    /// Each colour gets its own particle system, so four entries give four systems and a fifth
    /// would add another.
    /// </summary>
    static readonly Color[] s_confetti = [Color.Hex("#dc4a4c"), Look.Gold, Color.Hex("#6f9ccb"), Color.Hex("#93d45a")];

    /// <summary>
    /// Win and its window share the same rects, labels and buttons, so a part that is replaced here
    /// must also be replaced in the references below.
    /// </summary>
    public static WinWindows Win(ReturnToMetaModule returnToMeta)
    {
        // Areas 220 wide at -250, 0 and 250 leave gaps of 30 and reach from -360 to 360, inside
        // the panel's width of 860.
        var (coins, gems, xp) = (Prize("coin", -250), Prize("gem", 0), Prize("star", 250));
        // This rect places the panel and is also handed over as resources, so changing it there
        // affects the whole panel with its caption, prizes and losses.
        var prizes = new UIRect { AnchoredPosition = new(0, -36), Size = new(860, 440) };
        var caption = Text(
            new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -62), Size = new(740, 50) },
            Phrase.Of("win.earned"),
            Look.Body,
            TextAlign.Center);
        var losses = Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 60), Size = new(780, 60) }, "", Look.Small, TextAlign.Center);
        var panel = Panel(prizes, title: null, caption, coins.Object, gems.Object, xp.Object, losses);

        // Both have their own place, because they slide in separately.
        var title = new UIRect { AnchoredPosition = new(0, 200), Size = new(820, 150) };
        var ribbon = Ribbon(title, "");
        ribbon.Children.Add(Caption(new UIRect { AnchoredPosition = new(0, 12), Size = new(640, 110) }, Phrase.Of("win.title"), Look.Huge));
        // With a width of 300, centres at 170 and -170 leave 40 between the buttons.
        var (next, twice) = (
            Button(new UIRect { AnchoredPosition = new(170, 0), Size = new(300, 100) }, Phrase.Of("win.collect")),
            Button(new UIRect { AnchoredPosition = new(-170, 0), Size = new(300, 100) }, Phrase.Of("win.twice")));
        // The button and the window must share this instance: another one given as showAd would
        // not be the component on the button.
        var advert = new OnClickShowAd();
        twice.Add(advert);
        var buttons = new UIRect { AnchoredPosition = new(0, -264), Size = new(700, 110) };
        // It is the last child of the holder, so its hit area lies in front of the panel and both
        // buttons while it is active.
        var blocking = Area(new UIRect { Fills = true });
        blocking.Add(new HitArea());

        var holder = Area(new UIRect { Fills = true }, Triumph(), panel, ribbon, Area(buttons, twice, next), blocking);
        holder.Add(new WindowEntrance { first = twice.Require<Button>(), springs = false });
        // The backdrop is a sibling of the holder, not a child, so hiding one does not hide the
        // other and both are switched off below.
        var background = Backdrop();
        (holder.Active, background.Active) = (false, false);
        var (talent, perk) = (TalentStep.Build(), PerkStep.Build());
        var windows = new WinWindows
        {
            cheers = Sounds.Cheers, background = background, tempTalentRoulette = talent, perkRoulette = perk, returnToMetaModule = returnToMeta,
            defaultWinWindow = new WinWindows.DefaultWinWindow
            {
                windowHolder = holder, victoryText = title, buttons = buttons, resources = prizes, raycastBlocking = blocking,
                caption = caption.Require<Label>(), captionOfDawn = Phrase.Of("win.dawn"), captionOfSet = Phrase.Of("win.last-day"),
                losses = losses.Require<Label>(), whatStays = Phrase.Of("win.what-stays"), coins = coins.Count, gems = gems.Count, xp = xp.Count,
                nextButton = next.Require<Button>(), showAd = advert, collectResources = Sounds.Coins,
            },
        };
        // The component sits on the screen, which is not switched off here, and not on the
        // inactive holder. Later children are drawn in front, so the talent and perk steps cover
        // the win window.
        Screen("Win", ScreenOrder.Outcome, background, holder, talent.windowHolder, perk.windowHolder).Add(windows);
        return windows;
    }

    /// <summary>
    /// Win puts the result first in its holder, so rays, confetti and sparks are drawn behind the
    /// panel.
    /// </summary>
    static SceneObject Triumph()
    {
        var rays = new UIRect { AnchoredPosition = new(0, 150), Size = new(1500, 1500) };
        // The sparks must not remove themselves, because the Triumph component keeps an array of
        // their systems.
        var sparks = Sparks.Build(removesItself: false);
        sparks.Transform.LocalPosition = new(0, 200, 0);
        // The confetti waits for the Triumph component, as PlaysAtOnce is false. Its directions
        // reach 20 to either side of -90, and its area of 1900 covers nearly the full screen width
        // of 1920.
        var confetti = Array.ConvertAll(s_confetti, static color => new ParticleSystem
        {
            Picture = "white", PlaysAtOnce = false, IsUnscaled = true, Life = (5, 7), Size = (9, 20), Speed = (120, 230),
            Direction = (-110, -70), Angle = (0, 360), Spin = (-260, 260),
            Drag = 0.1f, Area = new(1900, 40), Lit = 0, StartColor = color,
        });
        // The Triumph component and the "Paper" objects hold the same confetti systems. Searching
        // with includeInactive also finds spark systems on objects that are switched off at this
        // moment.
        return Area(new UIRect { Fills = true },
            new SceneObject("Rays")
            {
                Components = { rays, new Image { Picture = "effects/rays", Color = Color.Hex("#ffe27a").WithAlpha(0.4f), TakesPointer = false } },
            },
            new SceneObject("Confetti")
            {
                Components =
                {
                    new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 60), Size = Vector2.Zero },
                    new Triumph { rays = rays, confetti = confetti, sparks = [.. sparks.GetAllBelow<ParticleSystem>(includeInactive: true)] },
                },
                Children = { confetti.Select(static system => new SceneObject("Paper") { Components = { new UIRect { Size = Vector2.Zero }, system } }) },
            },
            sparks);
    }

    /// <summary>
    /// The windows are built before the screen, because it takes their holders as children. Only
    /// the first kind of defeat has a second button.
    /// </summary>
    public static LooseWindows Loss(ReturnToMetaModule returnToMeta)
    {
        var windows = new LooseWindows
        {
            returnToMetaModule = returnToMeta,
            playerDeadLooseWindow = Loss("fallen", "skull", hasWayBack: true),
            playerDeadForGood = Loss("fallen-again", "skull"),
            townHallDestroyed = Loss("ruins", "ruin"),
        };
        Screen(
            "Loss", ScreenOrder.Loss, windows.playerDeadLooseWindow.windowHolder, windows.playerDeadForGood.windowHolder,
            windows.townHallDestroyed.windowHolder).Add(windows);
        return windows;
    }

    /// <summary>
    /// Returns the label beside its object so that the caller can pass it on without searching. The
    /// icon ends at 30 - 58 = -28 and the count begins at -70 + 30 = -40, which leaves 12 between
    /// them.
    /// </summary>
    static (SceneObject Object, Label Count) Prize(string icon, float x)
    {
        var count = Text(new UIRect { AnchoredPosition = new(0, -70), Size = new(220, 60) }, "", Look.Title, TextAlign.Center);
        var label = count.Require<Label>();
        label.Color = Look.Crimson;
        return (Area(new UIRect { AnchoredPosition = new(x, -4), Size = new(220, 200) },
            Icon(new UIRect { AnchoredPosition = new(0, 30), Size = new(116, 116) }, icon), count), label);
    }

    /// <summary>
    /// The name selects both texts: "ruins" gives loss.ruins as title and loss.ruins.text as body,
    /// so a new kind of defeat needs both phrases.
    /// </summary>
    static LooseWindows.LooseWindow Loss(string name, string icon, bool hasWayBack = false)
    {
        // Alone, the button is in the middle. With a way back, the two stand at 180 and -180, and
        // their widths of 320 leave 40 between them.
        var accept = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(hasWayBack ? 180 : 0, 70), Size = new(320, 96) },
            Phrase.Of("loss.begin-anew"));
        // Null without a way back. AlternativeActionBut is then null too, so code that uses the
        // window has to check it.
        var revive = !hasWayBack
            ? null
            : Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-180, 70), Size = new(320, 96) }, Phrase.Of("loss.get-up"));
        var window = Window(new UIRect { Size = new(980, 660) }, Phrase.Of($"loss.{name}"),
            Icon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -92), Size = new(110, 110) }, icon),
            Text(new UIRect { AnchoredPosition = new(0, 46), Size = new(800, 130) }, Phrase.Of($"loss.{name}.text"), Look.Body, TextAlign.Center),
            Text(new UIRect { AnchoredPosition = new(0, -82), Size = new(800, 130) }, Phrase.Of("loss.what-goes"), Look.Small, TextAlign.Center), accept);
        if (revive is not null) window.Children.Add(revive);
        // Selects the way back first where there is one, otherwise the button for beginning anew.
        window.Require<WindowEntrance>().first = (revive ?? accept).Require<Button>();
        // Backdrop and window share this holder, so one switch shows or hides both.
        var holder = Area(new UIRect { Fills = true }, Backdrop(), window);
        holder.Active = false;
        return new LooseWindows.LooseWindow { windowHolder = holder, goToMetaBut = accept.Require<Button>(), AlternativeActionBut = revive?.Require<Button>() };
    }
}
