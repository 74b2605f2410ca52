/*
 * Defines the scene "widgets", which shows the controls, gauges, frames and texts of Widgets side
 * by side for checking by eye. It first makes the objects that need a value or state after they
 * are built, then places them with the rest in one screen. Everything is created inside the
 * scene's function, so nothing is shared between two runs of it.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A test page with all widgets.</summary>
public static class WidgetsPage
{
    public static SceneDefinition Scene { get; } = new("widgets", scene =>
    {
        // Moved back by the usual distance so that it looks at the plane where z is 0.
        scene.Add(new SceneObject("Camera")
        {
            Position = new(0, 0, -Camera.UsualDistance),
            Components = { new Camera { Background = Color.Hex("#9dbb8f") } },
        });
        // Built ahead of the tree together with its neighbour, but both belong to the window:
        // their anchors refer to its bottom edge once they are listed among its children.
        var first = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-130, 60), Size = new(240, 90) }, "Build");
        var locked = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(130, 60), Size = new(240, 90) }, "Dismiss");
        // Shows the look of a control that can't be used.
        locked.Require<Button>().Interactable = false;
        var health = Bar(new UIRect { AnchoredPosition = new(-480, 360), Size = new(360, 56) }, Look.Crimson, out var fill);
        // Partly filled, so that both track and fill can be seen; the ring and the slider get
        // middle values for the same reason.
        fill.FillAmount = 0.6f;
        var stamina = Ring(new UIRect { AnchoredPosition = new(-200, 360), Size = new(110, 110) }, Look.Gold, out var share);
        share.FillAmount = 0.7f;
        var slider = Slider(new UIRect { AnchoredPosition = new(100, 100), Size = new(420, 60) }, 0, 100);
        slider.Require<Slider>().Value = 40;
        // Opening the window runs its WindowEntrance, which passes over the close button when it
        // looks for the control to select. The drop-down mixes plain texts with a phrase looked up
        // by key, and the Polish sample shows whether the title font has accented letters in both
        // cases.
        scene.Add(Screen("Widgets", 10,
            Plate(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(80, -30), Size = new(220, 80) },
                Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-30, 0), Size = new(84, 84) }, "coin"),
                Caption(new UIRect { Fills = true, AnchoredPosition = new(20, 2), Size = new(-60, 0) }, "1 240", Look.Large)),
            health, stamina,
            Slot(new UIRect { AnchoredPosition = new(-480, 200), Size = new(130, 124) }, Icon(new UIRect { Size = new(80, 80) }, "grenade")),
            RoundButton(new UIRect { AnchoredPosition = new(-330, 200), Size = new(100, 100) }, "settings"),
            Caption(new UIRect { AnchoredPosition = new(-420, 60), Size = new(400, 60) }, "Night falls", Look.Huge),
            Text(new UIRect { AnchoredPosition = new(-420, -330), Size = new(900, 260) }, "Zażółć gęślą jaźń.\nZAŻÓŁĆ GĘŚLĄ JAŹŃ.", Look.Title),
            Window(new UIRect { AnchoredPosition = new(380, 0), Size = new(760, 800) }, "Watchtower",
                CloseButton(),
                Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -110), Size = new(600, 160) },
                    "Two archers keep watch from its platform and shoot farther by night."),
                Toggle(new UIRect { AnchoredPosition = new(-220, 100), Size = new(150, 80) }),
                slider,
                DropDown(new UIRect { AnchoredPosition = new(0, -80), Size = new(520, 84) }, ["English", Phrase.Of("menu.other-language"), "Deutsch"]),
                first, locked)));
    });
}
