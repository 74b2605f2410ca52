namespace Fenholt.Practice;

/// <summary>Whoever begins to build raises dust.</summary>
public sealed class StartBuildState : State
{
    public required BuildZone buildZone;
    public required State buildingState;
    public required ParticleSystem buildParticle;

    public override State RunCurrentState()
    {
        if (buildZone.progress <= 0) return this;
        buildParticle.Play();
        return buildingState;
    }
}

/// <summary>The further the work is, the more pieces stand in their places.</summary>
public sealed class BuildingState : State
{
    const float Whole = 100;

    public required BuildZone buildZone;
    public required State finishState;
    public required SpriteRenderer[] assembleSprites;
    public float fragmentBuildTime = 0.5f;

    /// <summary>How far off a piece waits for its turn.</summary>
    public Vector3 spread = new(0, -1.5f, 0);

    Vector3[] _places = [];
    int _stage;

    protected override void OnCreated() => SetupBuilding();

    public override State RunCurrentState()
    {
        Build();
        return buildZone.progress >= Whole ? finishState : this;
    }

    public void SetupBuilding()
    {
        _places = Array.ConvertAll(assembleSprites, static piece => piece.Transform.LocalPosition);
        foreach (var piece in assembleSprites)
        {
            piece.Transform.LocalPosition += spread;
            piece.Color = piece.Color.WithAlpha(0);
        }
    }

    /// <summary>One piece at a time, however quick the builders are.</summary>
    public void Build()
    {
        if (_stage >= assembleSprites.Length || buildZone.progress <= Whole / assembleSprites.Length * _stage) return;
        var piece = assembleSprites[_stage];
        piece.Transform.MoveLocallyTo(_places[_stage++], fragmentBuildTime).Eased(Ease.InExpo);
        piece.FadeTo(1, 1.2f * fragmentBuildTime);
    }
}

/// <summary>What they were put together for takes their place in a cloud of smoke.</summary>
public sealed class EndBuildState : State
{
    public required SceneObject pieces;
    public required ParticleSystem smoke;

    public override void RunOnStart()
    {
        smoke.Play();
        pieces.SetActive(false);
    }

    public override State RunCurrentState() => this;
}
