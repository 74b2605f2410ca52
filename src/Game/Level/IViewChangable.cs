namespace Fenholt.Level;

/// <summary>Looks different in a preview than in play.</summary>
public interface IViewChangable
{
    void OnPreview();
    void OnDev();
}
