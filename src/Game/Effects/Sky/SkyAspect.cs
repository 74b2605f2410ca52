namespace Fenholt.Effects;

/// <summary>Stretches the sky upwards on screens that are less wide, which show more of it.</summary>
public sealed class SkyAspect : AspectMatchChanger
{
    const float Usual = 16 / 9f;

    /// <summary>The height from which the picture is stretched.</summary>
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
