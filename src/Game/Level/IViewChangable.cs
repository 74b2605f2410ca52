namespace Fenholt.Level;

/// <summary>An object that looks different in a preview.</summary>
public interface IViewChangable
{
    void OnPreview();
    void OnDev();
}
