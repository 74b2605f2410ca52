/*
 * Covers two things that concern a whole troop: how little memory it allocates while it follows or
 * holds walls, and whether units return to their places on the next day. The first fills a village
 * with two units of each of seven types and measures single seconds. The second carries saved
 * places from one village into the records of another.
 */
namespace Fenholt.Tests;

public class TroopTests
{
    [Theory]
    [InlineData(12)]
    [InlineData(20)]
    public async Task Following_and_holding_walls_allocate_almost_nothing(int hour)
    {
        await Sounds.Load();
        using var field = Village.InPeace();
        field.GoTo(-150);
        // The first seven stand around the hero, from -152 to -146, and follow his call. The other
        // seven, of the same types, stand from 10 to 22, near the right wall.
        for (var i = 0; i < 14; i++) field.Spawn(KnownIds.Units[i % 7], i < 7 ? i - 152 : 2 * i - 4);
        field.Press(Key.W);
        field.GoToHour(hour);
        field.World.Input.Press(Key.D);
        // Calls, sounds and the way to the walls allocate at first, so the measuring starts when
        // the troop has settled.
        field.Run(8);
        // A sound or a growing list allocates now and then, so only what is allocated in every second counts.
        var least = long.MaxValue;
        for (var second = 0; second < 4; second++)
        {
            // Two seconds are measured while the hero walks and two after he has been told to
            // stop.
            if (second == 2) field.World.Input.ReleaseAll();
            // The counter belongs to the current thread. No await stands between the two readings,
            // so they can be compared.
            var before = GC.GetAllocatedBytesForCurrentThread();
            field.Run(1);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.InRange(least, 0, 200);
    }

    /// <summary>Engineers and villagers do not come to the walls by themselves.</summary>
    public static TheoryData<string> Trades => [.. KnownIds.Units.Except([DataStrings.Units.Engineer, DataStrings.Units.Villager])];

    [Theory]
    [MemberData(nameof(Trades))]
    public void Pigs_that_held_a_wall_or_followed_the_hero_do_so_on_the_next_day(string type)
    {
        // Declared outside the block, since the places must outlive the first village.
        var (wall, squad) = (("", 0, ""), ("", 0, ""));
        using (var today = Village.InPeace())
        {
            var (defender, follower) = (today.Spawn(type, 12), today.Spawn(type, -60));
            today.GoTo(-60);
            today.Press(Key.W);
            foreach (var hour in (int[])[16, 18])
            {
                today.GoToHour(hour);
                today.Run(4);
            }
            // Saving writes the places into the units' records, so PlaceOf must read them after
            // it.
            today.Save();
            (wall, squad) = (PlaceOf(defender), PlaceOf(follower));
        }
        // The places go into fresh records before the second village is built, so its units start
        // with them. The wall's record comes first, and below pigs[0] is expected to be the
        // defender.
        using var tomorrow = Village.InPeace(town =>
        {
            Keep(town, wall);
            Keep(town, squad);
        });
        // A new settlement has two woodcutters of its own, which would be mistaken for the
        // restored pigs when that trade is tested.
        var pigs = tomorrow.World.Scenes.Active.FindAll<UnitObject>()
            .Where(unit => unit.unitTypeID == type && unit.unitID != "woodcutter1" && unit.unitID != "woodcutter2")
            .ToArray();
        Assert.Equal((tomorrow.Town.RightLine.stacking, true), (pigs[0].Stacking, pigs[0].DefendingWalls));
        // Some trades stand in the front row and others in the back row, so either will do.
        Assert.Equal((true, true), (pigs[1].Occupied, tomorrow.Squad.FrontRecruits.Concat(tomorrow.Squad.BackRecruits).Contains(pigs[1])));

        void Keep(Village town, (string Group, int Position, string Target) place)
        {
            var attachment = town.Map.units.initNewUnitStateData(type, 6, invokeRecruitChange: false).group_attachment;
            (attachment.attachment_type, attachment.position, attachment.attach_target_id) = place;
        }

        static (string, int, string) PlaceOf(UnitObject unit)
        {
            var place = unit.stateData!.group_attachment;
            return (place.attachment_type!, place.position, place.attach_target_id!);
        }
    }
}
