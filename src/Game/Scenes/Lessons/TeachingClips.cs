/*
 * Connects the clips to the running game. Build creates one binder that holds the groups of clips,
 * and LessonMoments asks its conditions at intervals to show a group or mark it as known. Events
 * of the hero and of the workplaces mark clips as known too. Clips for workplaces are not in the
 * groups but are attached to the production state of each building.
 */
using static Fenholt.Scenes.LessonsValues;

namespace Fenholt.Scenes;

/// <summary>Chooses the moments at which the clips are shown.</summary>
static class TeachingClips
{
    /// <summary>Groups with a condition of their own.</summary>
    const int Running = 0, Calling = 1, Building = 2, Grenades = 3;

    /// <summary>
    /// The hero and the town must be complete before this call. It looks up their components at
    /// once and needs a "build" button on each building in the town.
    /// </summary>
    public static IEnumerable<SceneObject> Build(LessonKit kit, TutorialManager manager, Town town, LevelRules rules, StoryTeller story)
    {
        var binder = Clips();
        kit.Hero.Object.GetBelow<ResourceManager>(includeInactive: true)!._tutorials = binder;
        // Throwing a grenade or releasing a recruit raises an event, so these two need no entry
        // among the polled deeds below.
        kit.Hero.Object.GetBelow<GrenadeSpawner>(includeInactive: true)!.AddCallBackOnGrenadeThrow(() => binder.SetKnown(Grenades));
        kit.Hero.recruitSystem.OnRecruitReleased += _ => binder.SetKnown(Calling);
        TeachWorkplaces(town, binder);
        (Building Place, Pseudo3DButton Button)[] signs = [.. town.Buildings.Select(static building => (building, LessonKit.ButtonOf(building, "build")))];
        return
        [
            new("Moments")
            {
                // The order of the moments matters: each check shows only the first one that is
                // true and removes it. If two come true together, the other has to wait for a
                // later check.
                Components =
                {
                    binder, new LessonMoments
                    {
                        videos = binder, waves = rules.Waves,
                        moments =
                        [
                            (() => IsFree() && IsOnRoad(), Running),
                            (() => IsFree() && StandsAtSign(), Building),
                            (() => IsFree() && IsTimeForGrenades(), Grenades),
                        ],
                        deeds =
                        [
                            (() => kit.Hero.movement.IsSprinting, Running),
                            (() => Array.Exists(signs, static sign => sign.Place.state == Buildings.Building.State.InConstruction), Building),
                        ],
                    },
                },
            },
            ClipWindow.Build(kit.Hero, story),
        ];

        // Both parts must hold: no lesson text is visible, and the current state is either none or
        // the one about skipping the night. The "or" belongs to the pattern, not to the whole
        // condition.
        bool IsFree() => !kit.Frame.Elements.mainFrame.Object.ActiveInHierarchy && manager.CurrentState is null or SkipNightTutorialState;

        // Whether it is early enough in the day to build a workplace for grenades.
        bool IsTimeForGrenades() =>
            manager.dayID >= DayOfGrenades && rules.Day.dayTime.H >= HourOfGrenades && rules.Day.CurrentPhase != DayPhase.Night
            && !kit.Hero.InDungeon && InventoryItems.Grenade.Count > 0;

        // A new player far from the town hall.
        bool IsOnRoad() =>
            TutorialManager.isActive && manager.dayID is (1 or 2) && !rules.Day.IsDark && MathF.Abs(kit.Hero.Position.X) > TownValues.InnerRight + 4;

        // The hero is at a place where he can pay for a building.
        bool StandsAtSign()
        {
            // The distance must be below AtSign: with a sign at 20, the hero counts as near at
            // 17.5 but not at 17. The button must be ready too, so standing there is not enough.
            foreach (var (building, button) in signs)
                if (building.state == Buildings.Building.State.NotConstructed
                    && MathF.Abs(building.Position.X - kit.Hero.Position.X) < AtSign && button.IsReady)
                    return true;
            return false;
        }
    }

    /// <summary>
    /// The position in the array is the number of the group, so the order must match the constants
    /// Running to Grenades. Calling holds two clips that are marked as known together.
    /// </summary>
    static TutorialVideosBinder Clips() => new()
    {
        _tutorials =
        [
            [Clip("Running", Phrase.Of("lesson.clip-of-running"), LessonClips.Running)],
            [
                Clip("Calling", Phrase.Of("lesson.clip-of-calling"), LessonClips.Calling),
                Clip("To the wall", Phrase.Of("lesson.clip-of-walls"), LessonClips.ToTheWall),
            ],
            [Clip("Building", Phrase.Of("lesson.clip-of-building"), LessonClips.Building)],
            [Clip("Grenade", Phrase.Of("lesson.clip-of-grenade"), LessonClips.Grenade)],
        ],
        groupWithDialogue = Grenades,
        _lineForGrenade =
        [
            new(Phrase.Of("lesson.before-crowds")), new(Phrase.Of("lesson.grenades-for-crowds")), new(Phrase.Of("lesson.more-grenades")),
        ],
    };

    /// <summary>
    /// Gives each workplace one clip: a trade if pigs are trained there, goods if it makes
    /// something for the hero.
    /// </summary>
    static void TeachWorkplaces(Town town, TutorialVideosBinder binder)
    {
        TeachTrade("fork_production-1", Phrase.Of("lesson.clip-of-farm-worker"), "figures/farm-worker");
        TeachTrade("bow_production-1", Phrase.Of("lesson.clip-of-archer"), "figures/archer");
        TeachTrade("forge-1", Phrase.Of("lesson.clip-of-shield-bearer"), "figures/shield-carrier");
        TeachGoods("laboratory-1", Phrase.Of("lesson.clip-of-laboratory"), InventoryItems.Grenade.image);
        TeachGoods("lab_shop-1", Phrase.Of("lesson.clip-of-lab-shop"), InventoryItems.HealingPotion.image);
        TeachGoods("feeder-1", Phrase.Of("lesson.clip-of-feeder"), InventoryItems.Stew.image);
        TeachGoods("alchemy_stand-1", Phrase.Of("lesson.clip-of-alchemy-stand"), "icons/star");

        // The workplace must be a ProductionBase with a RecruitChanger. The figure's path also
        // serves as the name of the clip.
        void TeachTrade(string workplace, Phrase words, string trade)
        {
            var clip = Teach(workplace, trade, words, house => LessonClips.Trade(house, trade));
            // The player may do this before the clip is shown, for example at night.
            ((ProductionBase)town[workplace]).RecruitChanger!.RecruitChanged += () => binder.SetKnown(clip);
        }

        // Has no event that marks the clip as known, so the clip that Teach returns is not needed
        // here.
        void TeachGoods(string workplace, Phrase words, string goods) =>
            Teach(workplace, workplace, words, house => LessonClips.Goods(house, goods));

        // Creates the clip and attaches it to the building. The caller chooses the scene through
        // look, which receives the figure of the house.
        VideoTutorial Teach(string workplace, string name, Phrase words, Func<string, Template> look)
        {
            var building = town[workplace];
            // Takes the building's first visual state, so the clip shows the same house whatever
            // its present state. That state must have visuals.
            var clip = Clip(name, words, look(building.VisualStates[0].visuals!.Name));
            building.Require<ProdBase_ProductionState>()._tutorials = [clip];
            return clip;
        }
    }

    static VideoTutorial Clip(string name, Phrase words, Template clip) => new(name, new(words), clip);
}
