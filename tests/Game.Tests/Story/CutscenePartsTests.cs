/*
 * Checks separate parts that cutscenes are made of: a puppet that follows another rig, copies of
 * an object, positions copied by coordinate, and the rise of the red moon. The first tests build
 * just the objects they need, while the last one plays the ninth day up to nightfall.
 */
namespace Fenholt.Tests;

public class CutscenePartsTests
{
    [Fact]
    public void A_puppet_copies_the_parts_with_the_same_names()
    {
        // The rigs list their parts in opposite order, so matching them by index instead of by
        // name would fail.
        var (leading, led) = (Rig("Head", "Body"), Rig("Body", "Head"));
        var (puppeteer, puppet) = (new DirectTransformProvider(), new DirectTransformProvider());
        puppeteer.Initialize(leading.Transform);
        puppet.Initialize(led.Transform);
        using var world = TestLevel.With(
            leading,
            led,
            new("Hand") { Components = { puppeteer, puppet, new UnitPuppeteer { _puppetProvider = puppet, _puppeteerProvider = puppeteer } } });
        leading.Transform.Find("Head")!.Position = new(1, 2, 0);
        leading.Transform.Find("Body")!.LocalAngle = 30;
        world.Run(0.1f);
        Assert.Equal((new Vector3(1, 2, 0), 30f), (led.Transform.Find("Head")!.Position, MathF.Round(led.Transform.Find("Body")!.LocalAngle)));

        static SceneObject Rig(params string[] parts) => new("Rig") { Children = { parts.Select(static part =>
        {
            var limb = new SceneObject(part);
            limb.Add(new PuppetNode { NodeName = part, NodeTransforms = [limb.Transform] });
            return limb;
        }) } };
    }

    /// <summary>
    /// Each time the component is enabled it makes one batch, until the configured number of
    /// batches is reached: 3 batches of 2 give 6. With -1 there is no limit, so the first enabling
    /// and the four repeated ones give 5.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(3, 2, 6)]
    [InlineData(-1, 1, 5)]
    public void Copies_are_created_as_often_as_configured(int times, int atOnce, int copies)
    {
        // Has two kinds of component, of which the white list below lets only the renderer into
        // the copies.
        var original = new Template("Villain", static () => new() { Components = { new SpriteRenderer(), new Movement() } }).Build();
        var (donor, crowd) = (new DirectTransformProvider(), new SceneObject("Crowd"));
        donor.Initialize(original.Transform);
        var maker = new TransformDuplicator
        {
            _donorProvider = donor, _copiesParent = crowd.Transform, _duplicationTimes = times, _numberOfCopiesAtOneTime = atOnce,
            _maskAsWhiteList = true, _maskTypesProvider = new(new SpriteRenderer()),
        };
        using var world = TestLevel.With(original, crowd, new("Maker") { Components = { donor, maker } });
        // The tuple is assigned from left to right, so each pass disables the component and
        // enables it again.
        for (var i = 0; i < 4; i++) (maker.Enabled, maker.Enabled) = (false, true);
        Assert.Equal((copies, copies, 0), (crowd.Transform.ChildCount, crowd.GetAllBelow<SpriteRenderer>().Count, crowd.GetAllBelow<Movement>().Count));
    }

    [Fact]
    public void Coordinates_that_are_not_copied_stay_unchanged()
    {
        var (donor, follower) = (new SceneObject { Position = new(10, 0, 0) }, new SceneObject { Position = new(0, 2, 3) });
        // Only X is copied: 10 from the donor plus the offset of 1 gives 11. The offsets of 5 are
        // ignored, and Y and Z stay 2 and 3.
        Assert.Equal(
            new(11, 2, 3),
            new DonorTransformApplySettings(true, false, false, false).GetMixedPosition(donor.Transform, follower.Transform, new(1, 5, 5)));
    }

    [Fact]
    public void The_red_moon_rises_above_the_mountains_when_its_night_begins()
    {
        using var game = new PlayedGame(day: 9);
        // Six minutes before 18:00, when the night begins and the world is paused.
        game.GoToHour(17.9f);
        var moon = game.Scene.Find<BloodMoonController>()!.moon!;
        Assert.True(game.RunUntil(() => game.World.Time.IsPaused, limit: 10) && game.Scene.Find<DayNightCycle>()!.dayTime.H == 18);
        // The moon has to move during the pause, which ends only after it has risen.
        game.Run(1.6f);
        Assert.True(moon.Transform.LocalPosition.Y > 9.6f, $"It stands at {moon.Transform.LocalPosition.Y}");
        Assert.True(game.RunUntil(() => !game.World.Time.IsPaused, limit: 5));
    }
}
