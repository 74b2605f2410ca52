/*
 * Holds the game's sounds as static fields, so that other code refers to a field and not to a
 * path. They come in three kinds: an AudioPool of takes, a SoundProvider for the interface, and a
 * single AudioClip for ambience and music. All of them draw on the one library in Files, the first
 * two through the helpers Pool and Interface. The first use of a field initialises the whole
 * class, so GameSetup.ShippedContent must be known by then. Load then brings in the folders with
 * short sounds before a level.
 */
namespace Fenholt.Scenes;

/// <summary>All sounds of the game, one line for each. The files are made by tools/sound.</summary>
public static class Sounds
{
    /// <summary>
    /// Must stay the first field. Static fields are initialised in the order of the text, and every
    /// field below uses Files; placed above it, they would find null and the whole class would fail
    /// to initialise.
    /// </summary>
    internal static readonly AudioLibrary Files = new(Path.Combine(GameSetup.ShippedContent, "sound"));

    /// <summary>
    /// The text is a path below the sound folder, without a file extension. Its first part is the
    /// folder that Load names, so a sound in a new folder also needs an entry there.
    /// </summary>
    public static readonly AudioPool StepOnSand = Pool("steps/sand");
    public static readonly AudioPool StepOnWood = Pool("steps/wood");

    public static readonly AudioPool Swing = Pool("combat/swing");
    public static readonly AudioPool BlowOnFlesh = Pool("combat/flesh");
    public static readonly AudioPool BlowOnWood = Pool("combat/wood");
    public static readonly AudioPool BlowOnStone = Pool("combat/stone");
    public static readonly AudioPool BlowOnIron = Pool("combat/iron");
    public static readonly AudioPool ArrowShot = Pool("combat/arrow-shot");
    public static readonly AudioPool ArrowHit = Pool("combat/arrow-hit");
    public static readonly AudioPool CrossbowShot = Pool("combat/crossbow-shot");
    public static readonly AudioPool ShieldBreaks = Pool("combat/shield-breaks");
    public static readonly AudioPool FlameStart = Pool("combat/flame-start");
    public static readonly AudioPool FlameStop = Pool("combat/flame-stop");
    public static readonly AudioPool FlameSputters = Pool("combat/flame-sputters");
    public static readonly AudioPool Banish = Pool("combat/banish");
    public static readonly AudioPool Stake = Pool("combat/stake");
    public static readonly AudioPool GrenadeThrow = Pool("combat/grenade-throw");
    public static readonly AudioPool Grenade = Pool("combat/grenade");
    public static readonly AudioPool Spit = Pool("combat/spit");
    public static readonly AudioPool Splash = Pool("combat/splash");

    public static readonly AudioPool ZombieGroan = Pool("creatures/zombie-groan");
    public static readonly AudioPool ZombieAttack = Pool("creatures/zombie-attack");
    public static readonly AudioPool ZombieDeath = Pool("creatures/zombie-death");
    public static readonly AudioPool Juggernaut = Pool("creatures/juggernaut");
    public static readonly AudioPool VampireHiss = Pool("creatures/vampire-hiss");
    public static readonly AudioPool VampireLaugh = Pool("creatures/vampire-laugh");
    public static readonly AudioPool VampireDeath = Pool("creatures/vampire-death");
    public static readonly AudioPool Bat = Pool("creatures/bat");
    public static readonly AudioPool BatDive = Pool("creatures/bat-dive");
    public static readonly AudioPool BatDeath = Pool("creatures/bat-death");
    public static readonly AudioPool WingBeat = Pool("creatures/wing-beat");
    public static readonly AudioPool Spider = Pool("creatures/spider");
    public static readonly AudioPool SpiderDeath = Pool("creatures/spider-death");
    public static readonly AudioPool SpiderFuse = Pool("creatures/spider-fuse");
    public static readonly AudioPool SpiderMother = Pool("creatures/spider-mother");
    public static readonly AudioPool MiniSpider = Pool("creatures/mini-spider");
    public static readonly AudioPool Brood = Pool("creatures/brood");

    public static readonly AudioPool PigGrunt = Pool("pigs/grunt");
    public static readonly AudioPool PigSqueal = Pool("pigs/squeal");
    public static readonly AudioPool PigHurt = Pool("pigs/hurt");
    public static readonly AudioPool PigDeath = Pool("pigs/death");
    public static readonly AudioPool PigCheer = Pool("pigs/cheer");
    public static readonly AudioPool PigTalk = Pool("pigs/talk");
    /// <summary>
    /// Field and file name differ here and in several places below, such as Clothes or WaveAlert.
    /// The path is what finds the file: a field can be renamed freely, but a path must change
    /// together with its file.
    /// </summary>
    public static readonly AudioPool ComeToMe = Pool("pigs/call");
    public static readonly AudioPool GoToWork = Pool("pigs/order");

    public static readonly AudioPool Hammer = Pool("work/hammer");
    public static readonly AudioPool Chop = Pool("work/chop");
    public static readonly AudioPool Shovel = Pool("work/shovel");
    public static readonly AudioPool TreeFalls = Pool("work/tree-falls");
    public static readonly AudioPool Built = Pool("work/built");
    public static readonly AudioPool Collapse = Pool("work/collapse");
    public static readonly AudioPool Door = Pool("work/door");
    public static readonly AudioPool Chain = Pool("work/chain");
    public static readonly AudioPool Drum = Pool("work/drum");
    public static readonly AudioPool Bell = Pool("work/bell");
    public static readonly AudioPool Refuel = Pool("work/refuel");
    public static readonly AudioPool Leaves = Pool("work/leaves");
    public static readonly AudioPool Crack = Pool("work/crack");
    public static readonly AudioPool Repaired = Pool("work/repaired");
    public static readonly AudioPool FencePost = Pool("work/fence-post");
    public static readonly AudioPool Gather = Pool("work/gather");
    public static readonly AudioPool Clothes = Pool("work/cloth");

    public static readonly AudioPool Coin = Pool("items/coin");
    public static readonly AudioPool Acorn = Pool("items/acorn");
    public static readonly AudioPool Kindle = Pool("items/kindle");
    public static readonly AudioPool Hiss = Pool("items/hiss");
    public static readonly AudioPool Heal = Pool("items/heal");
    public static readonly AudioPool Equip = Pool("items/equip");

    public static readonly AudioPool EarthOpens = Pool("nature/earth-opens");
    public static readonly AudioPool Owl = Pool("nature/owl");
    public static readonly AudioPool RedMoon = Pool("nature/red-moon");
    public static readonly AudioPool Howl = Pool("nature/howl");

    public static readonly AudioPool Letter = Pool("interface/letter");
    public static readonly AudioPool Page = Pool("interface/page");

    /// <summary>
    /// From here on most sounds are SoundProviders, the type that the windows take for their clips,
    /// such as _clickSound in ShopController or rollClip in RouleteManager.
    /// </summary>
    public static readonly SoundProvider Button = Interface("interface/button");
    public static readonly SoundProvider Hover = Interface("interface/hover");
    public static readonly SoundProvider Refused = Interface("interface/refused");
    public static readonly SoundProvider Bought = Interface("interface/bought");
    public static readonly SoundProvider Reel = Interface("interface/reel");
    public static readonly SoundProvider Card = Interface("interface/card");
    /// <summary>
    /// A pool among providers, so it can't be given to a field that expects a SoundProvider.
    /// </summary>
    public static readonly AudioPool News = Pool("interface/note");
    public static readonly SoundProvider Paper = Interface("interface/paper");
    public static readonly SoundProvider Prize = Interface("interface/prize");
    public static readonly SoundProvider LevelUp = Interface("interface/level-up");
    public static readonly SoundProvider Quest = Interface("interface/quest");
    public static readonly SoundProvider QuestDone = Interface("interface/quest-done");
    /// <summary>
    /// Some providers reuse the files of a pool above: Key and Chain both play work/chain, and the
    /// same holds for Dressed and Equip, Coins and Coin, Alarm and Bell, Cheers and PigCheer,
    /// PigLost and PigDeath. Replacing such a file changes the sound in both uses.
    /// </summary>
    public static readonly SoundProvider Key = Interface("work/chain");
    public static readonly SoundProvider Dressed = Interface("items/equip");
    public static readonly SoundProvider Coins = Interface("items/coin");
    public static readonly SoundProvider Gems = Interface("items/gem");
    public static readonly SoundProvider WaveAlert = Interface("interface/horn");
    public static readonly SoundProvider Heartbeat = Interface("interface/heartbeat");
    public static readonly SoundProvider Alarm = Interface("work/bell");
    public static readonly SoundProvider Cheers = Interface("pigs/cheer");
    public static readonly SoundProvider PigLost = Interface("pigs/death");

    /// <summary>
    /// Ambience is fetched as one clip for each name, not as a set of takes. Its folder is not
    /// among those in Load, and neither is that of the music.
    /// </summary>
    public static readonly AudioClip Torch = Files.Clip("ambience/torch");
    public static readonly AudioClip Fire = Files.Clip("ambience/fire");
    public static readonly AudioClip Sawing = Files.Clip("ambience/sawing");
    public static readonly AudioClip Flamethrower = Files.Clip("ambience/flamethrower");
    /// <summary>
    /// The files are named after the time of day and the fields after what is heard: Birds is
    /// ambience/day, Crickets is ambience/night.
    /// </summary>
    public static readonly AudioClip Birds = Files.Clip("ambience/day");
    public static readonly AudioClip Crickets = Files.Clip("ambience/night");
    public static readonly AudioClip Cave = Files.Clip("ambience/cave");

    public static readonly AudioClip DayMusic = Files.Clip("music/day");
    public static readonly AudioClip NightMusic = Files.Clip("music/night");
    public static readonly AudioClip MenuMusic = Files.Clip("music/menu");
    public static readonly AudioClip BattleMusic = Files.Clip("music/battle");
    public static readonly AudioClip BloodMoonMusic = Files.Clip("music/blood-moon");
    public static readonly AudioClip WinMusic = Files.Clip("music/win");
    public static readonly AudioClip LossMusic = Files.Clip("music/loss");

    /// <summary>Loads the sounds for a level. Music and other long pieces are decoded while they play.</summary>
    public static Task Load()
    {
        // Runs at once, before the loading begins, and not as part of the returned task.
        Files.ForgetTunes();
        // Lists the first part of the paths used by the pools and providers above. The interface
        // sounds need more than the last folder, since some of them lie in work, items and pigs.
        // The task is passed on without being awaited, so the caller has to await it to know that
        // the sounds are there and to see a failure.
        return Files.Load("steps", "combat", "creatures", "pigs", "work", "items", "nature", "interface");
    }

    /// <summary>
    /// One name can stand for several takes of the same sound, and the pool gets them all. Further
    /// takes therefore need no change in the code.
    /// </summary>
    static AudioPool Pool(string name) => new(Files.Takes(name));
    /// <summary>
    /// Wraps each take in a Sound of its own, with the default settings. The query is lazy, so the
    /// wrapping happens when the provider goes through it, and going through it again would make
    /// new Sound objects.
    /// </summary>
    static SoundProvider Interface(string name) => new(Files.Takes(name).Select(clip => new Sound(clip)));
}
