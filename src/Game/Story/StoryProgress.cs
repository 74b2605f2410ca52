namespace Fenholt.Story;

/// <summary>What the story has reached in the running set. It stands in the player's document, and a new set knows nothing of it.</summary>
public sealed class StoryProgress(UserDataAccessService data)
{
    /// <summary>Counted from 0. Its moon is always red.</summary>
    const int LastNight = 9;

    /// <summary>The quests of the hunt.</summary>
    const int Hunts = 3;

    /// <summary>On a page to look at, there is none to keep.</summary>
    SetTryProgressData Try => data.progress?.CurrentTry ?? new();

    public int Day => Try.day_num;
    public bool IsLastDay => Day == LastNight;

    /// <summary>The present quest of the hunt for the vampires, counted from 1. 0: nobody has spoken of it yet.</summary>
    public int HuntStep
    {
        get => Try.hunt_step;
        set => Try.hunt_step = Math.Max(value, Try.hunt_step);
    }

    /// <summary>The vampires of the crypt rest for good; what sleeps there now is only the next brood.</summary>
    public bool IsHuntOver => HuntStep > Hunts;

    /// <summary>The next red moon ends the story.</summary>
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

    /// <summary>A pig that has given itself up, and waits for its fire.</summary>
    public bool IsSomebodyAtTemple
    {
        get => Try.temple_pig;
        set => Try.temple_pig = value;
    }

    /// <summary>Its door is broken.</summary>
    public bool IsCryptOpen
    {
        get => Try.crypt_open;
        set => Try.crypt_open = value;
    }

    /// <summary>Gathered today, and on the days before since somebody has asked for them.</summary>
    public int Acorns
    {
        get => Try.acorns;
        set => Try.acorns = value;
    }

    /// <summary>The hero has found it in its mound.</summary>
    public bool HasStake
    {
        get => Try.has_stake;
        set => Try.has_stake = value;
    }

    /// <summary>When the moon will be red before its time, if it will.</summary>
    public int? RedMoonNight => Try.blood_moon_night is var night && night >= Math.Max(Try.day_num, 1) ? night : null;

    public ErrandStage StageOf(QuestConfiguration errand) => (ErrandStage)(Try.errands?.GetValueOrDefault(errand.Name) ?? 0);
    public void Note(QuestConfiguration errand, ErrandStage stage) => (Try.errands ??= [])[errand.Name] = (int)stage;

    /// <summary>To the next night, or the one after when this one is near. The last night of a set stays red.</summary>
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
