/*
 * Checks the hints that tell the player which key to use: when they appear, when they go and which
 * words they take. The hints of a building and the key prompts run in small worlds from
 * TestLevel.With, the hints for the pig and the chest in a PlayedGame. Labels fade in and out, so
 * the tests let some time pass and judge by the alpha of a label whether it is shown.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public class HintTests
{
    [Fact]
    public void Hints_of_a_building_can_change_while_the_hero_stands_at_it()
    {
        var bar = new SwitchableHintBar { panel = [Hint("first")], secondaryPanel = [Hint("second")] };
        // The bar sits on the building, but its hints are looked for below this canvas, so the bar
        // has to create them there.
        var canvas = new SceneObject("Canvas") { Components = { new Canvas(), new MainCanvas() } };
        var world = TestLevel.With(canvas, new SceneObject("Building") { Components = { bar } });
        Assert.Equal("", Shown());

        bar.PlayerEnterTrigger();
        Assert.Equal("first", Shown());
        bar.SwitchToSecond();
        Assert.Equal("second", Shown());
        bar.PlayerExitTrigger();
        // Switching while the hero is away must show nothing, but it is remembered: the bar goes
        // from the second panel back to the first, which appears at the end.
        bar.SwitchPanel();
        Assert.Equal("", Shown());
        bar.PlayerEnterTrigger();
        bar.DisableHints();
        // Enabling alone does not bring the hint back, although the hero has not left. It takes
        // another entry.
        bar.EnableHints();
        Assert.Equal("", Shown());
        bar.PlayerEnterTrigger();
        Assert.Equal("first", Shown());

        // Waits for the fading to finish and counts only labels with an alpha of exactly 1, so a
        // half-faded hint is not reported.
        string Shown()
        {
            world.Run(0.5f);
            return string.Join(" ", canvas.GetAllBelow<Label>().Where(label => label.Color.A == 1).Select(label => label.Text));
        }

        static Template Hint(string text) =>
            new(text, () => new SceneObject { Components = { new BaseHint(), new Label { Text = text }, new TextDisappear() } });
    }

    [Fact]
    public void The_key_to_call_a_pig_is_shown_until_the_player_knows_it()
    {
        using var game = new PlayedGame(day: 1);
        game.Run(1);
        var (scene, hero) = (game.Scene, game.Scene.Find<Player>()!);
        Meet(40);
        Assert.Contains("W – come with me!", Words());
        // Eight short calls are enough for the key to count as known. The next pig is met at
        // another place, away from the first one.
        for (var times = 0; times < 8; times++) game.Hold(Key.W, 0.1f);
        Meet(70);
        Assert.DoesNotContain("W – come with me!", Words());

        void Meet(float x)
        {
            hero.movement.Position = hero.Position with { X = x };
            // The pig appears 1.5 to the right of the hero, so he has to face that way.
            hero.movement.RotateRight();
            game.Run(0.5f);
            scene.Find<UnitsGlobalManager>()!.spawner.CreateAndSpawnUnit("woodcutter", x + 1.5f);
            game.Run(1);
        }

        string[] Words() => [.. scene.FindAll<Label>().Where(static label => label.Color.A > 0.5f).Select(static label => label.Text)];
    }

    [Fact]
    public void A_click_on_the_hint_of_the_use_key_works_like_the_key()
    {
        using var game = new PlayedGame(day: 1);
        game.Run(0.5f);
        var (hero, chest) = (game.Scene.Find<Player>()!, game.Scene.Find<GiftChest>()!);
        // The hint may be inactive while the hero is away, so the search includes inactive
        // objects.
        var sign = chest.Object.GetBelow<UseKeyHint>(includeInactive: true)!;
        hero.movement.Position = chest.Position - new Vector3(8, 0, 0);
        Assert.False(IsOpenAfterClick());
        hero.movement.Position = chest.Position;
        Assert.True(IsOpenAfterClick());

        bool IsOpenAfterClick()
        {
            game.Run(1);
            // The place on the screen depends on the camera, so it is calculated only after the
            // camera had a second to follow the hero.
            game.World.Input.MovePointer(game.World.Drawing.Camera!.WorldToScreen(sign.Position + new Vector3(0, 0.9f, 0)));
            game.Run(0.05f);
            game.Hold(Key.MouseLeft, 0.05f);
            game.Run(2.2f);
            return game.Scene.Find<UpgradesManager>()!.SelectionProccess;
        }
    }

    /// <summary>
    /// The label Q on the A key selects the AZERTY text, and any other label tried here, such as Ä,
    /// the usual one. The mouse counts as part of the keyboard, while a gamepad gets its own text
    /// whatever the label is.
    /// </summary>
    [Theory]
    [InlineData(Key.A, "A", "key")]
    [InlineData(Key.A, "Q", "touche")]
    [InlineData(Key.A, "Ä", "key")]
    [InlineData(Key.MouseLeft, "Q", "touche")]
    [InlineData(Key.GamepadSouth, "Q", "button")]
    public void Key_prompts_match_the_device_in_use(Key key, string labelOfA, string expected)
    {
        var prompt = new Label { Text = "as laid out" };
        var world = TestLevel.With(
            new SceneObject("Context") { Components = { new AdapterContext() } },
            new SceneObject("Prompt")
            {
                Components = { prompt, new InputTextAdapter { _keyboardText = "key", _AZERTYKeyboardText = "touche", _joystickText = "button" } },
            });
        world.Input.Add(new InputAction("Any", key));
        world.Input.LabelOfA = labelOfA;
        // Until a key is pressed the device is unknown, and the prompt keeps its text.
        Assert.Equal("as laid out", prompt.Text);
        world.Input.Press(key);
        world.Run(0.1f);
        Assert.Equal(expected, prompt.Text);
    }
}
