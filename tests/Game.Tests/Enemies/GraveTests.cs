/*
 * Runs the full Village to check how graves appear, send out enemies, are destroyed and turn into
 * stronger ones. Most tests go to 18 o'clock, when the graves of the day appear, keep one of them
 * through Lone, and move the hero to or away from it. Risen then finds the enemies near that
 * grave, so it depends on the other graves having been removed.
 */
namespace Fenholt.Tests;

/// <summary>Uses the graves of the full level.</summary>
public class GraveTests
{
    /// <summary>
    /// The columns are the day, the graves present before nightfall, and the zombie and juggernaut
    /// graves after it. On day 5 one grave is there by day, and 3 + 1 are there in the evening.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 2, 0)]
    [InlineData(3, 0, 2, 0)]
    [InlineData(5, 1, 3, 1)]
    [InlineData(8, 1, 2, 2)]
    public void Nightfall_creates_the_graves_of_the_day(int day, int byDay, int ofZombies, int ofJuggernauts)
    {
        using var level = new Village(village => village.Try.day_num = day);
        level.Run(0.5f);
        Assert.Equal(byDay, Graves(level).Count);
        level.GoToHour(18);
        level.Run(0.5f);
        Assert.Equal((ofZombies, ofJuggernauts), (Graves(level).Count(IsOf(GraveType.ZombieGrave)), Graves(level).Count(IsOf(GraveType.JuggernautGrave))));

        static Func<Grave, bool> IsOf(GraveType type) => grave => grave.graveType == type;
    }

    [Fact]
    public void A_grave_sends_zombies_once_when_the_hero_comes_near()
    {
        using var level = new Village();
        level.GoToHour(18);
        var (grave, hurt) = (Lone(level), 0);
        level.Run(5);
        // Five seconds without the hero nearby must not wake the grave.
        Assert.Empty(Risen(level, grave));
        level.Hero.Position = grave.Position;
        level.Hero.onReceiveDamage.AddListener(() => hurt++);
        (level.Hero.Health, level.Hero.attack.targetLayers) = (1e6f, []);

        Assert.True(level.RunUntil(() => Risen(level, grave).Count == 1, 1));
        // The zombie is still climbing and cannot be hit yet.
        Assert.False(Risen(level, grave)[0].Get<Collider>()!.IsPresent);
        level.Run(20);
        // The hero stays beside the grave all the time, so a count of three shows that it does not
        // start again.
        Assert.Equal(3, Risen(level, grave).Count);
        Assert.All(Risen(level, grave), zombie => Assert.Equal((Battlefield.Numbers("zombie").max_hp, -4), (zombie.Health, zombie.Position.Y)));
        Assert.True(hurt > 10);
    }

    /// <summary>An enemy that is still climbing must neither disappear nor stay invulnerable.</summary>
    [Fact]
    public void A_destroyed_grave_releases_the_climbing_zombie()
    {
        using var level = new Village();
        level.GoToHour(18);
        var grave = Lone(level);
        level.Hero.Position = grave.Position;
        level.Hero.IsImmortal = true;
        Assert.True(level.RunUntil(() => Risen(level, grave).Count == 1, 1));
        // Half a second leaves the first zombie in the middle of its climb when the grave is
        // destroyed.
        level.Run(0.5f);
        Assert.True(grave.Require<StruckProp>().ReceiveDamage(1000, DamageType.Default));
        level.Run(0.1f);
        var zombie = Risen(level, grave)[0];
        // It is put on the ground with its collider present, 0.1 seconds after the grave's end.
        Assert.Equal((-4, true), (zombie.Position.Y, zombie.Get<Collider>()!.IsPresent));
        level.Run(3);
        Assert.False(grave.Object.Active);
        Assert.Single(Risen(level, grave));
    }

    [Fact]
    public void Woodcutters_can_remove_a_grave_by_day()
    {
        // On this day a single grave stands in daylight, which Single() relies on.
        using var level = new Village(static village => village.Try.day_num = 4);
        level.Run(0.5f);
        var grave = Graves(level).Single();
        var pig = level.World.Scenes.Active.FindAll<WoodCutterObject>()[0];
        level.Hero.movement.Position = grave.Position;
        pig.Movement.Position = grave.Position with { X = grave.Position.X + 3 };
        // The short runs let the new positions, and then the recruitment, take effect before the
        // next step.
        level.Run(0.2f);
        level.Hero.recruitSystem.TryAddToBack(pig);
        level.Run(0.2f);
        level.Hero.recruitSystem.GiveOrder();
        Assert.True(level.RunUntil(() => grave.DamageableObject.Health <= 0, limit: 45));
        Assert.Empty(Risen(level, grave));
        // The woodcutter must also be released from his work once the grave is gone.
        Assert.True(level.RunUntil(() => !pig.HasWorkZone, limit: 1));
    }

    [Fact]
    public void A_grave_turns_into_a_stronger_one_only_out_of_view()
    {
        using var level = new Village();
        level.GoToHour(18);
        var grave = Lone(level);
        // One day is enough for the change, so a single passage through the morning to the next
        // evening makes the grave ready.
        grave.Require<GraveEvolution>().daysToEvolution = 1;
        level.Hero.Position = grave.Position with { X = grave.Position.X + 10 };
        level.Hero.IsImmortal = true;
        level.Run(1);
        level.Day.dayTime = new DayTime(0, 5, 0, 0);
        level.Run(0.1f);
        level.GoToHour(18);
        level.Run(1);
        // The time has come, but the hero is only 10 units away, so the grave must wait.
        Assert.True(grave.Object.Active);

        level.Hero.Position = grave.Position with { X = 0 };
        level.Run(1);
        Assert.False(grave.Object.Active);
        // The stronger grave takes over the exact position of the old one.
        Assert.Contains(Graves(level), other => other.graveType == GraveType.JuggernautGrave && other.Position.X == grave.Position.X);
    }

    /// <summary>
    /// Sorted from left to right, which makes the first element the leftmost grave.
    /// </summary>
    static List<Grave> Graves(Village level) => [.. level.World.Scenes.Active.FindAll<Grave>().OrderBy(static grave => grave.Position.X)];

    /// <summary>
    /// Keeps the leftmost grave and destroys the others, so that enemies found later can be traced
    /// to one source.
    /// </summary>
    static Grave Lone(Village level)
    {
        var graves = Graves(level);
        foreach (var other in graves.Skip(1)) other.Object.Destroy();
        return graves[0];
    }

    /// <summary>
    /// Counts enemies within 20 units of the grave that are not marked isUsed.
    /// </summary>
    static List<Enemy> Risen(Village level, Grave grave) =>
        [.. level.World.Scenes.Active.FindAll<Enemy>().Where(enemy => !enemy.isUsed && MathF.Abs(enemy.Position.X - grave.Position.X) < 20)];
}
