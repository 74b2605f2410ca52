namespace Fenholt.Developer;

/// <summary>For a scene that is being made: it takes itself out of one that runs.</summary>
public sealed class ImmortalityModule : Component
{
    public required Player player;
    public required Image ImmortalButImage;

    protected override void OnFirstRun() => Object.Destroy();

    public void ChangeMode()
    {
        player.IsImmortal = !player.IsImmortal;
        ImmortalButImage.Color = player.IsImmortal ? new(0, 1, 0) : Color.White;
    }
}
