namespace Fenholt.UI;

public sealed partial class SettingsUI
{
    /// <summary>Leaves the program once the player is sure, and tells him when the day would be lost.</summary>
    public sealed class AppExitButton
    {
        public required Button but { get; init; }
        public required SceneObject areYouSureWantToExitModal { get; init; }
        public required Button AreYouSure_YesBut { get; init; }

        /// <summary>What leaving means now.</summary>
        public required Label consequence { get; init; }

        AppHost _host = null!;
        UserDataAccessService.Savings _saveModule = null!;

        public void Init(AppHost host, UserDataAccessService.Savings saveModule, Action buttonClickEffects)
        {
            (_host, _saveModule) = (host, saveModule);
            but.onClick.AddListener(buttonClickEffects);
            but.onClick.AddListener(tryExitApp);
            AreYouSure_YesBut.onClick.AddListener(ExitApp);
        }

        public void tryExitApp()
        {
            consequence.Phrase = _saveModule.dataWillSaveOnExit ? Phrase.Of("leave.saved") : Phrase.Of("leave.loss");
            areYouSureWantToExitModal.SetActive(true);
        }

        public void ExitApp() => _host.Quit();
    }
}
