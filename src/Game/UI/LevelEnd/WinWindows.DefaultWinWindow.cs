/*
 * Shows the coins, gems and experience of a won day and starts the next step once they are
 * collected. WinWindows calls Init, then Show, and after that ShowDoubled if the coins were
 * already paid twice. DoublePrize runs when the ad's reward is complete, Collect when the next
 * button is clicked, and both hand the multiplier to the same callback. The next step follows at
 * once or, if there are gains to animate, at the end of their animation.
 */
using System.Globalization;

namespace Fenholt.UI;

public sealed partial class WinWindows
{
    /// <summary>The reward of the day. The coins can be doubled before they are collected.</summary>
    public sealed class DefaultWinWindow
    {
        const int MostTicks = 25, TicksASound = 3, TickMilliseconds = 10;

        public required SceneObject windowHolder { get; init; }
        public required UIRect victoryText { get; init; }
        public required UIRect buttons { get; init; }

        /// <summary>Blocks the pointer while the window appears.</summary>
        public required SceneObject raycastBlocking { get; init; }
        public Label? caption { get; init; }

        /// <summary>The caption if enemies were left at dawn.</summary>
        public Phrase captionOfDawn { get; init; } = Phrase.Empty;

        /// <summary>The caption after the last day of a set.</summary>
        public Phrase captionOfSet { get; init; } = Phrase.Empty;

        /// <summary>Destroyed buildings and dead pigs of the night.</summary>
        public Label? losses { get; init; }

        /// <summary>Replaces the losses after the last day of a set, when they no longer matter.</summary>
        public Phrase whatStays { get; init; } = Phrase.Empty;
        public required Label coins { get; init; }
        public required Label gems { get; init; }
        public required Label xp { get; init; }
        public required UIRect resources { get; init; }
        public required Button nextButton { get; init; }
        public required OnClickShowAd showAd { get; init; }
        public required SoundProvider collectResources { get; init; }

        WinWindows _owner = null!;
        Action<int>? _buttonClicked;
        Action? _nextClickAction;
        int _multiplier = 1;

        public event Action? WindowShown;

        public void Init(WinWindows owner, Action<int> buttonClicked)
        {
            (_owner, _buttonClicked) = (owner, buttonClicked);
            // VictoryAnim scales the resources up to 1, so they have to start from nothing.
            resources.Transform.LocalScale = Vector3.Zero;
            showAd.OnRewardComplete.AddListener(DoublePrize);
            raycastBlocking.SetActive(true);
        }

        public void Show(Action nextClickAction, int addCoins, int addGems, float addXp)
        {
            _nextClickAction = nextClickAction;
            coins.Text = Whole(addCoins);
            gems.Text = Whole(addGems);
            xp.Phrase = Decimals.Write(addXp, "0.#");
            windowHolder.SetActive(true);
            VictoryAnim();
            nextButton.onClick.AddListener(Collect);
        }

        /// <summary>For coins that were doubled before the program ended.</summary>
        public void ShowDoubled()
        {
            // Also makes DoublePrize return early. Show must have run before, because the amount
            // is read back from the label: "40" becomes "80".
            _multiplier = 2;
            coins.Text = Whole(Number(coins.Text) * 2);
            showAd.Object.SetActive(false);
            nextButton.Object.Require<UIRect>().AnchoredPosition = Vector2.Zero;
            nextButton.Select();
        }

        public void StartAnimation()
        {
            resources.Object.SetActive(false);
            buttons.Object.SetActive(false);
        }

        public void VictoryAnim()
        {
            // The text moves for 1 second, longer than the buttons (0.6) and the resources (0.2 +
            // 0.34), so the pointer is released only when everything stands still. The moves are
            // relative, so a second call would shift the text and buttons by another 50.
            victoryText.AnchoredYTo(victoryText.AnchoredPosition.Y + 50, 1).Unscaled().OnComplete(() =>
            {
                raycastBlocking.SetActive(false);
                WindowShown?.Invoke();
            });
            buttons.AnchoredYTo(buttons.AnchoredPosition.Y - 50, 0.6f).Unscaled();
            resources.Transform.ScaleTo(1, 0.34f).After(0.2f).Unscaled();
        }

        public void DoublePrize()
        {
            if (_multiplier > 1) return;
            _multiplier = 2;
            // After a doubling the callback receives 2 here and 2 again in Collect. The number is
            // the total multiplier, not an addition to what was paid.
            _buttonClicked?.Invoke(_multiplier);
            // Both ends are read before the tween starts, because it overwrites the label they
            // come from.
            var (from, to) = (Number(coins.Text), Number(coins.Text) * 2);
            _owner.World.Tasks.Forget(PlayCollectedSound(to));
            _owner.World.Tweens.Run(coins, from, to, 0.5f, value => coins.Text = Whole((int)MathF.Round(value))).Unscaled();
            RectScale.DOSinglePulsoSharp(resources, 0.2f, new Vector2(1.1f), null).After(0.5f).Unscaled();
            showAd.Object.SetActive(false);
            nextButton.Select();
            RectMove.DOSingleMoveX(nextButton.Object.Require<UIRect>(), 0.25f, 0, Ease.InBack).Unscaled();
        }

        public async Task PlayCollectedSound(int to)
        {
            // 7 coins give 7 ticks with sounds at 0, 3 and 6. From 25 coins on there are 25 ticks
            // with 9 sounds, and for 0 there is no sound.
            for (var i = 0; i < Math.Min(to, MostTicks); i++)
            {
                if (i % TicksASound == 0) _owner._soundsPlayer?.PlayOneTime(collectResources);
                await _owner.World.Tasks.Delay(TickMilliseconds, _owner);
            }
        }

        public void Close()
        {
            windowHolder.SetActive(false);
            ForgetAnimations();
        }

        /// <summary>The counters exist longer than the level. Without this, a later gain would run the next step again.</summary>
        public void ForgetAnimations()
        {
            // The owner is null if Init never ran, as when GoOn resumes at the talent step and
            // that step closes this window.
            if (_owner?._resourceView is not { } view) return;
            view.OnAnimEnd -= _nextClickAction;
            view.LetFly();
        }

        void Collect()
        {
            // The payment comes first, so that its gains are already waiting when LetFly releases
            // them and AnimCount is checked.
            _buttonClicked?.Invoke(_multiplier);
            _owner.Collected();
            _owner._resourceView?.LetFly();
            // Without a gain there is no animation whose end could trigger the next step.
            if (_owner._resourceView is not { AnimCount: > 0 } view)
            {
                _nextClickAction?.Invoke();
                return;
            }
            StartAnimation();
            view.OnAnimEnd += _nextClickAction;
        }

        /// <summary>
        /// Whole and Number must use the same culture, because the coin label is parsed again when
        /// the prize is doubled.
        /// </summary>
        static string Whole(int number) => number.ToString(CultureInfo.InvariantCulture);
        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
