/*
 * Builds the hero as one scene object, with components on the root and children for the figure,
 * blade, hand, camera, ranges and effects. Build makes a fresh template, the constructor prepares
 * the voice, and Assemble calls the helper methods, connects their results and attaches them to
 * _hero. The helpers share the fields: they fill _player and bind handlers to _animator and
 * _movement, so a second run on the same instance would bind them twice. In play, animation events
 * trigger blows, throws, steps and torch changes.
 */
namespace Fenholt.Scenes;

/// <summary>The hero with his equipment and his controls.</summary>
public sealed partial class HeroTemplate
{
    /// <summary>
    /// Size scales the figure and is also the coefficient of SyncAnimationSpeed, so a change
    /// affects both. FightsWithin is a distance to one side, which the Danger range doubles to a
    /// width of 24.
    /// </summary>
    const float Size = 1.1f, FightsWithin = 12, BehindHim = 2, OverHead = 3.5f;

    readonly SceneObject _hero = new("Hero") { Layer = CollisionLayers.Player, Position = new(0, Landscape.Ground, 0) };
    readonly Player _player = new();
    readonly Movement _movement = new()
    {
        MaxSpeed = 7, speedMagnifier = 1.5f, Acceleration = 40, deceleration = 50, YOffset = Landscape.Ground,
        // Cutscenes disable this component. Underground, the limits of the room must still apply afterwards.
        setUnboundedOnEnable = false,
    };
    readonly Rig _rig = new()
    {
        Figure = "figures/hero", Extras = ["figures/hero-extras"], Looks = HeroLooks.All, Layer = SortingLayer.Units, HasRim = true,
    };
    readonly Animator _animator = new() { Controller = HeroMoves.Controller };
    readonly PlayerAnimatorController _anim = new();
    readonly CharacterSounds _sounds = new() { steps = Sounds.StepOnSand, strike = Sounds.Swing, hurt = Sounds.PigHurt, isOneOfMany = false };
    readonly SceneObject _voice;
    readonly AudioManager _ears;

    HeroTemplate()
    {
        // This needs a constructor because a field initializer cannot read _sounds. Voice also
        // changes _sounds: as its steps are StepOnSand, it fills in stepsOnWood and the ground
        // height.
        _voice = Pieces.Voice(_sounds);
        _ears = _voice.Require<AudioManager>();
    }

    public static SceneObject Build() => new HeroTemplate().Assemble();

    SceneObject Assemble()
    {
        var body = new BoxCollider { Center = new(0, 1.7f, 0), Size = new(1.2f, 3.4f, 1) };
        var (steps, dust) = Feet();
        var (weapon, blow) = Weapon();
        var hand = ThrowingHand();
        var (torch, torchInHand) = Torch();
        var stake = new PlayerHitWithStickAnimationEvent();
        On("stake", stake.ShakeCameraOnVampireHit, Sounds.Stake);
        var (ring, stamina) = Stamina();
        var endurance = new EnduranceController { EnduranceProgress = stamina, _move = _movement, anim = _animator };
        var (squad, camera, lean) = (Squad(_movement), CameraTemplate.Follow(_hero), new ChangeOffset());
        // Drawn in front of his squad.
        var group = new SortingGroup { Layer = SortingLayer.Units, Order = 2 };

        (_player.movement, _player._playerCollider, _player.animator, _player.attack) = (_movement, body, _animator, weapon);
        (_player.PlayerCamera, _player._enduranceController) = (camera, endurance);
        _player._recruitmentSys = squad.Require<RecruitmentSystem>();
        var healing = Feel();

        var shadow = Shadow();
        SceneObject[] deaths = [Death(PigClips.Die), Death(PigClips.DieForward), Death(PigClips.DieThrown)];
        LostGear[] lost = [Lost("tool", new(-0.27f, 0.72f)), Lost("headgear", new(-0.04f, 2.6f))];
        _player.explodingParts = Array.ConvertAll(lost, static gear => gear.body);
        // Creates one DeathBeahaviour per falling figure. Falls collects the PictureRenderers of
        // the objects in hides, so another part that has to vanish with the hero's rig can be
        // added there.
        _player.deathVariants = Array.ConvertAll(deaths, death => Falls(death, torch, hides: [shadow, ring]));
        // Has to run after deaths and lost exist, because it takes the rigs of the three falling
        // figures and the two lost pieces along with the hero's own.
        var (dress, gleam) = HeroFigure.Dress(_rig, [.. deaths.Select(static death => death.Require<Rig>()), .. lost.Select(static gear => gear.figure)]);

        _hero.Components.Add([
            _movement, _player, new PlayerChangeHandler { player = _player }, new CharacterStatsController(),
            body, new Body { UseGravity = false }, endurance, new SyncAnimationSpeed { targetAnimator = _animator, speedKoeficient = Size },
            new HeroInitializer { heroScript = _player }, new OrientationTranslation { offsetCamera = lean }, new AudioListener(), blow, dust,
            .. _player.deathVariants,
        ]);
        // The list also sets halo and danger on _player, so that the player and the scene hold the
        // same instances. Items are evaluated in order, so both are set before Obedience receives
        // _player.
        _hero.Children.Add([
            new SceneObject("Figure")
            {
                Position = new(0, -0.36f, -0.8f),
                Scale = new(Size, Size, 1),
                Components =
                {
                    _rig, _animator, _anim, steps, torch, new TorchStateUpdater(), stake, group,
                    new ShadowCycleView { shadow = shadow.Require<SpriteRenderer>() },
                    new HitFlash { picture = _rig, color = HitFlash.OfFriends },
                    dress, new HeroDress { items = InventoryItems.Gear },
                },
                Children = { shadow, torchInHand, gleam, deaths, lost.Select(static gear => gear.Object) },
            },
            new SceneObject("Blade") { Layer = CollisionLayers.AllyHit, Components = { weapon.attackBox, weapon, new PlayerKnockBack { knockForce = 6 } } },
            new SceneObject("Hand") { Position = new(0.7f, 2.7f, 0), Components = { hand } },
            _voice, squad, ring, _player.halo = Halo(),
            new SceneObject("Camera") { Components = { camera, lean, new ChangeLens(), CameraTemplate.Fit() } },
            // In front of the hero, or his figure would hide it.
            new SceneObject("Healing") { Position = new(0, 1, -1.5f), Components = { healing } },
            LevelUp(), Refiller(_anim), Aura(), Purse(),
            Pieces.Range("Danger", _player.danger = new() { layers = [CollisionLayers.Enemy] }, width: 2 * FightsWithin, height: 4),
            Pieces.Range("Ahead", new ForwardChecker(), width: 4, height: 4, ahead: 2),
            .. Obedience(_player, _movement, _anim, _ears), .. Will(_movement, _anim, group),
        ]);
        return _hero;
    }

    /// <summary>Adds an action and a sound for an event of the animations.</summary>
    void On(string moment, Action action, AudioPool sound)
    {
        // Events keeps several handlers under one name, so the sound is added to the action and
        // does not replace it. The action is registered first.
        _animator.Events.Add(moment, action);
        _animator.Events.Add(moment, () => _ears.PlayAudio(sound));
    }

    (StepAnimationEvents, FootStep) Feet()
    {
        // The animation events time the footfalls, so their sounds follow the clip, while the
        // movement events report where walking and sprinting start and stop. The parts are
        // returned separately because steps belongs on the figure and dust on the root.
        var dust = new FootStep { footStepParticle = Templates.StepDust, footStepStart = Templates.SprintDust };
        var steps = new StepAnimationEvents { onStepEvent = { _sounds.Step }, onSprintEvent = { _sounds.Step, dust.PlaySprintEffect } };
        _animator.Events.Add("step", steps.OnStep);
        _animator.Events.Add("sprint-step", steps.OnSprint);
        Pieces.OnSteps(_movement, _anim.Walking);
        _movement.onSprint.Bind(dust.OnSprintStarted);
        _movement.onUnSprint.Bind(dust.OnSprintStopped);
        _movement.onMoveLeft.Bind(dust.OnMoveStarted);
        _movement.onMoveRight.Bind(dust.OnMoveStarted);
        return (steps, dust);
    }

    (PlayerMeleeAttack, ShakerWrapper) Weapon()
    {
        // Captured by SoundBlow, so it outlives this method. If a blow raises onDealDamage three
        // times in frame 500, the first call stores 500 and plays, and the other two return. A hit
        // in frame 501 sounds again. The camera shake has no such filter.
        var lastBlow = 0L;
        var blow = new ShakerWrapper { noise = new(new Vector3(0.1f, 0.12f, 0), 14), time = 0.18f };
        var weapon = new PlayerMeleeAttack
        {
            player = _player,
            attackBox = new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(1, 3, 4) },
            targetLayers = [CollisionLayers.Enemy, CollisionLayers.Prop],
            burnObject = Templates.Burn,
            onStartAttack = { _anim.Attack, _sounds.Strike },
            onDealDamage = { SoundBlow, blow.StartShake },
        };
        _animator.Events.Add("hit", weapon.AttackTarget);
        _animator.Events.Add("fire", weapon.FireAttackWithBoxCast);
        // Reads OnBoxDisabled when the event fires, so handlers added after this line still run.
        // With no handler it does nothing.
        _animator.Events.Add("ended", () => weapon.OnBoxDisabled?.Invoke());
        return (weapon, blow);

        // Plays the sound only once for all enemies that a blow hits in the same frame.
        void SoundBlow()
        {
            if (lastBlow == _ears.World.Time.Frame) return;
            lastBlow = _ears.World.Time.Frame;
            _ears.PlayAudio(Sounds.BlowOnFlesh);
        }
    }

    GrenadeSpawner ThrowingHand()
    {
        var hand = new GrenadeSpawner
        {
            grenadeObject = Templates.Grenade, throwForce = 14, torque = -5, grenades = InventoryItems.Grenade, animatorController = _anim,
        };
        On("release", hand.LaunchGrenade, Sounds.GrenadeThrow);
        return hand;
    }

    (Torch, SceneObject[]) Torch()
    {
        var torch = new Torch { animController = _anim };
        // The torch and its sounds wait for the animation. Falls uses the same torch without these
        // events: death stops its fire particles directly, and rising calls TryEnableLight without
        // the Kindle sound bound here.
        On("torch-lit", torch.TryEnableLight, Sounds.Kindle);
        On("torch-out", torch.TryDisableTorch, Sounds.Hiss);
        return (torch, TorchInHand(torch));
    }

    /// <summary>Sets up how hits and healing look and sound.</summary>
    /// <returns>The hearts around him while he heals.</returns>
    ParticleSystem Feel()
    {
        _player._damageLevels =
        [
            new PlayerDamageLevel(_rig, "ArmorDamage", "Whole", "Scratched", "Dented", "Torn"),
            new PlayerDamageLevel(_rig, "Head", "Whole", "Scratched", "Dented", "Torn"),
        ];
        _player.onReceiveDamage.Bind(_sounds.Hurt);
        _player.onReceiveDamage.Bind(() => _animator.SetTrigger("TakeDamage"));
        _player.onHitFromBehind.Bind(WarnOfBack);
        _player.onHealed.Bind(() => _ears.PlayAudio(Sounds.Heal));
        return _player.healParticles = UnitParts.Healing();
    }

    void WarnOfBack()
    {
        _ears.PlayAudio(Sounds.PigSqueal);
        Aside.Say(_player, Phrase.Of("hero.turn-around"));
        // The sign of Scale.X turns the offset around. With the hero at x 10, a scale of 1 puts
        // the popup at 8 and a scale of -1 puts it at 12.
        var back = _hero.Position + new Vector3(-BehindHim * _hero.Transform.Scale.X, OverHead, 0);
        // The hero must already be in a scene here. Without a PopupCreator the popup is skipped,
        // but the squeal and the spoken words have already been started.
        _hero.Scene!.Find<PopupCreator>()?.ShowPopup(back, Phrase.Of("hero.behind-you"), size: 1.4f, order: 0, isBold: true, HitFlash.OfFriends);
    }

    /// <summary>One way to die. A separate falling figure replaces the hero's.</summary>
    DeathBeahaviour Falls(SceneObject death, Torch torch, SceneObject[] hides) => new()
    {
        deathObject = death,
        spritesToHide = [_rig, .. hides.SelectMany(static thing => thing.GetAll<PictureRenderer>())],
        audioManager = _ears,
        audioPool = Sounds.PigDeath,
        onDeath = { () => torch.fireParticles.Stop(), _player.ExplodeBody },
        onRise = { _player.GatherParts, torch.TryEnableLight, () => _ears.PlayAudio(Sounds.PigCheer) },
    };

    /// <summary>The visible waves of the hero's call.</summary>
    public static SceneObject Call()
    {
        // Does not loop and removes itself, so whoever spawns it needs no cleanup. The rings fade
        // from half opacity to none while they grow, so they do not vanish abruptly.
        var waves = new ParticleSystem
        {
            Picture = "effects/particles/ring", Layer = SortingLayer.Units, Order = 3, Rate = 8, Duration = 0.4f, Loops = false, RemovesItself = true,
            Life = 0.7f, Size = 3, Speed = 0, Growth = Curve.Line(0.2f, 1.6f), Lit = 0.4f,
            Colors = new() { (0, Color.White.WithAlpha(0.5f)), (1, Color.White.WithAlpha(0)) },
        };
        return new SceneObject("HeroCall") { Components = { waves } };
    }
}
