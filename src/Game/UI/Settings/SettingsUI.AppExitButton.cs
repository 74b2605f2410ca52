/*
 * Handles the exit button of SettingsUI. A press quits at once if willSave returns true; otherwise
 * it opens a question whose yes button quits.
 */
namespace Fenholt.UI;

public sealed partial class SettingsUI
{
    /// <summary>Ends the program. If progress would be lost, it asks the player first.</summary>
    public sealed class AppExitButton
    {
        public required Button but { get; init; }
        public required SceneObject areYouSureWantToExitModal { get; init; }
        public required Button AreYouSure_YesBut { get; init; }

        AppHost _host = null!;
        Func<bool> _willSave = null!;

        public void Init(AppHost host, Func<bool> willSave, Action buttonClickEffects)
        {
            (_host, _willSave) = (host, willSave);
            // Added before tryExitApp, so that the click effects come before a possible exit.
            but.onClick.AddListener(buttonClickEffects);
            but.onClick.AddListener(tryExitApp);
            AreYouSure_YesBut.onClick.AddListener(ExitApp);
        }

        public void tryExitApp()
        {
            // Asked at each press and not once in Init, because the answer can change during play.
            if (_willSave()) ExitApp();
            else areYouSureWantToExitModal.SetActive(true);
        }

        public void ExitApp() => _host.Quit();
    }
}
