/*
 * Turns a label into a red number that rises and fades out over the same fadeTime.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>A damage number on the screen, at the position of the hit.</summary>
public sealed class DamageText : Component
{
    public float fadeTime = 1;
    public float hightOffset = 100;

    Label _damageText = null!;

    protected override void OnCreated() => _damageText = Require<Label>();

    public void Show(int dmg, Vector3 pos)
    {
        _damageText.Color = Color.Red;
        _damageText.Position = Object.GetAbove<Canvas>()!.FromWorld(pos);
        _damageText.Text = dmg.ToString(CultureInfo.InvariantCulture);
        _damageText.FadeTo(0, fadeTime);
        // The label sits on this object, so the target is computed after placing it: from a local
        // y of 50 it rises to 150.
        Transform.MoveLocalYTo(Transform.LocalPosition.Y + hightOffset, fadeTime);
    }
}
