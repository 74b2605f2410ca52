namespace Fenholt.Data;

/// <summary>Asks the player which of two saves to keep. Hidden until <see cref="Show(SaveSummary, SaveSummary)"/>.</summary>
public sealed class SyncChooseSaveWindow : Component
{
    public required Label titleText;

    /// <summary>The descriptions of the two saves.</summary>
    public required Label localText, remoteText;
    public required Button chooseLocalBut;
    public required Button chooseRemoteBut;

    Action? _choosedLocalActionCallback, _choosedRemoteActionCallback;

    public void SetActions(Action choosedLocalActionCallback, Action choosedRemoteActionCallback)
    {
        _choosedLocalActionCallback = choosedLocalActionCallback;
        _choosedRemoteActionCallback = choosedRemoteActionCallback;
    }

    public void Show(SaveSummary local, SaveSummary cloud)
    {
        localText.Phrase = Phrase.Of("save.here") + "\n" + local.Words;
        remoteText.Phrase = Phrase.Of("save.in-cloud") + "\n" + cloud.Words;
        Show(
            cloud.SavedAt > local.SavedAt ? Phrase.Of("save.cloud-is-younger") : Phrase.Of("save.cloud-differs"),
            cloud.IsAheadOf(local) ? chooseRemoteBut : chooseLocalBut);
    }

    public void ShowLoadFailed() => Show(Phrase.Of("save.cloud-failed"), chooseRemoteBut);

    public void ChooseLocalSave() => Choose(_choosedLocalActionCallback);
    public void ChooseRemoteSave() => Choose(_choosedRemoteActionCallback);

    protected override void OnFirstRun()
    {
        chooseLocalBut.onClick.AddListener(ChooseLocalSave);
        chooseRemoteBut.onClick.AddListener(ChooseRemoteSave);
    }

    /// <param name="selected">The button that a key press activates. It should keep the save with more progress.</param>
    void Show(Phrase title, Button selected)
    {
        Object.Active = true;
        titleText.Phrase = title;
        selected.Select();
    }

    void Choose(Action? callback)
    {
        Object.Active = false;
        callback?.Invoke();
    }
}
