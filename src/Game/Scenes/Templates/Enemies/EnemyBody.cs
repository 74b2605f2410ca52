namespace Fenholt.Scenes;

/// <summary>
/// What all enemies have in common: the animated figure, voice, fire, sight, and the return to the object pool. Templates add the weapon and
/// the states.
/// </summary>
sealed class EnemyBody
{
    readonly DisappearAnimation _fade = new();
    MeleeAttack? _weapon;

    /// <param name="id">Its row in the balance table.</param>
    /// <param name="size">The area that can be hit. It starts at the ground.</param>
    /// <param name="extras">Files with further parts that some looks of the figure use.</param>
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

    /// <summary>Leads the enemy to other targets than its states do. Disabled until a wave or a grave needs it.</summary>
    public EnemyAIBehaviourModifier Guide { get; } = new()
    {
        destinationType = EnemyAIBehaviourModifier.DestinationType.Custom, Enabled = false,
    };
    public required CharacterSounds Sounds { get; init; }

    /// <summary>Width of the shadow. 0: the template creates the figure itself.</summary>
    public float Shadow { get; init; }

    /// <summary>True if its animator has no walking animation.</summary>
    public bool Flies { get; init; }

    /// <summary>Width of the area in which it finds targets. 0: it does not search.</summary>
    public float Sees { get; init; } = 30;

    /// <summary>Particles that fly off when it dies.</summary>
    public ParticleSystem? Remains { get; init; }

    /// <summary>The animator's parameter that is true while it walks.</summary>
    public string Walks { get; init; } = "Walk";

    /// <summary>The animator's trigger for a hit.</summary>
    public string Winces { get; init; } = "TakeDamage";

    /// <summary>Seconds from its death until it returns to the pool.</summary>
    public float Lies { get; init; } = 1.7f;

    /// <summary>True if its own class handles death.</summary>
    public bool OutlivesBlows { get; init; }

    /// <summary>Archers prefer targets with higher values.</summary>
    public int Importance { get; init; }

    /// <summary>Replaces the usual death: the animation, the cry and the flying pieces.</summary>
    public Action? Falls { get; set; }

    public SceneObject Voice => field ??= Pieces.Voice(Sounds);
    public LifeSwitch Life { get; } = new();

    /// <summary>An attack that hits at the "hit" event of the animations.</summary>
    /// <param name="prey">Layers that it can hit. Null: everything that enemies fight.</param>
    /// <param name="hand">The object that holds the weapon. Null: the enemy's own object.</param>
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

    /// <summary>Adds actions for events of the animations.</summary>
    public void On(params (string Moment, Action Action)[] events)
    {
        foreach (var (moment, action) in events) Animator.Events.Add(moment, action);
    }

    /// <param name="figure">Components for the object of the rig, such as the animation controller.</param>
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

    /// <summary>For templates that create the figure themselves.</summary>
    public Component[] Figure => [Rig, Animator, _fade, new HitFlash { picture = Rig }];

    public void Fall()
    {
        Animator.SetTrigger("Die");
        Sounds.Die();
        Remains?.Play();
    }
}
