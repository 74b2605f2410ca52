namespace Fenholt.UI;

/// <summary>Keeps the languages at hand in all scenes.</summary>
public sealed class SelectAllLanguagesOnce : Component
{
    protected override void OnCreated() => Object.KeepAcrossScenes();
}
