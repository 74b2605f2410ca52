namespace Fenholt.Tests;

public class DrummerTests
{
    [Fact]
    public void Fades_after_his_death_like_everybody()
    {
        using var field = Village.InPeace();
        var drummer = field.World.Scenes.Active.Find<DrummerObject>()!;
        drummer.ReceiveDamage(1e6f, DamageType.Default);
        Assert.True(field.RunUntil(() => drummer.Object.GetBelow<Rig>()!.Color.A < 0.5f, limit: 8));
    }

    [Fact]
    public void Drums_the_hero_well_while_he_hears_it_and_stays_where_it_is()
    {
        using var field = Village.InPeace();
        var (hero, drummer) = (field.Troop.Player, field.World.Scenes.Active.Find<DrummerObject>()!);
        var place = drummer.Position.X;
        Assert.Equal(2.5f, GainAt(place + 3) - GainAt(place + 40), tolerance: 1);
        field.GoTo(place);
        UnitObject? hearer = drummer;
        field.Squad.OnCallEnded += heard => hearer = heard;
        field.Press(Key.W);
        Assert.Null(hearer);
        field.GoTo(place + 40);
        field.Run(2);
        Assert.Equal((place, 0), (drummer.Position.X, field.Squad.BackRecruits.Count));

        float GainAt(float x)
        {
            field.GoTo(x);
            hero.Health = 50;
            field.Run(7);
            return (hero.Health - 50) / 7;
        }
    }
}
