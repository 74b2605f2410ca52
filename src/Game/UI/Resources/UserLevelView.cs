/*
 * Shows the chosen hero's level and experience bar. Each change of experience creates an icon
 * animation and puts it in a queue, so that only one plays at a time. When its icons land,
 * ShowLevelUps fills the bar and finally calls PlayNext, which starts the next animation or marks
 * the view as idle. Construct must run before Init, because Init reads the hero from the data
 * service.
 */
using System.Globalization;

namespace Fenholt.UI;

/// <summary>Shows the hero's level. Icons for new experience fly in and fill the bar.</summary>
public sealed class UserLevelView : Component
{
    /// <summary>
    /// The number of icons is gettedExp / 10, kept between 2 and 12: 60 gives 6, 5 gives 2 and 500
    /// gives 12.
    /// </summary>
    const int LeastIcons = 2, MostIcons = 12, ExperienceAnIcon = 10;
    const float AlmostFull = 0.85f, LastStretchSeconds = 0.3f, EmptySeconds = 0.15f, NextLevelPause = 0.25f;

    public required Image progressImage;
    public required Label currentLevelText;
    public required ResourceConfig resourceConfig;
    public required SceneObject canvas;
    public SoundProvider? levelUpSounds;
    public int gettedExp = 60;
    public float xpBarAnimDuration = 0.2f;
    public int xpToAdd = 10;

    readonly Queue<KeepResourceAnim> _waiting = [];
    UserDataAccessService _dataAcessServc = null!;
    SoundsPlayer _soundsPlayer = null!;
    UserInterface _userInterface = null!;
    HeroDataAccessor.LevelManager _heroLevelManager = null!;
    int _currentLevel;
    bool _animationIsPlaying;

    [Inject]
    public void Construct(SoundsPlayer soundsPlayer, UserDataAccessService dataAcessServc) =>
        (_soundsPlayer, _dataAcessServc) = (soundsPlayer, dataAcessServc);

    public void Init(UserInterface userInterface)
    {
        _userInterface = userInterface;
        _heroLevelManager = _dataAcessServc.progress.getCurrentChoosedHero()!.levelManager;
        ShowLevel(_heroLevelManager.level);
        // The cast prevents integer division, which would give 0 for any unfinished level. For
        // example, 30 of 120 gives 0.25.
        progressImage.FillAmount = (float)_heroLevelManager.xp / _heroLevelManager.xpToNextLevel;
        _heroLevelManager.onLevelProgressChange += ExpirienceChanged;
    }

    public void IncreaseXP() => _heroLevelManager.AddXP(xpToAdd);

    void ExpirienceChanged(float progress, int levelsGained)
    {
        var count = Math.Clamp(gettedExp / ExperienceAnIcon, LeastIcons, MostIcons);
        var gain = Object.Add(new KeepResourceAnim());
        var hasLanded = false;
        gain.Initialize(count, _userInterface, _soundsPlayer, () =>
        {
            // Only the first landing starts the bar. Another start would call PlayNext again and
            // play two queued animations at once.
            if (hasLanded) return;
            hasLanded = true;
            StartRoutine(ShowLevelUps(progress, levelsGained));
        });
        _waiting.Enqueue(gain);
        if (!_animationIsPlaying) PlayNext();
    }

    void PlayNext()
    {
        // An empty queue sets the flag to false, and the next gain then starts at once.
        _animationIsPlaying = _waiting.TryDequeue(out var next);
        if (_animationIsPlaying) StartRoutine(next!.CreateResAndPlay(resourceConfig, canvas, singleRes: false));
    }

    IEnumerator<Wait> ShowLevelUps(float progress, int ups)
    {
        Log.Info("Level ups called");
        // Several levels gained together are shown as one: from 3 to 5 the bar fills once and the
        // label changes straight to 5. A queued gain that comes later finds the level already
        // shown and skips this step.
        if (_currentLevel < _heroLevelManager.level)
        {
            var seconds = progressImage.FillAmount >= AlmostFull ? LastStretchSeconds : xpBarAnimDuration;
            var level = _currentLevel = _heroLevelManager.level;
            _soundsPlayer.PlayOneTime(levelUpSounds);
            progressImage.FillTo(1, seconds).Unscaled().OnComplete(() =>
            {
                progressImage.FillTo(0, EmptySeconds).Unscaled();
                ShowLevel(level);
            });
            // The pause must outlast the emptying, which starts when the bar is full. With a fill
            // of 0.2 seconds, the bar is empty after 0.35 and this wait ends after 0.45.
            yield return Wait.RealSeconds(seconds + NextLevelPause);
        }
        for (; ups >= 0; ups--) yield return Wait.For(progressImage.FillTo(progress, xpBarAnimDuration).Unscaled());
        PlayNext();
    }

    void ShowLevel(int level)
    {
        _currentLevel = level;
        currentLevelText.Phrase = Phrase.Of("hero.level", ("level", level));
    }
}
