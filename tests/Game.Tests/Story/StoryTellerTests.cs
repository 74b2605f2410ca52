/*
 * Checks how the story's speeches share the screen and the use key with everything else: offers,
 * enemies, lessons, clips, alerts and the rising moon. Each test first waits until the day's own
 * speech has ended, except the one about the moon, and then starts speeches through StoryTeller.
 * The results are read from the dialogue box, where panelOpened tells what is visible, while
 * IsSpeaking stays true for a speech that is only interrupted.
 */
namespace Fenholt.Tests;

public class StoryTellerTests
{
    /// <summary>
    /// Days are counted from 0, so the last one is one less than their number.
    /// </summary>
    const int DayWithoutLessons = 4, LastDay = SetData.DayCount - 1;

    [Fact]
    public void The_use_key_turns_pages_without_buying_and_enemies_interrupt_a_speech()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (story, box) = (game.Find<StoryTeller>(), game.Find<MajorDialogueBox>());
        Assert.True(game.RunUntil(() => !story.IsSpeaking, 20));
        // The hero stands at a building that is for sale, so that a press which is not taken by
        // the speech could spend coins.
        var forSale = game.Find<PanelKeys>().panels.First(static panel => panel.building.state == Building.State.NotConstructed);
        game.GoTo(forSale.building.Position.X);
        var coins = game.User.resources.tryGetResourceCount(DataStrings.Resources.coins);
        story.Tell([new("One, and it takes its time. It takes more than a second to be written."), new("Two.")], isAsked: true);
        Assert.True(game.RunUntil(() => box.DialogueAppearer.panelOpened, 3));
        // Long enough for the key to be accepted again, but short enough for the long first line
        // to be still in progress.
        game.Run((float)UseKey.Rest);
        // The first press completes a line that is still being typed.
        game.Tap(Key.F);
        Assert.Equal((0, false), (box.DialogueController.conversationIndex, box.DialogueController._dialoguePlayer.IsPlaying));
        game.Tap(Key.F);
        Assert.Equal((1, coins), (box.DialogueController.conversationIndex, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins)));

        var zombie = game.Find<ObjectPool>().GetPooledObject("zombie")!;
        zombie.Object.SetActive(true);
        zombie.Position = new(game.Find<Player>().Position.X + 6, Landscape.Ground, 0);
        game.Run(0.5f);
        // The box closes for the zombie six units away, but the speech is not lost and has to
        // return once the enemy is dead.
        Assert.Equal((false, true), (box.DialogueAppearer.panelOpened, story.IsSpeaking));
        zombie.ReceiveDamage(10000, IDamageable.DamageType.Natural);
        Assert.True(game.RunUntil(() => box.DialogueAppearer.panelOpened, 5));

        while (box.DialogueAppearer.panelOpened) game.Tap(Key.F);
        // One more press directly after the last page, when a hasty player would buy by mistake.
        game.Tap(Key.F);
        Assert.Equal(coins, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
    }

    [Fact]
    public void A_click_completes_the_line_before_it_turns_the_page()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (story, box) = (game.Find<StoryTeller>(), game.Find<MajorDialogueBox>());
        Assert.True(game.RunUntil(() => !story.IsSpeaking, 20));
        story.Tell([new("One, and it takes its time. It takes more than a second to be written."), new("Two.")]);
        Assert.True(game.RunUntil(() => box.DialogueAppearer.panelOpened, 3));
        var (pages, click) = (box.DialogueController, box.DialogueAppearer._dialogueBox.Require<Button>().onClick);
        // The first click can only be tested while the line is still being written, so this is
        // checked before it.
        Assert.True(pages._dialoguePlayer.IsPlaying);
        click.Invoke();
        Assert.Equal((0, false), (pages.conversationIndex, pages._dialoguePlayer.IsPlaying));
        click.Invoke();
        Assert.Equal(1, pages.conversationIndex);
    }

    [Fact]
    public void Speeches_that_start_together_are_shown_completely_one_after_another()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (story, box, alerts) = (game.Find<StoryTeller>(), game.Find<MajorDialogueBox>(), game.Find<AlertsQueueHolder>());
        Assert.True(game.RunUntil(() => !story.IsSpeaking, 20));
        var (lesson, clips) = (game.Find<TutorialManager>().UIElements, game.Find<TutorialVideoController>());
        List<string> told = [];

        // Several sources start before any of them can finish. The callback writes into the same
        // list as the texts, so its place there shows that it runs after the second page and
        // before the next speech.
        story.Tell([new("Elder, page one."), new("Elder, page two.")], then: () => told.Add("elder is done"));
        game.Find<BuyFuncEventExtender>().Buy();
        var legend = game.Find<DialogueToTriggerZoneBinder>();
        game.GoTo(legend.Position.X);
        legend.StartDialogue();
        alerts.QueueAlert([new("Alert!")]);
        game.Find<TutorialVideosBinder>().ShowTutorial();
        game.Run(0.6f);
        Assert.True(box.DialogueAppearer.panelOpened);
        // A lesson in the middle of a speech hides the box and is then the only voice. The key
        // pressed meanwhile must not turn the hidden page, since "Elder, page one." is still
        // expected first in the list.
        ShowLesson(true);
        game.Run(0.3f);
        Assert.Equal((false, 1), (box.DialogueAppearer.panelOpened, Voices()));
        game.Tap(Key.Right);
        ShowLesson(false);

        // Ends at eight entries, or earlier if nothing appears for two seconds, in which case the
        // comparison shows what is missing.
        while (told.Count < 8 && game.RunUntil(() => Voices() > 0, 2))
        {
            Assert.Equal(1, Voices());
            // Three seconds let the line be written to its end, because Read takes the text that
            // the label shows at that moment.
            game.Run(3);
            told.Add(clips.ShowingTutorial ? "clip" : Read());
            game.Tap(clips.ShowingTutorial ? Key.Enter : Key.Right);
        }
        // The alert was queued before the last clip was requested, yet it is expected after both
        // clips.
        Assert.Equal(
            [
                "Elder, page one.",
                "Elder, page two.",
                "elder is done",
                .. TalesValues.OfTheTemple.Select(static line => line.Text.Words()),
                "clip",
                "clip",
                "Alert!",
            ],
            told);

        // Counts the places that can show a text, so that 1 means that none of them overlap.
        int Voices() => new[]
        {
            lesson.mainFrame.Object.ActiveInHierarchy,
            clips.panel.Object.Active,
            box.DialogueAppearer.panelOpened,
            game.Find<AlertsDialogueBox>().DialogueAppearer.panelOpened,
        }.Count(static speaks => speaks);

        void ShowLesson(bool isShown)
        {
            // The frame is visible only if all objects above it are active too, so these are
            // switched on in both cases. Hiding switches off the frame alone.
            for (var above = lesson.mainFrame.Object; above is not null; above = above.Transform.Parent?.Object)
                above.SetActive(isShown || above != lesson.mainFrame.Object);
        }

        string Read()
        {
            // If the story's box is closed, the text must be in the box for alerts. Tags are
            // removed so that plain words are compared: "<b>Two</b>" becomes "Two".
            var player = box.DialogueAppearer.panelOpened ? box.DialogueController._dialoguePlayer : game.Find<AlertsDialogueBox>().DialoguePlayer;
            return System.Text.RegularExpressions.Regex.Replace(player.Require<Label>().Text, "<[^>]*>", "");
        }
    }

    [Fact]
    public void News_of_an_attack_stay_long_enough_while_a_speech_waits_for_its_end()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (story, alert) = (game.Find<StoryTeller>(), game.Find<BarricadeAlert>());
        Assert.True(game.RunUntil(() => !story.IsSpeaking, 20));
        game.Find<ObjectPool>().GetPooledObject("zombie")!.Position = new(80, Landscape.Ground, 0);
        alert.AlertMonstersRight();
        Assert.True(game.RunUntil(() => story.IsTelling(alert.monstersAttackingRight), 2));
        story.Tell([new("You need more sacks.")], hasTime: true);
        // Half a second before its normal end the news must still be there, although another
        // speech has been waiting almost from the start.
        game.Run(alert.alertQueue._disappearTime - 0.5f);
        Assert.True(story.IsTelling(alert.monstersAttackingRight));
    }

    [Fact]
    public void A_speech_is_hidden_while_the_red_moon_rises_and_continues_afterwards()
    {
        using var game = new NewcomersGame(LastDay);
        var (story, box, day) = (game.Find<StoryTeller>(), game.Find<MajorDialogueBox>().DialogueAppearer, game.Find<DayNightCycle>());
        // The clock is set to ten minutes before six, so the moon rises soon after the speech has
        // begun and the test need not run a whole day.
        day.dayTime = day.dayTime with { H = 17, M = 50 };
        story.Tell([new("Well done! Here, take these. I have no use for coins at my age, and even less for the moon.")], isAsked: true);
        Assert.True(game.RunUntil(() => box.panelOpened, 3));
        // ShowsSigns turning false marks the start of the scene with the moon. The box gets 0.1
        // seconds to close, and later up to ten seconds to open again with the speech.
        Assert.True(game.RunUntil(() => !game.World.Drawing.ShowsSigns, 10));
        game.Run(0.1f);
        Assert.False(box.panelOpened);
        Assert.True(game.RunUntil(() => box.panelOpened, 10));
    }
}
