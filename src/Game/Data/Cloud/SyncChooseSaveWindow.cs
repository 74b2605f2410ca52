namespace Fenholt.Data;

/// <summary>Asks the player which of two saves to keep. It starts hidden.</summary>
public sealed class SyncChooseSaveWindow : Component
{
    public required Label titleText;
    public required Button chooseLocalBut;
    public required Button chooseRemoteBut;

    Action? _choosedLocalActionCallback, _choosedRemoteActionCallback;

    public void SetActions(Action choosedLocalActionCallback, Action choosedRemoteActionCallback)
    {
        _choosedLocalActionCallback = choosedLocalActionCallback;
        _choosedRemoteActionCallback = choosedRemoteActionCallback;
    }

    public void Show(SaveSummary local, SaveSummary cloud) => Show(
        (cloud.SavedAt > local.SavedAt ? "Cloud save is younger than your local save." : "There is another save of yours in the cloud.")
        + $" Do you want to load cloud save?\n\nThis computer: {local}\nCloud: {cloud}");

    public void ShowLoadFailed() => Show("Cloud save could not be loaded. Do you want to try again?");

    public void ChooseLocalSave() => Choose(_choosedLocalActionCallback);
    public void ChooseRemoteSave() => Choose(_choosedRemoteActionCallback);

    protected override void OnFirstRun()
    {
        chooseLocalBut.onClick.AddListener(ChooseLocalSave);
        chooseRemoteBut.onClick.AddListener(ChooseRemoteSave);
    }

    void Show(string title)
    {
        Object.Active = true;
        titleText.Text = title;
    }

    void Choose(Action? callback)
    {
        Object.Active = false;
        callback?.Invoke();
    }
}
