/*
 * Holds the two steps between the reward and the map. WinWindows passes each Show the action that
 * leads on, and that action closes the window, so neither window closes itself.
 */
namespace Fenholt.UI;

public sealed partial class WinWindows
{
    /// <summary>The step in which a talent for the rest of the set is won.</summary>
    public sealed class RouletteWindow
    {
        public required SceneObject windowHolder { get; init; }
        public required RouleteManager roulette { get; init; }

        Action? _whenFinishedAction;

        public void Show(Action whenFinishedAction)
        {
            _whenFinishedAction = whenFinishedAction;
            windowHolder.SetActive(true);
            roulette.OnSkillSelected += TalentChosen;
        }

        public void Close() => windowHolder.SetActive(false);

        /// <summary>
        /// The roulette shrinks to nothing within a quarter of a second, and only then does the
        /// next step begin.
        /// </summary>
        public void TalentChosen(SpawnedTalent chosenTalent) =>
            roulette.MainObject.Transform.ScaleTo(new Vector3(0, 0, 1), 0.25f).Unscaled().OnComplete(() => _whenFinishedAction?.Invoke());
    }

    /// <summary>The step in which a perk is picked.</summary>
    public sealed class PerkRouletteWindow
    {
        public required SceneObject windowHolder { get; init; }
        public required CardManager roulette { get; init; }
        public required Button nextBut { get; init; }
        /// <summary>
        /// If false, a pick leaves the window open and only the next button leads on.
        /// </summary>
        public bool cloaseAfterChooseOfPerk { get; init; }

        Action? _whenFinishedAction;

        /// <summary>
        /// Call it once per window, because the handlers added here remain after Close.
        /// </summary>
        public void Show(Action whenFinishedAction)
        {
            _whenFinishedAction = whenFinishedAction;
            windowHolder.SetActive(true);
            roulette.onPerkPicked += PerkPicked;
            nextBut.onClick.AddListener(whenFinishedAction);
        }

        public void Close() => windowHolder.SetActive(false);

        public void PerkPicked()
        {
            if (cloaseAfterChooseOfPerk) _whenFinishedAction?.Invoke();
        }
    }
}
