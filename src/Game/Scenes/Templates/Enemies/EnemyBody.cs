namespace Fenholt.Scenes;

/// <summary>
/// What all enemies have in common: a figure that walks, winces, falls and fades, a voice, fire on the skin, eyes, and the way back
/// to where they came from. A template adds its weapon and its mind.
/// </summary>
sealed class EnemyBody
{
    readonly DisappearAnimation _fade = new();
    MeleeAttack? _weapon;

    /// <param name="id">Its row in the balance table.</param>
    /// <param name="size">What can be hit, from the ground up.</param>
    /// <param name="extras">Files with parts that its looks show.</param>
    public EnemyBody(string id, string figure, AnimatorController moves, Vector2 size, params string[] extras)
    {
        Id = id;
        Collider = new() { Center = new(0, size.Y / 2, 0), Size = new(size, 1) };
        Rig = new() { Figure = figure, Extras = extras };
        Animator = new() { Controller = moves, Events = { { "dead", _fade.Die } } };
        (_fade.animator, _fade.mainSprites) = (Animator, [Rig]);
        Flames = Pieces.Flames(width: size.X * 0.8f);
    }

    public string Id { get; }
    public Movement Movement { get; } = new() { Acceleration = 30, deceleration = 60, YOffset = Landscape.Ground };
    public BoxCollider Collider { get; }
    public Rig Rig { get; }
    public Animator Animator { get; }
    public ParticleSystem Flames { get; }

    /// <summary>Sleeps until somebody wants it to look for prey by itself.</summary>
    public EnemyAIBehaviourModifier Guide { get; } = new()
    {
        destinationType = EnemyAIBehaviourModifier.DestinationType.Custom, Enabled = false,
    };
    public required CharacterSounds Sounds { get; init; }

    /// <summary>The width of its shadow; 0: the template draws the figure itself.</summary>
    public float Shadow { get; init; }

    /// <summary>Its table knows no steps.</summary>
    public bool Flies { get; init; }

    /// <summary>How wide it looks around; 0: it needs no guide.</summary>
    public float Sees { get; init; } = 30;

    /// <summary>Fly off when it dies.</summary>
    public ParticleSystem? Remains { get; init; }

    /// <summary>The bool by which its table knows that it goes.</summary>
    public string Walks { get; init; } = "Walk";

    /// <summary>The trigger of its table.</summary>
    public string Winces { get; init; } = "TakeDamage";

    /// <summary>Seconds from its death until it is gone.</summary>
    public float Lies { get; init; } = 1.7f;

    /// <summary>Its own class decides what becomes of it.</summary>
    public bool OutlivesBlows { get; init; }

    /// <summary>How gladly archers shoot at it.</summary>
    public int Importance { get; init; }

    /// <summary>None: it falls, cries out and loses pieces.</summary>
    public Action? Falls { get; set; }

    public SceneObject Voice => field ??= Pieces.Voice(Sounds);
    public LifeSwitch Life { get; } = new();

    /// <summary>Strikes where the clips say "hit".</summary>
    /// <param name="prey">None: whoever enemies fight.</param>
    /// <param name="hand">Holds it; none: the body itself.</param>
    public MeleeAttack Weapon(Vector2 reach, LayerMask? prey = null, SceneObject? hand = null)
    {
        var weapon = new MeleeAttack
        {
            attackBox = new BoxCollider { Size = new(reach, 1), Enabled = false }, targetLayers = prey ?? Pieces.Prey,
        };
        if (hand is null) _weapon = weapon;
        else hand.Components.Add([weapon.attackBox, weapon]);
        return weapon;
    }

    /// <summary>What happens where its clips say so.</summary>
    public void On(params (string Moment, Action Action)[] events)
    {
        foreach (var (moment, action) in events) Animator.Events.Add(moment, action);
    }

    /// <param name="figure">What stands beside the rig, such as the animation controller.</param>
    public T Assemble<T>(T enemy, Attack? attack, StateManager mind, Component[] figure, params SceneObject[] parts) where T : Enemy
    {
        (Life.machine, Life.movement, Life.collider) = (mind, Movement, Collider);
        (enemy.configID, enemy.Movement, enemy.AttackType, enemy.FireParticles) = (Id, Movement, attack, Flames);
        (enemy.poolReturnDelay, enemy.ShootingPriority) = (Lies, new TargetShootingPriority(Importance));
        enemy.onReceiveDamage.Bind(() => Animator.SetTrigger(Winces));
        enemy.onReceiveDamage.Bind(Sounds.Hurt);
        if (!OutlivesBlows) enemy.onDie.Bind(Life.SwitchOff);
        enemy.onDie.Bind(Falls ?? Fall);
        enemy.onReturnToPool.Bind(Life.SwitchOn);
        Animator.Events.Add("step", Sounds.Step);

        var root = new SceneObject(Id)
        {
            Layer = CollisionLayers.Enemy,
            Components = { Movement, enemy, Collider, Life },
            Children = { Voice, new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } }, parts },
        };
        if (!Flies)
        {
            root.Add(new SyncAnimationSpeed { targetAnimator = Animator });
            Pieces.OnSteps(Movement, walks => Animator.SetBool(Walks, walks));
        }
        if (_weapon is not null) root.Components.Add([_weapon.attackBox!, _weapon]);
        if (Shadow > 0) root.Children.Add(Pieces.Figure(Rig, Animator, Movement, Shadow, [_fade, .. figure]));
        if (Sees > 0)
        {
            Guide.Spot = new();
            root.Add(Guide);
            root.Children.Add(Pieces.EnemyRange("Sight", Guide.Spot, Sees, height: 4));
        }
        var skin = new SceneObject("Skin") { Position = Collider.Center, Components = { Flames } };
        if (Remains is not null) skin.Add(Remains);
        root.Children.Add(skin);
        return enemy;
    }

    /// <summary>For a template that draws the figure itself.</summary>
    public Component[] Figure => [Rig, Animator, _fade, new HitFlash { picture = Rig }];

    public void Fall()
    {
        Animator.SetTrigger("Die");
        Sounds.Die();
        Remains?.Play();
    }
}
