/*
 * Checks in the full Village that packs hunt a hero who strays too far beyond his leftmost wall at
 * night. The wave event counts the packs, while the hero's distance and the hour are changed in
 * turn.
 */
namespace Fenholt.Tests;

public class NearMonstersTests
{
    [Fact]
    public void Enemies_are_sent_to_a_hero_who_is_far_from_his_walls_at_night()
    {
        using var level = new Village(village => village.Try.day_num = 0);
        var packs = 0;
        // Compares the contents of the lists, so other waves are not counted.
        level.Rules.Waves.OnWaveSpawnStart += wave => packs += wave.enemyList.SequenceEqual(WildsValues.LeftPack.enemyList) ? 1 : 0;
        level.Hero.IsImmortal = true;
        var wall = level.Rules.GameManager.LastLeftBase.Position.X;
        Put(wall - WildsValues.HuntedBeyond - 10);
        level.GoToHour(12);
        level.Run(2);
        Assert.Equal(0, packs);
        level.GoToHour(16);
        Assert.Equal(1, packs);
        // Two seconds before the interval ends there is still one pack; three more seconds go past
        // it.
        level.Run(WildsValues.HuntEvery - 2);
        Assert.Equal(1, packs);
        level.Run(3);
        Assert.Equal(2, packs);
        Assert.Contains(level.Enemies, static enemy => enemy.Get<EnemyAIBehaviourModifier>()!.Enabled);

        // Now 10 units inside the limit, so a full interval must bring nothing.
        Put(wall - WildsValues.HuntedBeyond + 10);
        level.Run(WildsValues.HuntEvery + 2);
        Assert.Equal(2, packs);

        void Put(float x) => level.Hero.movement.Position = new(x, -4, 0);
    }
}
