namespace Fenholt.Units;

/// <summary>Each figure starts its clips somewhere else, so that a troop neither breathes nor steps in time.</summary>
public sealed class OwnRhythm : Component
{
    public string parameter = "Beat";

    protected override void OnEnabled() => Require<Animator>().SetFloat(parameter, World.Random.Value);
}
