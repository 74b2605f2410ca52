namespace Fenholt.Effects;

/// <summary>Squarer screens look higher up, and find a sky there.</summary>
public sealed class SkyAspect : AspectMatchChanger
{
    const float Usual = 16 / 9f;

    /// <summary>From where the picture hangs down to its foot.</summary>
    public required float height;

    Vector3 _place, _scale;

    protected override void OnCreated() => (_place, _scale) = (Transform.LocalPosition, Transform.LocalScale);

    protected override float GetTargetAspect() => Usual;
    protected override void SetLongAspect(float currentAspect) => Stretch(1);
    protected override void SetSquareAspect(float currentAspect) => Stretch(Usual / currentAspect);

    void Stretch(float share)
    {
        Transform.LocalScale = _scale with { Y = _scale.Y * share };
        Transform.LocalPosition = _place + new Vector3(0, height * (share - 1), 0);
    }
}
