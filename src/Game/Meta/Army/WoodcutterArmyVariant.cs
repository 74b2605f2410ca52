namespace Fenholt.Meta;

/// <summary>Woodcutters are bought as new pigs. All other kinds are trained from free woodcutters.</summary>
public sealed class WoodcutterArmyVariant : ArmyVariant
{
    public required Label countDisplay;

    public override void SetUnitsCount(int unitsCount)
    {
        base.SetUnitsCount(unitsCount);
        var free = DataAcessService.CurrentMap!.units.getCountOfFreeWoodcutters();
        countDisplay.Phrase = Phrase.Of("army.free", ("free", free), ("all", unitsCount));
    }
}
