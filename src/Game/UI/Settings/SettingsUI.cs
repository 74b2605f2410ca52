/*
 * Joins the settings controls to sound, language, quality and the stored data. Initialize loads
 * the user's settings unless Apply has already supplied some, and OnFirstRun fills the drop-downs
 * and adds the listeners. From then on each choice is applied and written to _settingsData, so
 * Apply must have run before the player changes anything. Quality is also kept on the device, and
 * the start reads it from there. ActiveSettings and OnClose form a pair that holds and releases
 * the game's time.
 */
namespace Fenholt.UI;

/// <summary>
/// The user's settings for sound, language and picture. It exists as long as the program, applies the stored settings
/// and stores every change.
/// </summary>
public sealed partial class SettingsUI : Component, IInitializable
{
    /// <summary>
    /// Apply shows a toggle as on if the stored volume is at least 0, so On must not be negative
    /// and Off must be.
    /// </summary>
    const float On = 0, Off = -144; // decibels
    const string QualityKey = "Quality_Level";

    /// <summary>The length of " (en)" at the end of a language's name.</summary>
    const int CodeLength = 5;

    public required SceneObject settingsObject;
    public SceneObject? canvasUser;
    public required Toggle _mainMusic;
    public required Toggle _mainSounds;
    public required DropDown _locale;
    public required LanguageChangeHandler _languageChangeHandler;
    public required DropDown _qualities;
    public required Button _privatePolicity;
    public required AppExitButton _exit;
    public required Button _close;
    public required SoundProvider _clickSound;
    public required AudioMixerHandler _audioMixerHandler;
    public required QualityController _quality;

    UserDataAccessService _dataAccessoServc = null!;
    AppHost _host = null!;
    Preferences _preferences = null!;
    SoundsPlayer _soundsPlayer = null!;
    SettingsDataAccessor? _settingsData;

    public event Action? OnCloseSettings;

    public bool criticalService { get; init; }

    /// <summary>True if the player or the speed test has chosen a quality level.</summary>
    public bool IsQualityChosen => _preferences.Has(QualityKey);

    [Inject]
    public void Construct(UserDataAccessService dataAccessor, AppHost host, Preferences preferences, SoundsPlayer soundsPlayer) =>
        (_dataAccessoServc, _host, _preferences, _soundsPlayer) = (dataAccessor, host, preferences, soundsPlayer);

    public Task<OperationEndStatus> Initialize()
    {
        try
        {
            // Settings that were applied earlier are kept; loading here would replace them.
            if (_settingsData is null) Apply(_dataAccessoServc.getUserSettings());
            _exit.Init(_host, WillSave, ButtonClicked);
            return Task.FromResult(OperationEndStatus.Success);
        }
        catch (Exception error) { return Task.FromException<OperationEndStatus>(error); }
    }

    /// <summary>Applies these settings, and stores later changes in them.</summary>
    public void Apply(SettingsDataAccessor settings)
    {
        _settingsData = settings;
        // Show only updates the toggle, while the volume is set separately on the next line. The
        // player's click handler is not needed here.
        _mainMusic.Show(settings.music_volume >= 0);
        _audioMixerHandler.ChangeMusicVolume(settings.music_volume);
        _mainSounds.Show(settings.sound_volume >= 0);
        _audioMixerHandler.ChangeSoundVolume(settings.sound_volume);
        _languageChangeHandler.ChangeLanguage(settings.language);
        // Reads back the language in use, because ChangeLanguage ignores an invalid index.
        ShowLanguage();
    }

    public void ActiveSettings()
    {
        settingsObject.SetActive(true);
        // Time is held in the name of this component, and OnClose must release it with the same
        // object.
        World.Time.Hold(this);
    }

    public void ActiveCanvas() => canvasUser?.SetActive(true);

    /// <summary>Does not play the click that the player's own choice has.</summary>
    public void SetQualityValue(int index)
    {
        // Show is used because setting the value as a choice would run SetQuality and its click.
        _qualities.Show(index);
        KeepQuality(index);
    }

    public void ButtonClicked() => _soundsPlayer.PlayOneTime(_clickSound);

    protected override void OnFirstRun()
    {
        // Stored on the device and not with the user, who may play on several devices.
        _quality.Change(_preferences.GetInt(QualityKey, _quality.qlevel));
        // Cuts the code off the name: "English (en)" has 12 characters, and the first 7 leave
        // "English". Each name must therefore end in a space and a two-letter code in brackets.
        Fill(_locale, _languageChangeHandler.Locales.Select(static locale => (Phrase)locale.Name[..^CodeLength]));
        // With one language there is nothing to choose.
        _locale.Interactable = _languageChangeHandler.Locales.Count > 1;
        ShowLanguage();
        Fill(_qualities, Drawing.QualityLevels.Select(static (_, level) => Phrase.Of($"settings.quality.{level}")));
        _qualities.Show(_quality.qlevel);

        // The listeners are added last, so that filling the controls above neither plays clicks
        // nor stores anything.
        _locale.onValueChanged.AddListener(SetLocale);
        _qualities.onValueChanged.AddListener(SetQuality);
        _mainMusic.onValueChanged.AddListener(MusicValueChange);
        _mainSounds.onValueChanged.AddListener(SoundsValueChanges);
        _privatePolicity.onClick.AddListener(ButtonClicked);
        _close.onClick.AddListener(OnClose);
    }

    /// <summary>
    /// A failed last save always gives false, so the player is asked. Otherwise one source is
    /// enough: the save service, or a level in the current scenes that saves on exit.
    /// </summary>
    bool WillSave() =>
        !_dataAccessoServc.LastSaveFailed
        && (_dataAccessoServc.saving.dataWillSaveOnExit || World.Scenes.Find<LevelProgressStateHandler>() is { SavesOnExit: true });

    static void Fill(DropDown choice, IEnumerable<Phrase> options)
    {
        choice.Options.Clear();
        // The empty entry goes last, so that the index of each real option still matches its
        // locale or quality level.
        choice.Options.AddRange([.. options, ""]);
        choice.Refresh();
    }

    void ShowLanguage()
    {
        var locales = _languageChangeHandler.Locales;
        // If no locale has the current code, the selection stays as it is.
        for (var i = 0; i < locales.Count; i++)
            if (locales[i].Language.Code == World.Language.Code)
                _locale.Show(i);
    }

    void OnClose()
    {
        ButtonClicked();
        settingsObject.SetActive(false);
        World.Time.Release(this);
        // Raised last, so that listeners find the panel hidden and this component's hold on time
        // released.
        OnCloseSettings?.Invoke();
    }

    void SetLocale(int index)
    {
        ButtonClicked();
        _languageChangeHandler.ChangeLanguage(index);
        // Apply later passes this index back to ChangeLanguage, so it must refer to the same order
        // of locales.
        _settingsData!.language = index;
    }

    void SetQuality(int index)
    {
        ButtonClicked();
        KeepQuality(index);
    }

    /// <summary>
    /// Shared by the player's choice and SetQualityValue. Writing the preference also makes
    /// IsQualityChosen true from then on.
    /// </summary>
    void KeepQuality(int index)
    {
        _quality.Change(index);
        _preferences.SetInt(QualityKey, index);
        _settingsData!.quality = index;
    }

    void MusicValueChange(bool isOn)
    {
        ButtonClicked();
        // The toggle is stored as a volume: on becomes 0 and off becomes -144, and Apply turns the
        // sign back into a toggle state.
        var volume = isOn ? On : Off;
        _audioMixerHandler.ChangeMusicVolume(volume);
        _settingsData!.music_volume = volume;
    }

    void SoundsValueChanges(bool isOn)
    {
        ButtonClicked();
        var volume = isOn ? On : Off;
        _audioMixerHandler.ChangeSoundVolume(volume);
        _settingsData!.sound_volume = volume;
    }
}
