namespace Fenholt.Practice;

/// <summary>Knows which arrow is on the string, and shows it there.</summary>
public sealed class ArcherManager : Component
{
    public ArrowHolderAnim? arrowAnim;

    public bool isFired { get; private set; }
    public int arrowNumber { get; private set; }

    /// <summary>Does nothing, because every arrow can be used as it is.</summary>
    public void ChangeArrow(ArrowHolder arrowHolder) { }

    public void PickArrow(int number) => arrowNumber = number;

    public void HandleDropDown(int number)
    {
        if (number is 0 or 1) PickArrow(number);
    }

    public void SetIsFired()
    {
        isFired = !isFired;
        arrowAnim?.ChangeAnimationSprite(isFired ? null : World.Drawing.Art?.Sprite("effects/arrow"));
    }
}
