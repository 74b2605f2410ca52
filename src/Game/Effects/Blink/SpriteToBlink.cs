namespace Fenholt.Effects;

/// <summary>For pictures in the world. Transparent ones become visible first.</summary>
public sealed class SpriteToBlink : DoBlink<PictureRenderer>
{
    protected override void Prepare()
    {
        foreach (var picture in rendererToBlink) picture.Color = picture.Color.WithAlpha(1);
    }
}
