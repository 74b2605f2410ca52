namespace Fenholt.Story;

/// <summary>The progress of the story in the current set. It is saved in the player's document, and a new set starts without it.</summary>
public sealed class StoryProgress(UserDataAccessService data)
{
    /// <summary>Counted from 0. The moon of this night is always red.</summary>
    const int LastNight = SetData.DayCount - 1;

    /// <summary>The number of quests in the hunt.</summary>
    const int Hunts = 3;

    /// <summary>Test pages have no set, so their progress is not kept.</summary>
    SetTryProgressData Try => data.progress?.CurrentTry ?? new();

    public int Day => Try.day_num;
    public bool IsLastDay => Day == LastNight;

    /// <summary>The current quest of the hunt for the vampires, counted from 1. 0 if the elder has not mentioned it yet.</summary>
    public int HuntStep
    {
        get => Try.hunt_step;
        set => Try.hunt_step = Math.Max(value, Try.hunt_step);
    }

    /// <summary>The vampires that sleep in the crypt after this no longer belong to the hunt.</summary>
    public bool IsHuntOver => HuntStep > Hunts;

    /// <summary>Whether the hunt has been announced and is not over.</summary>
    public bool IsHunting => HuntStep > 0 && !IsHuntOver;

    /// <summary>Whether the next red moon ends the story.</summary>
    public bool IsEndArmed
    {
        get => Try.end_armed;
        set => Try.end_armed = value;
    }

    public bool IsTempleRebuilt
    {
        get => Try.temple_rebuilt;
        set => Try.temple_rebuilt = value;
    }

    public int TempleFires
    {
        get => Try.temple_fires;
        set => Try.temple_fires = value;
    }

    /// <summary>Whether a pig has been sacrificed and waits for the fire to be lit.</summary>
    public bool HasPigAtTemple
    {
        get => Try.temple_pig;
        set => Try.temple_pig = value;
    }

    /// <summary>Whether the door of the crypt is broken.</summary>
    public bool IsCryptOpen
    {
        get => Try.crypt_open;
        set => Try.crypt_open = value;
    }

    /// <summary>Acorns gathered since the quest for them was given.</summary>
    public int Acorns
    {
        get => Try.acorns;
        set => Try.acorns = value;
    }

    /// <summary>Whether the hero has found the stake in its mound.</summary>
    public bool HasStake
    {
        get => Try.has_stake;
        set => Try.has_stake = value;
    }

    /// <summary>The night of an early red moon, or null.</summary>
    public int? RedMoonNight => Try.blood_moon_night is var night && night >= Math.Max(Try.day_num, 1) ? night : null;

    public ErrandStage StageOf(QuestConfiguration errand) => (ErrandStage)(Try.errands?.GetValueOrDefault(errand.Name) ?? 0);
    public void Note(QuestConfiguration errand, ErrandStage stage) => (Try.errands ??= [])[errand.Name] = (int)stage;

    /// <summary>Moves the red moon to the next night, or to the one after if it is already dark. The last night of a set is always red.</summary>
    public int MoveRedMoon(bool isDark) => Try.blood_moon_night = Math.Min(Try.day_num + (isDark ? 2 : 1), LastNight);
}

static class StoryOfSet
{
    public static void ForgetStory(this SetTryProgressData setTry)
    {
        setTry.blood_moon_night = setTry.hunt_step = setTry.temple_fires = setTry.acorns = setTry.fallen_pigs = 0;
        setTry.end_armed = setTry.temple_rebuilt = setTry.temple_pig = setTry.crypt_open = setTry.has_stake = false;
        setTry.errands = null;
    }
}
