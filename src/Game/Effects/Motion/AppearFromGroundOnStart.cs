/*
 * Hides a set of sprites with Disable and brings them back with Enable, either at once or by the
 * Rise routine. OnCreated stores the local positions and scales by index, so spritesToAppear must
 * keep its order and length afterwards. _appeared starts as true, so Enable does nothing until
 * Disable has been called, and a second Enable in a row does nothing either.
 */
namespace Fenholt.Effects;

/// <summary>Lets sprites rise from the ground one after another, each with a shake at the end.</summary>
public class AppearFromGroundOnStart : Component
{
    public float _duration = 5;
    public float _shakeDuration = 0.5f;
    public float _shakeStrength = 1;
    public int _shakeVibrato = 10;

    /// <summary>All sprites have started to rise after this fraction of the duration.</summary>
    public float _appearModifier = 0.5f;
    public float _scaleModifier = 0.75f;
    public float _underGroundOffset = -10;
    public Curve _scaleEase = Curve.Line(0, 1);
    public Curve _positionEase = Curve.Line(0, 1);
    public PictureRenderer[] spritesToAppear = [];

    Vector3[] _origPositions = [];
    Vector3[] _origScale = [];
    bool _appeared = true;

    protected override void OnCreated()
    {
        _origPositions = Array.ConvertAll(spritesToAppear, static sprite => sprite.Transform.LocalPosition);
        // Must be read before the sprites are shrunk below, since Rise grows them to this scale.
        _origScale = Array.ConvertAll(spritesToAppear, static sprite => sprite.Transform.LocalScale);
        foreach (var sprite in spritesToAppear) sprite.Transform.LocalScale *= _scaleModifier;
    }

    public void Disable()
    {
        foreach (var sprite in spritesToAppear) sprite.Object.SetActive(false);
        _appeared = false;
    }

    /// <param name="permanent">Shows the sprites without an animation.</param>
    public void Enable(bool permanent)
    {
        if (_appeared) return;
        _appeared = true;
        foreach (var sprite in spritesToAppear) sprite.Object.SetActive(true);
        if (!permanent) StartRoutine(Rise());
        else
            for (var i = 0; i < spritesToAppear.Length; i++) spritesToAppear[i].Transform.LocalPosition = _origPositions[i];
    }

    public void ShakeSprite(Transform sprite) =>
        sprite.ShakePosition(new(_shakeStrength, _shakeStrength, 0), _shakeDuration, _shakeVibrato);

    protected IEnumerator<Wait> Rise()
    {
        // All sprites go to their start below ground before the first wait, so later ones do not
        // stand in place until their turn.
        for (var i = 0; i < spritesToAppear.Length; i++)
            spritesToAppear[i].Transform.LocalPosition = _origPositions[i] + new Vector3(0, _underGroundOffset, 0);
        yield return Wait.PhysicsStep;
        for (var i = 0; i < spritesToAppear.Length; i++)
        {
            var sprite = spritesToAppear[i];
            sprite.Enabled = true;
            sprite.Transform.ScaleTo(_origScale[i], _duration).Eased(_scaleEase).Unscaled();
            // The shake changes the position too, so it waits for the end of the move.
            sprite.Transform.MoveLocalYTo(_origPositions[i].Y, _duration).Eased(_positionEase).Unscaled()
                .OnComplete(() => ShakeSprite(sprite.Transform));
            sprite.Get<AudioSource>()?.Play();
            // With 5 sprites, a duration of 5 and a modifier of 0.5, the starts are 0.5 seconds
            // apart, so the last sprite starts about 2 seconds after the first.
            yield return i < spritesToAppear.Length - 1 ? Wait.Seconds(_appearModifier * _duration / spritesToAppear.Length) : Wait.NextFrame;
        }
    }
}
