namespace Fenholt.UI;

/// <summary>Shows the user's id. A click copies it, so that the player can send it to support.</summary>
public sealed class TextCopyBufferButton : UserButton
{
    UserDataAccessService _dataAccessService = null!;
    AppHost _host = null!;

    [Inject]
    void Construct(UserDataAccessService dataAccessService, AppHost host) => (_dataAccessService, _host) = (dataAccessService, host);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Require<Label>().Phrase = Phrase.Of("settings.uid", ("uid", _dataAccessService.dataAccessor.uid));
    }

    protected override void OnButtonClick() => _host.Copy(_dataAccessService.dataAccessor.uid);
}
