/*
 * Turns a fraction of health into one of four looks and applies it to the layers and to the
 * objects that belong to the look. Both ChangeVisualDependOnHP overloads choose the look with
 * LookOf and pass it to SetVisualStateSafe, which does the switch and remembers it in
 * currentState. Only the overload with a change can play the sound, and only for a loss.
 */
namespace Fenholt.Buildings;

/// <summary>Shows the damage of a structure in four looks.</summary>
public sealed class StagedDestructionObjects : Component
{
    public AudioPool? damageSound;
    public AudioSource? source;

    /// <summary>The percentages of health below which the damaged and the very damaged look are shown.</summary>
    public float secondStageHealthPercent = 67;
    public float thirdStageHealthPercent = 33;

    public required BuildingLayer structureForeground;
    public BuildingLayer? structureBackground;
    public BuildingLayer? Ground;

    public VisualState defaultVisual = new(BuildingLook.Whole);
    public VisualState damagedVisual = new(BuildingLook.Damaged);
    public VisualState veryDamagedVisual = new(BuildingLook.VeryDamaged);
    public VisualState destroyedVisual = new(BuildingLook.Ruined);

    public VisualState? currentState { get; private set; }

    public void ChangeVisualDependOnHP(float fraction) => SetVisualStateSafe(LookOf(fraction), playSound: false);
    public void ChangeVisualDependOnHP(float fraction, float change) => SetVisualStateSafe(LookOf(fraction), playSound: change < 0);

    public void PlayBrokeSound()
    {
        if (source is { } from && damageSound is { } sound) from.PlayOneShot(sound.RandomClip);
    }

    public void SetVisualStateSafe(VisualState look, bool playSound)
    {
        // Looks are compared by reference. currentState is null at first, so the first look is
        // applied even when it is the default one.
        if (look == currentState) return;
        // The old objects are hidden before the new ones are shown, so an object listed in both
        // looks stays visible.
        Show(currentState, false);
        if (playSound) PlayBrokeSound();
        structureForeground.Show(look.Look);
        structureBackground?.Show(look.Look);
        Ground?.Show(look.Look);
        Show(look, true);
        currentState = look;
    }

    /// <summary>
    /// The lower threshold has to be tested first: with the default thresholds 0.2 gives 20, which
    /// is below both 33 and 67 and must be very damaged, while 0.5 gives 50 and is damaged.
    /// </summary>
    VisualState LookOf(float fraction) => (fraction * 100) switch
    {
        <= 0 => destroyedVisual,
        var percent when percent < thirdStageHealthPercent => veryDamagedVisual,
        var percent when percent < secondStageHealthPercent => damagedVisual,
        _ => defaultVisual,
    };

    static void Show(VisualState? look, bool shown)
    {
        if (look is null) return;
        foreach (var part in look.designObjects) part.SetActive(shown);
    }

    public sealed class VisualState(BuildingLook look)
    {
        /// <summary>Objects that are only shown with this look.</summary>
        public List<SceneObject> designObjects = [];

        public BuildingLook Look => look;
    }
}
