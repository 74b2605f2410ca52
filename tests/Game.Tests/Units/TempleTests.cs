/*
 * Takes the temple from the first sacrifice to the monk: S sends a pig to the pole, the hint
 * appears when it kneels, and F lights the fire. After the third fire a monk joins the village. A
 * pig leaves the unit count when it kneels and not when it burns, so a kneeling pig has to survive
 * a load through the temple's saved state.
 */
namespace Fenholt.Tests;

public class TempleTests
{
    [Fact]
    public void Three_sacrificed_pigs_bring_a_monk()
    {
        using var field = Village.InPeace();
        var temple = Build(field);
        field.GoTo(-60);
        // The second pig is an archer, since the temple takes different trades.
        for (var i = 0; i < 3; i++) field.Spawn(i == 1 ? "archer" : "woodcutter", -61);
        field.Press(Key.W);
        field.Run(1);
        // Three pigs are lost and one monk is gained, so the count ends at before - 3 + 1 = before
        // - 2.
        var before = field.Map.units.unitsCount;
        for (var i = 0; i < 3; i++)
        {
            // While no pig kneels, the use key is free for other objects.
            Assert.Null(UseKey.Nearest(temple.Position.X));
            field.Press(Key.S);
            // No other pig is taken while the first one is on its way.
            field.Press(Key.S);
            Assert.True(field.RunUntil(() => temple.hint.Active, limit: 4));
            // The count has already fallen before the fire: by 1 in the first round, by 2 in the
            // second.
            Assert.Equal(before - i - 1, field.Map.units.unitsCount);
            Assert.Null(field.World.Scenes.Active.Find<Monk>());
            field.Press(Key.F);
            Assert.False(temple.hint.Active);
            // Calls the remaining pigs back, so that the next round has someone to send.
            field.Press(Key.W);
            // Meanwhile the sign does not ask for another pig.
            Assert.Equal((true, true), (temple.RecruitOnPole, temple.hintBar!.secondaryPanelActive));
            // The pole must be empty again before the next round starts.
            field.Run(8);
            Assert.Equal((false, false), (temple.RecruitOnPole, temple.hintBar.secondaryPanelActive));
        }
        Assert.Equal("monk", field.World.Scenes.Active.Find<Monk>()!.unitTypeID);
        Assert.Equal((before - 2, false, 0), (field.Map.units.unitsCount, temple.RecruitOnPole, temple.templeZone.RecruitsOnSpot));
    }

    [Fact]
    public void A_kneeling_pig_still_waits_for_its_fire_when_the_player_returns()
    {
        using var field = Village.InPeace();
        var temple = Build(field);
        field.GoTo(-60);
        field.Spawn("woodcutter", -61);
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => temple.hint.Active, limit: 4));

        field.Load();
        temple = Build(field);
        field.GoTo(-60);
        // The pig kneels again although no fire has been counted yet.
        Assert.Equal((true, true, 0), (temple.defaultPig.Active, temple.hint.Active, field.Try.temple_fires));
        // The fire counts at once and not when it has burnt down, so the next load finds no pig at
        // the pole.
        field.Press(Key.F);
        Assert.Equal((false, 1), (temple.hint.Active, field.Try.temple_fires));

        field.Load();
        temple = Build(field);
        field.Run(0.1f);
        Assert.False(temple.defaultPig.Active);
    }

    /// <summary>
    /// Creates the temple in the scene that is active now, so it is needed again after each load,
    /// and older references must be replaced.
    /// </summary>
    static Temple Build(Village field) =>
        field.World.Scenes.Active.Container.Create(Templates.Temple, new Vector3(-58, -4, 0)).Require<Temple>();
}
