/*
 * Holds three independent interface parts. The background hides its panel on creation and follows
 * the menu's open and close events while enabled. The distance label is rewritten at each physics
 * step. The button starts loading the menu scene together with unloading the practice scene.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>A background that is visible while the menu is open.</summary>
public sealed class UIBackgroundController : Component
{
    public required Image bg;

    protected override void OnCreated() => HidePanel();

    protected override void OnEnabled()
    {
        InputEvents.OnMenuOpen += ShowPanel;
        InputEvents.OnMenuClose += HidePanel;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnMenuOpen -= ShowPanel;
        InputEvents.OnMenuClose -= HidePanel;
    }

    public void ShowPanel() => bg.Object.SetActive(true);
    /// <summary>
    /// The image belongs on another object, since deactivating this one would also end the
    /// subscriptions that show it again.
    /// </summary>
    public void HidePanel() => bg.Object.SetActive(false);
}

/// <summary>Shows the hero's distance from a place.</summary>
public sealed class XPositioninUI : Component
{
    public required Label text;
    public required Transform relativePosition;
    public required Player player;

    /// <summary>
    /// Only x counts, without its sign: a hero at 3.2 and a place at 10 give 6.8, shown as 7.
    /// </summary>
    protected override void OnPhysicsStep() =>
        text.Text = MathF.Abs(player.Position.X - relativePosition.Position.X).ToString("0", CultureInfo.InvariantCulture);
}

/// <summary>Leads from the practice field back to its menu.</summary>
public sealed class TutorialToMenuButton : UIButton
{
    const int _MAIN_MENU_SCENE_ID = 0, _ACTION_SCENE_ID = 3;

    protected override void OnFirstRun() => Init();

    public override void OnClick()
    {
        // Keeps a second click from starting the scene change twice.
        Disable();
        LoadingUtility.StartLoading(World, new LoadSceneOperation(_MAIN_MENU_SCENE_ID), new UnloadSceneOperation(_ACTION_SCENE_ID));
    }
}
