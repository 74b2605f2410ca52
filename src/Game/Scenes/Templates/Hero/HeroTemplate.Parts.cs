/*
 * Builds the child objects of the hero: his torch, death figures, lost gear, stamina ring,
 * effects, sensing ranges and two state machines. Obedience answers the player's input, and Will
 * handles the hero's own reactions. Objects that other code must reach are handed back through the
 * component passed in or in the return value. Where states or components refer to each other, they
 * are created first and the last links are set afterwards, so the order of statements matters.
 */
namespace Fenholt.Scenes;

partial class HeroTemplate
{
    static SceneObject Shadow() => new("Shadow")
    {
        Scale = new(0.95f, 1, 1),
        Components = { Pieces.Shadow() },
    };

    /// <summary>The torch in his hand, with its fire and its light.</summary>
    static SceneObject[] TorchInHand(Torch torch)
    {
        // The sound loops and plays when enabled, so showing the flame also starts its crackle,
        // with no separate call.
        torch.flame = new SceneObject("Flame")
        {
            Components =
            {
                new PartLink { Part = "glow-torch", ShowsPart = true },
                new AudioSource { Clip = Sounds.Torch, Loop = true, PlayWhenEnabled = true, Volume = 0.4f, Group = SoundGroups.Sounds },
            },
        };
        // Does not play at once, so the sparks wait until the torch starts them. The directions
        // lie 25 to either side of 90, which is straight up.
        torch.fireParticles = new ParticleSystem
        {
            Picture = "effects/particles/spark", Layer = SortingLayer.Units, Order = 2, PlaysAtOnce = false, Rate = 9,
            Life = (0.4f, 0.9f), Size = (0.05f, 0.13f), Speed = (0.8f, 2), Direction = (65, 115), Area = new(0.3f, 0.3f), Lit = 0,
            StartColor = Color.Hex("#ffb45a"),
        };
        (torch.torchLight, torch.rimLightPlayer, torch.rimLight) = (
            new PointLight { OuterRadius = 8 },
            new PointLight { OuterRadius = 2.6f, Intensity = 0.35f, Order = 1, Air = 0 },
            new PointLight { OuterRadius = 12, Intensity = 0.25f, Air = 0 });
        // The flame and the sparks are children of this object, so they disappear along with the
        // torch when it is hidden.
        torch._torchSpriteRenderer = new SceneObject("TorchInHand")
        {
            Components = { new PartLink { Part = "tool-back", ShowsPart = true } },
            Children = { torch.flame, new SceneObject("Sparks") { Components = { new PartLink { Part = "glow-torch" }, torch.fireParticles } } },
        };
        // The lights are a sibling of the torch in his hand and not a child, so switching one
        // object off leaves the other as it was.
        return
        [
            torch._torchSpriteRenderer,
            new SceneObject("TorchLight")
            {
                Components = { new PartLink { Part = "glow-torch" }, torch.torchLight, torch.rimLightPlayer, torch.rimLight, Pieces.Flicker() },
            },
        ];
    }

    /// <summary>The figure of the dying hero. It falls when it is shown, in real time, because the hero's death stops the game.</summary>
    static SceneObject Death(Clip clip)
    {
        var rig = new Rig { Figure = "figures/hero", Looks = HeroLooks.All, Layer = SortingLayer.Units, HasRim = true };
        // This rig is separate from the living hero's, so whatever must not be seen on the dying
        // figure has to be hidden here as well.
        rig["tool-back"].Visible = rig["glow-torch"].Visible = rig["tool"].Visible = rig["headgear"].Visible = false;
        // The controller has one state and no triggers, so activating the object is all it takes
        // to start the fall. Object and state both take their name from the clip.
        return new SceneObject(clip.Name)
        {
            Active = false,
            Components =
            {
                rig,
                new Animator { TimeBase = TimeBase.Unscaled, Controller = new() { States = { new AnimatorState(clip.Name, clip) { IsFinal = true } } } },
            },
        };
    }

    /// <param name="joint">Where the part is attached to the figure.</param>
    static LostGear Lost(string part, Vector2 joint)
    {
        // Kinematic at first, so physics does not move the piece until it is let go.
        var gear = new LostGear
        {
            part = part,
            body = new() { Mass = 4, IsKinematic = true },
            figure = new() { Figure = "figures/hero", Looks = HeroLooks.All, Layer = SortingLayer.Units, Order = 1, HasRim = true },
        };
        // The object stands at the joint and the figure inside it is shifted back by the same
        // amount. With a joint at (0.5, 2) the child lies at (-0.5, -2), so the part appears where
        // it was worn but turns about the joint. The caller gets the component, not the object.
        return new SceneObject($"Lost {part}")
        {
            Active = false,
            Position = new(joint, 0),
            Components = { gear, gear.body },
            Children = { new SceneObject("Figure") { Position = new(-joint, 0), Components = { gear.figure } } },
        }.Require<LostGear>();
    }

    /// <summary>
    /// Returns the object for the tree and the progress component for wiring, so the caller need
    /// not search for it.
    /// </summary>
    static (SceneObject, CircleProgress) Stamina()
    {
        // Has a material of its own, unlike the track, and a higher order so that it is drawn over
        // it.
        var fill = new SpriteRenderer { Picture = "interface/ring/fill", Layer = SortingLayer.UI, Order = 1, Color = Color.Hex("#ffe27a"), Material = new() };
        // Refilling takes longer than emptying: if both run evenly, three seconds of effort cost
        // four seconds of rest.
        var stamina = new CircleProgress { _progressBar = fill, SecondsUntilEmpty = 6, SecondsUntilFull = 8 };
        return (new SceneObject("Stamina")
        {
            Position = new(-1.9f, 3.1f, 0),
            Scale = new(0.8f, 0.8f, 1),
            Components = { new SpriteRenderer { Picture = "interface/ring/track", Layer = SortingLayer.UI }, fill, stamina },
        }, stamina);
    }

    /// <summary>Stars for a new level. They use real time, because the game is stopped after a won day.</summary>
    static SceneObject LevelUp()
    {
        // With a rate of 0 the stars come from the single burst of 22. They wait for LevelUpSign,
        // which is given this system below.
        var stars = new ParticleSystem
        {
            Picture = "effects/particles/star", Layer = SortingLayer.Units, Order = 3, PlaysAtOnce = false, Loops = false, Rate = 0,
            Burst = 22, Duration = 0.1f, IsUnscaled = true,
            Life = (0.8f, 1.6f), Size = (0.25f, 0.6f), Speed = (3, 7), Direction = (50, 130), Spin = (-200, 200), Pull = new(0, -4),
            Area = new(1.6f, 0.6f), Lit = 0, StartColor = Color.Hex("#ffe27a"),
        };
        return new("Level up") { Position = new(0, 1, -1.5f), Components = { stars, new LevelUpSign { particles = stars } } };
    }

    /// <summary>
    /// Glow, light and words share one object, so activating it brings them up together. The small
    /// positive z sets it just behind the hero.
    /// </summary>
    static SceneObject Halo() => new("Halo")
    {
        Active = false,
        Position = new(0, 1.9f, 0.1f),
        Scale = new(3.4f, 3.4f, 1),
        Components =
        {
            new SpriteRenderer { Picture = "effects/glow", Layer = SortingLayer.Units, Color = Color.Hex("#ffd76a").WithAlpha(0.4f) },
            new PointLight { OuterRadius = 6, Intensity = 0.7f },
            new SaidAside { words = Phrase.Of("hero.untouchable") },
        },
    };

    static SceneObject Squad(Movement movement)
    {
        // The same instance must go to both the RecruitmentSystem and the Work range, or the
        // system would watch a range that nothing fills.
        var work = new SpotRange();
        // The box reaches from the ground up to 8, being 8 high and centred at 4. The capacities
        // give room for nine followers, six behind and three in front.
        return new SceneObject("Squad")
        {
            Layer = CollisionLayers.Sense,
            Components =
            {
                // High enough to reach pigs on towers.
                new BoxCollider { IsTrigger = true, Center = new(0, 4, 0), Size = new(14, 8, 1) },
                new RecruitmentSystem
                {
                    PlayerMovement = movement, SystemSpot = work,
                    backCapacity = 6, frontCapacity = 3, space = 2.1f, orderRange = 3, reloadingFadeTime = 0.15f,
                },
            },
            Children = { Pieces.Range("Work", work, width: 10, height: 4) },
        };
    }

    /// <summary>Collects coins and other resources that the hero walks over.</summary>
    static SceneObject Purse()
    {
        // Serves as a component and as the inventory's resManager. With two instances, what is
        // collected would be missing from the counters.
        var counters = new ResourceManager { grenade = InventoryItems.Grenade };
        return new("Purse")
        {
            Layer = CollisionLayers.Sense,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(2, 2, 1) },
                counters,
                new ResourcesInventory { resManager = counters },
            },
        };
    }

    static SceneObject Refiller(PlayerAnimatorController anim)
    {
        var reach = Pieces.Range("Refiller", new LightWeightSpotRange { layers = [CollisionLayers.Unit] }, width: 4, height: 4);
        // Unlike the BuffApplier in Aura, this is not handed the range, so keep it on the same
        // object.
        reach.Add(new FuelRefiller { _playerAnim = anim, _refillers = InventoryItems.FuelRefill });
        return reach;
    }

    /// <summary>Disabled until the player chooses this upgrade.</summary>
    static SceneObject Aura()
    {
        // Shared by the range object and the BuffApplier, so the buffs go to whoever this range
        // finds. The layer filter limits that to units.
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Unit] };
        var aura = Pieces.Range("Aura", near, width: 8, height: 4);
        aura.Add(new BuffApplier { spot = near, damageBuff = 3, healthBuff = 20, workSpeedModifier = 1.25f });
        aura.Active = false;
        return aura;
    }

    /// <summary>The state machine for the player's input.</summary>
    static SceneObject[] Obedience(Player player, Movement movement, PlayerAnimatorController anim, AudioManager voice)
    {
        // Holds no reference to another state, so it has no way back into play of its own.
        var dead = new DeathState { stateID = "death" };
        var door = new LocationTransitionState { stateID = "transition", _player = player };
        // Reads player._recruitmentSys at once, as CallAnswer does below, so it must be set before
        // this method is called. A later assignment would not reach either of them.
        var play = new GameplayState
        {
            stateID = "idle", _deathState = dead, _transitionState = door, _player = player,
            playerMovement = movement, playerAnimationController = anim, recruitmentSystem = player._recruitmentSys,
        };
        // Selection, menu, inventory and lesson each get the gameplay state to return to, which is
        // why they are created after it.
        var choice = new SelectionState { stateID = "selection", gameplayState = play };
        var menu = new MenuState { stateID = "menu", gameplayState = play, selectionState = choice, _deathState = dead, _player = player };
        var bag = new InventoryState { stateID = "inventory", gameplayState = play, _deathState = dead, _player = player };
        var lesson = new TutorialShowState { stateID = "lesson", gameplayState = play };
        var end = new Temporary_DemoEndState { stateID = "demo-end", cursor = new() };
        // Closes the circle between gameplay and transition, which could not be done when door was
        // created because play did not exist yet.
        door._gameplayState = play;
        // No other state points to lesson or end, so they must be listed here for the machine to
        // know them.
        var obedience = Pieces.Mind(play, door, dead, menu, bag, choice, lesson, end);
        // Used twice: as a component of Mouth and as the shoutInstantiator of the subscriber
        // beside it.
        var shout = new Instantiator { obj = Templates.HeroCall };

        return
        [
            new SceneObject("Input")
            {
                // PlayerInput starts disabled and is left to PlayerInputOnStartEnabler on the same
                // object. The cursor was created inside the end state but still has to be added as
                // a component.
                Components =
                {
                    obedience, obedience.allPossibleStates, end.cursor,
                    new PlayerInput
                    {
                        stateManager = obedience, gameplayState = play, menuState = menu, inventoryState = bag,
                        playerMovement = movement, playerAnimationController = anim, grenades = InventoryItems.Grenade, Enabled = false,
                    },
                    new PlayerInputOnStartEnabler(),
                },
            },
            new SceneObject("Mouth")
            {
                Position = new(1, 2.4f, 0),
                Components =
                {
                    shout,
                    new CallAnswer
                    {
                        squad = player._recruitmentSys, answer = Sounds.PigGrunt,
                        excuses = new Dictionary<Refusal, Phrase>
                        {
                            [Refusal.Unheard] = Phrase.Of("hero.nobody-hears"), [Refusal.GettingUp] = Phrase.Of("hero.newcomer-gets-up"),
                            [Refusal.Full] = Phrase.Of("hero.no-more-follow"), [Refusal.Bound] = Phrase.Of("hero.they-stay"),
                            [Refusal.Alone] = Phrase.Of("hero.nobody-follows"), [Refusal.Fighting] = Phrase.Of("hero.they-fight"),
                            [Refusal.Unfinished] = Phrase.Of("hero.unfinished"),
                            [Refusal.NoneFit] = Phrase.Of("hero.none-fit"), [Refusal.BuilderMissed] = Phrase.Of("hero.builder-missed"),
                        },
                    },
                    new InputEventsSubscriber { shoutInstantiator = shout, orderAudioManager = voice, comeToMe = Sounds.ComeToMe, goToWork = Sounds.GoToWork },
                },
            },
        ];
    }

    /// <summary>The state machine for the hero's own reactions.</summary>
    static SceneObject[] Will(Movement movement, PlayerAnimatorController anim, SortingGroup group)
    {
        // Two ranges with different filters: enemies within a width of 14 can frighten him, while
        // zones must be within 2, close enough for the stake.
        var (sight, close) = (new LightWeightSpotRange { layers = [CollisionLayers.Enemy] }, new LightWeightSpotRange { layers = [CollisionLayers.Zone] });
        var (mark, killer) = (new ExclemationMarkAnimator(), new VampireKiller());
        var fear = new PlayerSeeMonsterState { stateID = "see-monster", markAnimator = mark, anim = anim };
        var stake = new PlayerKillVampireState
        {
            stateID = "kill-vampire", _spotRange = close, _playerAnimatorController = anim, _playerSortingGroup = group, _playerMovement = movement,
        };
        // Needs both other states, so it is created last. Their links back to it are set right
        // after.
        var calm = new PlayerDefaultState
        {
            stateID = "idle", seeMonsterState = fear, _playerKillVampireState = stake, _spotRange = close, sightSpotRange = sight, _vampireKiller = killer,
        };
        (fear.defaultState, stake._defaultState) = (calm, calm);
        var will = Pieces.Mind(calm, fear, stake);
        // The machine exists only once it has been given its states, so calm gets its reference to
        // it here.
        calm._playerInternalStateManager = will;

        // The killer that calm refers to must be this same component, and likewise the mark used
        // by fear.
        return
        [
            new SceneObject("Will") { Components = { will, will.allPossibleStates, killer } },
            Pieces.Range("Sight", sight, width: 14, height: 4),
            Pieces.Range("Close", close, width: 2, height: 4),
            Mark(mark),
        ];
    }

    /// <summary>
    /// Takes the mark created in Will, so that the see-monster state and this object share one. It
    /// shares the object with the Animator whose "Appear" trigger shows the sign.
    /// </summary>
    static SceneObject Mark(ExclemationMarkAnimator mark) => new("Mark")
    {
        Position = new(0, 4.7f, 0),
        Components =
        {
            new Rig { Figure = "icons/warning", Layer = SortingLayer.UI },
            new Animator { Controller = HeroMoves.Mark }, mark,
        },
    };
}
