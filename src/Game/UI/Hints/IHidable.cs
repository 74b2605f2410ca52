namespace Fenholt.UI;

/// <summary>A part of a hint that fades.</summary>
public interface IHidable
{
    void Hide(float time);
    void Appear(float time);
}
