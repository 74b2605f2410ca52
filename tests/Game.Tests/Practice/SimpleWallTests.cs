/*
 * Sets up a simple wall on a field without a hero and checks its damage stages, its repair and the
 * tar pit beside it. Build returns the field, the wall and a list that fills as the stages change;
 * each test disposes of the field with using.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public class SimpleWallTests
{
    static (Village Field, Barricade Wall, List<int> Stages) Build(float x, bool withTar = false)
    {
        var field = Village.WithoutHero();
        var stages = new List<int>();
        // The first stage records nothing; the later two add their number to the list.
        var stage = new SpriteStage { stages = [null, null, null], onSpriteChange = [[], [() => stages.Add(1)], [() => stages.Add(2)]] };
        var tar = new SceneObject("Tar")
        {
            Active = withTar,
            Layer = CollisionLayers.Prop,
            Components = { new TarPit { tarBurn = Templates.Burn, burnTime = 2 }, new BoxCollider { IsTrigger = true, Size = new(4, 4, 1) } },
        };
        var wall = new Barricade { MaxHealth = 100, tarPit = tar.Require<TarPit>() };
        field.World.Scenes.Active.Add(new SceneObject("Wall")
        {
            Position = new(x, -4, 0),
            Layer = CollisionLayers.Structure,
            Components = { wall, new StagingDestruction(), stage, new SpriteRenderer() },
            Children = { tar },
        });
        field.Run(0.2f);
        return (field, wall, stages);
    }

    [Fact]
    public void A_simple_wall_shows_its_damage_faces_outward_and_disappears_when_destroyed()
    {
        var (field, wall, stages) = Build(60);
        using (field)
        {
            Assert.Equal(-1, wall.Transform.LocalScale.X);
            // Health goes from 100 to 67, 57 and 27, and each of the two later stages is reported
            // once.
            foreach (var blow in (float[])[33, 10, 30])
            {
                Assert.False(wall.ReceiveDamage(blow, DamageType.Holy));
                field.Run(0.2f);
            }
            Assert.Equal([1, 2], stages);
            // From 27, healing by 100 stops at the maximum; at full health Heal returns false.
            Assert.True(wall.Heal(100));
            Assert.Equal((100, false), (wall.Health, wall.Heal(5)));
            wall.ReceiveDamage(100, DamageType.Default);
            Assert.False(wall.Object.Active);
        }
    }

    [Fact]
    public void Tar_in_front_of_a_badly_damaged_wall_burns_once_a_day()
    {
        var (field, wall, _) = Build(60, withTar: true);
        using (field)
        {
            var (zombie, pit) = (field.Send("zombie", 60.5f, health: 1e6f), wall.tarPit!);
            zombie.Movement.Enabled = false;
            // 70 leaves 30 of 100, which does not light the tar yet; one more point does.
            wall.ReceiveDamage(70, DamageType.Default);
            Assert.False(pit.IsBurning);
            wall.ReceiveDamage(1, DamageType.Default);
            field.Run(0.1f);
            Assert.True(pit.IsBurning && zombie.IsBurning);

            field.Run(2.2f);
            // The pit has burned out for today, so neither Burn nor the setter may light it again.
            pit.Burn(Templates.Burn);
            pit.IsBurning = true;
            Assert.False(pit.IsBurning);
            pit.Object.SetActive(false);
            field.Day.dayTime += 24 * 3600f;
            pit.Object.SetActive(true);
            pit.Burn();
            Assert.True(pit.IsBurning);
        }
    }
}
