namespace Fenholt.Practice;

/// <summary>Waits for the first builder, then raises dust.</summary>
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

/// <summary>Moves the pieces of the building into place as the work proceeds.</summary>
public sealed class BuildingState : State
{
    const float Whole = 100;

    public required BuildZone buildZone;
    public required State finishState;
    public required SpriteRenderer[] assembleSprites;
    public float fragmentBuildTime = 0.5f;

    /// <summary>The offset of a piece before it moves into place.</summary>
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

    /// <summary>Moves one piece at a time, however fast the builders are.</summary>
    public void Build()
    {
        if (_stage >= assembleSprites.Length || buildZone.progress <= Whole / assembleSprites.Length * _stage) return;
        var piece = assembleSprites[_stage];
        piece.Transform.MoveLocallyTo(_places[_stage++], fragmentBuildTime).Eased(Ease.InExpo);
        piece.FadeTo(1, 1.2f * fragmentBuildTime);
    }
}

/// <summary>Replaces the pieces by the finished building in a cloud of smoke.</summary>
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
