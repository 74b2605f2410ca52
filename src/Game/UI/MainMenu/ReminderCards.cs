namespace Fenholt.UI;

/// <summary>Shows the reminders that were due while the player was away. A click on one starts the game.</summary>
public sealed class ReminderCards : Component
{
    /// <summary>Inactive until there is a reminder.</summary>
    public required Button[] _cards;
    public required MainMenuVeiw _menu;

    LocalNotifications _reminders = null!;

    [Inject]
    public void Construct(LocalNotifications reminders) => _reminders = reminders;

    protected override void OnFirstRun()
    {
        foreach (var (card, (id, channel)) in _cards.Zip(_reminders.TakeDelivered()))
        {
            var (title, text) = (card.Transform.Children[0].Object, card.Transform.Children[1].Object);
            title.Require<Label>().Phrase = Phrase.Of($"reminder.{channel}.title");
            text.Require<Label>().Phrase = Phrase.Of($"reminder.{channel}.text");
            card.Object.SetActive(true);
            card.onClick.AddListener(() =>
            {
                _reminders.Open(id);
                _menu.PlayButtonClicked();
            });
        }
    }
}
