/*
 * Builds the hero's figure in two variants: one that follows the current equipment, and one with
 * fixed looks. Build hands its rig to Dress, which returns a SpriteChanger and a glow. The caller
 * must put both into the scene, as Build does with the changer as a component and the glow as a
 * child. Newcomer skips Dress, so its looks stay as set there.
 */
namespace Fenholt.Scenes;

/// <summary>The figure of the hero in the interface.</summary>
static class HeroFigure
{
    /// <summary>
    /// Must equal the id of the sword in InventoryItems.Gear, because the glow is tied to the
    /// weapon by this text alone.
    /// </summary>
    const string BestWeapon = "knight_sword";

    /// <summary>The hero with his current equipment.</summary>
    public static SceneObject Build(float size, bool hasTorch = true)
    {
        var rig = new Rig { Figure = "figures/hero", Looks = HeroLooks.All };
        // The same flag picks the animator controller below, so the visible parts and the movement
        // have to change together.
        if (!hasTorch) rig["tool-back"].Visible = rig["glow-torch"].Visible = false;
        var (dress, gleam) = Dress(rig);
        return new SceneObject("Figure")
        {
            Scale = new(size, size, 1),
            Components =
            {
                rig,
                new Animator { Controller = hasTorch ? Stage.TorchBearer : Stage.Idler, TimeBase = TimeBase.Unscaled },
                dress,
                new HeroDress { items = InventoryItems.Gear },
            },
            Children = { gleam },
        };
    }

    /// <summary>The hero with the equipment of a new player.</summary>
    public static Rig Newcomer()
    {
        var hero = new Rig { Figure = "figures/hero", Looks = HeroLooks.All };
        hero["tool-back"].Visible = hero["glow-torch"].Visible = false;
        foreach (var bare in (string[])["HeadGear", "Armor", "L_Arm", "R_Arm"]) hero.SetLook(bare, "None");
        hero.SetLook("Weapon", "club-1");
        return hero;
    }

    /// <summary>Lets equipment change the figure. The best weapon also has a glow.</summary>
    /// <param name="doubles">Figures that always wear the same.</param>
    public static (SpriteChanger Dress, SceneObject Gleam) Dress(Rig figure, params Rig[] doubles)
    {
        // Starts inactive and is handed to the changer together with the weapon's id. PartLink
        // names the rig part "tool", so a rig without that part gives the glow nothing to hang on.
        var gleam = new SceneObject("Gleam")
        {
            Active = false,
            Components = { new PartLink { Part = "tool", Point = new(0.85f, 0.45f) }, Endless.Breathe(1.2f, 1.8f) },
            Children =
            {
                new SceneObject("Glow")
                {
                    // Turned along the blade.
                    Angle = 28,
                    Scale = new(2, 0.8f, 1),
                    Components =
                    {
                        new SpriteRenderer
                        {
                            Picture = "effects/glow", Layer = SortingLayer.Units, Order = 1, Glows = true,
                            Color = Color.Hex("#9fd8ff").WithAlpha(0.5f),
                        },
                    },
                },
            },
        };
        return (new SpriteChanger { figure = figure, doubles = doubles, enableOnEquipEffects = [new(BestWeapon, gleam)] }, gleam);
    }
}
