using Fenholt.Characters.Enemies.Melee.Vampires;
using Fenholt.Characters.PlayerCharacter;
using Fenholt.Engine;

namespace Fenholt.Tests.Units;

public class VampireKillTests
{
    [Fact]
    public void Stakes_a_lying_vampire_and_is_free_again_after_five_seconds()
    {
        using var field = new HeroField();
        var vampire = LaidVampire.Put(field.World, 1);
        field.Hold(Key.F, 0.1f);
        Assert.Equal(VampireState.Live, vampire.Vampire.VampireState);

        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        field.Hold(Key.F, 0.1f);
        Assert.Equal((VampireState.Dead, 1.5f), (vampire.Vampire.VampireState, field.Hero.Position.X));
        field.Hold(Key.D, 4.7f);
        Assert.Equal(1.5f, field.Hero.Position.X);
        field.Hold(Key.D, 0.5f);
        Assert.True(field.Hero.Position.X > 2);
    }

    [Fact]
    public void Whoever_comes_too_late_is_free_at_once()
    {
        using var field = new HeroField();
        var vampire = LaidVampire.Put(field.World, 1);
        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        vampire.Enabled = false;
        field.Hold(Key.F, 0.1f);
        field.Hold(Key.D, 0.5f);
        Assert.True(field.Hero.Position.X > 2);
        Assert.Equal(VampireState.Live, vampire.Vampire.VampireState);
    }
}
