namespace Fenholt.Scenes;

/// <summary>The hero with all that he carries, and whatever steers him.</summary>
public static partial class HeroTemplate
{
    const float Size = 1.1f, FightsWithin = 12;

    public static SceneObject Build()
    {
        var hero = new SceneObject("Hero") { Layer = CollisionLayers.Player, Position = new(0, Landscape.Ground, 0) };
        var movement = new Movement { maxSpeed = 7, speedMagnifier = 1.5f, acceleration = 40, deceleration = 50, yOffset = Landscape.Ground };
        var body = new BoxCollider { Center = new(0, 1.7f, 0), Size = new(1.2f, 3.4f, 1) };
        var rig = new Rig
        {
            Figure = "figures/hero",
            Extras = ["figures/hero-extras"],
            Looks = HeroLooks.All,
            Layer = SortingLayer.Units,
            HasRim = true,
        };

        // Above the members of his squad.
        var group = new SortingGroup { Layer = SortingLayer.Units, Order = 2 };
        var anim = new PlayerAnimatorController();
        var attack = new PlayerMeleeAttack
        {
            attackBox = new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(1, 3, 4) },
            targetLayers = [CollisionLayers.Enemy, CollisionLayers.Prop],
            dmgType = DamageType.Chopping,
            autoAttackRange = 1,
            overWall = 5.6f,
            burnObject = Templates.Burn,
        };
        var hand = new GrenadeSpawner
        {
            grenadeObject = Templates.Grenade, throwForce = 14, torque = -5, grenades = InventoryItems.Grenade, animatorController = anim,
        };
        var torch = new Torch { animController = anim };
        var stake = new PlayerHitWithStickAnimationEvent();
        var blow = new ShakerWrapper { noise = new(new Vector3(0.1f, 0.12f, 0), 14), time = 0.18f };
        var sounds = new CharacterSounds { steps = Sounds.StepOnSand, strike = Sounds.Swing, hurt = Sounds.PigHurt, isOneOfMany = false };
        var voice = Pieces.Voice(sounds);
        var ears = voice.Require<AudioManager>();
        var dust = new FootStep { footStepParticle = Templates.StepDust, footStepStart = Templates.SprintDust };
        var steps = new StepAnimationEvents { onStepEvent = { sounds.Step }, onSprintEvent = { sounds.Step, dust.PlaySprintEffect } };
        var animator = new Animator
        {
            Controller = HeroMoves.Controller,
            Events =
            {
                { "hit", attack.AttackTarget },
                { "fire", attack.FireAttackWithBoxCast },
                { "release", hand.LaunchGrenade },
                { "release", () => ears.PlayAudio(Sounds.GrenadeThrow) },
                { "torch-lit", torch.TryEnableLight }, { "torch-lit", () => ears.PlayAudio(Sounds.Kindle) },
                { "torch-out", torch.TryDisableTorch }, { "torch-out", () => ears.PlayAudio(Sounds.Hiss) },
                { "step", steps.OnStep }, { "sprint-step", steps.OnSprint },
                { "stake", stake.ShakeCameraOnVampireHit }, { "stake", () => ears.PlayAudio(Sounds.Stake) }, { "ended", () => attack.OnBoxDisabled?.Invoke() },
            },
        };
        Pieces.OnSteps(movement, anim.Walking);
        movement.onSprint.Bind(dust.OnSprintStarted);
        movement.onUnSprint.Bind(dust.OnSprintStopped);
        movement.onMoveLeft.Bind(dust.OnMoveStarted);
        movement.onMoveRight.Bind(dust.OnMoveStarted);
        attack.onStartAttack.Bind(anim.Attack);
        attack.onStartAttack.Bind(sounds.Strike);
        attack.onDealDamage.Bind(() => ears.PlayAudio(Sounds.BlowOnFlesh));
        attack.onDealDamage.Bind(blow.StartShake);

        var (ring, stamina) = Stamina();
        var endurance = new EnduranceController { _progress = stamina, _move = movement, anim = animator };
        var squad = Squad(movement);
        var camera = CameraTemplate.Follow(hero);
        var lean = new ChangeOffset();
        var healing = UnitParts.Healing();
        var player = new Player
        {
            movement = movement,
            cm_Camera = camera,
            _playerCollider = body,
            _animator = animator,
            attack = attack,
            _enduranceController = endurance,
            _recruitmentSys = squad.Require<RecruitmentSystem>(),
            healParticles = healing,
            _damageLevels =
            [
                new PlayerDamageLevel(rig, "Armour", "Whole", "Scratched", "Dented", "Torn"),
                new PlayerDamageLevel(rig, "Head", "Whole", "Scratched", "Dented", "Torn"),
            ],
            onReceiveDamage = { sounds.Hurt, () => animator.SetTrigger("TakeDamage") },
            onHealed = { () => ears.PlayAudio(Sounds.Heal) },
        };
        attack.player = player;
        var wits = new TurnsToFoe();
        player.onReceiveDamage.Bind(wits.Hurt);

        var shadow = Shadow();
        SceneObject[] deaths = [Death(PigClips.Die), Death(PigClips.DieForward), Death(PigClips.DieThrown)];
        LostGear[] lost = [Lost("tool", new(-0.27f, 0.72f)), Lost("headgear", new(-0.04f, 2.6f))];
        player.explodingParts = Array.ConvertAll(lost, static gear => gear.body);
        var (dress, gleam) = HeroFigure.Dress(rig, [.. deaths.Select(static death => death.Require<Rig>()), .. lost.Select(static gear => gear.figure)]);
        player.deathVariants = Array.ConvertAll(deaths, death => new DeathBeahaviour
        {
            deathObject = death,
            spritesToHide = [rig, .. shadow.GetAll<PictureRenderer>(), .. ring.GetAll<PictureRenderer>()],
            audioManager = ears,
            audioPool = Sounds.PigDeath,
            onDeath = { () => torch.fireParticles.Stop(), player.ExplodeBody },
            onRise = { player.GatherParts, torch.TryEnableLight, () => ears.PlayAudio(Sounds.PigCheer) },
        });

        hero.Components.Add([
            movement,
            player,
            wits,
            new PlayerChangeHandler { player = player },
            new CharacterStatsController(),
            body,
            new Body { UseGravity = false },
            endurance,
            new SyncAnimationSpeed { targetAnimator = animator, speedKoeficient = Size },
            new HeroInitializer { heroScript = player }, new OrientationTranslation { offsetCamera = lean }, new AudioListener(), blow, dust,
            .. player.deathVariants,
        ]);
        hero.Children.Add([
            new SceneObject("Figure")
            {
                Position = new(0, -0.36f, -0.8f),
                Scale = new(Size, Size, 1),
                Components =
                {
                    rig,
                    animator,
                    anim,
                    steps,
                    torch,
                    new TorchStateUpdater(),
                    stake,
                    group,
                    new ShadowCycleView { shadow = shadow.Require<SpriteRenderer>() },
                    new HitFlash { picture = rig, color = HitFlash.OfFriends },
                    dress, new HeroDress { items = InventoryItems.Gear },
                },
                Children = { shadow, TorchInHand(torch), gleam, deaths, lost.Select(static gear => gear.Object) },
            },
            new SceneObject("Blade") { Layer = CollisionLayers.AllyHit, Components = { attack.attackBox, attack, new PlayerKnockBack { knockForce = 6 } } },
            new SceneObject("Hand") { Position = new(0.7f, 2.7f, 0), Components = { hand } },
            voice, squad, ring, player.halo = Halo(),
            new SceneObject("Camera") { Components = { camera, lean, new ChangeLens(), CameraTemplate.Fit() } },
            // Before him, or his own figure would hide it.
            new SceneObject("Healing") { Position = new(0, 1, -1.5f), Components = { healing } },
            LevelUp(),
            Refiller(anim),
            Aura(),
            Purse(),
            Pieces.Range("Danger", player.danger = new() { layers = [CollisionLayers.Enemy] }, width: 2 * FightsWithin, height: 4),
            Pieces.Range("Ahead", new ForwardChecker(), width: 4, height: 4, ahead: 2),
            .. Minds(player, movement, anim, ears, group),
        ]);
        return hero;
    }

    /// <summary>What is seen of the hero's call.</summary>
    public static SceneObject Call()
    {
        var waves = new ParticleSystem
        {
            Picture = "effects/particles/ring", Layer = SortingLayer.Units, Order = 3, Rate = 8, Duration = 0.4f, Loops = false, RemovesItself = true,
            Life = 0.7f, Size = 3, Speed = 0, Growth = Curve.Line(0.2f, 1.6f), Lit = 0.4f,
            Colors = new() { (0, Color.White.WithAlpha(0.5f)), (1, Color.White.WithAlpha(0)) },
        };
        return new SceneObject("HeroCall") { Components = { waves } };
    }
}
