/*
 * Holds a left and a right tool, one of which is chosen. Init picks the saved one; afterwards a
 * click on a button, or the panel action while the counter is shown, changes the choice. Choose
 * then updates the texts, frames, sizes and bars of both, while listeners added through
 * AddListenerToVariant tell the building which product to make. Progress is shown on the chosen
 * bar only.
 */
namespace Fenholt.Buildings;

/// <summary>Lets the player choose which of two tools is made.</summary>
public sealed class ChooseVariant : ToolCounter
{
    const float ChosenSize = 1.2f, ChangeTime = 0.25f;

    /// <summary>The colours of the chosen tool and of the other one.</summary>
    public (Color Chosen, Color Other) colors = (Color.White, Color.White);

    /// <summary>The texts for the tool that is made and stored here, and for the one that could be made instead.</summary>
    public Label? storeText, otherText;
    public required UIInstrumentVariant leftVariant;
    public required UIInstrumentVariant rightVariant;

    public UIInstrumentVariant choosed { get; private set; } = null!;

    protected override void OnCreated() => choosed = leftVariant;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        InputEvents.OnPanelAction += ChooseOther;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        InputEvents.OnPanelAction -= ChooseOther;
    }

    public void Init(InstrumentForUnit saved)
    {
        if (VariantOf(saved) is null) Log.Error($"Not found \"{saved}\". Chose default variant \"{rightVariant.instType}\"");
        Choose(VariantOf(saved) ?? rightVariant);
        // The listeners are added on each call, so Init should run once; a second call would make
        // every click choose twice.
        leftVariant.button?.onClick.AddListener(() => Choose(leftVariant));
        rightVariant.button?.onClick.AddListener(() => Choose(rightVariant));
    }

    public void AddListenerToVariant(InstrumentForUnit type, Action<InstrumentForUnit> listener) =>
        VariantOf(type)?.button?.onClick.AddListener(() => listener(type));
    public override void SetVariantToolCount(InstrumentForUnit type, int count, bool isMax) => VariantOf(type)?.SetCountText(count);
    protected override void ShowProgress(float progress) => choosed.progressBar.FillAmount = progress;

    UIInstrumentVariant? VariantOf(InstrumentForUnit type) => leftVariant.instType == type ? leftVariant : rightVariant.instType == type ? rightVariant : null;

    void ChooseOther()
    {
        // Clicks the other button in code rather than calling Choose, so that the listeners of the
        // building run too.
        if (IsShown) (choosed == leftVariant ? rightVariant : leftVariant).button?.onClick.Invoke();
    }

    void Choose(UIInstrumentVariant variant)
    {
        choosed = variant;
        storeText?.Phrase = variant.instType.InStore();
        otherText?.Phrase = (variant == leftVariant ? rightVariant : leftVariant).instType.Make();
        foreach (var each in (UIInstrumentVariant[])[leftVariant, rightVariant])
        {
            var isChosen = each == variant;
            // The chosen button stops taking clicks, so the player can only ask for a change.
            each.button?.Interactable = !isChosen;
            each.frame.Color = isChosen ? colors.Chosen : colors.Other;
            each.progressBar.FillAmount = 0;
            // Stops a running size change first; otherwise two quick choices would have two tweens
            // pull at the same scale.
            World.Tweens.Kill(each.buttonRect.Transform);
            each.buttonRect.Transform.ScaleTo(isChosen ? ChosenSize : 1, ChangeTime).Eased(Ease.InOutQuad).Unscaled();
        }
    }
}
